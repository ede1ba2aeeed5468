import { apiCall } from '#/foundation/api/apiCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_FETCHCHECKLIST_DETAILS } from '#/foundation/constants/endpoints';
import type { TripChecklist } from '#/stores/records/Checklist';

interface ChecklistReply {
  data?: { data?: TripChecklist };
}

export async function fetchChecklist(itineraryId: string): Promise<TripChecklist> {
  const path = CONSTANT_FETCHCHECKLIST_DETAILS(encodeSegment(itineraryId));
  const checklist = (await apiCall<ChecklistReply>(path, {}, 'GET')).data?.data?.data;
  if (!checklist) throw new Error('The reply holds no checklist');
  return checklist;
}
