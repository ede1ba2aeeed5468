import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { sandbox } from '#tests/sandboxFetch';

import { YourBookingsScreen } from './YourBookingsScreen';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const Home = () => <Text>Home</Text>;

function openBookings() {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="YourBookings" component={YourBookingsScreen as never} />
        <Stack.Screen name="PreTripHomeTabs" component={Home} />
        <Stack.Screen name="PostBookingIntro" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  updateNavigationService(navigation);
}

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

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  rootStore.yourBookingsStore.reset();
});

test('trips are listed with their days, and a damaged one leaves a gap', async () => {
  const data = { UNCOMPLETED: [trip, null], CANCELLED: [{ ...trip, itineraryId: 'b' }] };
  sandbox.nextAnswer('mobile/yourtrips', { status: 'SUCCESS', data });
  openBookings();
  await screen.findByText('This vacation is cancelled');
  expect(screen.getByText('QLM654321A')).toBeOnTheScreen();
  expect(screen.getAllByText('Jan 05, Tue - Feb 02, Tue')).toHaveLength(2);
  expect(screen.getAllByText('Booked by you on 31/12/26')).toHaveLength(2);
  expect(screen.getAllByText('1 adults, departing Mumbai.')).toHaveLength(2);
});

test('a trip opens where its traveller left off, or says that it cannot', async () => {
  openBookings();
  const card = await screen.findByText('Bangkok and Krabi');
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  fireEvent.press(card);
  await waitFor(() =>
    expect(shownDialogs.at(-1)).toMatchObject({
      title: 'Error!',
      message: 'Unable to fetch Itinerary Details...',
    }),
  );
  expect(navigation.getCurrentRoute()?.name).toBe('YourBookings');

  fireEvent.press(card);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('PostBookingIntro'));
});

test.each([
  ['the button of the empty list', () => fireEvent.press(screen.getByText('Plan a trip'))],
  ['the close button', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['the phone’s back button', (goBack: () => void) => act(goBack)],
])('%s leads to the explore home, with no way back', async (_, leave) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockClear();
  sandbox.nextAnswer('mobile/yourtrips', { status: 'SUCCESS', data: {} });
  openBookings();
  await screen.findByText('Plan a trip');
  leave(() => listen.mock.calls.findLast(([, handler]) => handler()));
  await screen.findByText('Home');
  expect(navigation.canGoBack()).toBe(false);
});
