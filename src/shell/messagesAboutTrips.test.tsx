import { act, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

import { postBookingRoute } from '#/features/shared/homeRouting/postBookingRoute';
import { followTripLink } from '#/foundation/links/followTripLink';
import { resetToPostBookingHome } from '#/foundation/navigation/resetActions';
import { getInitialNotification } from '#/foundation/push/openedMessages';
import { wait } from '#/foundation/utils/wait';
import * as push from '#/platform/push/push';
import { rootStore } from '#/stores/rootStore';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';
import { enter, press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

const { itineraries, yourBookingsStore } = rootStore;
const OWN = 'meera-bangkok';
const OTHER = 'meera-alps';

const selectedTrip = () => itineraries.selectedItineraryId;

/** A message that names its trip only beside its link's parameters. */
const openMessage = (link: string, modalData: object = {}, itineraryId = OTHER) =>
  act(async () => {
    const data = { link, itineraryId, modalData: JSON.stringify(modalData) };
    jest.spyOn(push, 'takeLaunchMessage').mockResolvedValueOnce({ data });
    await getInitialNotification();
  });

function holdAnswer(path: string) {
  const answer = sandbox.holdAnswer(path);
  return () => act(async () => answer());
}

const openForm = () => openRoute('RescheduleRequest', { as: 'meera', trip: OWN });

async function fillForm() {
  await press('Request Type');
  await press('Cancellation');
  await enter('Remarks', 'We have to stay at home');
}

test('a form that a message has covered is sent for its own trip', async () => {
  await openForm();
  await fillForm();
  await openMessage('PackingChecklist');
  expect(currentRoute().name).toBe('PackingChecklist');
  expect(selectedTrip()).toBe(OTHER);

  await goBack();
  expect(selectedTrip()).toBe(OWN);
  await press('Submit');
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
  const answer = sandbox.holdAnswer('mobile/voucher');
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

  // As the rating of a consultant ends.
  await openMessage('PackingChecklist');
  await act(() => postBookingRoute(OTHER));
  expect(openRouteNames()).toEqual(['BookedItineraryTabs']);
  expect(selectedTrip()).toBe(OWN);
});

test('a covered screen that goes back on its own leaves the message open', async () => {
  const refuse = sandbox.holdAnswer('itinerary/:id/details');
  await openRoute('NotificationDetails', {
    as: 'meera',
    trip: OWN,
    params: { itineraryId: 'of-somebody-else' },
  });
  await openMessage('PackingChecklist');
  refuse();
  await waitFor(() => expect(openRouteNames()).toEqual(['Splash', 'PackingChecklist']));
  expect(selectedTrip()).toBe(OTHER);
});

test.each([OTHER, OWN])(
  'a message about %s isn’t covered by the loader of a form beneath it',
  async (tripId) => {
    await openForm();
    await fillForm();
    const answer = sandbox.holdAnswer('mobile/pelmar/refund-ticket');
    await press('Submit');
    await openMessage('PackingChecklist', {}, tripId);
    expect(screen.queryByLabelText('Loading', { includeHiddenElements: true })).toBeNull();
    await goBack();
    expect(screen.getByLabelText('Loading')).toBeOnTheScreen();

    await openMessage('PackingChecklist', {}, tripId);
    await act(async () => answer());
    expect(currentRoute().name).toBe('PackingChecklist');
    await goBack();
    await screen.findByText('Cancellation Requested Successfully');
  },
);

test('a message keeps its trip when a home replaces all screens beneath it in the same moment', async () => {
  await openForm();
  await act(() => itineraries.loadForVisit(OTHER));
  await act(async () => {
    resetToPostBookingHome();
    await followTripLink({ link: 'RescheduleRequest', itineraryId: OTHER });
  });
  expect(openRouteNames()).toEqual(['BookedItineraryTabs', 'RescheduleRequest']);
  expect(selectedTrip()).toBe(OTHER);
  await goBack();
  expect(selectedTrip()).toBe(OWN);
});

test('a card keeps the trip of its message for its buttons', async () => {
  await openRoute('RescheduleRequest', { as: 'meera', trip: OWN, withOverlays: true });
  await openMessage('InfoCardModal', { actions: [{ text: 'Pack', link: 'PackingChecklist' }] });
  expect(selectedTrip()).toBe(OWN);
  await press('Pack');
  await arriveAt('PackingChecklist');
  expect(selectedTrip()).toBe(OTHER);
});

test('a trip on the device opens at once, and is up to date a moment later', async () => {
  await openForm();
  await openMessage('PackingChecklist');
  await goBack();
  const news = { hotelVouchers: [{ identifier: 'ritz', booked: true }] };
  sandbox.nextAnswer('mobile/voucher', { status: 'SUCCESS', data: news });
  await openMessage('PackingChecklist');
  await waitFor(() => expect(rootStore.voucherStore.selectedVoucher).toMatchObject(news));
});

test('a sign-in for a link picks no trip beneath a form that a message has opened meanwhile', async () => {
  rootStore.deviceLocaleStore.updateDeviceLocale('in');
  const params = { deeplink: true, passThrough: { screenName: 'CheckList' } };
  await openRoute('AppLogin', { params });
  const answer = holdAnswer('mobile/yourtrips');
  await enter('Mobile number', '9000000001');
  await enter('One-time password', ONE_TIME_PASSWORD);
  await press('Verify');
  await waitFor(() => expect(requestsTo('mobile/yourtrips')).toHaveLength(1));

  await openMessage('RescheduleRequest');
  await answer();
  await act(() => wait(200));
  expect(selectedTrip()).toBe(OTHER);
  await goBack();
  await arriveAt('CheckList');
  expect(selectedTrip()).toBe('meera-europe');
});

test('a trip that was booked a moment ago is found', async () => {
  await openForm();
  expect(yourBookingsStore.itineraries).toEqual([]);
  await openMessage('PackingChecklist');
  expect(selectedTrip()).toBe(OTHER);
});

test.each([
  ['its list is left', () => goTo('RescheduleRequest')],
  ['a message about the selected one opens', () => openMessage('RescheduleRequest', {}, OWN)],
])('a trip that is still loading is given up when %s', async (_, leave) => {
  await openRoute('YourBookings', { as: 'meera', trip: OWN });
  const answer = holdAnswer('mobile/itineraryDetails');
  await press('Lakes, peaks and a desert');
  await leave();
  await fillForm();
  await answer();
  await waitFor(() => expect(itineraries.itineraries).toHaveLength(2));

  await press('Submit');
  await screen.findByText('Cancellation Requested Successfully');
  expect(bodiesSentTo('mobile/pelmar/refund-ticket')).toMatchObject([{ vacationId: OWN }]);
});

test('a picked trip that is still loading is given up for a message about the same one, whose page goes on', async () => {
  await openRoute('YourBookings', { as: 'meera', trip: OWN });
  const answer = holdAnswer('mobile/itineraryDetails');
  await press('Lakes, peaks and a desert');
  await openMessage('PackingChecklist');
  await answer();
  await press('Passport');
  expect(screen.getByRole('checkbox', { name: 'Passport' })).toBeChecked();

  await goBack();
  expect(selectedTrip()).toBe(OWN);
  await press('Lakes, peaks and a desert');
  await arriveAt('AgentInfo');
  expect(selectedTrip()).toBe(OTHER);
});

test('a picked trip that was given up for a message is not told as an error on the way back', async () => {
  await openRoute('YourBookings', { as: 'meera', trip: OWN });
  const answer = holdAnswer('mobile/itineraryDetails');
  await press('Lakes, peaks and a desert');
  await openMessage('PackingChecklist', {}, OWN);
  await goBack();
  await answer();
  await waitFor(() => expect(itineraries.itineraries).toHaveLength(2));
  expect(shownDialogs).toEqual([]);
});

describe('what a screen has asked for goes on once its trip is back in front', () => {
  const seeMessageDuring = async (answer: () => Promise<void>) => {
    await openMessage('PackingChecklist');
    await answer();
    expect(currentRoute().name).toBe('PackingChecklist');
    await goBack();
  };

  test('a visa process that begins', async () => {
    await openRoute('Visa', { as: 'meera', trip: OWN });
    const answer = holdAnswer('mobile/visa/initialize');
    await press("Let's get started");
    await seeMessageDuring(answer);
    await arriveAt('VisaStatus');
  });

  test('a new story, whose text follows', async () => {
    await openRoute('JournalHome', { as: 'meera', trip: 'meera-europe' });
    await screen.findByText('Add new story');
    await goTo('JournalTextEditor', { activePage: rootStore.journalStore.pages[0]?.pageId });
    await enter('Give your post a heading...', 'Lunch');
    const answer = holdAnswer('mobile/journal/story');
    await press('Done');
    await seeMessageDuring(answer);
    await arriveAt('JournalHome');
    expect(bodiesSentTo('mobile/journal/update')).toMatchObject([{ itineraryId: 'meera-europe' }]);
  });
});

test('a journal is published once its own trip is back in front', async () => {
  const { journalStore } = rootStore;
  const before = () => journalStore.refreshJournalInformation();
  await openRoute('JournalPublish', { as: 'meera', trip: 'meera-europe', before });
  await openMessage('JournalHome');
  await act(() => new Promise((resolve) => setTimeout(resolve, 5500)));
  expect(requestsTo('journal/publish')).toEqual([]);

  await goBack();
  await screen.findByText('Published', {}, { timeout: 6000 });
  expect(requestsTo('journal/publish')).toMatchObject([{ query: { journalId: journalStore.journalId } }]);
}, 15_000);

test.each([
  ['PackingChecklist', 'is refused', 'RescheduleRequest', 1],
  ['PreTripChat', 'opens', 'PreTripChat', 0],
])('a message about a trip that isn’t booked, to %s, %s', async (link, _, opened, alerts) => {
  await openForm();
  await openMessage(link, {}, 'kabir-alps');
  expect(currentRoute().name).toBe(opened);
  await waitFor(() => expect(shownDialogs).toHaveLength(alerts));
  expect(selectedTrip()).toBe(OWN);
});

test.each([
  ['PackingChecklist', 'is refused', 'RescheduleRequest', 1],
  ['LoyaltyCoin', 'opens all the same', 'LoyaltyCoin', 0],
])('while the trips can’t be listed, a new trip’s message to %s %s', async (link, _, opened, alerts) => {
  await openForm();
  sandbox.nextAnswer('mobile/yourtrips', 'fail');
  await openMessage(link);
  expect(currentRoute().name).toBe(opened);
  await waitFor(() => expect(shownDialogs).toHaveLength(alerts));
});

test('a home without a trip selects none beneath a message', async () => {
  const before = () => yourBookingsStore.getUpcomingItineraries();
  await openRoute('Splash', { as: 'meera', before });
  const answer = holdAnswer('mobile/yourtrips');
  await goTo('BookedItineraryTabs');
  await openMessage('RescheduleRequest');
  await answer();
  await waitFor(() => expect(yourBookingsStore.isLoading).toBe(false));
  expect(selectedTrip()).toBe(OTHER);

  await goBack();
  await waitFor(() => expect(selectedTrip()).toBe('meera-europe'));
});

test('what takes the place of a covered screen is about the same trip', async () => {
  await openRoute('CheckList', { as: 'meera', trip: OWN });
  await openMessage('RescheduleRequest');
  await fillForm();
  await press('Submit');
  await screen.findByText('Cancellation Requested Successfully');
  await openMessage('PackingChecklist', {}, OWN);
  await waitFor(() => expect(openRouteNames()).toContain('RescheduleStatus'), { timeout: 5000 });

  await goBack();
  expect(currentRoute().name).toBe('RescheduleStatus');
  expect(selectedTrip()).toBe(OTHER);
});
