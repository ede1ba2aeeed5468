import { logError } from '#/foundation/logging/logError';
import { readPhoto } from '#/platform/files/readPhoto';

/** Photos are large, and hotel networks slow. */
const TIMEOUT = 5 * 60_000;

/**
 * Sends a photo of the phone to the URL that the back end has signed. Resolves to the HTTP status, or to nothing
 * when no answer came; rejects when the photo can't be read.
 */
export async function putImageToSignedUrl(uri: string, signedUrl: string): Promise<number | undefined> {
  const body = await readPhoto(uri);
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT);
  try {
    const headers = { 'Content-Type': 'image/jpeg' };
    const { status } = await fetch(signedUrl, { method: 'PUT', headers, body, signal: abort.signal });
    return status;
  } catch (error) {
    logError(error);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
