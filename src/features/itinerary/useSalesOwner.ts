import { fetchOwners } from '#/features/shared/itinerary/requests';
import { useLoad } from '#/foundation/api/useLoad';
import type { SalesOwner } from '#/stores/records/TripOwner';

/** The employee who sells the itinerary. Empty until the reply comes, and when the request fails. */
export function useSalesOwner(itineraryId = ''): SalesOwner {
  const { data } = useLoad(() => fetchOwners(itineraryId), [itineraryId], { enabled: itineraryId !== '' });
  return data?.data?.salesOwner ?? {};
}
