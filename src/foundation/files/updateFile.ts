import { logError } from '#/foundation/logging/logError';
import { wait } from '#/foundation/utils/wait';

import { checkIfFileExists } from './checkIfFileExists';

/** How long a traveller waits for the latest version when an earlier one is at hand. */
export const PATIENCE = 2500;

/**
 * Has a file downloaded anew, since it may have changed. An earlier copy does where there is no network, or while it is
 * slow. Completes with whether there was one.
 */
export async function updateFile(fileName: string, download: () => Promise<unknown>): Promise<boolean> {
  const hasCopy = await checkIfFileExists(fileName).catch(() => false);
  await (hasCopy ? Promise.race([download().catch(logError), wait(PATIENCE)]) : download());
  return hasCopy;
}
