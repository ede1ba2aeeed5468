import { inTurn, noteWork, waitForCosting } from '#/features/shared/itinerary/openWork';
import { startCosting } from '#/features/shared/itinerary/requests';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import type { RecostRequest } from '#/stores/records/Costing';

/** Costs one of the user's itineraries and resolves to its id. A failure is the caller's to report. */
export function updateCost(itineraryId: string, request: RecostRequest, signal?: AbortSignal) {
  return inTurn(itineraryId, async (options) => {
    if (signal?.aborted) throw new Error('The costing was cancelled');
    noteWork(itineraryId, { mayBeCosting: true });
    expectSuccess(await startCosting(itineraryId, request, options));
    await waitForCosting(itineraryId, signal);
    return itineraryId;
  });
}
