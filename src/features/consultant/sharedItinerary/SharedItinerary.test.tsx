/*
 * Follows the way to a consultant's note from a notification and from a link, then checks which
 * links strangers may open and how the time since the sharing is worded. Most tests go through the
 * app's navigation, while the last calls `describeTimeSince` with a fixed present.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { checkStrangersLink } from '#/foundation/links/strangerGate';
import { currentRoute, lastNavigation, openRoute } from '#tests/openRoute';

import { describeTimeSince } from './describeTimeSince';

test('a notification leads to the consultant’s note, and the note to the itinerary', async () => {
  await openRoute('NotificationTab', { as: 'meera' });
  fireEvent.press(await screen.findByRole('tab', { name: /Read/ }));
  fireEvent.press(await screen.findByText('Farah has shared an itinerary'));
  await screen.findByText(/^Dear Meera, here is Paris/);
  expect(screen.getByText('3 days ago')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('View itinerary'));
  expect(lastNavigation()).toMatchObject({
    name: 'NotificationDetails',
    params: { itineraryId: 'meera-saved-paris', additionalData: { adminName: 'Farah Khan' } },
  });
});

const list = [{ itineraryId: 'a' }, null, { itineraryId: 'b' }];

// The null entry is dropped, which leaves two cards. An `itineraryId` outranks the list and gives
// one card, and a list that is mere text gives none.
test.each([
  [{ list }, 2],
  [{ list, itineraryId: 'c', additionalData: 'text' }, 1],
  [{ list: 'text' }, 0],
])('a link with %j shows %i cards', async (params, count) => {
  await openRoute('Splash');
  await act(async () => deepLinkRouter('SharedItinerary', params));
  await screen.findByLabelText('Close');
  expect(currentRoute().name).toBe('SharedItinerary');
  expect(screen.queryAllByText('View itinerary')).toHaveLength(count);
});

test('strangers’ links open neither a consultant’s words nor the trip-details form', async () => {
  await openRoute('Splash');
  // An object lets the link through and null refuses it.
  expect(checkStrangersLink('AppLogin', {})).toEqual({});
  expect(['SharedItinerary', 'GCM'].map((name) => checkStrangersLink(name, {}))).toEqual([null, null]);
});

// Minutes are rounded, so 1.5 gives 2 and 119.8 gives 2 hours, but days are cut off: 47 hours are
// still 1 day. A time in the future counts as 0 minutes.
test.each([
  [-5, '0 min ago'],
  [70 / 60, '1 min ago'],
  [1.5, '2 mins ago'],
  [59, '59 mins ago'],
  [60, '1 hour ago'],
  [61, '1 hour 1 min ago'],
  [119.8, '2 hours ago'],
  [125, '2 hours 5 mins ago'],
  [47 * 60, '1 day ago'],
  [48 * 60, '2 days ago'],
  [NaN, ''],
])('%d minutes after the sharing a note says "%s"', (minutes, text) => {
  const now = Date.UTC(2027, 0, 1);
  expect(describeTimeSince(String(now - minutes * 60_000), now)).toBe(text);
});
