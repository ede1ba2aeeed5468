/*
 * Drives the places screens through the real navigation and stores, with the device's location
 * mocked and server answers set through `sandbox`. An answer has to be queued before the press
 * that sends its request. Most tests begin with `openCafes`, which walks from the Places screen to
 * the list of cafes, and then check what is shown or which requests were sent.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { FlatList } from 'react-native';

import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { agreeOnTheDay, bodiesSentTo, sandbox } from '#tests/sandboxFetch';

// The check reports a permission that isn't granted and can't be asked for again, yet the tests
// with a position expect the request to be made all the same.
jest.mock('expo-location', () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => true,
  // What Android also says on the day after "Only this time".
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: false }),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
}));

const SEARCH = 'mobile/places/search/:keyword';
const NEARBY = 'mobile/places/nearby';
const FROM_HERE = 'Distance from your current location';

const askUser = Location.requestForegroundPermissionsAsync as jest.Mock;
const locate = Location.getCurrentPositionAsync as jest.Mock;

// `mockReset` drops calls and answers alike, so a refusal arranged in one test doesn't reach the
// next. The defaults are a granted permission and a fixed position.
beforeEach(() => {
  askUser.mockReset().mockResolvedValue({ granted: true });
  locate.mockReset().mockResolvedValue({ coords: { latitude: 48.85, longitude: 2.35 } });
});
// Runs after a failed test too, so fake timers can't leak into the tests that wait in real time.
afterEach(() => jest.useRealTimers());

/**
 * The city is read from the store only after the route has opened, when the trip's cities are
 * there.
 */
async function openCafes(trip = 'meera-europe') {
  await openRoute('Places', { as: 'meera', trip });
  await press('Explore');
  await press(rootStore.itineraries.cities[0]!.city);
  await press('Cafes');
}

