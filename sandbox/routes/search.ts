import type { HotelSearchRequest, HotelSearchResult } from '#/stores/records/HotelSearch';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { amenities } from '#sandbox/world/catalogue/amenities';
import { cities, departureAirports } from '#sandbox/world/catalogue/cities';
import { airlines } from '#sandbox/world/catalogue/flights';
import type { CatalogueHotel } from '#sandbox/world/catalogue/hotels';
import { hotels, toHotel } from '#sandbox/world/catalogue/hotels';
import { DAY_MS } from '#sandbox/world/dates';

/** By the country's id. */
const countryCodes: Readonly<Record<number, string>> = {
  1: 'MDV',
  2: 'ARE',
  3: 'THA',
  4: 'CHE',
  5: 'FRA',
  6: 'ITA',
  91: 'IND',
};

const indianCities = departureAirports.map(({ city, code }, index) => ({
  cityName: `${city}, IN`,
  cityId: 100 + index,
  countryCode: 'IND',
  airportCode: code,
  popular: index < 3,
}));

const typeOf = ({ resort }: CatalogueHotel) => (resort ? 'RESORT' : 'HOTEL');

function findHotels(search: HotelSearchRequest): HotelSearchResult {
  const { checkInDate, checkOutDate, passengerConfiguration, filters = {} } = search;
  const wantedId = Number(filters.planningToolId ?? search.planningToolId);
  const wanted = hotels.find(({ planningToolId }) => planningToolId === wantedId);
  const cityId = search.cityId ?? wanted?.cityId;
  const { starRatings = [], types = [], amenities: asked = [], sortingCategory, sortingType } = filters;

  const fits = (hotel: CatalogueHotel) =>
    (!starRatings.length || starRatings.includes(hotel.stars)) &&
    (!types.length || types.includes(typeOf(hotel))) &&
    asked.every((code) => hotel.amenities.some((amenity) => amenity === code));
  const worth = ({ nightly, stars }: CatalogueHotel) => (sortingCategory === 'PRICE' ? nightly : stars);

  const checkIn = Date.parse(checkInDate);
  const nights = Math.max(1, Math.round((Date.parse(checkOutDate) - checkIn) / DAY_MS));
  const guests = passengerConfiguration.hotelGuestRoomConfiguration;
  const found = hotels
    .filter((hotel) => hotel !== wanted && hotel.cityId === cityId && fits(hotel))
    .sort((a, b) => (worth(a) - worth(b)) * (sortingType === 'ASC' ? 1 : -1));
  return {
    hotels: {
      hotelCostingVOList: [...(wanted ? [wanted] : []), ...found].map((hotel) =>
        toHotel(hotel, { checkIn, nights, guests }),
      ),
      searchIdentfier: `search-${cityId}-${checkInDate}-${nights}`,
      alternateHotelFilters: {
        amenities: Object.entries(amenities).map(([code, { name }]) => ({ code, name })),
        types: [
          { name: 'Hotels', code: 'HOTEL' },
          { name: 'Resorts', code: 'RESORT' },
        ],
      },
    },
  };
}

export function searchRoutes({ api }: RouteTable) {
  api.get('city', () =>
    success(
      cities.map(({ name, cityId, country }) => ({
        name,
        cityId,
        countryCode: countryCodes[country.countryId],
      })),
    ),
  );

  api.get('location/indianCities', () => success(indianCities));
  api.get('location/indianCities/all', () => success(indianCities));

  api.get('misc/airlines', () =>
    success(airlines.map(({ airlineName, airlineCode }) => ({ airlineName, airlineCode }))),
  );

  api.post('ota/hotel/search/v2', (_, search: HotelSearchRequest) =>
    success(findHotels(search), { displayCurrency: 'INR' }),
  );
}
