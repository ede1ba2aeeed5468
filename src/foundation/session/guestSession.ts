import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_guestLogin } from '#/foundation/constants/endpoints';

import { isGuest, isLoggedIn, registerTokenV2 } from './sessionCredential';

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
