import type { AlternateHotelFilters, HotelFilters } from '#/stores/records/HotelSearch';

import { amenities } from './amenities';
import type { CatalogueHotel } from './hotels';
import { hotels } from './hotels';

export const alternateHotelFilters: AlternateHotelFilters = {
  amenities: Object.entries(amenities).map(([code, { name }]) => ({ code, name })),
  types: [
    { name: 'Hotels', code: 'HOTEL' },
    { name: 'Resorts', code: 'RESORT' },
  ],
};

const typeOf = ({ resort }: CatalogueHotel) => (resort ? 'RESORT' : 'HOTEL');

/** The city's hotels that pass the filters, in the order asked for. */
export function searchHotels(cityId: number | undefined, filters: HotelFilters = {}) {
  const { starRatings = [], types = [], amenities: asked = [], sortingCategory, sortingType } = filters;
  const fits = (hotel: CatalogueHotel) =>
    (!starRatings.length || starRatings.includes(hotel.stars)) &&
    (!types.length || types.includes(typeOf(hotel))) &&
    asked.every((code) => hotel.amenities.some((amenity) => amenity === code));
  // The app sorts by price, or by "User Rating", for which it sends "STAR_RATING".
  const worth = ({ nightly, rating }: CatalogueHotel) => (sortingCategory === 'PRICE' ? nightly : rating);

  return hotels
    .filter((hotel) => hotel.cityId === cityId && fits(hotel))
    .sort((a, b) => (worth(a) - worth(b)) * (sortingType === 'ASC' ? 1 : -1));
}
