/*
 * Reads a trip's checklist from the back end and reports changes to its tasks. An answer without a
 * checklist is turned into an error, so a caller gets either a checklist or a rejection.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { uploadApiCall } from '#/foundation/api/uploadApiCall';
import {
  CONSTANT_CHECKLIST_UPLOADASSETS,
  CONSTANT_FETCHCHECKLIST_DETAILS,
} from '#/foundation/constants/endpoints';
import type { ChecklistItem, TripChecklist } from '#/stores/records/Checklist';

interface ChecklistReply {
  data?: { data?: TripChecklist };
}

export async function fetchChecklist(itineraryId: string): Promise<TripChecklist> {
  const path = CONSTANT_FETCHCHECKLIST_DETAILS(itineraryId);
  // The first `data` belongs to the answer, the other two to the wrapping described by
  // `ChecklistReply`.
  const checklist = (await apiCall<ChecklistReply>(path, {}, 'GET')).data?.data?.data;
  if (!checklist) throw new Error('The reply holds no checklist');
  return checklist;
}

/** Notes that a task is done, or that it isn't after all. */
export function markTask(itineraryId: string, { type, name = '' }: ChecklistItem, isDone: boolean) {
  const isOnTrip = type === 'ON_TRIP';
  const form = new FormData();
  form.append('itineraryId', itineraryId);
  form.append('assetType', isOnTrip ? 'ON_TRIP' : 'PRE_TRIP');
  form.append(isOnTrip ? 'onTripName' : 'preTripName', name);
  // The same form serves both directions: POST marks the task as done, DELETE takes the mark back.
  return uploadApiCall(CONSTANT_CHECKLIST_UPLOADASSETS, isDone ? 'POST' : 'DELETE', form).then(expectSuccess);
}
