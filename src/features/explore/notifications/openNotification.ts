/*
 * Handles a pressed notification: it is marked as read first and its link is followed after that,
 * so it stays read even if the trip behind the link can't be opened.
 */
import { followTripLink } from '#/foundation/links/followTripLink';
import { currentRouteName } from '#/foundation/navigation/navigationService';
import { reportClick } from '#/foundation/push/openedMessages';
import { newestFirst } from '#/stores/notifications/newestFirst';
import type { NotificationRecord } from '#/stores/records/Notification';
import { rootStore } from '#/stores/rootStore';

/** Puts a notification among the read ones and follows its link. */
export async function openNotification(notification: NotificationRecord): Promise<void> {
  const { notificationType, clicked, data } = notification;
  if (!notificationType) return;
  if (!clicked) markRead(notification);

  if (!data?.link) return;
  const { additionalData, ...modalData } = data.modalData ?? {};
  // Spread last, `additionalData` wins where both records have the same key.
  const params: { itineraryId?: unknown } = { ...modalData, ...additionalData };
  const openedOn = currentRouteName();
  await followTripLink({
    link: data.link,
    params,
    itineraryId: params.itineraryId ?? notification.itineraryId,
    // Becomes false once the user has gone to another route while the trip was loading.
    isStillWanted: () => currentRouteName() === openedOn,
  });
}

function markRead(notification: NotificationRecord): void {
  const { notificationStore } = rootStore;
  const { read, unread } = notificationStore.notificationCategory;
  // The record is removed by identity, so callers must pass the object from the list, not a copy.
  // Sorting works on a new array and leaves the store's own untouched.
  notificationStore.updateNotificationCategory({
    read: [...read, { ...notification, clicked: true }].sort(newestFirst),
    unread: unread.filter((other) => other !== notification),
  });
  // Makes the store count the unread notifications in its list.
  notificationStore.updatedUnreadCount(0);
  reportClick(notification);
}
