import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import * as push from '#/platform/push/push';

type OnToken = (token: string) => void;
type OnError = (error: unknown) => void;

const ignore = () => undefined;

/**
 * Until the next start, a refusal stands. Android shows its question as another app, so the traveller returns from it to
 * a screen that may call again.
 */
let isRefused = false;

/**
 * Registers this device for push messages. Who hasn't permitted them yet is asked once, but only when logged in.
 * `onFailure` gets a refusal, `onError` everything else that goes wrong.
 */
export async function getDeviceToken(
  onToken: OnToken = ignore,
  onFailure: OnError = ignore,
  onError: OnError = ignore,
): Promise<void> {
  try {
    if (await push.isPermitted()) onToken(await registerDevice());
    else if (!isRefused && (await isLoggedIn())) void askForToken(onToken, onFailure);
  } catch (error) {
    onError(error);
    logError(error);
  }
}

export function registerFcmRefreshListener(): void {
  push.onTokenChange((token) => storeRegistry.appState.setPushTokens(token));
}

async function askForToken(onToken: OnToken, onFailure: OnError): Promise<void> {
  try {
    isRefused = true;
    await push.askPermission();
    isRefused = false;
    onToken(await registerDevice());
  } catch (error) {
    storeRegistry.appState.removePushToken();
    onFailure(error);
  }
}

async function registerDevice(): Promise<string> {
  const token = await push.getToken();
  storeRegistry.appState.setPushTokens(token);
  return token;
}
