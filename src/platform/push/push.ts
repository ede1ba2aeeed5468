import * as Notifications from 'expo-notifications';

import { buildSettings } from '#/platform/buildSettings';
import { getUniqueId } from '#/platform/device/deviceFacts';

import { onServiceMessage } from './pushService';

export interface PushMessage {
  /** What the system shows. */
  notification?: { title?: string; body?: string };
  data?: Record<string, string>;
}

export interface LocalNotification {
  channelId: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
  /** Whether a tap on it counts as opening a message. Otherwise the tap only puts it away. */
  isOpenable: boolean;
}

type Request = Notifications.NotificationRequest;

const OPENABLE = 'openable-';
const READABLE = 'readable-';

let shownCount = 0;
let tokenSubscription: ReturnType<typeof Notifications.addPushTokenListener> | undefined;

Notifications.setNotificationHandler({
  // A message that arrives while the app is open is shown by the app itself, once it knows what it is.
  async handleNotification({ request }) {
    const isShown = !isMessage(request);
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    };
  },
});

export async function isPermitted(): Promise<boolean> {
  return (await Notifications.getPermissionsAsync()).granted;
}

/** Asks the user, and fails when the answer is no. */
export async function askPermission(): Promise<void> {
  const { granted } = await Notifications.requestPermissionsAsync();
  if (!granted) throw new Error('Notifications are not permitted');
}

/** The address under which this device gets its messages. */
export async function getToken(): Promise<string> {
  if (buildSettings.deviceServicesUrl) return getUniqueId();
  return (await Notifications.getDevicePushTokenAsync()).data as string;
}

/** Only the latest listener is called. */
export function onTokenChange(tell: (token: string) => void): void {
  tokenSubscription?.remove();
  tokenSubscription = Notifications.addPushTokenListener(({ data }) => tell(data as string));
}

/** Messages that arrive while the app is open, until the returned function is called. */
export function onMessage(tell: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
    if (isMessage(request)) tell(messageOf(request));
  });
  const stopService = onServiceMessage('open', tell);
  return () => {
    subscription.remove();
    stopService();
  };
}

/** Messages that arrive while the app is in the background and that the system doesn't show by itself. */
export function onBackgroundMessage(tell: (message: PushMessage) => void): void {
  onServiceMessage('background', tell);
}

/** The user opened a message while the app was running. */
export function onOpened(tell: (message: PushMessage) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    // Otherwise it would be opened again when the phone draws the app anew.
    Notifications.clearLastNotificationResponse();
    if (isOpenable(notification.request)) tell(messageOf(notification.request));
  });
  return () => subscription.remove();
}

/** The message whose opening started the app. It is given once. */
export async function takeLaunchMessage(): Promise<PushMessage | null> {
  const request = Notifications.getLastNotificationResponse()?.notification.request;
  Notifications.clearLastNotificationResponse();
  return request && isOpenable(request) ? messageOf(request) : null;
}

/** Creates the channel, or finds it again, and gives its id. */
export async function openChannel(id: string, name: string): Promise<string> {
  const importance = Notifications.AndroidImportance.HIGH;
  const channel = await Notifications.setNotificationChannelAsync(id, { name, importance });
  return channel?.id ?? id;
}

export async function display(notification: LocalNotification): Promise<void> {
  const { channelId, title, body, data, isOpenable } = notification;
  shownCount += 1;
  await Notifications.scheduleNotificationAsync({
    identifier: `${isOpenable ? OPENABLE : READABLE}${Date.now()}-${shownCount}`,
    content: { title, body, data },
    trigger: { channelId },
  });
}

/** Takes away everything that the app has shown outside its own window. */
export async function takeAllAway(): Promise<void> {
  await Notifications.dismissAllNotificationsAsync();
}

function isMessage({ trigger }: Request): boolean {
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

function isOpenable({ identifier }: Request): boolean {
  return !identifier.startsWith(READABLE);
}

function messageOf({ content }: Request): PushMessage {
  return {
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: content.data as Record<string, string>,
  };
}
