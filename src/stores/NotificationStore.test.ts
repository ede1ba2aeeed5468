/*
 * Runs the notification store of the root store against replies queued in the sandbox, with one
 * user signed in. The cases share that store and nothing resets it between them, so what an
 * earlier case loaded or marked as read is still there for the next.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { notificationStore: store } = rootStore;

const HOUR = 60 * 60 * 1000;

/**
 * A `whenToSentLamda` of -1 lies before the current time, so a record passes the store's filter
 * for what is due unless `about` overrides it.
 */
const message = (identifier: string, hoursAgo: number, about = {}) => ({
  identifier,
  creationTime: Date.now() - hoursAgo * HOUR,
  whenToSentLamda: -1,
  clicked: false,
  ...about,
});

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('shows what is due, the newest first, and separates read from unread', async () => {
  sandbox.nextAnswer('user/saveditineraries/v2', {
    status: 'SUCCESS',
    data: {
      trips: [null, message('old', 9), message('scheduled', 20, { whenToSentLamda: Date.now() - HOUR })],
      savedItineraries: [null, { itineraryId: 'saved' }],
      offers: [
        message('read', 5, { clicked: true }),
        message('later', 1, { whenToSentLamda: Date.now() + HOUR }),
      ],
    },
  });
  expect(await store.getNotifications()).toBe(true);

  const names = (list: typeof store.notifications) => list.map(({ identifier }) => identifier);
  // `scheduled` was created 20 hours ago but fell due 1 hour ago, which puts it before `read` at 5
  // hours and `old` at 9. `later` falls due in an hour and is left out.
  expect(names(store.notifications)).toEqual(['scheduled', 'read', 'old']);
  expect(names(store.notificationCategory.unread)).toEqual(['scheduled', 'old']);
  expect(names(store.notificationCategory.read)).toEqual(['read']);
  expect(store.savedItineraries).toHaveLength(1);
});

it('keeps a notification read that the back end still takes for new', async () => {
  const data = { offers: [message('sale', 1)] };
  sandbox.nextAnswer('user/saveditineraries/v2', { status: 'SUCCESS', data });
  await store.getNotifications();
  store.updateNotificationCategory({ read: store.notificationCategory.unread, unread: [] });

  // The same record comes again with `clicked: false`. The store finds its identifier among those
  // already read and sets the flag itself.
  sandbox.nextAnswer('user/saveditineraries/v2', { status: 'SUCCESS', data });
  await store.getNotifications();
  expect(store.notificationCategory).toMatchObject({ read: [{ clicked: true }], unread: [] });
});

it('counts the unread ones until it is told another number', async () => {
  await store.getNotifications();
  const { length } = store.notificationCategory.unread;
  expect(length).toBeGreaterThan(0);
  expect(store.unreadCount).toBe(length);
  store.updatedUnreadCount(7);
  expect(store.unreadCount).toBe(7);
  // 0 is falsy, so the getter falls back to the length of the unread list.
  store.updatedUnreadCount(0);
  expect(store.unreadCount).toBe(length);
});
