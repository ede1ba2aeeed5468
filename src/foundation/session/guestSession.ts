import { when } from 'mobx';

import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_guestLogin } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { wait } from '#/foundation/utils/wait';

import { isGuest, isLoggedIn, registerTokenV2 } from './sessionCredential';

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;

/** Completes with false when the back end gives no guest token. */
export async function guestLogin(): Promise<boolean> {
  const reply = await apiCall<{ authToken?: string }>(CONSTANT_guestLogin);
  const token = reply.status === 'SUCCESS' && reply.data?.authToken;
  if (!token) return false;
  // Somebody may have signed in while the request was on its way.
  if (await isLoggedIn()) return true;
  return registerTokenV2(token, 'guest');
}

/** Every visitor talks to the back end with a token: a guest's, until they sign in. */
export async function ensureSession(): Promise<boolean> {
  return (await isLoggedIn()) || (await isGuest()) || (await guestLogin());
}

/** Asks again after a failure, for as long as it takes: the first start may fall on a bad network. */
export async function awaitSession(pause = FIRST_PAUSE): Promise<boolean> {
  try {
    return await ensureSession();
  } catch (error) {
    logError(error);
  }
  await wait(pause);
  await when(() => storeRegistry.appState.isConnected);
  return awaitSession(Math.min(2 * pause, LONGEST_PAUSE));
}
