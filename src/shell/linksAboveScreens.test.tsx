import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetToAppLogin } from '#/foundation/navigation/resetActions';
import { rootStore } from '#/stores/rootStore';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';
import { enter, findWords, press } from '#tests/controls';
import { openItinerary, savedItinerary } from '#tests/openItinerary';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';
import { choosePeriod, fillLeadPassenger, stayDay } from '#tests/staySteps';

const follow = (link: string, params: object) => act(async () => deepLinkRouter(link, params));

async function signIn(mobileNumber: string) {
  await enter('Mobile number', mobileNumber);
  await enter('One-time password', ONE_TIME_PASSWORD);
  await press('Verify');
}

beforeEach(() => {
  sandbox.world.savedItineraries.setCostingPolls(0);
  rootStore.deviceLocaleStore.updateDeviceLocale('in');
});

const stay = () => ({
  checkInDate: stayDay(10).format('YYYY-MM-DD'),
  checkOutDate: stayDay(13).format('YYYY-MM-DD'),
  hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
});
const hotelStay = () => ({ ...stay(), departureDate: stay().checkInDate, nights: 3 });

test.each([
  ['Itinerary', () => ({ itineraryId: 'kabir-saved-europe' }), 'Proceed to book', { slug: 'island-days' }],
  [
    'DealDetail',
    () => ({ link: 'weekend-at-cavelossim-bay' }),
    'Pay only 30% to book',
    { link: 'a-room-on-the-river' },
  ],
  [
    'StayHotelDetail',
    () => ({ slug: 'the-banyan-porch', costingConfig: hotelStay() }),
    'Proceed to book',
    { slug: 'seawall-inn' },
  ],
  [
    'MaldivesDetailScreen',
    () => ({ slug: 'coral-veli', costingConfig: stay() }),
    'Proceed to book',
    { slug: 'coral-veli' },
  ],
] as const)(
  'the booking of one %s stays open beneath a link to another',
  async (name, params, book, other) => {
    await openRoute(name, { as: 'kabir', params: params() as never });
    await findWords(book);
    await press(book);
    await waitFor(() => expect(currentRoute().name).not.toBe(name));
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    const booking = currentRoute();

    await follow(name, other);
    expect(currentRoute()).not.toEqual(booking);
    await goBack();
    expect(currentRoute()).toEqual(booking);
  },
);

test.each([
  ['Itinerary', 'meera-saved-paris'],
  ['StayHotelDetail', 'meera-saved-stay'],
  ['MaldivesDetailScreen', 'meera-saved-island'],
] as const)('a second message about the open %s shows its new price', async (name, itineraryId) => {
  await openRoute(name, { as: 'meera', params: { itineraryId } });
  await screen.findByText('Proceed to book');
  const { savedItineraries, people } = sandbox.world;
  const record = savedItineraries.detailsOf(savedItineraries.one(people.meera, itineraryId));
  const itinerary = { ...record.itinerary, totalCost: 123456, netCost: 123456 };
  sandbox.nextAnswer('itinerary/:id/details', { status: 'SUCCESS', data: { ...record, itinerary } });

  await follow(name, { itineraryId });
  await screen.findByText(/^₹ ?1,?23,456$/);
  expect(openRouteNames()).toEqual(['Splash', name]);
});

test('a package keeps its price when a link leads to it again', async () => {
  const params = { slug: 'paris-for-two' };
  await openRoute('Itinerary', { as: 'lina', params });
  await press('View latest price', 'Next month');
  fireEvent.press((await screen.findAllByText('20'))[0]!);
  await press('Chennai, IN', 'Next');
  await screen.findByText('Proceed to book');

  await follow('Itinerary', params);
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(screen.getByText('Proceed to book')).toBeOnTheScreen();
});

test('a resort keeps its price when one of its stories leads to it again', async () => {
  const params = { slug: 'coral-veli', source: 'STORIES' };
  await openRoute('MaldivesDetailScreen', { as: 'lina', params });
  await press('Check Availability');
  await choosePeriod(10, 13);
  await press('Next');
  await screen.findByText('Proceed to book');

  await follow('MaldivesDetailScreen', params);
  expect(screen.getByText('Proceed to book')).toBeOnTheScreen();
});

