import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { followTripLink } from '#/foundation/links/followTripLink';
import { wait } from '#/foundation/utils/wait';
import { rootStore } from '#/stores/rootStore';
import { enter, press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';

const openBookings = () => openRoute('YourBookings', { as: 'meera' });

const trip = {
  itineraryId: 'trip-7654321a',
  itineraryName: 'Two weeks of islands',
  adults: 1,
  departureCity: 'Mumbai',
  // 00:30 on 6 January in Mumbai
  departureDateMillis: Date.UTC(2027, 0, 5, 19),
  bookedOnDateMillis: Date.UTC(2026, 11, 31, 23),
  nights: 28,
  totalCost: 1,
};

test('trips are listed with their days, and a damaged one leaves a gap', async () => {
  const data = { UNCOMPLETED: [trip, null], CANCELLED: [{ ...trip, itineraryId: 'b' }] };
  sandbox.nextAnswer('mobile/yourtrips', { status: 'SUCCESS', data });
  await openBookings();
  await screen.findByText('This vacation is cancelled');
  expect(screen.getByText('QLM654321A')).toBeOnTheScreen();
  expect(screen.getAllByText('Jan 05, Tue - Feb 02, Tue')).toHaveLength(2);
  expect(screen.getAllByText('Booked by you on 31/12/26')).toHaveLength(2);
  expect(screen.getAllByText('1 adults, departing Mumbai.')).toHaveLength(2);
});

test('a trip opens where its traveller left off, or says that it cannot', async () => {
  await openBookings();
  const card = await screen.findByText('Bangkok and Krabi');
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  fireEvent.press(card);
  await waitFor(() =>
    expect(shownDialogs.at(-1)).toMatchObject({
      title: 'Error!',
      message: 'Unable to fetch Itinerary Details...',
    }),
  );
  expect(currentRoute().name).toBe('YourBookings');

  fireEvent.press(card);
  await waitFor(() => expect(currentRoute().name).toBe('PostBookingIntro'));
});

test('a trip that loads after the screen was left does not open', async () => {
  await openBookings();
  const answer = sandbox.holdAnswer('mobile/itineraryDetails');
  fireEvent.press(await screen.findByText('Bangkok and Krabi'));
  await goBack();

  answer();
  await waitFor(() => expect(rootStore.tripFeedStore.widgets).not.toEqual([]));
  expect(sandbox.requests.map(({ path }) => path)).not.toContain('feedback/userState');
});

test('of two trips that are tapped on a slow network the second one opens', async () => {
  await openBookings();
  const answerFirst = sandbox.holdAnswer('feedback/userState');
  await press('Bangkok and Krabi');
  await waitFor(() => expect(requestsTo('feedback/userState')).toHaveLength(1));
  const answerSecond = sandbox.holdAnswer('mobile/itineraryDetails');
  await press('Lakes, peaks and a desert');

  await act(async () => answerFirst());
  await act(() => wait(200));
  expect(currentRoute().name).toBe('YourBookings');
  answerSecond();
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: 'AgentInfo', params: { itineraryId: 'meera-alps' } }),
  );
});

const back = () => {
  const handlers = jest.mocked(BackHandler.addEventListener).mock.calls.map(([, handler]) => handler);
  act(() => void handlers.findLast((handler) => handler()));
};
const close = () => fireEvent.press(screen.getByLabelText('Close'));

beforeEach(() => void jest.spyOn(BackHandler, 'addEventListener').mockClear());

test.each([
  ['the button of the empty list', () => fireEvent.press(screen.getByText('Plan a trip'))],
  ['the close button', close],
  ['the phone’s back button', back],
])('%s leads to the explore home, with no way back', async (_, leave) => {
  sandbox.nextAnswer('mobile/yourtrips', { status: 'SUCCESS', data: {} });
  await openBookings();
  await screen.findByText('Plan a trip');
  leave();
  await waitFor(() => expect(openRouteNames()).toEqual(['PreTripHomeTabs']));
});

test.each([
  ['the close button', close],
  ['the phone’s back button', back],
])('%s returns to the form that a message has covered', async (_, leave) => {
  await openRoute('RescheduleRequest', { as: 'meera', trip: 'meera-bangkok' });
  await enter('Remarks', 'We have to stay at home');
  await act(() => followTripLink({ link: 'YourBookings' }));
  await screen.findByText('Bangkok and Krabi');
  leave();
  await waitFor(() => expect(currentRoute().name).toBe('RescheduleRequest'));
  expect(screen.getByDisplayValue('We have to stay at home')).toBeOnTheScreen();
});

test('above a second home it returns there, so that the form beneath both is kept', async () => {
  await openRoute('RescheduleRequest', { as: 'meera', trip: 'meera-bangkok' });
  await enter('Remarks', 'We have to stay at home');
  await act(() => followTripLink({ link: 'Tools' }));
  await goTo('UltimateMenu');
  await press('My bookings');
  sandbox.holdAnswer('feedback/userState');
  await press(/^Island days/);
  await waitFor(() => expect(rootStore.itineraries.selectedItineraryId).toBe('meera-maldives'));
  close();
  await waitFor(() => expect(currentRoute().name).toBe('UltimateMenu'));
  expect(openRouteNames()).toContain('RescheduleRequest');
  expect(rootStore.itineraries.selectedItineraryId).toBe('meera-bangkok');
});

test.each([
  ['before it opens', 'meera-bangkok', () => sandbox.holdAnswer('feedback/userState'), close],
  ['after it has failed to load', 'meera-bangkok', () => sandbox.nextAnswer('mobile/voucher', 'fail'), back],
  ['above a message', 'meera-alps', () => sandbox.holdAnswer('feedback/userState'), back],
])(
  'a form is sent for its own trip when another is tapped and left %s',
  async (_, itineraryId, hold, leave) => {
    const { itineraries } = rootStore;
    const messageTo = (link: string) => act(() => followTripLink({ link, itineraryId }));
    await openRoute('BookedItineraryTabs', { as: 'meera', trip: 'meera-bangkok' });
    await messageTo('RescheduleRequest');
    await press('Request Type', 'Cancellation');
    await enter('Remarks', 'We have to stay at home');
    await messageTo('YourBookings');

    hold();
    await press(/^Island days/);
    await waitFor(() => expect(itineraries.selectedItineraryId).toBe('meera-maldives'));
    await act(() => wait(200));
    leave();

    await press('Submit');
    await screen.findByText('Cancellation Requested Successfully');
    expect(bodiesSentTo('mobile/pelmar/refund-ticket')).toMatchObject([
      { vacationId: itineraryId, description: 'We have to stay at home' },
    ]);
    await goBack();
    expect(currentRoute().name).toBe('TripFeedHome');
    expect(itineraries).toMatchObject({ selectedItineraryId: 'meera-bangkok', visitedId: undefined });
  },
);
