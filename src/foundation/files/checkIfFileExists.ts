/*
 * Asks the platform whether a document is stored, logging a failure before rethrowing it.
 */
import { logError } from '#/foundation/logging/logError';
import { isDocumentStored } from '#/platform/files/files';

export async function checkIfFileExists(fileName: string): Promise<boolean> {
  try {
    return await isDocumentStored(fileName);
  } catch (error) {
    logError(error);
    throw error;
  }
}
