import { startCosting } from '#/features/shared/itinerary/requests';
import type { RequestOptions } from '#/foundation/api/createClient';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { costInTurn } from '#/stores/openWork';
import type { RecostRequest } from '#/stores/records/Costing';

/** Costs one of the user's itineraries and resolves to its id. A failure is the caller's to report. */
export async function updateCost(itineraryId: string, request: RecostRequest, signal?: AbortSignal) {
  const start = async (options: RequestOptions) =>
    expectSuccess(await startCosting(itineraryId, request, options));
  await costInTurn(itineraryId, start, signal);
  return itineraryId;
}
