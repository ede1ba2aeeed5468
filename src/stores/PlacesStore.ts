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

import { defineStore, resetStore } from './machinery/defineStore';
import { kindOf } from './machinery/kindOf';
import { request } from './machinery/request';
import type { Place, PlaceCategories, PlaceDetails, PlaceSearchResults } from './records/Place';

interface PlaceSearch {
  readonly searchResults: readonly Place[];
  /** The token of the next page. Empty when there is none. */
  readonly token: string;
}

type Searches = Readonly<Record<string, PlaceSearch>>;
type SearchKind = 'textSearches' | 'locationSearches';

interface LocationSearch {
  lat: number;
  lng: number;
  keyword: string;
  token?: string;
}

type SendSearch = () => Promise<ApiResponse<PlaceSearchResults>>;

const NOTHING_FOUND = { searchResults: [], token: '' };

const keyOf = ({ lat, lng, keyword }: LocationSearch) => `${lat},${lng},${keyword}`;

/**
 * What there is to see, eat and do around the travellers. Several screens can show it at once, so everything is kept
 * under what it was asked for.
 */
export class PlacesStore {
  /** The ids of what was selected last. Empty when nothing is. */
  selectedCity = '';
  selectedPlace = '';
  /** Keyed by city id. */
  cityCategories: Readonly<Record<string, PlaceCategories>> = {};
  /** Keyed by keyword. */
  textSearches: Searches = {};
  /** Keyed by location and keyword. */
  locationSearches: Searches = {};
  /** Details by place id. */
  placesList: Readonly<Record<string, Partial<PlaceDetails>>> = {};

  isLoading = false;
  isPlaceLoading = false;
  isNextPageLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, { persisted: ['cityCategories'] });
  }

  // Categories

  get categories(): PlaceCategories {
    return this.getCategories(this.selectedCity);
  }

  getCategories(cityId: string): PlaceCategories {
    return findEntry(this.cityCategories, cityId) ?? {};
  }

  /** Resolves to whether its categories are there. */
  selectCity(cityId: string) {
    this.selectedCity = cityId;
    return this.loadCityCategory(cityId);
  }

  async loadCityCategory(cityId: string) {
    return Object.keys(this.getCategories(cityId)).length > 0 || this.refreshCity(cityId);
  }

  refreshCity(cityId: string) {
    return request(this, {
      send: () =>
        apiCall<PlaceCategories>(withQuery(CONSTANT_getCityPlaceCategory, { city: cityId }), {}, 'GET'),
      onDone: (categories = {}) => {
        this.cityCategories = { ...this.cityCategories, [cityId]: readCategories(categories) };
      },
    });
  }

  // Searches

  loadTextSearch(keyword: string) {
    return this.search('textSearches', keyword, () => sendTextSearch(keyword));
  }

  paginateTextSearch(keyword: string, token: string) {
    return this.searchOn('textSearches', keyword, token, () => sendTextSearch(keyword, token));
  }

  loadLocationSearch(search: LocationSearch) {
    return this.search('locationSearches', keyOf(search), () => sendLocationSearch(search));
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

  getSearchResultsByLocation(search: LocationSearch): PlaceSearch {
    return findEntry(this.locationSearches, keyOf(search)) ?? NOTHING_FOUND;
  }

  // Places

  /** Resolves to whether its details are there. */
  selectPlace(place: Place) {
    this.selectedPlace = place.placeId;
    return this.loadPlace(place);
  }

  unSelectPlace() {
    this.selectedPlace = '';
  }

  getPlaceById(placeId: string): Partial<PlaceDetails> | undefined {
    return findEntry(this.placesList, placeId);
  }

  /** A place of a list with its details, once they are there. What the list says of it is the newer. */
  getDetails(place: Place): PlaceDetails | undefined {
    const details = this.getPlaceById(place.placeId);
    return details && { ...details, ...place, photos: details.photos ?? place.photos };
  }

  async loadPlace({ placeId }: Place) {
    if (this.getPlaceById(placeId)) return true;
    return request(this, {
      loading: 'isPlaceLoading',
      send: () =>
        apiCall<{ result?: PlaceDetails }>(buildPath(CONSTANT_getPlaceDetails, { placeId }), {}, 'GET'),
      onDone: (data) => {
        this.placesList = { ...this.placesList, [placeId]: data?.result ?? {} };
      },
    });
  }

  /** The categories stay. */
  clearCache() {
    resetStore(this, ['textSearches', 'locationSearches', 'placesList', 'selectedPlace']);
  }

  reset() {
    resetStore(this);
  }

  /** Resolves to whether the results have come. */
  private search(kind: SearchKind, key: string, send: SendSearch) {
    return request(this, {
      send,
      onDone: (page) => {
        const { results, nextPageToken = '' } = page ?? {};
        this.keep(kind, key, { searchResults: readRecords(results), token: nextPageToken });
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
