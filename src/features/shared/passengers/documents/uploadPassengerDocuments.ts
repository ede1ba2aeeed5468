import { currentSender } from '#/features/shared/capture/currentSender';
import {
  savePassengerDocuments,
  uploadPassengerDocument,
  type PassengerDocumentsUpdate,
} from '#/features/shared/capture/requests';
import type { PassengerRecord } from '#/features/shared/passengers/PassengerRecord';
import type { RoomPassengerIds } from '#/features/shared/passengers/requests';
import { filePart } from '#/platform/files/filePart';
import type { LocalFile } from '#/platform/files/LocalFile';

import { PASSENGER_DOCUMENTS } from './documents';

interface SavedPassengers {
  itineraryId: string;
  /** The passengers of each room, in the order in which they were saved. */
  rooms: readonly PassengerRecord[][];
  ids: readonly RoomPassengerIds[] | undefined;
  onProgress: (percentage: number) => void;
}

/**
 * Uploads all documents at once, then records them as their passengers'. Rejects as soon as one step fails. Resolves to
 * the passengers whose documents couldn't be sent, because the back end gave no id for them.
 */
export async function uploadPassengerDocuments({
  itineraryId,
  rooms,
  ids,
  onProgress,
}: SavedPassengers): Promise<PassengerRecord[]> {
  const saved = rooms.flatMap((passengers, roomIndex) => {
    const { leadPassengerId, otherPassengersId } = ids?.[roomIndex] ?? {};
    const roomIds = [leadPassengerId, ...(otherPassengersId ?? [])];
    return passengers.map((passenger, index) => ({ passenger, id: String(roomIds[index] ?? '') }));
  });
  const entries = saved.flatMap(({ passenger, id }) => (id ? listDocuments(passenger, id) : []));
  const leftOut = saved
    .filter(({ passenger, id }) => !id && listDocuments(passenger, id).length > 0)
    .map(({ passenger }) => passenger);
  if (entries.length === 0) return leftOut;

  const { userId, requireSameUser } = currentSender();
  let uploaded = 0;
  const documents = await Promise.all(
    entries.map(async ({ file, ...document }) => {
      const urlKey = await upload(userId, document.passengerId, file);
      uploaded += 1;
      onProgress(Math.floor((uploaded / entries.length) * 100));
      return { ...document, urlKey };
    }),
  );

  requireSameUser();
  const passengerDocuments: PassengerDocumentsUpdate['passengerDocuments'] = {};
  for (const document of documents) (passengerDocuments[document.passengerId] ??= []).push(document);
  const { status } = await savePassengerDocuments({ itineraryId, passengerDocuments });
  if (status !== 'SUCCESS') throw new Error(`The documents were not recorded. The status is ${status}.`);
  return leftOut;
}

function listDocuments(passenger: PassengerRecord, passengerId: string) {
  return PASSENGER_DOCUMENTS.flatMap(({ field, type, subType }) => {
    // Only the last file counts. It has replaced those before it.
    const file = passenger[field].at(-1);
    return file ? [{ passengerId, type, subType, file }] : [];
  });
}

async function upload(userId: string, passengerId: string, file: LocalFile): Promise<string> {
  const form = new FormData();
  form.append('file', await filePart(file));
  form.append('userId', userId);
  form.append('passengerId', passengerId);
  const key = await uploadPassengerDocument(userId, passengerId, form);
  if (!key) throw new Error('The upload was answered without a key');
  return key;
}
