import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { CostedHotel } from '#/stores/records/Hotel';

/** The parameters for the list of hotels that could replace this one. */
export const toHotelListingParams = (
  { configKey, checkInDate, checkOutDate, cityId, planningToolId }: CostedHotel,
  itineraryId: string,
): RouteParams['HotelListing'] => ({
  configKey,
  checkInDate,
  checkOutDate,
  hotelCostingKey: configKey,
  cityId,
  itineraryId,
  planningToolId,
});
