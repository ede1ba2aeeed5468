import { fetchCostingStatus, startCosting } from '#/features/shared/itinerary/requests';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { poll } from '#/foundation/flow/poll';
import type { RecostRequest } from '#/stores/records/Costing';

const STATUS_INTERVAL = 1500;

/** Resolves to the itinerary's id once the costing that has been started is complete. */
export function waitForCosting(itineraryId: string, signal?: AbortSignal): Promise<string> {
  async function checkStatus() {
    const { data } = expectSuccess(await fetchCostingStatus(itineraryId));
    if (data === 'ERROR') throw new Error('The costing has failed');
    return data === 'COMPLETE' ? itineraryId : undefined;
  }
  return poll(checkStatus, { interval: STATUS_INTERVAL, signal });
}

/** Costs one of the user's itineraries and resolves to its id. A failure is the caller's to report. */
export async function updateCost(itineraryId: string, request: RecostRequest, signal?: AbortSignal) {
  expectSuccess(await startCosting(itineraryId, request));
  return waitForCosting(itineraryId, signal);
}
