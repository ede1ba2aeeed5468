import { logError } from '#/foundation/logging/logError';
import { openDocument } from '#/platform/files/files';

/** Shows a stored file in the phone's viewer. Completes when the user is back. */
export async function openFile(fileName: string): Promise<void> {
  try {
    await openDocument(fileName);
  } catch (error) {
    logError(error);
    throw error;
  }
}
