import { observable, when } from 'mobx';

import { logoutUserFromChat } from '#/foundation/chat/liveChat';
import { CONSTANT_journalAlertMessages, CONSTANT_logOutText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { showAlert } from '#/foundation/utils/showAlert';
import { takeAllAway } from '#/platform/push/push';
import { clearCredential } from '#/platform/storage/credentials';

import { readSession } from './sessionCredential';

type Listener = () => void;

const forgettingListeners = new Set<Listener>();
const loggedOutListeners = new Set<Listener>();
const abandonedListeners = new Set<Listener>();

/** For code above this layer that has to forget the user too. */
export function onSessionForgotten(listener: Listener): void {
  forgettingListeners.add(listener);
}

/** Lets the shell, which lies above this layer, start the app anew. */
export function onLoggedOut(listener: Listener): void {
  loggedOutListeners.add(listener);
}

/** Called when a logout could not be completed and the session lives on. */
export function onLogoutAbandoned(listener: Listener): void {
  abandonedListeners.add(listener);
}

interface Leaving {
  skipTokenRemoval: boolean;
  onRefused: Listener;
}

/** The token of the session that is being logged out. While it is set, a second press does nothing. */
const tokenBeingLeft = observable.box<string>();

/** Components that read it must be observers. */
export const isLoggingOut = () => tokenBeingLeft.get() !== undefined;

/** The traveller asked to log out. */
export function logout(skipTokenRemoval = false): void {
  leave({ skipTokenRemoval, onRefused: showRefusal }).catch(logError);
}

/** The back end no longer knows the session: nobody asked, so a refusal isn't shown. */
export function logoutExpiredSession(): void {
  leave({ skipTokenRemoval: false, onRefused: () => undefined }).catch(logError);
}

async function leave({ skipTokenRemoval, onRefused }: Leaving): Promise<void> {
  const { journalStore, appState } = storeRegistry;
  if (journalStore.isImageUploadQueueRunning) {
    showAlert(CONSTANT_journalAlertMessages.logout.header, CONSTANT_journalAlertMessages.logout.message);
    when(() => !journalStore.isImageUploadQueueRunning, abandon);
    return;
  }
  const token = (await readSession())?.password;
  if (skipTokenRemoval) {
    await endSession(token);
    return;
  }
  if (token === tokenBeingLeft.get()) return;
  tokenBeingLeft.set(token);
  const end = () => void endSession(token);
  appState.removePushToken(end, () => {
    onRefused();
    abandon();
  });
}

function abandon(): void {
  tokenBeingLeft.set(undefined);
  abandonedListeners.forEach((listener) => listener());
}

function showRefusal(): void {
  storeRegistry.infoStore.setError(CONSTANT_logOutText.logOutError);
}

async function endSession(token: string | undefined): Promise<void> {
  try {
    // The back end may have taken its time, and somebody has signed in since.
    if ((await readSession())?.password !== token) return abandon();
    await clearCredential();
  } catch (error) {
    logError(error);
    abandon();
    return;
  }
  setTimeout(() => {
    tokenBeingLeft.set(undefined);
    // An expired session can't remove its push token from the back end. The next guest session takes it over.
    storeRegistry.appState.forgetPushToken();
    forgetSession();
    loggedOutListeners.forEach((listener) => listener());
  }, 100);
}

/** Removes everything that the next session must not find of this one. */
export function forgetSession(): void {
  resetStores();
  deleteDocuments().catch(logError);
  takeAllAway().catch(logError);
  logoutUserFromChat();
  forgettingListeners.forEach((listener) => listener());
}

async function deleteDocuments(): Promise<void> {
  const { deleteAllDocuments } = await import('#/platform/files/files');
  await deleteAllDocuments();
}

/** The user goes last: as long as one is stored, the next start finishes what the end of the app cuts off here. */
function resetStores(): void {
  const { userStore, ...others } = storeRegistry;
  for (const [key, store] of Object.entries({ ...others, userStore })) {
    try {
      if ('reset' in store) store.reset();
    } catch (e) {
      logError(`Missing reset action in ${key}`, { e });
    }
  }
}
