import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { uploadApiCall } from '#/foundation/api/uploadApiCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_fileUpdate, CONSTANT_fileUpload } from '#/foundation/constants/endpoints';

export interface PassengerDocumentRef {
  type: 'PASSPORT' | 'PANCARD';
  subType: 'FRONT' | 'BACK';
  /** The key to which `uploadPassengerDocument` has resolved. */
  urlKey: string;
  passengerId?: string;
}

export interface PassengerDocumentsUpdate {
  itineraryId: string;
  /** Keyed by passenger id. */
  passengerDocuments: Record<string, PassengerDocumentRef[]>;
}

/** Stores the form's files, and resolves to their key. Rejects when it is refused. */
export async function uploadPassengerDocument(userId: string, passengerId: string, form: FormData) {
  if (!userId || !passengerId) throw new Error('A document needs a user and a passenger');
  const path = `${CONSTANT_fileUpload}${encodeSegment(userId)}/${encodeSegment(passengerId)}`;
  return requireData(await uploadApiCall<string>(path, 'POST', form));
}

/** Registers stored files as the documents of passengers. */
export const savePassengerDocuments = (update: PassengerDocumentsUpdate) =>
  apiCall(CONSTANT_fileUpdate, update, 'PUT');
