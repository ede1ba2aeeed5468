/*
 * Feeds the bookings store replies with full, partial, missing and failing data, and checks how
 * the trips are grouped. Each case creates its own store instead of using the one in the root
 * store, but the root store is still registered and a traveller signed in first.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';
import { YourBookingsStore } from './YourBookingsStore';

beforeAll(() => {
  updateStoreService(rootStore);
  return registerTokenV2(sandbox.world.people.meera.token);
});

const trip = (itineraryId: string) => ({ itineraryId });

// The completed trip to Rome is listed among the upcoming ones, yet it alone does not make
// `hasUpcomingItineraries` true. The last row has no data at all, which means no trips and not a
// failure.
it.each([
  [
    { UNCOMPLETED: [trip('goa')], COMPLETED: [trip('rome')], CANCELLED: [trip('paris')] },
    ['goa', 'rome'],
    true,
  ],
  [{ COMPLETED: [trip('rome')] }, ['rome'], false],
  [undefined, [], false],
])('tells upcoming, completed and cancelled trips apart', async (data, upcoming, hasUpcoming) => {
  const store = new YourBookingsStore();
  // Fills the store with the sandbox's own trips first, so the next reply must replace them and
  // not add to them.
  await store.getUpcomingItineraries();
  sandbox.nextAnswer('mobile/yourtrips', { status: 'SUCCESS', data });

  expect(await store.getUpcomingItineraries()).toEqual(store.itineraries);
  expect(store.upcomingItineraries.map(({ itineraryId }) => itineraryId)).toEqual(upcoming);
  expect(store.hasUpcomingItineraries).toBe(hasUpcoming);
  // `every` also holds for an empty list, which the rows without such trips rely on.
  expect(store.completedItineraries.every(({ completed }) => completed)).toBe(true);
  expect(store.cancelledItineraries.every(({ cancelled }) => cancelled)).toBe(true);
});

it('keeps the trips it knows when they cannot be loaded', async () => {
  const store = new YourBookingsStore();
  const trips = await store.getUpcomingItineraries();
  // An error status gives undefined instead of a list, while the trips of the first load stay in
  // the store.
  sandbox.nextAnswer('mobile/yourtrips', { status: 'ERROR' });

  expect(await store.getUpcomingItineraries()).toBeUndefined();
  expect(store).toMatchObject({ itineraries: trips, hasError: true, isLoading: false });
});
