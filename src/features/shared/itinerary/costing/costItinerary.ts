import { assignUser } from '#/features/shared/itinerary/requests';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import type { RecostRequest } from '#/stores/records/Costing';

import { updateCost } from './updateCost';

export interface CostItineraryOptions {
  /** Receives the reply to the request that copies the package. It is empty when there was a copy already. */
  onAssigned?: (reply: Partial<ApiResponse<string>>) => void;
  signal?: AbortSignal;
}

/**
 * Has a package copied for the user, costs the copy and resolves to its id. The id is written into `request`, so
 * that another costing with the same request makes no second copy.
 */
export async function costItinerary(
  campaignItineraryId: string,
  request: RecostRequest,
  { onAssigned, signal }: CostItineraryOptions = {},
): Promise<string> {
  const assignment = request.itineraryId
    ? undefined
    : expectSuccess(await assignUser(campaignItineraryId, request.leadSource));
  onAssigned?.(assignment ?? {});

  request.itineraryId ||= assignment?.data;
  if (!request.itineraryId) throw new Error('The assignment names no itinerary');
  return updateCost(request.itineraryId, request, signal);
}
