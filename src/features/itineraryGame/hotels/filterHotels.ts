/*
 * Narrows a list of game hotels by star rating, guest rating and name. Both ratings are compared
 * on one scale out of 5 against the same kind of star option.
 */
import { starsOf } from '#/features/shared/hotels/list/hotelFilters';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import type { GameHotel } from '#/stores/records/ItineraryGame';

export const HOTEL_STAR_RATING = 'starRating';
export const HOTEL_GUEST_RATING = 'guestRating';

/** Values of `starOptions`. */
export type HotelCriteria = Record<typeof HOTEL_STAR_RATING | typeof HOTEL_GUEST_RATING, string>;

export const noHotelCriteria: HotelCriteria = { starRating: '', guestRating: '' };

/**
 * The first star of the option is the lower bound, so a rating equal to it passes. If the option
 * yields no star, the bound is 0 and a missing rating, read as 0, passes too.
 */
const meets = (criterion: string, rating = 0) => rating >= (starsOf(criterion)[0] ?? 0);

/** Out of 5, as the card shows it. */
const guestRatingOf = ({ guestRating = 0, sourceProvider }: GameHotel) =>
  sourceProvider === 'AGODA' ? Number((guestRating / 2).toFixed(1)) : guestRating;

/**
 * A hotel has to pass all three tests. Ratings from the provider singled out above are halved
 * first: 8.4 becomes 4.2, which meets a bound of 4 but not 5.
 */
export const filterHotels = (hotels: readonly GameHotel[], criteria: HotelCriteria, searchText: string) =>
  hotels.filter(
    (hotel) =>
      meets(criteria.starRating, hotel.stars) &&
      meets(criteria.guestRating, guestRatingOf(hotel)) &&
      matchesSearchText(searchText, hotel.name),
  );
