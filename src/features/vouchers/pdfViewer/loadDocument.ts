import { checkIfFileExists } from '#/foundation/files/checkIfFileExists';
import { downloadFile } from '#/foundation/files/downloadFile';
import { PATIENCE } from '#/foundation/files/updateFile';
import { logError } from '#/foundation/logging/logError';
import { locateDocument } from '#/platform/files/files';

/** Fetches a document and shows it; an earlier copy when there is no network, or while it is slow. */
export async function loadDocument(uri: string, show: (address: string) => Promise<void>): Promise<void> {
  const name = nameCopy(uri);
  const showCopy = () => locateDocument(name).then(show);
  const hasCopy = await checkIfFileExists(name).catch(() => false);
  const waiting = setTimeout(() => {
    if (hasCopy) showCopy().catch(logError);
  }, PATIENCE);

  try {
    await downloadFile(uri, name);
  } catch (error) {
    if (!hasCopy) throw error;
  } finally {
    clearTimeout(waiting);
  }
  await showCopy();
}

/** The query of a document's address is its signature, and another one every time. */
function nameCopy(uri: string): string {
  const [address = ''] = uri.split(/[?#]/);
  const identity = address.includes('.pdf') ? address : uri;
  return `viewed/${identity.replace(/[^\w.]+/g, '-').slice(-150)}`;
}
