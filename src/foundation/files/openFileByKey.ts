import { apiCall } from '#/foundation/api/apiCall';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_GET_ASSET_URL } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { wait } from '#/foundation/utils/wait';
import { openDocument } from '#/platform/files/files';

import { checkIfFileExists } from './checkIfFileExists';
import { downloadFile } from './downloadFile';
import { openFile } from './openFile';

/** Gives the loader time to leave the screen. */
const DELAY_BEFORE_OPENING = 350;

const UNABLE_TO_OPEN = 'Unable to open file';

/**
 * Opens the document that the back end knows by this key. It is fetched once and then kept, and opens above no page but
 * the one that asked for it.
 */
export async function openFileByKey(
  key: string,
  navigation: Pick<Navigation, 'isFocused'>,
  setLoader: (isLoading: boolean) => void,
): Promise<void> {
  try {
    if (await checkIfFileExists(key)) {
      await openFile(key);
      return;
    }
  } catch {
    // The two functions have logged the error themselves.
    toastBottom(UNABLE_TO_OPEN);
    return;
  }

  setLoader(true);
  const isFetched = await fetchDocument(key);
  setLoader(false);
  if (!isFetched) return toastBottom('Unable to view the file');

  await wait(DELAY_BEFORE_OPENING);
  if (!navigation.isFocused()) return;
  await openDocument(key).catch((error: unknown) => {
    logError(error);
    toastBottom(UNABLE_TO_OPEN);
  });
}

async function fetchDocument(key: string): Promise<boolean> {
  const address = await fetchAddress(key);
  if (!address) return false;
  try {
    await downloadFile(address, key);
    return true;
  } catch (error) {
    logError(error);
    return false;
  }
}

async function fetchAddress(key: string): Promise<string | undefined> {
  try {
    const path = buildPath(CONSTANT_GET_ASSET_URL, { asset_key: key });
    return (await apiCall<string>(path, {}, 'GET')).data;
  } catch {
    return undefined;
  }
}
