/*
 * Checks the identifiers that the wish list store derives from its loaded list, using the saved
 * items of a person in the sandbox. The cases build on each other within one test: a first load, a
 * load after an addition, and a load that fails.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_addWishList } from '#/foundation/constants/endpoints';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { wishListStore: store } = rootStore;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('knows the packages and then the hotels by their identifiers', async () => {
  await store.getWishList('meera');
  const saved = ['package-lakes-peaks-and-a-desert', 'package-weekend-at-cavelossim-bay'];
  expect(store.wishListIdentifiers).toEqual([...saved, 1004]);

  // Added past the store, which learns of it only through the next `getWishList`. The new package
  // then stands behind the saved ones but still before the hotel 1004.
  await apiCall(CONSTANT_addWishList, { campaignItineraries: ['package-paris-for-two'] });
  await store.getWishList('meera');
  expect(store.wishListIdentifiers).toEqual([...saved, 'package-paris-for-two', 1004]);

  // A successful status without data is treated as an error, and the identifiers from the load
  // before remain.
  sandbox.nextAnswer('mobile/wishlist', { status: 'SUCCESS' });
  await store.getWishList('meera');
  expect(store).toMatchObject({
    hasError: true,
    wishListIdentifiers: [...saved, 'package-paris-for-two', 1004],
  });
});
