/*
 * Tests how push tells messages from the service apart from notifications that the app has shown
 * itself. The mocked library records the listeners and the handler that push registers; the tests
 * fetch them from the mocks and call them as the phone would.
 */
import * as Notifications from 'expo-notifications';

import * as push from './push';

// `onMessage` calls the function it gets from here when it is stopped, so the mock has to return
// one.
jest.mock('./pushService', () => ({ onServiceMessage: () => () => undefined }));
/**
 * Jest lifts the mock factories above the other code, and lets them use an outer variable only if
 * its name starts with "mock".
 */
let mockLastResponse: object | null = null;
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => mockLastResponse,
  clearLastNotificationResponse: () => (mockLastResponse = null),
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  addNotificationReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: jest.fn() })),
}));

const api = jest.mocked(Notifications);
/**
 * Push sets its handler once, while it is imported, so the call is already recorded here.
 */
const [handler] = api.setNotificationHandler.mock.lastCall ?? [];

const content = { title: 'Visa', body: 'It is here', data: { link: 'VisaStatus' } };

/** As the phone hands a notification back to the app. */
const notificationOf = (request: object) =>
  ({ request: { content, ...request } }) as unknown as Notifications.Notification;
const remote = notificationOf({ identifier: '0:17', trigger: { type: 'push' } });

/**
 * Shows a notification through `display` and gives it back as received. The identifier that push
 * made is kept, as it carries whether a tap opens it; the null trigger marks it as not coming from
 * the service.
 */
async function show(isOpenable: boolean) {
  await push.display({ ...content, channelId: 'messages', isOpenable });
  const [request] = api.scheduleNotificationAsync.mock.lastCall ?? [];
  return notificationOf({ ...request, trigger: null });
}

test('the app shows messages itself while it is open, and isn’t told of what it shows', async () => {
  const tell = jest.fn();
  push.onMessage(tell);
  const [receive] = api.addNotificationReceivedListener.mock.lastCall ?? [];
  const own = await show(true);

  receive?.(own);
  expect(await handler?.handleNotification(own)).toMatchObject({ shouldShowBanner: true });
  expect(tell).not.toHaveBeenCalled();

  receive?.(remote);
  expect(await handler?.handleNotification(remote)).toMatchObject({ shouldShowBanner: false });
  expect(tell).toHaveBeenCalledWith({
    notification: { title: 'Visa', body: 'It is here' },
    data: content.data,
  });
});

// Of the three taps, the one on the notification shown with `isOpenable` false must stay silent,
// which leaves two calls.
test('a tap opens a message, but not what was shown over the open app', async () => {
  const tell = jest.fn();
  push.onOpened(tell);
  const [respond] = api.addNotificationResponseReceivedListener.mock.lastCall ?? [];
  for (const notification of [remote, await show(true), await show(false)]) {
    respond?.({ notification, actionIdentifier: 'default' });
  }
  expect(tell).toHaveBeenCalledTimes(2);
});

// The listener has to clear the stored response itself. If it didn't, `takeLaunchMessage` would
// find the same message and open it a second time.
test('a message that was opened while the app ran is not given again as the one that started it', async () => {
  push.onOpened(jest.fn());
  const response = { notification: remote, actionIdentifier: 'default' };
  mockLastResponse = response;
  api.addNotificationResponseReceivedListener.mock.lastCall?.[0](response);
  expect(await push.takeLaunchMessage()).toBeNull();
});
