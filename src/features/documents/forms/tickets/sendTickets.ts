/*
 * Sends flight tickets in two steps: the files are uploaded side by side, each giving a key, then
 * one request saves those keys with the airlines. The second step needs the full list, so one
 * failed upload stops it.
 */
import { buildUploadForm } from '#/features/documents/buildUploadForm';
import { toUploadName } from '#/features/documents/forms/toUploadName';
import { saveTicketFiles, uploadFile, type TicketFilesUpdate } from '#/features/documents/requests';
import { currentSender } from '#/features/shared/capture/currentSender';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import type { LocalFile } from '#/platform/files/LocalFile';

export type Airlines = Pick<TicketFilesUpdate, 'onwardAirlines' | 'returnAirlines'>;

/** Uploads all files at once and registers them in their order. Resolves to whether it has worked, and says so if not. */
export async function sendTickets(files: readonly LocalFile[], airlines: Airlines): Promise<boolean> {
  const uploaded = await uploadAll(files).catch(logError);
  if (!uploaded) {
    showAlert('Something went wrong, please try later');
    return false;
  }
  const reply = await saveTicketFiles({ ...uploaded, ...airlines }).catch(logError);
  if (reply?.status !== 'SUCCESS') showAlert('Upload failed!');
  return reply?.status === 'SUCCESS';
}

async function uploadAll(files: readonly LocalFile[]) {
  const { userId, itineraryId, requireSameUser } = currentSender();
  // Promise.all keeps the order of the files, whichever upload ends first.
  const tickets = await Promise.all(
    files.map(async (file) => {
      // "my ticket.pdf" becomes "myticketpdf"; a name without a Latin letter or digit becomes
      // empty and takes the fallback.
      const name = toUploadName(file.name) || `filename.${file.type}`;
      const form = await buildUploadForm([{ ...file, name }], { itineraryId, userId });
      return { urlKey: await uploadFile(form, userId, itineraryId) };
    }),
  );
  // Runs after the uploads, as they take time; a throw here prevents the save.
  requireSameUser();
  return { itineraryId, tickets };
}
