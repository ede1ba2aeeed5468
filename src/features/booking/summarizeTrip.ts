/*
 * Turns an itinerary into the three short texts of a summary: its nights, its travellers and its
 * cities.
 */
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { getRouteCities } from '#/features/shared/itinerary/getRouteCities';
import { countOf } from '#/foundation/utils/countOf';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

export function summarizeTrip(trip: ItineraryDetail) {
  const { itinerary, costingConfiguration } = trip;
  // Zero or missing nights give an empty text instead of "0 nights". Cities without a name are
  // dropped before joining, so no stray comma appears.
  const { nights } = itinerary;
  const cities = getRouteCities(trip).map(({ cityName }) => cityName);
  return {
    nightText: nights ? countOf(nights, 'night') : '',
    paxText: getPaxConfigText(costingConfiguration?.hotelGuestRoomConfigurations),
    citiesText: cities.filter(Boolean).join(', '),
  };
}
