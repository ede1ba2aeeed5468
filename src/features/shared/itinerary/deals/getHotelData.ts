import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** The hotel of a deal or a stay: the itinerary's first, if it has one. */
export function getHotelData(record: Partial<ItineraryDetail> | undefined) {
  const ref = record?.allHotelCostingRefs?.[0];
  return ref === undefined ? undefined : record?.hotelCostings?.costingById?.[ref];
}
