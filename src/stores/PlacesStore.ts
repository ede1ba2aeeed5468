import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getCityPlaceCategory,
  CONSTANT_getPlaceDetails,
  CONSTANT_googleNearBySearch,
  CONSTANT_googleTextSearch,
} from '#/foundation/constants/endpoints';
import { findEntry } from '#/foundation/utils/findEntry';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';

import { defineStore, resetStore } from './machinery/defineStore';
import { kindOf } from './machinery/kindOf';
import { request } from './machinery/request';
import type { Place, PlaceCategories, PlaceDetails, PlaceSearchResults } from './records/Place';

interface PlaceSearch {
  readonly keyword: string;
  readonly searchResults: readonly Place[];
  /** The token of the next page. Empty when there is none. */
  readonly token: string;
}

type Searches = Readonly<Record<string, PlaceSearch>>;
type SearchKind = 'textSearches' | 'locationSearches';

interface Location {
  lat: number;
  lng: number;
}

interface LocationSearch extends Location {
  keyword: string;
  token?: string;
}

type SendSearch = () => Promise<ApiResponse<PlaceSearchResults>>;

const NOTHING_FOUND = { searchResults: [], token: '' };

const keyOf = ({ lat, lng }: Location) => `${lat},${lng}`;

/** What there is to see, eat and do around the travellers. */
export class PlacesStore {
  /** The ids of what is selected. Empty when nothing is. */
  selectedCity = '';
  selectedPlace = '';
  /** Keyed by city id. */
  cityCategories: Readonly<Record<string, PlaceCategories>> = {};
  /** Keyed by keyword. */
  textSearches: Searches = {};
  /** The last search at each location. */
  locationSearches: Searches = {};
  /** Details by place id. */
  placesList: Readonly<Record<string, PlaceDetails>> = {};

  isLoading = false;
  isPlaceLoading = false;
  isNextPageLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['cityCategories'] });
  }

  // Categories

  get categories(): PlaceCategories {
    return findEntry(this.cityCategories, this.selectedCity) ?? {};
  }

  async selectCity(cityId: string) {
    this.selectedCity = cityId;
    if (Object.keys(this.categories).length === 0) await this.refreshCity(cityId);
  }

  async refreshCity(cityId: string) {
    await request(this, {
      send: () =>
        apiCall<PlaceCategories>(withQuery(CONSTANT_getCityPlaceCategory, { city: cityId }), {}, 'GET'),
      onDone: (categories = {}) => {
        this.cityCategories = { ...this.cityCategories, [cityId]: readCategories(categories) };
      },
    });
  }

  // Searches

  loadTextSearch(keyword: string) {
    return this.search('textSearches', keyword, keyword, () => sendTextSearch(keyword));
  }

  paginateTextSearch(keyword: string, token: string) {
    return this.searchOn('textSearches', keyword, token, () => sendTextSearch(keyword, token));
  }

  loadLocationSearch(search: LocationSearch) {
    return this.search('locationSearches', keyOf(search), search.keyword, () => sendLocationSearch(search));
  }

  paginateLocationSearch(search: LocationSearch) {
    return this.searchOn('locationSearches', keyOf(search), search.token, () => sendLocationSearch(search));
  }

  /** The best first; places that nobody has rated come before them. */
  getSearchResultsByText(keyword: string) {
    const { searchResults, token } = findEntry(this.textSearches, keyword) ?? NOTHING_FOUND;
    const ratingOf = ({ rating }: Place) => rating ?? Number.MAX_VALUE;
    return { searchResults: [...searchResults].sort((a, b) => ratingOf(b) - ratingOf(a)), token };
  }

  getSearchResultsByLocation(location: Location): Omit<PlaceSearch, 'keyword'> {
    return this.locationSearches[keyOf(location)] ?? NOTHING_FOUND;
  }

  // Places

  async selectPlace(place: Place) {
    this.selectedPlace = place.placeId;
    await this.loadPlace(place);
  }

  unSelectPlace() {
    this.selectedPlace = '';
  }

  getPlaceById(placeId: string): Partial<PlaceDetails> {
    return this.placesList[placeId] ?? {};
  }

  /** The categories stay. */
  clearCache() {
    resetStore(this, ['textSearches', 'locationSearches', 'placesList', 'selectedPlace']);
  }

  reset() {
    resetStore(this);
  }

  private async loadPlace(place: Place) {
    const { placeId } = place;
    if (this.placesList[placeId]) return;
    await request(this, {
      loading: 'isPlaceLoading',
      send: () =>
        apiCall<{ result?: PlaceDetails }>(buildPath(CONSTANT_getPlaceDetails, { placeId }), {}, 'GET'),
      onDone: (data) => {
        const details = { ...data?.result, ...place, photos: data?.result?.photos ?? place.photos };
        this.placesList = { ...this.placesList, [placeId]: details };
      },
      onFailed: () => {
        if (this.selectedPlace === placeId) toastBottom('Unable to load this place. Please try again.');
      },
    });
  }

  /** Resolves to whether the results have come. */
  private search(kind: SearchKind, key: string, keyword: string, send: SendSearch) {
    const isWanted = () => findEntry(this[kind], key)?.keyword === keyword;
    // What another search has found at the same location is no answer to this one.
    if (!isWanted()) this.keep(kind, key, { keyword, ...NOTHING_FOUND });
    return request(this, {
      send,
      isStillWanted: isWanted,
      onDone: (page) => {
        const { results, nextPageToken = '' } = page ?? {};
        this.keep(kind, key, { keyword, searchResults: readRecords(results), token: nextPageToken });
      },
    });
  }

  private async searchOn(kind: SearchKind, key: string, token: string | undefined, send: SendSearch) {
    const search = findEntry(this[kind], key);
    if (!token || !search || this.isNextPageLoading) return;
    await request(this, {
      loading: 'isNextPageLoading',
      send,
      isStillWanted: () => findEntry(this[kind], key) === search,
      onDone: (page) => {
        const { results, nextPageToken = '' } = page ?? {};
        this.keep(kind, key, {
          ...search,
          searchResults: [...search.searchResults, ...readRecords(results)],
          // The service may repeat the last page for ever.
          token: nextPageToken === token ? '' : nextPageToken,
        });
      },
    });
  }

  private keep(kind: SearchKind, key: string, search: PlaceSearch) {
    this[kind] = { ...this[kind], [key]: search };
  }
}

function sendTextSearch(keyword: string, pageToken?: string) {
  const path = buildPath(CONSTANT_googleTextSearch, { keyword });
  return apiCall<PlaceSearchResults>(pageToken ? withQuery(path, { pageToken }) : path, {}, 'GET');
}

function sendLocationSearch({ lat, lng, ...search }: LocationSearch) {
  return apiCall<PlaceSearchResults>(CONSTANT_googleNearBySearch, {
    ...search,
    location: { lat, lng },
    rankBy: true,
  });
}

/** A city's categories are loaded only once, so what is unreadable must not be kept. */
function readCategories(groups: PlaceCategories): PlaceCategories {
  if (kindOf(groups) !== 'object') throw new Error('The reply holds no categories');
  return Object.fromEntries(
    Object.entries(groups).map(([title, group]) => [title, readRecords(group, 'category')]),
  );
}
