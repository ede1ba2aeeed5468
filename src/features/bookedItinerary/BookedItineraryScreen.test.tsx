/*
 * Opens the booked trip and checks what taps, links and missing data do to it. A test can change
 * the selected trip in `rootStore` through `before`, either with `changeSlots` or with
 * `damageRecord`. The last test does so over many rounds, each with a seed of its own.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ItineraryDetail, Slot } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { createRandom, damageRecord } from '#tests/damageRecord';
import { currentRoute, openRoute } from '#tests/openRoute';

import { findLinkedDay } from './findLinkedDay';

/** More rounds find more faults: ROUNDS=1000 npx jest BookedItinerary */
const ROUNDS = Number(process.env.ROUNDS ?? 10);

const { itineraries } = rootStore;

/**
 * `setting` is spread last, so a test can name another trip in place of the usual one.
 */
const openItinerary = (setting: { trip?: string; before?: () => void } = {}) =>
  openRoute('BookedItinerary', { as: 'meera', trip: 'meera-europe', params: {}, ...setting });

/** Changes the slots of one type in the selected trip. */
function changeSlots(type: Slot['type'], change: Partial<Slot>) {
  // Builds a new trip with new slots instead of writing into the present ones, so the record it
  // started from stays as it was.
  const trip = itineraries.selectedItinerary as ItineraryDetail;
  const slots = Object.entries(trip.iterSlotByKey).map(([key, slot]) => [
    key,
    slot.type === type ? { ...slot, ...change } : slot,
  ]);
  itineraries.selectedItinerary = { ...trip, iterSlotByKey: Object.fromEntries(slots) };
}

test.each([
  ['Mumbai to Paris', 'FlightVoucher'],
  ['Rome to Mumbai', 'FlightVoucher'],
  ['Highlights of the Louvre with a guide', 'ActivityVoucher'],
  ['Paris to Lucerne', 'TransferVoucher'],
])('a tap on "%s" opens its voucher', async (name, route) => {
  await openItinerary();
  // A name can be on the screen more than once; the last one is pressed.
  fireEvent.press(screen.getAllByText(name).at(-1)!);
  await waitFor(() => expect(currentRoute().name).toBe(route));
});

test('a flight home is only listed with the flight out, and an activity without its costing opens nothing', async () => {
  await openItinerary({
    before() {
      changeSlots('INTERNATIONAL_ARRIVE', { arrivalSlotDetail: undefined });
      changeSlots('ACTIVITY', { activitySlotDetail: undefined, name: 'Something' });
    },
  });
  expect(screen.queryByText('Rome to Mumbai')).toBeNull();
  expect(screen.getAllByText('Explore Places').length).toBeGreaterThan(0);
  // The slot is still listed by its name, but without its detail there is no voucher to go to, so
  // the route must stay the same.
  fireEvent.press(screen.getAllByText('Something')[0]!);
  expect(currentRoute().name).toBe('BookedItinerary');
});

test('a trip without dates counts its days', async () => {
  await openItinerary({ trip: 'meera-some-day' });
  expect(screen.getByText('DAY 1')).toBeOnTheScreen();
  // Looks for the start of a dated title such as "Dec 31 - ".
  expect(screen.queryByText(/^[A-Z][a-z]{2} \d\d - /)).toBeNull();
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
});

test('a link opens a day of the trip, however it is written, and no other', () => {
  // Two days on either side of a new year, 31 December 2026 and 1 January 2027, as months count
  // from 0 in `Date.UTC`.
  const [first, second] = [Date.UTC(2026, 11, 31), Date.UTC(2027, 0, 1)];
  const days = [new Date(first), new Date(second)];
  // The first three are the second day as a number, as text and as text in quotes, and all give
  // index 1. The others give -1, even the moment one millisecond before the first day.
  const links = [second, `${second}`, `"${second}"`, 0, '', undefined, first - 1, 'tomorrow'];
  expect(links.map((link) => findLinkedDay(days, link))).toEqual([1, 1, 1, -1, -1, -1, -1, -1]);
});

test('the plan stands, whatever is wrong with the trip', async () => {
  // Kept so that the silenced console can be put back after the rounds.
  const { error } = globalThis.console;
  // React reports every failure that a boundary has caught.
  globalThis.console.error = () => undefined;
  for (let seed = 1; seed <= ROUNDS; seed++) {
    await openItinerary({
      before() {
        itineraries.selectedItinerary = damageRecord(itineraries.selectedItinerary, createRandom(seed), 100);
      },
    });
    // The back button stands for the whole screen: if it is there, the damage didn't take the
    // screen down.
    expect(screen.getByLabelText('Back')).toBeOnTheScreen();
    // Unmounted before the reset, so that no open screen reacts to the emptied store, and the next
    // round starts afresh.
    screen.unmount();
    itineraries.reset();
  }
  globalThis.console.error = error;
});
