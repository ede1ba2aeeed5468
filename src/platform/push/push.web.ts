/*
 * Gives the app the same push functions in a browser. Messages come from the service alone, and
 * `display` shows them as a browser notification or, where that fails, as a banner in the page. A
 * tap on either runs the same `open`, which passes the message to the listeners of `onOpened`.
 */
import { getUniqueId } from '#/platform/device/deviceFacts';

import type { LocalNotification, PushMessage } from './push';
import { showBanner } from './pushBanner.web';
import { onServiceMessage } from './pushService';

export type { LocalNotification, PushMessage };

/**
 * Kept so that `takeAllAway` can close them.
 */
const shown = new Set<Notification>();
const openedListeners = new Set<(message: PushMessage) => void>();

/** Where the browser shows no notifications, the page does: nobody has to be asked. */
export async function isPermitted(): Promise<boolean> {
  return true;
}

/**
 * Never fails, as `isPermitted` is true without asking.
 */
export async function askPermission(): Promise<void> {}

export function getToken(): Promise<string> {
  return getUniqueId();
}

/**
 * The token is the device's unique id, and no change of it is reported.
 */
export function onTokenChange(): void {}

export function onMessage(tell: (message: PushMessage) => void): () => void {
  return onServiceMessage('open', tell);
}

export function onBackgroundMessage(tell: (message: PushMessage) => void): void {
  onServiceMessage('background', tell);
}

/**
 * Unlike `onTokenChange` on the phone, this serves several listeners at once. The same function
 * added twice is called once.
 */
export function onOpened(tell: (message: PushMessage) => void): () => void {
  openedListeners.add(tell);
  return () => openedListeners.delete(tell);
}

/** A browser's notifications end with the page that has shown them. */
export async function takeLaunchMessage(): Promise<PushMessage | null> {
  return null;
}

export async function openChannel(id: string): Promise<string> {
  return id;
}

/**
 * The message is built before anything is shown, so a later tap hands on exactly what was
 * displayed.
 */
export async function display({ title, body, data, isOpenable }: LocalNotification): Promise<void> {
  const message = { notification: { title, body }, data: data as Record<string, string> };

  // Brings the page to the front in any case, but counts as opening only if `isOpenable` is set.
  function open() {
    window.focus();
    if (isOpenable) openedListeners.forEach((tell) => tell(message));
  }

  if (!showInSystem(title, body, open)) showBanner({ title, body, onPress: open });
}

export async function takeAllAway(): Promise<void> {
  shown.forEach((notification) => notification.close());
  shown.clear();
}

/**
 * Returns whether the browser took the notification; false makes `display` fall back to the
 * banner. Permission is only looked up here, never asked for.
 */
function showInSystem(title: string, body: string, onClick: () => void): boolean {
  if (!('Notification' in window) || Notification.permission !== 'granted') return false;
  try {
    const notification = new Notification(title, { body });
    shown.add(notification);
    notification.onclick = () => {
      notification.close();
      onClick();
    };
    return true;
  } catch {
    // Browsers on phones only let service workers show notifications.
    return false;
  }
}
