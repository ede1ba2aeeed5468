import { chatPushNotificationHandler, checkIfChatPushNotification } from '#/foundation/chat/liveChat';
import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';
import { hideSecrets } from '#/foundation/logging/hideSecrets';
import { logBreadCrumb } from '#/foundation/logging/logBreadCrumb';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import * as push from '#/platform/push/push';
import type { PushMessage } from '#/platform/push/push';

const CHANNEL = { id: 'foreground-notification', name: 'Foreground Notification' };

/** Handles the messages that arrive while the app is open. Attached twice, it shows every message twice. */
export function onNotificationReceived(): () => void {
  return push.onMessage((message) => void receive(message, { isOpenable: false }));
}

export function onBackgroundNotificationReceived(): void {
  push.onBackgroundMessage((message) => void receive(message, { isOpenable: true }));
}

async function receive(message: PushMessage, options: { isOpenable: boolean }): Promise<void> {
  const { data = {} } = message;
  const { messages, categories, levels } = CONSTANT_errorLoggerEvents;
  logBreadCrumb({
    message: messages.notifReceived,
    category: categories.pushNotif,
    level: levels.info,
    data: () => hideSecrets(data) as object,
  });
  try {
    if (!(await isLoggedIn())) return;
    if (checkIfChatPushNotification(data)) {
      await chatPushNotificationHandler(data);
      return;
    }
    if (!data.isLocal) await show(message, options);
    if (data.link === 'Support') storeRegistry.appState.setChatNotification();
  } catch (error) {
    logError(error);
  }
}

async function show({ notification, data }: PushMessage, options: { isOpenable: boolean }): Promise<void> {
  const channelId = await push.openChannel(CHANNEL.id, CHANNEL.name);
  await push.display({
    channelId,
    title: notification?.title ?? '',
    body: notification?.body ?? '',
    data: { ...data, isLocal: true, notificationId: channelId },
    ...options,
  });
}
