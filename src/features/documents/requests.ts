import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { uploadApiCall } from '#/foundation/api/uploadApiCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import {
  CONSTANT_fileUpload,
  CONSTANT_ticketFileUpdate,
  CONSTANT_uploadAssets,
} from '#/foundation/constants/endpoints';

// Flight tickets

export interface TicketFilesUpdate {
  itineraryId: string;
  /** Names of airlines. */
  onwardAirlines: string;
  returnAirlines: string;
  tickets: { urlKey: string }[];
}

/** Stores the form's file with a trip, and resolves to its key. Rejects when it is refused. */
export async function uploadFile(form: FormData, userId: string, itineraryId: string) {
  const path = `${CONSTANT_fileUpload}${encodeSegment(userId)}/itinerary/${encodeSegment(itineraryId)}`;
  return requireData(await uploadApiCall<string>(path, 'POST', form));
}

export const saveTicketFiles = (update: TicketFilesUpdate) =>
  apiCall(CONSTANT_ticketFileUpdate, update, 'PUT');

// The user's own files

export interface UserAsset {
  id: string;
  /** A path that ends in the file's name. */
  fileKey: string;
  fileUrl: string;
  uploadedAt: number;
}

export async function fetchUserAssets(userId: string, abortHandle?: AbortController) {
  const path = `${CONSTANT_uploadAssets}/${encodeSegment(userId)}`;
  const reply = await apiCall<UserAsset[]>(path, {}, 'GET', { abortHandle });
  return requireData({ ...reply, data: reply.data ?? [] });
}

export const uploadUserAsset = (form: FormData) => uploadApiCall(CONSTANT_uploadAssets, 'PUT', form);

export const deleteUserAsset = (id: string) =>
  uploadApiCall(`${CONSTANT_uploadAssets}/${encodeSegment(id)}`, 'DELETE');
