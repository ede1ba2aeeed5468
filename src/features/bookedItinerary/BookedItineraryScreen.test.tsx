import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { ModalStackNavigator } from '#/shell/ModalStackNavigator';
import type { ItineraryDetail, Slot } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { createRandom, damageRecord } from '#tests/damageRecord';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { BookedItineraryScreen } from './BookedItineraryScreen';
import { findLinkedDay } from './findLinkedDay';

jest.mock('expo-file-system', () => jest.requireActual('#tests/device/fileSystem'));
jest.mock('expo-intent-launcher', () => ({}));

/** More of them find more: ROUNDS=1000 npx jest BookedItinerary */
const ROUNDS = Number(process.env.ROUNDS ?? 10);

const { itineraries } = rootStore;
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();

function openItinerary() {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="BookedItinerary" component={BookedItineraryScreen as never} />
        <Stack.Screen name="ModalStack" component={ModalStackNavigator} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  updateNavigationService(navigation);
}

/** The selected trip with other values in the slots of a type. */
function changeSlots(type: Slot['type'], change: Partial<Slot>) {
  const trip = itineraries.selectedItinerary as ItineraryDetail;
  const slots = Object.entries(trip.iterSlotByKey).map(([key, slot]) => [
    key,
    slot.type === type ? { ...slot, ...change } : slot,
  ]);
  itineraries.selectedItinerary = { ...trip, iterSlotByKey: Object.fromEntries(slots) };
}

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(async () => {
  shownToasts.length = 0;
  await itineraries.selectItinerary('meera-europe');
});

test.each([
  ['Mumbai to Paris', 'FlightVoucher'],
  ['Rome to Mumbai', 'FlightVoucher'],
  ['Highlights of the Louvre with a guide', 'ActivityVoucher'],
  ['Paris to Lucerne', 'TransferVoucher'],
])('a tap on "%s" opens its voucher', async (name, route) => {
  openItinerary();
  fireEvent.press(screen.getAllByText(name).at(-1)!);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));
});

test('a flight home is only listed with the flight out, and an activity without its costing opens nothing', () => {
  changeSlots('INTERNATIONAL_ARRIVE', { arrivalSlotDetail: undefined });
  changeSlots('ACTIVITY', { activitySlotDetail: undefined, name: 'Something' });
  openItinerary();
  expect(screen.queryByText('Rome to Mumbai')).toBeNull();
  expect(screen.getAllByText('Explore Places').length).toBeGreaterThan(0);
  fireEvent.press(screen.getAllByText('Something')[0]!);
  expect(navigation.getCurrentRoute()?.name).toBe('BookedItinerary');
});

test('a trip without dates counts its days', async () => {
  await itineraries.selectItinerary('meera-some-day');
  openItinerary();
  expect(screen.getByText('DAY 1')).toBeOnTheScreen();
  expect(screen.queryByText(/^[A-Z][a-z]{2} \d\d - /)).toBeNull();
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
});

test('a link opens a day of the trip, however it is written, and no other', () => {
  const [first, second] = [Date.UTC(2026, 11, 31), Date.UTC(2027, 0, 1)];
  const days = [new Date(first), new Date(second)];
  const links = [second, `${second}`, `"${second}"`, 0, '', undefined, first - 1, 'tomorrow'];
  expect(links.map((link) => findLinkedDay(days, link))).toEqual([1, 1, 1, -1, -1, -1, -1, -1]);
});

test('the plan stands, whatever is wrong with the trip', () => {
  const { error } = globalThis.console;
  // React reports every failure that a boundary has caught.
  globalThis.console.error = () => undefined;
  const { selectedItinerary } = itineraries;
  for (let seed = 1; seed <= ROUNDS; seed++) {
    itineraries.selectedItinerary = damageRecord(selectedItinerary, createRandom(seed), 100);
    openItinerary();
    expect(screen.getByLabelText('Back')).toBeOnTheScreen();
    screen.unmount();
  }
  globalThis.console.error = error;
  itineraries.selectedItinerary = selectedItinerary;
});
