import { observable } from 'mobx';

import { logoutUserFromChat } from '#/foundation/chat/liveChat';
import { CONSTANT_journalAlertMessages, CONSTANT_logOutText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { showAlert } from '#/foundation/utils/showAlert';
import { takeAllAway } from '#/platform/push/push';
import { clearCredential } from '#/platform/storage/credentials';

import { readSession } from './sessionCredential';

type Listener = () => void;

interface Leaving {
  /** The user asked for it: nothing of theirs waits on the device for their return. */
  isWanted: boolean;
  skipTokenRemoval: boolean;
  onRefused: Listener;
}

const forgettingListeners = new Set<(leaving: Pick<Leaving, 'isWanted'>) => void>();
const loggedOutListeners = new Set<Listener>();
const abandonedListeners = new Set<Listener>();

/** For code above this layer that has to forget the user too. */
export function onSessionForgotten(listener: (leaving: Pick<Leaving, 'isWanted'>) => void): void {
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

/** The token of the session that is being logged out. While it is set, a second press does nothing. */
const tokenBeingLeft = observable.box<string>();
let isLogoutWanted = false;

/** Components that read it must be observers. */
export const isLoggingOut = () => tokenBeingLeft.get() !== undefined;

/** The traveller asked to log out. Or they did before, and only now the session was found to have expired. */
export function logout(skipTokenRemoval = false): void {
  const isWanted = !skipTokenRemoval;
  const goOn = () => leave({ isWanted, skipTokenRemoval, onRefused: showRefusal }).catch(logError);
  const photos = storeRegistry.journalStore.imageUploadQueue.length;
  const stories = storeRegistry.journalDraftStore.storyDrafts.length;
  if (!isWanted || photos + stories === 0) return void goOn();

  const { header, message, confirm, cancel } = CONSTANT_journalAlertMessages.logout;
  showAlert(header(photos), message(photos, stories), [
    { text: cancel, style: 'cancel' },
    { text: confirm, style: 'destructive', onPress: () => void goOn() },
  ]);
}

/** The back end no longer knows the session: nobody asked, so a refusal isn't shown. */
export function logoutExpiredSession(): void {
  leave({ isWanted: false, skipTokenRemoval: false, onRefused: () => undefined }).catch(logError);
}

async function leave({ isWanted, skipTokenRemoval, onRefused }: Leaving): Promise<void> {
  const { appState } = storeRegistry;
  isLogoutWanted ||= isWanted;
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
  isLogoutWanted = false;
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
    forgetSession({ isWanted: isLogoutWanted });
    isLogoutWanted = false;
    loggedOutListeners.forEach((listener) => listener());
  }, 100);
}

/** Removes everything that the next session must not find of this one. */
export function forgetSession({ isWanted = false } = {}): void {
  const { imageUploadQueue } = storeRegistry.journalStore;
  const waitingPhotos = isWanted ? [] : imageUploadQueue.map(({ image }) => image.image.node.image.uri);
  forgettingListeners.forEach((listener) => listener({ isWanted }));
  deleteDocuments(waitingPhotos).catch(logError);
  takeAllAway().catch(logError);
  logoutUserFromChat();
}

export async function deleteDocuments(keptPhotos: readonly string[] = []): Promise<void> {
  const { deleteAllDocuments } = await import('#/platform/files/files');
  await deleteAllDocuments(keptPhotos);
}
