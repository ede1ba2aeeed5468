import { useCallback } from 'react';

import { useApiRequest } from '#/foundation/api/useApiRequest';
import { CONSTANT_livePrice } from '#/foundation/constants/endpoints';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** The request resolves to whether the back end gave a price, and rejects when it said nothing. */
export function useDealLivePrice() {
  const [state, call] = useApiRequest<ItineraryDetail>();
  const request = useCallback(
    (itineraryId: string) =>
      call({ route: CONSTANT_livePrice, method: 'POST', requestBody: { itineraryId } }),
    [call],
  );
  return [state, request] as const;
}
