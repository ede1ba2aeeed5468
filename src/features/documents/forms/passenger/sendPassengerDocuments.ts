/*
 * Sends a passenger's document in two stages: each side's files are uploaded for a key, then all
 * keys are registered in one save. Errors from either stage end in the same alert and a false
 * result, so callers get a boolean instead of a rejection.
 */
import { buildUploadForm } from '#/features/documents/buildUploadForm';
import { toUploadName } from '#/features/documents/forms/toUploadName';
import { currentSender } from '#/features/shared/capture/currentSender';
import {
  savePassengerDocuments,
  uploadPassengerDocument,
  type PassengerDocumentRef,
} from '#/features/shared/capture/requests';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import type { LocalFile } from '#/platform/files/LocalFile';

interface PassengerDocument {
  type: PassengerDocumentRef['type'];
  passengerId: string | undefined;
  /** Each side with files is one upload. */
  sides: readonly { subType: PassengerDocumentRef['subType']; files: readonly LocalFile[] }[];
}

/** Uploads the sides in turn and registers them together. Resolves to whether it has worked, and says so if not. */
export async function sendPassengerDocuments(document: PassengerDocument): Promise<boolean> {
  // A reply with any status but SUCCESS is treated like a thrown error.
  const reply = await uploadAndRegister(document).catch(logError);
  if (reply?.status !== 'SUCCESS') showAlert('Upload failed!');
  return reply?.status === 'SUCCESS';
}

async function uploadAndRegister({ type, passengerId = '', sides }: PassengerDocument) {
  const { userId, itineraryId, requireSameUser } = currentSender();
  const fields = type === 'PANCARD' ? { userId, passengerId } : {};
  const references: PassengerDocumentRef[] = [];

  // Awaiting inside the loop keeps the uploads one after another and the references in the order
  // of the sides.
  for (const { subType, files } of sides) {
    if (files.length === 0) continue;
    const named = files.map((file) => ({ ...file, name: toUploadName(file.name) }));
    const urlKey = await uploadPassengerDocument(userId, passengerId, await buildUploadForm(named, fields));
    references.push({ type, subType, urlKey });
    // Runs after each upload, so if it throws, neither the remaining sides nor the final save go
    // ahead.
    requireSameUser();
  }
  return savePassengerDocuments({ itineraryId, passengerDocuments: { [passengerId]: references } });
}
