import type { HotelSearchRequest, HotelSearchResult } from '#/stores/records/HotelSearch';
import { INR, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { cities, hubCities } from '#sandbox/world/catalogue/cities';
import { airlines } from '#sandbox/world/catalogue/flights';
import { hotels, toHotel } from '#sandbox/world/catalogue/hotels';
import { alternateHotelFilters, searchHotels } from '#sandbox/world/catalogue/searchHotels';
import { toSearchIdentifier } from '#sandbox/world/catalogue/staySearch';
import { DAY_MS } from '#sandbox/world/dates';

/** The countries' codes, keyed by the countries' ids. */
const countryCodes: Readonly<Record<number, string>> = {
  1: 'MDV',
  2: 'ARE',
  3: 'THA',
  4: 'CHE',
  5: 'FRA',
  6: 'ITA',
  91: 'IND',
};

const indianCities = hubCities.map(({ name, cityId, airport }, index) => ({
  cityName: `${name}, IN`,
  cityId,
  countryCode: 'IND',
  airportCode: airport.code,
  popular: index < 3,
}));

function findHotels(search: HotelSearchRequest): HotelSearchResult {
  const { checkInDate, checkOutDate, passengerConfiguration, filters = {} } = search;
  const wantedId = Number(filters.planningToolId ?? search.planningToolId);
  const wanted = hotels.find(({ planningToolId }) => planningToolId === wantedId);
  const cityId = search.cityId ?? wanted?.cityId;

  const checkIn = Date.parse(checkInDate);
  const nights = Math.max(1, Math.round((Date.parse(checkOutDate) - checkIn) / DAY_MS));
  const stay = { checkIn, nights, guests: passengerConfiguration.hotelGuestRoomConfiguration };
  const found = searchHotels(cityId, filters).filter((hotel) => hotel !== wanted);
  return {
    hotels: {
      hotelCostingVOList: [...(wanted ? [wanted] : []), ...found].map((hotel) => toHotel(hotel, stay)),
      searchIdentfier: toSearchIdentifier(stay),
      alternateHotelFilters,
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

  api.post('ota/hotel/search/v2', (_, search: HotelSearchRequest) => success(findHotels(search), INR));
}
