import { getDeviceToken } from '#/foundation/push/getDeviceToken';
import { forgetSession } from '#/foundation/session/logout';
import { isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';

/**
 * Signs the user in with the token of a verified reply, and completes with whether a user's session was open. Without
 * a token it fails, and whatever session there is goes on.
 */
export async function startUserSession(token: string | undefined): Promise<boolean> {
  if (!token) throw new Error('The verified reply holds no session token');
  const isChange = await isLoggedIn();
  await registerTokenV2(token);
  // A link can lead somebody to the login who is signed in already.
  if (isChange) forgetSession();
  registerDeviceAnew();
  return isChange;
}

/** From now on the device gets the messages of this user and no longer those of a guest. */
function registerDeviceAnew(): void {
  const { appState } = rootStore;
  const register = () => void getDeviceToken();
  appState.removePushToken(register, () => {
    appState.forgetPushToken();
    register();
  });
}
