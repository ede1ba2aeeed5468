import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { fetchAlerts } from '#/features/shared/itinerary/requests';
import { useLoad } from '#/foundation/api/useLoad';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/**
 * The alerts of a stay. They are loaded again when the stay, its rooms or their transfers change, but not for
 * a coupon or a stale price.
 */
export function useResortAlerts(itineraryDetail?: ItineraryDetail) {
  const { itineraryId = '', staleCost } = itineraryDetail?.itinerary ?? {};
  const { data } = useLoad(() => fetchAlerts(itineraryId), [itineraryId, getHotelData(itineraryDetail)], {
    enabled: itineraryId !== '' && !staleCost,
    keepPreviousData: true,
  });
  return data?.data?.alertMessages;
}
