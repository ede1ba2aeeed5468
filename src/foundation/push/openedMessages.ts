import { recordEvent } from '#/foundation/analytics/recordEvent';
import { apiCall } from '#/foundation/api/apiCall';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { checkIfChatPushNotification, closeChat } from '#/foundation/chat/liveChat';
import {
  analyticsEvents,
  CONSTANT_notificationEvents,
  EVENT_NOTIFICATION_APP_OPENED,
} from '#/foundation/constants/analyticsEvents';
import { CONSTANT_errorLoggerEvents } from '#/foundation/constants/appConstants';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_pushnotificationClicked } from '#/foundation/constants/endpoints';
import { followTripLink } from '#/foundation/links/followTripLink';
import { checkPush } from '#/foundation/links/strangerGate';
import { hideSecrets } from '#/foundation/logging/hideSecrets';
import { logBreadCrumb } from '#/foundation/logging/logBreadCrumb';
import { logError } from '#/foundation/logging/logError';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { parseJson } from '#/foundation/utils/parseJson';
import * as push from '#/platform/push/push';
import type { PushMessage } from '#/platform/push/push';

/** What the back end sends along with a message. All of it is text, so "false" counts as true. */
interface PushNotificationData {
  /** Where the message leads: a link as the router takes it, or "Support" for the live chat. */
  link?: string;
  /** JSON: the screen's parameters. Those in its `additionalData` win. */
  modalData?: string;
  notificationType?: string;
  /** JSON: attributes of the analytics event. */
  notificationProps?: string;
  itineraryId?: string;
  identifier?: string;
  title?: string;
  body?: string;
}

const { event: CHAT_EVENT, click: CHAT_CLICKS } = analyticsEvents.Chat;

/** Follows the notifications that the user opens while the app is in the background. */
export function onNotificationOpened(): () => void {
  return push.onOpened((message) => void open(message, CHAT_CLICKS.notifAppForeGround));
}

/** Follows the notification that launched the app, if one did. */
export async function getInitialNotification(): Promise<void> {
  const message = await push.takeLaunchMessage();
  if (message) await open(message, CHAT_CLICKS.notifAppStart);
}

async function open({ data = {}, notification }: PushMessage, chatClick: string): Promise<void> {
  if (checkIfChatPushNotification(data)) {
    recordEvent(CHAT_EVENT, { click: chatClick });
    chatLauncher();
    return;
  }
  try {
    await follow({ ...data, ...notification });
  } catch (error) {
    logError(error);
  }
}

async function follow(message: PushNotificationData): Promise<void> {
  const { messages, categories, levels } = CONSTANT_errorLoggerEvents;
  logBreadCrumb({
    message: messages.notifClicked,
    category: categories.pushNotif,
    level: levels.info,
    data: () => hideSecrets(message) as object,
  });
  if (!(await isLoggedIn())) return;

  recordType(message);
  const { link, title, body, modalData } = message;
  if (link === 'Support') {
    chatLauncher();
  } else if (link) {
    const sent: { itineraryId?: unknown } | null = readParams(modalData);
    const params = checkPush(link, sent ?? {});
    if (!params) return;
    reportClick(message);
    if (!sent) return;
    recordEvent(EVENT_NOTIFICATION_APP_OPENED.name, { title, body, link, data: params });
    closeChat();
    await followTripLink({ link, params, itineraryId: sent.itineraryId ?? message.itineraryId });
  }
}

function recordType(message: PushNotificationData): void {
  const { notificationType, notificationProps } = message;
  if (!notificationType) return;
  try {
    const props = notificationProps ? (JSON.parse(notificationProps) as object) : {};
    recordEvent(CONSTANT_notificationEvents.event, { notificationType, ...props });
  } catch {
    logError('Failed to capture push notification details in analytics', message);
  }
}

/** Tells the back end that a message was read. */
export function reportClick({
  itineraryId,
  identifier,
}: Pick<PushNotificationData, 'itineraryId' | 'identifier'>): void {
  if (!itineraryId && !identifier) return;
  const path = withQuery(CONSTANT_pushnotificationClicked, {
    itineraryId,
    notificationIdentifier: identifier,
  });
  apiCall(path, {}, 'PATCH').catch(() => undefined);
}

/** Null when the back end sent something else than an object: then the message leads nowhere. */
function readParams(modalData: string | undefined): object | null {
  if (!modalData) return {};
  try {
    const { additionalData, ...params } = parseJson(modalData) as {
      additionalData?: object;
    };
    return { ...params, ...additionalData };
  } catch {
    return null;
  }
}
