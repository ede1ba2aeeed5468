import { logError } from '#/foundation/logging/logError';
import { readPhoto } from '#/platform/files/readPhoto';

/** Photos are large, and hotel networks slow. */
const TIMEOUT = 5 * 60_000;

/** Hands a photo of the phone to the store that the back end has signed an address of. Completes with whether it is there. */
export async function putImageToSignedUrl(uri: string, signedUrl: string): Promise<boolean> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIMEOUT);
  try {
    const { status } = await fetch(signedUrl, {
      method: 'PUT',
      headers: { 'Content-Type': 'image/jpeg' },
      body: await readPhoto(uri),
      signal: abort.signal,
    });
    return status === 200;
  } catch (error) {
    logError(error);
    return false;
  } finally {
    clearTimeout(timer);
  }
}
