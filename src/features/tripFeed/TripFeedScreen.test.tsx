import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { PullToRefresh } from '#/platform/display/PullToRefresh';
import type { FeedbackSwiperData } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { lazyScreen } from '#/ui/navigation/lazyScreen';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { TripFeedScreen } from './TripFeedScreen';

jest.mock('expo-file-system', () => jest.requireActual('#tests/device/fileSystem'));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
configure({ asyncUtilTimeout: 10_000 });

const Stack = createNativeStackNavigator();
const Feed = lazyScreen(async () => TripFeedScreen);
const navigate = jest.fn();

const asked = (path: string) => sandbox.requests.filter((request) => request.path.startsWith(path));

const renderFeed = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="TripFeedHome" component={Feed} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

async function openFeed(trip: string) {
  await rootStore.itineraries.selectItinerary(trip);
  renderFeed();
  await waitFor(() => expect(asked('mobile/feeds').length).toBeGreaterThan(1));
  await waitFor(() => expect(rootStore.tripFeedStore.isLoading).toBe(false));
}

/** Drags the card with this text by so many points to the right. */
function swipe(text: string, distance: number) {
  const card = screen.getByText(text);
  const touch = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0, timestamp: 0, touches: [] } });
  fireEvent(card, 'startShouldSetResponderCapture', touch(0));
  fireEvent(card, 'responderGrant', touch(0));
  fireEvent(card, 'responderMove', touch(distance));
  fireEvent(card, 'responderRelease', touch(distance));
}

beforeAll(async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  navigate.mockClear();
  shownToasts.length = 0;
  rootStore.tripFeedStore.reset();
});

test('a day can be rated, and a booking leads to its voucher', async () => {
  await openFeed('meera-europe');
  fireEvent.press(await screen.findByLabelText('Bad'));
  expect(navigate).toHaveBeenLastCalledWith(
    'OnTripDailyFeedBack',
    expect.objectContaining({
      isUserLiked: false,
      isUserDisliked: true,
      footerDetails: expect.objectContaining({ itineraryId: 'meera-europe', cityName: 'Paris' }),
    }),
  );

  fireEvent.press(await screen.findByText('Paris to Lucerne, Paris Gare de Lyon'));
  expect(navigate).toHaveBeenLastCalledWith(
    'ModalStack',
    expect.objectContaining({ screen: 'TransferVoucher' }),
  );
  await waitFor(() =>
    expect(asked('mobile/feed/clicked')[0]?.query).toMatchObject({ identifier: 'day_ahead' }),
  );
});

describe('questions about what was booked', () => {
  const answers = () => asked('mobile/questions').map(({ body }) => body);

  /** Opens the feed and gives the texts of its questions. */
  async function findQuestions() {
    await openFeed('meera-europe');
    await screen.findByText('Yey!');
    return readQuestions();
  }

  function readQuestions() {
    const swiper = rootStore.tripFeedStore.widgets.find(({ type }) => type === 'FEEDBACK_SWIPER');
    return (swiper?.data as FeedbackSwiperData).elements.map(({ text }) => text);
  }

  async function answer(text: string) {
    fireEvent.press(screen.getByText('Yey!'));
    fireEvent.press(await screen.findByText('Done'));
    expect(shownToasts).toEqual(['Please input your feedback']);
    fireEvent.changeText(screen.getByLabelText('Your feedback'), text);
    fireEvent.press(screen.getByText('Done'));
  }

  test('an answered one leaves by itself', async () => {
    const [first = ''] = await findQuestions();
    await answer('Great');
    await waitFor(() => expect(screen.queryByText(first)).not.toBeOnTheScreen());
    expect(shownToasts.at(-1)).toBe('Thanks for the feedback!');
    expect(answers()).toEqual([{ itineraryId: 'meera-europe', review: 'Great', responseType: 'POSITIVE' }]);
  });

  test.each(['fail', { status: 'ERROR' }] as const)(
    'one stays when its answer is lost: %j',
    async (reply) => {
      const [first = ''] = await findQuestions();
      sandbox.nextAnswer('mobile/questions/:question', reply);
      await answer('Great');
      await waitFor(() => expect(shownToasts.at(-1)).toMatch(/^Unable to collect feedback/));
      await waitFor(() => expect(screen.queryByText('Done')).not.toBeOnTheScreen());
      expect(screen.getByText(first)).toBeOnTheScreen();
    },
  );

  test('one is swiped away, also when the feed comes anew, and takes no other along', async () => {
    const [first = ''] = await findQuestions();
    swipe(first, 20);
    swipe(first, -400);
    await waitFor(() => expect(screen.queryByText(first)).not.toBeOnTheScreen());
    expect(answers()).toEqual([{ itineraryId: 'meera-europe', review: '', responseType: 'DISMISSED' }]);

    await act(() => rootStore.tripFeedStore.generateTripFeed());
    expect(screen.queryByText(first)).toBeNull();
    expect(screen.getByText(readQuestions()[0]!)).toBeOnTheScreen();
  });
});

test.each([
  ['meera-paris', ['Your vacation has been cancelled. ', 'Raise a ticket', 'Refer now'], []],
  ['meera-some-day', ['Vacation Essentials', 'Hi there!'], ['Start packing', 'Refer now']],
])('the feed of %s shows %j and not %j', async (trip, shown, hidden) => {
  await openFeed(trip);
  for (const text of shown) expect(await screen.findByText(text)).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a trip that could not be loaded at the start comes when the traveller pulls the feed down', async () => {
  rootStore.itineraries.reset();
  for (let i = 0; i < 2; i += 1) sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  renderFeed();
  await waitFor(() => expect(asked('mobile/itineraryDetails')).toHaveLength(2));
  expect(screen.queryByText('How was your day?')).toBeNull();

  fireEvent(screen.UNSAFE_getByType(PullToRefresh), 'refresh');
  expect(await screen.findByText('How was your day?')).toBeOnTheScreen();
});
