/*
 * Offers the choices for filtering and sorting hotels and turns a user's selection into the
 * filters of a request. A selection keeps compact strings, namely the `value` of a star or sort
 * option. `toHotelFilters` looks up the stars with `starsOf`, splits the sort, and lays the
 * results over a base, so filters that a selection doesn't hold, such as the price range, come
 * from that base.
 */
import type { HotelFilters, HotelFilterSelection } from '#/stores/records/HotelSearch';

export const HOTEL_STAR_RATING = 'starRatings';
export const HOTEL_SORTING = 'sortingType';
export const HOTEL_INCLUSIONS = 'amenities';
export const HOTEL_TYPE = 'types';

/** The filters that every search sends unless the user has chosen others. */
export const hotelInitialFilters = {
  amenities: [],
  attractions: [],
  maxPrice: null,
  minPrice: null,
  name: '',
  offerAvailable: null,
  packageRate: null,
  qlmRecommended: null,
  qlmExclusiveRates: null,
  refundable: null,
  seaPlane: null,
  speedBoat: null,
  starRatings: [],
  tripAdvisorRatings: [],
  sourceProvider: 'EXPEDIA_RAPID_STANDALONE',
  types: [],
  waterVilla: null,
  sortingType: 'DESC',
  sortingCategory: 'STAR_RATING',
} as const satisfies HotelFilters;

export const defaultHotelSelection: HotelFilterSelection = {
  sortingType: 'USER_RATING__desc',
  starRatings: '',
  amenities: [],
  types: [],
  qlmRecommended: null,
};

export const sortOptions = [
  { label: 'Price : ', subLabel: 'Low to High', value: 'PRICE__asc' },
  { label: 'Price : ', subLabel: 'High to Low', value: 'PRICE__desc' },
  { label: 'User Rating : ', subLabel: 'High to Low', value: 'USER_RATING__desc' },
];

export const starOptions = [
  { label: 'Any Rating', value: '', stars: [] },
  { label: '4.5+ amazing', value: '_amazing', stars: [4.5, 5] },
  { label: '4+ very good', value: '_verygood', stars: [4, 5] },
  { label: '3+ Good', value: '_good', stars: [3, 4, 5] },
];

/**
 * An unknown choice gives an empty list, the same as "Any Rating".
 */
export const starsOf = (choice: string): number[] =>
  starOptions.find(({ value }) => value === choice)?.stars ?? [];

/**
 * Converts a selection to the `filters` of a request. Without a sort in the selection, that of `base` stays.
 */
export function toHotelFilters(
  { sortingType, starRatings, amenities, types, qlmRecommended }: HotelFilterSelection,
  base: HotelFilters = hotelInitialFilters,
): HotelFilters {
  const filters = { ...base, starRatings: starsOf(starRatings), amenities, types, qlmRecommended };
  if (!sortingType) return filters;
  // "PRICE__asc" splits into "PRICE" and "asc", which gives ASC by PRICE; "USER_RATING__desc"
  // gives DESC by STAR_RATING. A direction other than "asc" counts as descending.
  const [category, direction] = sortingType.split('__');
  return {
    ...filters,
    sortingType: direction === 'asc' ? 'ASC' : 'DESC',
    sortingCategory: category === 'USER_RATING' ? 'STAR_RATING' : 'PRICE',
  };
}
