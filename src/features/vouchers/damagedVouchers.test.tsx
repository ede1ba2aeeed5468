/*
 * Renders the voucher screens, the calendar and the voucher list with randomly damaged records,
 * and checks that something usable is still shown. Each round creates its random source from its
 * own seed, so the rounds do not depend on each other. Both tests work on the one shared store,
 * which is filled once before them, and replace its selected trip; the first puts the trip back
 * because the second starts from it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { createRandom, damageRecord } from '#tests/damageRecord';
import { sandbox } from '#tests/sandboxFetch';

import { ActivityVoucherScreen } from './activity/ActivityVoucherScreen';
import { BookingCalendar } from './calendar/BookingCalendar';
import { FlightVoucherScreen } from './flight/FlightVoucherScreen';
import { HotelVoucherScreen } from './hotel/HotelVoucherScreen';
import { VoucherAccordion } from './list/VoucherAccordion';
import { RentalCarVoucherScreen } from './rentalCar/RentalCarVoucherScreen';
import { TransferVoucherScreen } from './transfer/TransferVoucherScreen';

/** More rounds find more faults: ROUNDS=1000 npx jest damagedVouchers */
const ROUNDS = Number(process.env.ROUNDS ?? 25);
const seeds = Array.from({ length: ROUNDS }, (_, index) => index + 1);

const { itineraries, voucherStore } = rootStore;
const navigation = { goBack: jest.fn(), navigate: jest.fn() };

// The token is registered before the trip is selected, and both are awaited, so the tests start
// with a filled store.
beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
  await itineraries.selectItinerary('meera-europe');
});

// React reports every failure that a boundary has caught. Here they are too many to be kept.
const { error } = globalThis.console;
// The void keeps the assigned function from becoming the return value of the hook.
beforeAll(() => void (globalThis.console.error = () => undefined));
afterAll(() => void (globalThis.console.error = error));

test('a voucher stands, whatever is wrong with its item', () => {
  // The lists are read while the trip is still selected, as it is replaced by an empty one below.
  const { hotels, flights, activities, transfers, trains, rentals } = itineraries;
  const screens = [
    [HotelVoucherScreen, 'hotel', hotels],
    [FlightVoucherScreen, 'flight', flights],
    [ActivityVoucherScreen, 'activity', activities],
    [TransferVoucherScreen, 'transfer', [...trains, ...transfers]],
    [RentalCarVoucherScreen, 'rentalCar', rentals],
  ] as unknown as [ComponentType<object>, string, { voucher: object }[]][];
  const { selectedItinerary } = itineraries;
  // The screens would show the trip's own items instead.
  itineraries.selectedItinerary = {};

  for (const seed of seeds) {
    const random = createRandom(seed);
    for (const [Screen, name, items] of screens) {
      // With 3 items the seeds 1, 2 and 3 pick the items 1, 2 and 0. Each list needs at least one
      // item, since a remainder by 0 is NaN and finds nothing.
      const item = items[seed % items.length]!;
      // The voucher is damaged on its own, and replaces whatever the first damage has made of it.
      const damaged = {
        ...damageRecord(item, random, 15),
        voucher: damageRecord(item.voucher, random, 15),
      };
      render(
        <NavigationContainer>
          <Screen {...{ navigation, route: { params: { [name]: damaged } } }} />
        </NavigationContainer>,
      );
      expect(screen.getByLabelText('Close')).toBeOnTheScreen();
      // Without this, the Close button of this round could satisfy the check of the next.
      screen.unmount();
    }
  }
  itineraries.selectedItinerary = selectedItinerary;
});

test('the list of vouchers stands, whatever is wrong with the trip', () => {
  const { selectedItinerary } = itineraries;
  const { selectedVoucher } = voucherStore;
  let shownKinds = 0;

  for (const seed of seeds) {
    const random = createRandom(seed);
    // Each round starts from the records kept above and not from those of the round before, so the
    // damage does not add up.
    itineraries.selectedItinerary = damageRecord(selectedItinerary, random, 100);
    voucherStore.selectedVoucher = damageRecord(selectedVoucher, random, 50);
    render(
      <NavigationContainer>
        <BookingCalendar />
        <VoucherAccordion navigation={navigation as never} />
      </NavigationContainer>,
    );
    const kinds = screen.queryAllByRole('button', { expanded: false });
    // One collapsed kind is opened in each round, so that its contents are rendered too. When none
    // is left, there is nothing to press.
    if (kinds.length > 0) fireEvent.press(kinds[seed % kinds.length]!);
    shownKinds += kinds.length;
    screen.unmount();
  }
  // Keeps the test from passing on empty screens: 25 rounds have to show more than 250 collapsed
  // buttons in all, counted before the press.
  expect(shownKinds / ROUNDS).toBeGreaterThan(10);
});
