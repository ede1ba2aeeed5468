/*
 * Checks that a feed outlasts a restart and a failed request, and that none is requested unless a
 * trip is selected.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { hydrate } from './machinery/hydrate';
import { whenSaved } from './machinery/save';
import { rootStore } from './rootStore';
import { TripFeedStore } from './TripFeedStore';

const open = (selectedItineraryId: string) =>
  standInStores({ ...rootStore, itineraries: { selectedItineraryId } });

it('shows the feed as it last was when the app is started without a network', async () => {
  open('meera-europe');
  await registerTokenV2(sandbox.world.people.meera.token);
  await rootStore.tripFeedStore.generateTripFeed();
  const { widgets } = rootStore.tripFeedStore;
  expect(widgets.length).toBeGreaterThan(0);

  // The widgets must be stored before a second store can read them back.
  await whenSaved();
  // A new store starts with no widgets, so those found below can have come from storage alone, as
  // its own request fails.
  const restarted = new TripFeedStore();
  await hydrate(restarted);
  sandbox.nextAnswer('mobile/feeds', 'fail');
  await restarted.generateTripFeed();
  expect(restarted).toMatchObject({ widgets, isLoading: false, hasError: true });
});

it('asks for no feed without a trip', async () => {
  open('');
  // Forgets the request of the test before, which would otherwise be found below.
  sandbox.reset();
  await rootStore.tripFeedStore.generateTripFeed();
  expect(sandbox.requests.filter(({ path }) => path === 'mobile/feeds')).toEqual([]);
  expect(rootStore.tripFeedStore.isLoading).toBe(false);
});
