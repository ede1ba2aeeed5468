/*
 * Loads the stories from the sandbox and checks how they are split between a resort and its
 * region, then that an empty reply clears them.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { storiesStore: store } = rootStore;

beforeAll(() => updateStoreService(rootStore));

it('finds the stories of a resort and, apart from them, those of its region', async () => {
  await store.getStories();
  const { hotel, region } = store.getItineraryBasedStories({ hotelCode: 'coral-veli', region: 'mle' });
  expect(hotel.map(({ hotelCode }) => hotelCode)).toEqual(['coral-veli']);
  expect(region.length).toBeGreaterThan(0);
  // The resort's own story would match the region as well, but must not be listed twice.
  expect(region).not.toContainEqual(hotel[0]);
  expect(store.getItineraryBasedStories({ hotelCode: '', region: '' })).toEqual({ hotel: [], region: [] });

  // A successful reply without a page counts as no stories, not as an error.
  sandbox.nextAnswer('data/page', { status: 'SUCCESS', data: [] });
  await store.getStories();
  expect(store).toMatchObject({ stories: {}, hasError: false });
});
