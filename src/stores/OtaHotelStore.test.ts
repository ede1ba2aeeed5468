/*
 * Runs hotel searches against the sandbox and checks what is sent and whose reply the store keeps.
 * The cases share one store, which merges each search into the request it held before.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { sandbox } from '#tests/sandboxFetch';

import type { HotelSearchRequest } from './records/HotelSearch';
import { rootStore } from './rootStore';

const { otaHotelStore: store } = rootStore;

const search = (about: Partial<HotelSearchRequest>): HotelSearchRequest => ({
  checkInDate: '2027-03-05',
  checkOutDate: '2027-03-07',
  cityId: 20,
  passengerConfiguration: { hotelGuestRoomConfiguration: [{ adultCount: 2, childAges: [] }] },
  ...about,
});

/**
 * Reduces the hotels to their distinct cities, which shows whose reply the store holds.
 */
const foundCities = () => new Set(store.hotelsData.hotels?.hotelCostingVOList?.map(({ cityId }) => cityId));

beforeAll(() => updateStoreService(rootStore));

it('asks for a sorting of the server when the traveller has chosen none', async () => {
  const filters = { sortingType: 'ASC' } as const;
  await store.getHotelList(search({ filters }));
  await store.getHotelList(search({ filters: { ...filters, sortingCategory: 'PRICE' } }));
  expect(sandbox.requests.map(({ body }) => body)).toMatchObject([
    { filters: { sortingType: 'ASC', sortingCategory: 'SOURCEPROVIDER' } },
    { filters: { sortingType: 'ASC', sortingCategory: 'PRICE' } },
  ]);
});

it('shows the hotels of the last search, whichever answer comes last', async () => {
  const release = sandbox.holdAnswer('ota/hotel/search/v2');
  // This reply is held back until the search for city 30 has finished. By then `lastSearch` is the
  // later search object, so the reply for city 10 is dropped and its promise resolves to nothing.
  const overtaken = store.getHotelList(search({ cityId: 10 }));
  const reply = await store.getHotelList(search({ cityId: 30 }));
  release();

  expect(await overtaken).toBeUndefined();
  expect(reply?.data).toBe(store.hotelsData);
  expect(foundCities()).toEqual(new Set([30]));
  expect(store).toMatchObject({ isLoading: false, hotelSearchRequest: { cityId: 30 } });
});
