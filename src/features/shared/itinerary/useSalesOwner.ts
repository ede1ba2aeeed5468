import { useLoad } from '#/foundation/api/useLoad';
import type { SalesOwner } from '#/stores/records/TripOwner';

import { fetchOwners } from './requests';

/** Who sells the itinerary. Empty until that is known, and when it can't be found out. */
export function useSalesOwner(itineraryId = ''): SalesOwner {
  const { data } = useLoad(() => fetchOwners(itineraryId), [itineraryId], { enabled: itineraryId !== '' });
  return data?.data?.salesOwner ?? {};
}