test('places are filtered by their stars, and one opens with its address', async () => {
  // The `null` stands for a broken entry that must not keep the other two from showing. The slash
  // in `a/b` would read as a separator if the id went into a path unescaped.
  const results = [
    { placeId: 'a/b', name: 'Five', rating: 5, distance: 2.34 },
    { placeId: 'c', name: 'Nearly five', rating: 4.9 },
    null,
  ];
  sandbox.nextAnswer(SEARCH, { status: 'SUCCESS', data: { results } });
  await openCafes();
  await screen.findByText('Nearly five');
  await press('Filter By');
  await press('Rated 5 stars');
  // The filter compares the exact rating, so 4.9 doesn't round up to 5.
  expect(screen.queryByText('Nearly five')).toBeNull();

  // The first opening fails and the second succeeds. The same place must load again on the second
  // press, which needs the failed choice to be forgotten.
  sandbox.nextAnswer('mobile/places/detail/:placeId', 'fail');
  await press('Five');
  await waitFor(() => expect(shownToasts).toEqual(['Unable to load this place. Please try again.']));

  sandbox.nextAnswer('mobile/places/detail/:placeId', {
    status: 'SUCCESS',
    data: { result: { vicinity: 'By the river' } },
  });
  await press('Five');
  await screen.findByText('By the river');
  // The distance of 2.34 is shown with one decimal.
  expect(screen.getByText('2.3 km from your hotel')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Contact' })).toBeDisabled();
});

test('a failed search can be tried again, and the end of the list asks for each page once', async () => {
  sandbox.nextAnswer(SEARCH, 'fail');
  await openCafes();
  await press('Try again');
  await screen.findAllByText(/km$/);

  // A function, because the list gets new props with each page and an element found earlier could
  // be out of date.
  const list = () => screen.UNSAFE_getByType(FlatList);
  // Emptied here so that the failed search and its retry aren't counted below.
  sandbox.requests.length = 0;
  // Two events in a row, before the first can be answered, must lead to a single request.
  fireEvent(list(), 'endReached');
  fireEvent(list(), 'endReached');
  await waitFor(() => expect(list().props.data).toHaveLength(24));
  expect(sandbox.requests.filter(({ path }) => path.includes('places/search'))).toHaveLength(1);
});

test('the search around the traveller starts from the position of the device', async () => {
  await openCafes();
  await press('Sort By');
  await press(FROM_HERE);
  await screen.findAllByText(/km$/);
  // Checks the whole body, with the mocked `latitude` and `longitude` renamed to `lat` and `lng`.
  expect(bodiesSentTo(NEARBY)).toEqual([
    { location: { lat: 48.85, lng: 2.35 }, keyword: 'Cafes', rankBy: true },
  ]);
});

test('a place that was opened before is as far away as the list says now', async () => {
  // Both searches return the same place id and differ in the distance alone: 3.2 from the hotel,
  // then 0.5 from the device.
  const answer = (distance: number) => ({
    status: 'SUCCESS',
    data: { results: [{ placeId: 'a', name: 'Corner', distance }] },
  });
  sandbox.nextAnswer(SEARCH, answer(3.2));
  sandbox.nextAnswer(NEARBY, answer(0.5));
  sandbox.nextAnswer('mobile/places/detail/:placeId', { status: 'SUCCESS', data: {} });
  await openCafes();
  await press('Corner');
  fireEvent(await screen.findByText('3.2 km from your hotel'), 'requestClose');
  await press('Sort By', FROM_HERE);
  await screen.findByText('0.5 km');
  await press('Corner');
  // The details were loaded while the distance was 3.2, so a stored copy shown unchanged would
  // fail here.
  expect(await screen.findByText('0.5 km from your current location')).toBeOnTheScreen();
});

test('another city that a message opens above leaves the places below as they were', async () => {
  // The city is a number here and a string in the push below. The screen has to take both.
  await openRoute('Places', { as: 'meera', trip: 'meera-europe', params: { city: 10 } });
  await press('Cafes');
  await screen.findAllByText(/km$/);
  await act(async () => navigationDispatcher(StackActions.push('Places', { city: '12' })));
  await press('Cafes');
  await waitFor(() => expect(currentRoute().params).toMatchObject({ searchQuery: 'Cafes in Rome' }));
  await press(/^Bel /);
  // Hidden elements are included so that a modal opened by the covered Paris list would be counted
  // as well. Both lists use the same places store, and just the upper one may show the details.
  const details = await screen.findAllByText(/from your hotel$/, { includeHiddenElements: true });
  expect(details).toHaveLength(1);
  fireEvent(details[0]!, 'requestClose');

  // The first step back leaves the cafes of Rome and the second leaves Rome's categories, which
  // uncovers the list of Paris.
  await goBack();
  await goBack();
  expect(currentRoute().params).toMatchObject({ searchQuery: 'Cafes in Paris' });
  expect(screen.getAllByText(/km$/)).not.toHaveLength(0);
});

test('a search without a city shows its places', async () => {
  // `as never` lets params without a `city` past the type check.
  await openRoute('NearBy', {
    as: 'meera',
    trip: 'meera-europe',
    params: { title: 'Cafes', searchQuery: 'Cafes in Paris' } as never,
  });
  expect(await screen.findAllByText(/km$/)).not.toHaveLength(0);
});

test('the hotel is found also on a day without a check-in', async () => {
  agreeOnTheDay();
  await openRoute('Places', { as: 'meera', trip: 'meera-europe' });
  const [hotel] = Object.values(rootStore.itineraries.selectedItinerary.hotelCostings!.costingById);
  const [paris] = rootStore.itineraries.cities;
  // The stay is stretched to the last day of the trip, so that it covers days on which no hotel
  // has a check-in.
  const city = { ...paris!.cityObject, startDay: paris!.startDay, endDay: rootStore.itineraries.days.at(-1) };
  await goTo('NearBy', { title: 'Cafes', city, searchQuery: 'Cafes in Paris' });
  await press('Sort By');
  await press('Distance from your hotel');
  await screen.findAllByText(/km$/);
  // Compares the location alone. The hotel's `lon` is sent as `lng`.
  expect(bodiesSentTo(NEARBY)).toMatchObject([{ location: { lat: hotel!.lat, lng: hotel!.lon } }]);
});

// A refusal can be changed in the settings, so its dialog has a button for them. A position that
// never arrives leaves just `OK`.
test.each([
  ['is refused', () => askUser.mockResolvedValue({ granted: false }), ['Open Settings', 'OK']],
  ['never comes', () => locate.mockReturnValue(new Promise(() => {})), ['OK']],
])('when the position %s the list goes back to the ratings', async (_, arrange, buttons) => {
  arrange();
  await openCafes();
  await screen.findAllByText(/km$/);
  await press('Sort By');
  // Faked only once the list has loaded, so that loading runs in real time and just the wait for
  // the position is skipped.
  jest.useFakeTimers();
  fireEvent.press(screen.getByText(FROM_HERE));
  // The 6000 ms go past the 5000 ms that `getCurrentLocation` allows for reading a position.
  await act(() => jest.advanceTimersByTimeAsync(6000));

  expect(shownDialogs).toMatchObject([
    { title: 'Device location unavailable!', buttons: buttons.map((text) => ({ text })) },
  ]);
  expect(screen.getByText('Ratings')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Sort By'));
  // After the failure the sort options no longer offer the distance from the device.
  expect(screen.queryByText(FROM_HERE)).toBeNull();
});

test('no permission is asked for after the screen has closed', async () => {
  await openCafes();
  await press('Sort By');
  jest.useFakeTimers();
  fireEvent.press(screen.getByText(FROM_HERE));
  await goBack();
  // Gives a request that was merely delayed the time to show itself.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(askUser).not.toHaveBeenCalled();
});

test('before the trip there is nothing to sort by', async () => {
  await openCafes('meera-bangkok');
  await press('Sort By');
  await waitFor(() => expect(rootStore.infoStore.info.title).toBe('Not yet there...'));
  // The info message replaces the modal, so its title must not appear.
  expect(screen.queryByText('Sort Results by')).toBeNull();
});
