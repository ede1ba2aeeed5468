/*
 * Drives the trip planner store against sandboxed answers, next to the other stores of the same
 * root store. The first test walks the long path from region to proposed cities to a created
 * itinerary, then finds that itinerary through the notification store. The others check how
 * replies are turned into city lists and what a reset leaves. The registry and the token are set
 * once before the tests, while a reset follows each of them.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { pdgStore: store, notificationStore, deviceLocaleStore } = rootStore;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.arjun.token);
});

afterEach(store.reset);

it('leads from a region to an itinerary that the user finds again', async () => {
  const region = 'eur';
  // Not awaited yet, because the loading type is set before the call returns and is emptied when
  // the reply has come.
  const loading = store.getRegionDetails({ regionCode: region });
  expect(store.loadingType).toBe('MONTH');
  await loading;
  expect(store.loadingType).toBe('');
  const { minDays, maxDays } = store.regionDetails?.durationInfo?.[1] ?? {};
  store.setSelectedValue({ region, minDays, maxDays, preferredMonth: 'June' });

  await store.getRegionTopCities({ ...store.selectedValue, cities: [] });
  const cityIds = store.cities?.options.map(({ id }) => id).slice(0, 2) ?? [];
  const shown = store.cities;
  // Cities are there already, so the old list stays and no loading type is shown while the new
  // answers are under way.
  const again = store.getRegionTopCities({ ...store.selectedValue, cities: cityIds });
  expect(store).toMatchObject({ cities: shown, loadingType: '' });
  await again;
  expect(store.cities?.remainingMaxDays).toBeLessThan(shown?.remainingMaxDays ?? 0);

  store.setSelectedValue({ allCityKeys: cityIds });
  const answers = { ...store.selectedValue, new_activities: null, cityActivityMap: [] as const };
  const itineraryId = (await store.createPdgItinerary(answers))?.data?.itineraryId;
  await notificationStore.getNotifications();
  expect(notificationStore.savedItineraries[0]).toMatchObject({ itineraryId });
  // The request for the notifications came last, so the one that created the itinerary is second
  // from the end.
  expect(sandbox.requests.at(-2)?.body).toMatchObject({
    leadSource: { utm_medium: 'app' },
    cities: cityIds,
    comboId: null,
    buildQlmItinerary: false,
  });
});

it('lists each city once, in the order of the ids', async () => {
  // City 0 and City 2 share id 31. The first of them stays, and the ids sort as 7, 12, 31, which
  // gives City 1, City 3, City 0.
  const options = [31, 7, 31, 12].map((id, index) => ({ id, name: `City ${index}`, idealNights: 1 }));
  sandbox.nextAnswer('misc/getTopCities', { status: 'SUCCESS', data: { options } });
  await store.getRegionTopCities({});
  expect(store.cities?.options.map(({ name }) => name)).toEqual(['City 1', 'City 3', 'City 0']);
});

it('names departure cities with their airports, and keeps them for the next trip', async () => {
  await store.getDepartureCities();
  expect(store.departureCities).toContainEqual(expect.objectContaining({ label: 'Chennai, MAA' }));
  expect(store.popularDepartureCities.length).toBeLessThan(store.departureCities.length);

  deviceLocaleStore.updateDeviceLocale('in');
  store.updateCostingConfig({ departureCity: 'Chennai, MAA' });
  expect(store.costingConfig).toMatchObject({ departureCity: 'Chennai, MAA', nationality: 'IN' });
  store.reset();
  // The initial config has no such key, so a reset removes the property instead of emptying it.
  expect(store.costingConfig).not.toHaveProperty('departureCity');
  expect(store.departureCities.length).toBeGreaterThan(0);
});