test('so does one that was found by its dates', async () => {
  const slug = 'coral-veli';
  await openRoute('MaldivesDetailScreen', { as: 'lina', params: { slug, costingConfig: stay() } });
  await screen.findByText('Proceed to book');
  await follow('MaldivesDetailScreen', { slug, source: 'STORIES' });
  expect(openRouteNames()).toEqual(['Splash', 'MaldivesDetailScreen']);
  expect(screen.getByText('Proceed to book')).toBeOnTheScreen();
});

test('a review that was typed for one is not sent about whom a message names', async () => {
  await openRoute('AgentFeedback', { as: 'meera', trip: 'meera-bangkok', params: { fbType: 'VISA_OWNER' } });
  await enter('Write review', 'Slow');
  await follow('AgentFeedback', { fbType: 'SALES_OWNER' });
  expect(screen.queryAllByDisplayValue('Slow')).toEqual([]);
  await goBack();
  expect(screen.getByDisplayValue('Slow')).toBeOnTheScreen();
  expect(currentRoute().params).toEqual({ fbType: 'VISA_OWNER' });

  await follow('AgentFeedback', { fbType: 'VISA_OWNER' });
  expect(openRouteNames()).toEqual(['Splash', 'AgentFeedback']);
});

test('a list of hotels keeps its search while a link’s hotel is looked at for other days', async () => {
  await openRoute('StaySearch', { as: 'lina', params: { cityId: 100 } });
  await choosePeriod(10, 13);
  await press('Next');
  await screen.findByText('3 hotels');

  await follow('StaySearch', { slug: 'seawall-inn' });
  await choosePeriod(20, 22);
  await press('Next');
  await screen.findByText('+5 options');
  for (let step = 0; step < 3; step++) await goBack();

  await press('Star Rating');
  await press('4.5+ amazing');
  await screen.findByText('1 hotel');
  expect(bodiesSentTo('ota/hotel/search/v2').at(-1)).toMatchObject({
    cityId: 100,
    checkInDate: stay().checkInDate,
  });
});

test('after a logout a link’s package is costed beyond the sign-in, with a home behind it', async () => {
  await openRoute('About');
  await act(async () => navigationDispatcher(resetToAppLogin()));
  await follow('Itinerary', { slug: 'paris-for-two' });
  await press('View latest price', 'Next month');
  fireEvent.press((await screen.findAllByText('20'))[0]!);
  await press('Chennai, IN', 'Next');
  await arriveAt('AppLogin');
  await signIn('9000000003');

  await screen.findByText('Proceed to book');
  expect(openRouteNames()).toEqual(['PreTripHomeTabs', 'Itinerary']);
});

test('a guest who signs in on a link’s page above another login comes back to it', async () => {
  await openRoute('AppLogin');
  await follow('Itinerary', { itineraryId: 'kabir-saved-europe' });
  await arriveAt('AppLogin');
  await signIn('9000000003');
  await screen.findByText('Day wise plan');
  expect(openRouteNames()).toEqual(['Splash', 'Itinerary']);
});

describe('a link to the login after a logout', () => {
  const openLogin = async (screenName: string) => {
    await openRoute('About');
    await act(async () => navigationDispatcher(resetToAppLogin()));
    await follow('AppLogin', { deeplink: true, passThrough: { screenName } });
  };

  test('leaves the way past it', async () => {
    await openLogin('LoyaltyCoin');
    await press('Skip ');
    await arriveAt('ExploreTab');
  });

  test.each([
    ['LoyaltyCoin', ['PreTripHomeTabs', 'LoyaltyCoin']],
    ['ExploreTab', ['PreTripHomeTabs']],
  ])('leads on to %s, with one home to go back to', async (screenName, opened) => {
    await openLogin(screenName);
    await signIn('9000000003');
    await waitFor(() => expect(openRouteNames()).toEqual(opened));
  });
});

test.each([
  ['verifying', 'user/verifyotplogin'],
  ['loading the trips', 'mobile/yourtrips'],
])('a sign-in that a link covers while %s leads on once it is back in front', async (_, path) => {
  await openRoute('About');
  await act(async () => navigationDispatcher(resetToAppLogin()));
  const answer = sandbox.holdAnswer(path);
  await signIn('9000000003');
  await waitFor(() => expect(requestsTo(path)).toHaveLength(1));
  await follow('LoyaltyCoin', {});
  await act(async () => answer());
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(openRouteNames()).toEqual(['AppLogin', 'LoyaltyCoin']);

  await goBack();
  await arriveAt('TripFeedHome');
});

