import type { CostedHotel } from '#/stores/records/Hotel';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** The hotel as the itinerary has it now. Undefined when another one has taken its place. */
export function findHeldHotel(
  record: ItineraryDetail | undefined,
  { configKey, planningToolId }: CostedHotel,
): CostedHotel | undefined {
  const held = record?.hotelCostings?.costingById?.[configKey];
  return held?.planningToolId === planningToolId ? held : undefined;
}
