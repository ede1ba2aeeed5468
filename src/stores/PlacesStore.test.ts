/*
 * Checks how the places store pages, sorts, separates and remembers what it loads, with sandboxed
 * answers. Sandbox and store are reset before each test, so the recorded requests belong to that
 * test alone. Counting them shows which calls were answered from the store.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { placesStore: store } = rootStore;
const page = (names: string[], nextPageToken?: string) => ({
  status: 'SUCCESS',
  data: { results: names.map((name) => ({ placeId: name, name })), nextPageToken },
});

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  store.reset();
});

/**
 * Reads through the getter, so names come in the order a screen would show them.
 */
const found = (keyword: string) =>
  store.getSearchResultsByText(keyword).searchResults.map(({ name }) => name);

it('turns the pages of a search until the last one', async () => {
  const path = 'mobile/places/search/:keyword';
  // The last page names "3" as its next page, although it was itself asked for with "3". The store
  // takes that for the end and keeps an empty token.
  const answers = [page(['a'], '2'), page(['b'], '3'), page(['c'], '3')];
  answers.forEach((answer) => sandbox.nextAnswer(path, answer));
  await store.loadTextSearch('fish & chips / cod');
  await store.paginateTextSearch('fish & chips / cod', '2');
  await store.paginateTextSearch('fish & chips / cod', '3');
  const { token } = store.getSearchResultsByText('fish & chips / cod');
  // The token is empty by now, so this call returns without a request and three remain.
  await store.paginateTextSearch('fish & chips / cod', token);

  expect(found('fish & chips / cod')).toEqual(['a', 'b', 'c']);
  expect(sandbox.requests.map(({ path: asked, query }) => [asked, query.pageToken])).toEqual([
    ['mobile/places/search/fish%20%26%20chips%20%2F%20cod', undefined],
    ['mobile/places/search/fish%20%26%20chips%20%2F%20cod', '2'],
    ['mobile/places/search/fish%20%26%20chips%20%2F%20cod', '3'],
  ]);
});

it('shows the best places first', async () => {
  // None of these is in order on arrival. The results are kept as they came and sorted when they
  // are read.
  const results = [4.1, 4.8, 3.9].map((rating) => ({ placeId: `${rating}`, name: `${rating}`, rating }));
  sandbox.nextAnswer('mobile/places/search/:keyword', { status: 'SUCCESS', data: { results } });
  // Nothing was loaded under this word, and the function that every object inherits under it must
  // not count as a result.
  expect(found('constructor')).toEqual([]);
  await store.loadTextSearch('constructor');
  expect(found('constructor')).toEqual(['4.8', '4.1', '3.9']);
});

it('keeps apart what is searched for at one place', async () => {
  // The coordinates are equal, so just the keyword keeps the two keys apart, as in
  // "48.85,2.35,museum".
  const searches = ['museum', 'bar'].map((keyword) => ({ lat: 48.85, lng: 2.35, keyword }));
  sandbox.nextAnswer('mobile/places/nearby', page(['Louvre']));
  sandbox.nextAnswer('mobile/places/nearby', page(['Maxim']));
  // One after the other, so that each search gets the answer meant for it.
  for (const search of searches) await store.loadLocationSearch(search);
  const found = searches.map((search) => store.getSearchResultsByLocation(search).searchResults);
  expect(found).toMatchObject([[{ name: 'Louvre' }], [{ name: 'Maxim' }]]);
});

it('loads the categories of a city and the details of a place once', async () => {
  // Empty categories count as not loaded. The first selection gets this answer, the second asks
  // again, and the third finds the categories there.
  sandbox.nextAnswer('mobile/places/categories', { status: 'SUCCESS', data: {} });
  await store.selectCity('10');
  await store.selectCity('10');
  await store.selectCity('10');
  const [{ category } = { category: '' }] = Object.values(store.categories)[0] ?? [];
  const keyword = `${category} in Paris`;

  await store.loadTextSearch(keyword);
  const [place] = store.getSearchResultsByText(keyword).searchResults;
  await store.selectPlace(place!);
  await store.selectPlace(place!);
  // The distance comes from the list entry, which is laid over the stored details.
  expect(store.getDetails({ ...place!, distance: 3 })).toMatchObject({ name: place!.name, distance: 3 });
  expect(store.getDetails(place!)?.geometry).toBeDefined();
  // Two requests for the categories, one for the search and one for the place.
  expect(sandbox.requests).toHaveLength(4);

  store.clearCache();
  expect([store.selectedPlace, found(keyword), Object.keys(store.categories).length > 0]).toEqual([
    '',
    [],
    true,
  ]);
});
