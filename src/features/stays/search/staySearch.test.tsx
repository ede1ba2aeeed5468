/*
 * Runs the search for a stay from its opening parameters to the screen it leads to, against the
 * sandbox back end. The tests look at three things: which route is open, what the store holds as
 * the request, and which bodies were sent to the search. Most go through `search`, which opens the
 * flow, picks the 10th to the 13th and confirms the travellers.
 */
import { screen } from '@testing-library/react-native';

import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { goBack, goTo, lastNavigation, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';
import { choosePeriod, stayDay } from '#tests/staySteps';

const SEARCH = 'ota/hotel/search/v2';
const MUMBAI = 100;

/**
 * Loads the cities before the screen opens, because `searchStay` looks up the name of the city
 * there when the answer brings none. The last "Next" runs `searchStay`.
 */
async function search(params: RouteParams['StaySearch'], as: 'lina' | 'guest' = 'lina') {
  await openRoute('StaySearch', { as, params, before: () => rootStore.citiesStore.getCityList() });
  await choosePeriod(10, 13);
  await press('Next');
}

// Each row holds the opening parameters, the screen expected and the part of the request that
// depends on them. Ids given as texts come out as numbers: '20' is stored as 20. The third row has
// an id that no loaded city matches, so it keeps 100 but has no name.
test.each([
  [{ cityId: 40 }, 'StayHotelList', { cityId: 40, cityName: 'Goa', domestic: true }],
  [{ cityId: '20', planningToolId: '2001' }, 'StayHotelDetail', { cityId: 20, domestic: false }],
  [{ cityId: String(MUMBAI) }, 'StayHotelList', { cityId: MUMBAI, cityName: undefined }],
  [{ planningToolId: 2001 }, 'StayHotelList', { cityId: undefined, planningToolId: 2001 }],
  [{ cityId: 49, slug: 'any' }, 'MaldivesDetailScreen', { cityId: 49 }],
  [{ cityId: '49', planningToolId: '4901' }, 'StayHotelDetail', { cityId: 49 }],
])('a search opened with %j leads to %s', async (params, name, request) => {
  await search(params);

  expect(lastNavigation().name).toBe(name);
  expect(rootStore.otaHotelStore.hotelSearchRequest).toMatchObject({
    checkInDate: stayDay(10).format('YYYY-MM-DD'),
    checkOutDate: stayDay(13).format('YYYY-MM-DD'),
    passengerConfiguration: { hotelGuestRoomConfiguration: [{ adultCount: 2, childAges: [] }] },
    ...request,
  });
});

test('a failed search can be tried again, and its filters hold for the next list but not for a single hotel', async () => {
  // Queued before the search, so that the first request of the list is the one that fails.
  sandbox.nextAnswer(SEARCH, 'fail');
  await search({ cityId: MUMBAI });
  await press('Try again');
  await screen.findByText('3 hotels');

  await press('Star Rating');
  await press('4.5+ amazing');
  await screen.findByText('1 hotel');
  await goBack();
  await press('Next');
  await screen.findByText('1 hotel');
  expect(screen.getByLabelText('Star Rating, active')).toBeOnTheScreen();

  // One adult for two nights, unlike the search before it, so that the hotel's page has to use its
  // own stay.
  const costingConfig = {
    departureDate: stayDay(10).format('YYYY-MM-DD'),
    nights: 2,
    hotelGuestRoomConfigurations: [{ adultCount: 1, childAges: [] }],
  };
  await goTo('StayHotelDetail', { slug: 'seawall-inn', costingConfig });
  await screen.findByText('₹8,400');
  // The slug is looked up first and supplies both the city and the `planningToolId` 10003. The
  // stars are empty again because `findHotel` sends the initial filters, not those of the list.
  expect(bodiesSentTo(SEARCH).at(-1)).toMatchObject({
    cityId: MUMBAI,
    filters: { planningToolId: 10003, starRatings: [] },
  });
});

test('a hotel of the list is not searched again, and a similar one opens above it', async () => {
  await search({ cityId: MUMBAI });
  await press('The Banyan Porch');
  await screen.findByText('+5 options');
  // The one request is the list's own; the hotel's page has taken over what the list had found.
  expect(bodiesSentTo(SEARCH)).toHaveLength(1);

  await press('Seawall Inn');
  await screen.findByText('₹12,600');
  // The similar hotel is pushed as a second `StayHotelDetail`, so the first keeps its state below
  // it.
  expect(openRouteNames()).toEqual(['Splash', 'StaySearch', 'StayHotelDetail', 'StayHotelDetail']);
  expect(screen.getByText('The Banyan Porch')).toBeOnTheScreen();
});

test('an Indian hotel that a link names earns domestic coins', async () => {
  await openRoute('StaySearch', {
    as: 'lina',
    params: { slug: 'seawall-inn' },
    // Loads the Indian cities, the second of the two lists in which `findHotel` looks for the
    // hotel's city to set `domestic`.
    before: () => rootStore.citiesStore.getIndianCities(),
  });
  await choosePeriod(10, 13);
  await press('Next');
  expect(await screen.findByText(/Earn upto 1000 QLM Coins/)).toBeOnTheScreen();
});

test('a hotel that is opened without dates has them asked for first', async () => {
  await openRoute('StayHotelDetail', { as: 'lina', params: { slug: 'seawall-inn' } });
  await choosePeriod(10, 13);
  expect(bodiesSentTo(SEARCH)).toEqual([]);
  await press('Next');
  await screen.findByText('Seawall Inn');
  // Matching against an array also checks its length, so exactly one search was sent, and only
  // after the questions were answered.
  expect(bodiesSentTo(SEARCH)).toMatchObject([{ checkOutDate: stayDay(13).format('YYYY-MM-DD') }]);
  expect(openRouteNames()).toEqual(['Splash', 'StaySearch', 'StayHotelDetail']);
});

test('an island resort asks a guest to sign in first', async () => {
  await search({ cityId: 49 }, 'guest');
  await press('Beach Villa');

  // The login carries the screen that was wanted, so that it can lead there afterwards.
  expect(lastNavigation()).toMatchObject({
    name: 'AppLogin',
    params: { regionCode: 'mle', passThrough: { screenName: 'MaldivesDetailScreen' } },
  });
});

test('"Change Hotel" in the search for one hotel asks for a city, whose list is kept on the next return', async () => {
  // An empty result leaves the hotel known by its slug but without rates.
  sandbox.nextAnswer(SEARCH, { status: 'SUCCESS', data: { hotels: { hotelCostingVOList: [] } } });
  await search({ slug: 'seawall-inn' });
  await press('Change Hotel');
  await press('Mumbai, IN');
  await choosePeriod(10, 13);
  await press('Next');
  await press('The Banyan Porch');

  // Comes without parameters, and the search now open was for a city. `startsAnew` is therefore
  // false and the list stays.
  await goTo('StaySearch');
  expect(await screen.findByText('3 hotels')).toBeOnTheScreen();
});

test('whoever returns to the search with another hotel begins a new one', async () => {
  await search({ slug: 'seawall-inn' });
  // A slug in the parameters makes `startsAnew` true, so the dates are asked for again.
  await goTo('StaySearch', { slug: 'the-banyan-porch' });
  await choosePeriod(10, 13);
  await press('Next');
  expect(await screen.findByText('The Banyan Porch')).toBeOnTheScreen();
});
