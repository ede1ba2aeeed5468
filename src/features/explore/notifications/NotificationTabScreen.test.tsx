/*
 * Runs the notification screen against a sandboxed back end and checks where a press leads, what
 * the store holds afterwards and what was reported. The cases cover a report that fails, a trip
 * that must be loaded first, and links whose parameters come from two records.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { arriveAt, currentRoute, goBack, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

import { openNotification } from './openNotification';

const { notificationStore } = rootStore;
const reports = () => sandbox.requests.filter(({ path }) => path === 'pushnotifications/clicked');
const titles = (kind: 'read' | 'unread') =>
  notificationStore.notificationCategory[kind].map(({ title }) => title);

test('an opened notification leads on and counts as read, even when the back end never hears of it', async () => {
  // The failure is queued before the press, so the checks below show that the move to the read
  // list doesn't depend on the report.
  sandbox.nextAnswer('pushnotifications/clicked', 'fail');
  await openRoute('NotificationTab', { as: 'meera' });
  const notification = await screen.findByText('Pack for the snow');
  // The tab's text is its title followed directly by the badge, so three unread notifications give
  // "New3".
  expect(screen.getByRole('tab', { name: /New/ })).toHaveTextContent('New3');

  await act(async () => fireEvent.press(notification));
  expect(lastNavigation()).toEqual({ name: 'PackingChecklist', params: { itineraryId: 'meera-alps' } });
  await goBack();
  expect(screen.getByRole('tab', { name: /New/ })).toHaveTextContent('New2');
  expect(titles('unread')).not.toContain('Pack for the snow');
  expect(titles('read').slice(0, 2)).toEqual(['Pack for the snow', 'Travel together']);
  await waitFor(() =>
    expect(reports()).toMatchObject([
      { method: 'PATCH', query: { itineraryId: 'meera-alps', notificationIdentifier: 'packing' } },
    ]),
  );

  fireEvent.press(notification);
  expect(reports()).toHaveLength(1);
});

test('a notification about another trip opens with that trip, or says why it can’t', async () => {
  const before = () => rootStore.yourBookingsStore.getUpcomingItineraries();
  await openRoute('NotificationTab', { as: 'meera', trip: 'meera-europe', before });
  // Only the next answer fails: the first press ends in a dialog on the same screen, and the
  // second, with nothing queued, gets through.
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  await press('Pack for the snow');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(currentRoute().name).toBe('NotificationTab');

  await press('Pack for the snow');
  await arriveAt('PackingChecklist');
  expect(rootStore.itineraries.selectedItineraryId).toBe('meera-alps');
});

test('a link gets the parameters of both records, and a notification without type does nothing', async () => {
  await openRoute('NotificationTab', { as: 'meera' });
  await screen.findByText('Pack for the snow');
  const [read] = notificationStore.notificationCategory.read;
  // `day` is in both records, and the one in `additionalData` must win: 2, not 1.
  const data = { link: 'Weather', modalData: { city: 'Paris', day: 1, additionalData: { day: 2 } } };
  // An empty type ends the call before the link is looked at, so the route stays.
  await act(async () => openNotification({ ...read!, notificationType: '', data }));
  expect(lastNavigation().name).toBe('NotificationTab');
  await act(async () => openNotification({ ...read!, data }));
  expect(lastNavigation()).toEqual({ name: 'Weather', params: { city: 'Paris', day: 2 } });
  // The link names no trip, so the notification's own itinerary is selected.
  expect(rootStore.itineraries.selectedItineraryId).toBe(read!.itineraryId);
});
