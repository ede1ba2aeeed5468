/*
 * Checks that the two loads of the packages store report failure differently: the countries
 * through the returned value, the selection through `hasError`.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { packagesStore: store } = rootStore;

it('doesn’t take a missing list of countries for missing packages', async () => {
  updateStoreService(rootStore);
  sandbox.nextAnswer('data/country', 'fail');
  expect(await store.getPackagesCountryList()).toBe(false);
  // The country load passes `failed: false`, so its failure leaves `hasError` alone.
  expect(store).toMatchObject({ packagesCountryList: [], hasError: false, isLoading: false });

  await store.getPackages();
  expect(store.packages).toHaveProperty(['beach-packages', '0', 'title']);
  sandbox.nextAnswer('packages/itineraries', 'fail');
  await store.getPackages();
  expect(store.hasError).toBe(true);
});