test('a link to a new trip plan leaves what was opened above the old one', async () => {
  await openRoute('Pdg', { params: { region: 'eur', regionName: 'Europe' } });
  await press(dayjs().add(3, 'month').format('MMM'));
  await follow('Itinerary', { slug: 'paris-for-two' });
  await follow('Pdg', { region: 'dxb', regionName: 'Dubai' });
  await press(dayjs().add(3, 'month').format('MMM'));
  expect(rootStore.pdgStore.selectedValue.region).toBe('dxb');
  expect(openRouteNames()).toEqual(['Splash', 'Itinerary', 'Pdg']);
});

test('each deal has a review of its own, however many are open', async () => {
  await openRoute('DealDetail', { as: 'lina', params: { link: 'weekend-at-cavelossim-bay' } });
  await press('Pay only 30% to book');
  await enter('Name', 'Lina Thomas');
  await follow('DealDetail', { link: 'a-room-on-the-river' });
  await press('Unlock deal');
  await screen.findByText('Proceed to payment');
  expect(screen.queryByDisplayValue('Lina Thomas')).toBeNull();

  await goBack();
  await goBack();
  expect(screen.getByDisplayValue('Lina Thomas')).toBeOnTheScreen();
});

test('an itinerary shows the coupon that was applied while it was being booked', async () => {
  const shownPrice = () =>
    Number((screen.getByText(/^₹ [\d,]+$/).props.children as string).replace(/\D/g, ''));
  const { itineraryId, totalCost } = (await openItinerary()).itinerary;
  expect(shownPrice()).toBe(totalCost);

  await goTo('ItineraryBookingScreen', { itineraryId });
  await press('View all offers', 'Apply');
  await waitFor(() => expect(savedItinerary().itinerary.totalCost).toBeLessThan(totalCost ?? 0));
  await goBack();
  await waitFor(() => expect(shownPrice()).toBe(savedItinerary().itinerary.totalCost));
});

test.each(['SUCCESS', 'FAILURE'] as const)(
  'a payment that ends with %s beneath a link’s page leaves that open, and shows its end on the way back',
  async (end) => {
    jest.useFakeTimers({ advanceTimers: true });
    const { people, savedItineraries, settings, transactions } = sandbox.world;
    settings.paymentGateway = 'PAGE';
    transactions.setWaitingPolls(0);
    await openRoute('DealDetail', { as: 'lina', params: { link: 'weekend-at-cavelossim-bay' } });
    await press('Pay only 30% to book');
    await fillLeadPassenger(0, 'Lina Thomas');
    await press('Proceed to payment');
    await screen.findByLabelText('Payment page');
    await follow('Itinerary', { slug: 'island-days' });

    const [copy] = savedItineraries.listFor(people.lina);
    transactions.settle(transactions.latest(people.lina, copy?.itineraryId)?.transactionId, end);
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    jest.useRealTimers();
    expect(currentRoute().name).toBe('Itinerary');
    await goBack();
    expect(currentRoute().name).toBe(end === 'SUCCESS' ? 'PaymentSuccess' : 'PaymentFailure');
  },
);

test('a page that turns out to be missing closes itself, and not the link’s page above it', async () => {
  const refuse = sandbox.holdAnswer('itinerary/:id/details');
  await openRoute('NotificationDetails', {
    as: 'meera',
    params: { itineraryId: 'of-somebody-else' },
  });
  await follow('About', {});
  refuse();
  await waitFor(() => expect(openRouteNames()).toEqual(['Splash', 'About']));
});

test('a deal that was paid can be booked once more from the bookings by its link', async () => {
  const link = 'weekend-at-cavelossim-bay';
  const copies = () => sandbox.world.savedItineraries.listFor(sandbox.world.people.lina);
  sandbox.world.transactions.setWaitingPolls(0);
  await openRoute('DealDetail', { as: 'lina', params: { link } });
  await press('Pay only 30% to book');
  await fillLeadPassenger(0, 'Lina Thomas');
  await press('Proceed to payment', /^Pay INR/, 'Take me to My Bookings');
  const before = copies().length;

  await follow('DealDetail', { link });
  await press('Pay only 30% to book');
  await waitFor(() => expect(screen.getByText('Proceed to payment')).toBeEnabled());
  expect(copies()).toHaveLength(before + 1);
});
