import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_savedItineraryDetails } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { newestFirst } from './notifications/newestFirst';
import type { NotificationRecord, SavedItinerary } from './records/Notification';

interface NotificationCategory {
  readonly read: readonly NotificationRecord[];
  readonly unread: readonly NotificationRecord[];
}

/** Beside the itineraries, every member is a list of notifications. */
interface SavedReply {
  savedItineraries?: SavedItinerary[];
  [kind: string]: NotificationRecord[] | SavedItinerary[] | undefined;
}

/** The user's notifications and, from the same reply, the itineraries that they have saved. */
export class NotificationStore {
  savedItineraries: readonly SavedItinerary[] = [];
  /** The newest first. */
  notifications: readonly NotificationRecord[] = [];
  notificationCategory: NotificationCategory = { read: [], unread: [] };
  /** Overrides the number of unread notifications in the list, unless it is 0. */
  _unreadCount = 0;
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this);
  }

  get unreadCount() {
    return this._unreadCount || this.notificationCategory.unread.length;
  }

  /** Completes with whether they have come. */
  getNotifications(): Promise<boolean> {
    return request(this, {
      about: 'notifications',
      send: () => apiCall<SavedReply>(CONSTANT_savedItineraryDetails, {}, 'GET'),
      onDone: ({ savedItineraries, ...lists } = {}) => {
        // The reply may be older than the last click, or the report of that was lost.
        const opened = new Set(this.notificationCategory.read.map(({ identifier }) => identifier));
        const notifications = (Object.values(lists) as NotificationRecord[][])
          .flatMap((list) => readRecords(list))
          .filter(({ whenToSentLamda }) => whenToSentLamda <= Date.now())
          .map((one) => (opened.has(one.identifier) ? { ...one, clicked: true } : one))
          .sort(newestFirst);
        this.savedItineraries = readRecords(savedItineraries);
        this.notifications = notifications;
        this.notificationCategory = {
          read: notifications.filter(({ clicked }) => clicked),
          unread: notifications.filter(({ clicked }) => !clicked),
        };
      },
    });
  }

  updatedUnreadCount(count: number) {
    this._unreadCount = count;
  }

  updateNotificationCategory(category: NotificationCategory) {
    this.notificationCategory = category;
  }

  reset() {
    resetStore(this);
  }
}
