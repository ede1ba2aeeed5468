/*
 * Checks the travel profile store against the sandbox: the order of regions and countries, the
 * marital status pictures, and answers that survive a failed update. All tests share one store and
 * one signed-in user.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { travelProfileStore: store, deviceLocaleStore } = rootStore;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.arjun.token);
});

it('offers the regions of the home market before all countries', async () => {
  // Outside the home market the list holds countries alone, which gives the tail to compare with
  // below.
  deviceLocaleStore.updateDeviceLocale('se');
  expect(await store.loadCountriesList()).toBe(true);
  const countries = store.countriesList;
  expect(countries[0]).toHaveProperty('countryId');

  deviceLocaleStore.updateDeviceLocale('in');
  await store.loadCountriesList();
  await store.loadCountriesList();
  expect(store.countriesList.slice(-countries.length)).toEqual(countries);
  expect(store.countriesList[0]).toHaveProperty('regionname');

  const { countriesList } = store;
  // When the regions fail, the countries aren't asked for, and the very same list object stays in
  // place.
  sandbox.nextAnswer('data/domesticRegions', { status: 'ERROR' });
  expect(await store.loadCountriesList()).toBe(false);
  expect(store.countriesList).toBe(countriesList);
});

it('has a picture for every marital status', async () => {
  expect(store.maritalStatusOptions).toEqual([]);
  await Promise.all([store.loadTravelProfileOptions(), store.loadMaritalStatusOptionImages()]);
  expect(store.maritalStatusOptions).toEqual(Object.keys(store.maritalStatusOptionImages));
});

it('sends all answers with each new one, so that none is lost without a network', async () => {
  sandbox.nextAnswer('userprofile', 'fail');
  store.updateTravelProfileData({ firstTimeTraveller: true });
  store.updateTravelProfileData({ wishlistCountries: [1], travelledCountries: [] });
  const answers = { firstTimeTraveller: true, wishlistCountries: [1], travelledCountries: [] };
  // An update returns nothing to wait for, so the test polls until a PATCH has succeeded.
  while (sandbox.requests.filter(({ method, status }) => method === 'PATCH' && status === 200).length === 0)
    await new Promise((resolve) => setTimeout(resolve, 1));

  // Clears the local answers, so that those compared below must have come from the back end. They
  // include firstTimeTraveller, whose own update failed.
  store.reset();
  await store.loadSavedTravelProfile();
  expect(store.travelProfileData).toEqual(answers);
});
