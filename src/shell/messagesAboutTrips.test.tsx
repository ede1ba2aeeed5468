import { act, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

import { followTripLink } from '#/foundation/links/followTripLink';
import { resetToHome } from '#/foundation/navigation/resetActions';
import { rootStore } from '#/stores/rootStore';
import { enter, pressAndSettle, pressLabel } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

const { itineraries, yourBookingsStore } = rootStore;
const OWN = 'meera-bangkok';
const OTHER = 'meera-alps';

const selectedTrip = () => itineraries.selectedItineraryId;

const openMessage = (link: string, itineraryId = OTHER) =>
  act(() => followTripLink({ link, params: { itineraryId }, itineraryId }));

const openForm = () => openRoute('RescheduleRequest', { as: 'meera', trip: OWN });

test('a form that a message has covered is sent for its own trip', async () => {
  await openForm();
  await pressLabel('Request Type');
  await pressAndSettle('Cancellation');
  enter('Remarks', 'We have to stay at home');
  await openMessage('PackingChecklist');
  expect(currentRoute().name).toBe('PackingChecklist');
  expect(selectedTrip()).toBe(OTHER);

  await goBack();
  expect(selectedTrip()).toBe(OWN);
  await pressAndSettle('Submit');
  await screen.findByText('Cancellation Requested Successfully');
  expect(bodiesSentTo('mobile/pelmar/refund-ticket')).toMatchObject([
    { vacationId: OWN, title: 'Cancellation', description: 'We have to stay at home' },
  ]);
});

test.each([
  ['leads to a web page', () => undefined, 'https://quilmora.example/alps'],
  ['comes without its trip', () => sandbox.nextAnswer('mobile/itineraryDetails', 'fail'), 'PackingChecklist'],
  ['comes without its vouchers', () => sandbox.nextAnswer('mobile/voucher', 'fail'), 'PackingChecklist'],
])('the trip stays when a message %s', async (_, prepare, link) => {
  await openForm();
  prepare();
  await openMessage(link);

  expect(selectedTrip()).toBe(OWN);
  expect(currentRoute().name).toBe('RescheduleRequest');
  expect(jest.mocked(openBrowserAsync).mock.calls.length + shownDialogs.length).toBeGreaterThan(0);
});

test('the trip stays while that of a message is loading', async () => {
  await openForm();
  let answer = () => {};
  sandbox.nextAnswer('mobile/voucher', new Promise<void>((resolve) => (answer = resolve)));
  const opening = openMessage('PackingChecklist');
  await waitFor(() => expect(itineraries.itineraries).toHaveLength(2));
  expect(selectedTrip()).toBe(OWN);

  answer();
  await opening;
  expect(selectedTrip()).toBe(OTHER);
});

test('a tab that a message opens has a home of its own, and every home its trip', async () => {
  await openRoute('BookedItineraryTabs', { as: 'meera', trip: OWN });
  await openMessage('Bookings');
  expect(openRouteNames()).toEqual(['Splash', 'BookedItineraryTabs', 'BookedItineraryTabs']);
  expect(selectedTrip()).toBe(OTHER);

  await goTo('CheckList');
  await goTo('Bookings');
  expect(openRouteNames()).toHaveLength(3);
  await goBack();
  expect(selectedTrip()).toBe(OTHER);
  await goBack();
  expect(selectedTrip()).toBe(OWN);

  await openMessage('PackingChecklist');
  act(resetToHome);
  expect(openRouteNames()).toEqual(['BookedItineraryTabs']);
  expect(selectedTrip()).toBe(OWN);
});

test('a trip that was booked a moment ago is found', async () => {
  await openForm();
  expect(yourBookingsStore.itineraries).toEqual([]);
  await openMessage('PackingChecklist');
  expect(selectedTrip()).toBe(OTHER);
});
