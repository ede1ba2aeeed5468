/*
 * Holds the cities and airports of the catalogue and the lookups that other modules use to reach
 * them. Holiday cities are written out in full, while hub cities are derived from the departure
 * airports, and the airports of both kinds end up in one list. Lookups by id or code throw when
 * nothing matches, so callers get a value without checking. The module also converts a city to its
 * itinerary form and measures distances, on which flight times, fares and hotel locations depend.
 */
import type { City, Country } from '#/stores/records/Itinerary';
import type { PictureKind } from '#sandbox/world/picture';
import { picture } from '#sandbox/world/picture';

/**
 * Coordinates are in degrees, and the offset is one fixed number, so clocks do not change with the
 * seasons: Paris stays at 60 all year.
 */
export interface Airport {
  code: string;
  /** The name of the airport itself. */
  name: string;
  /**
   * The city that the airport is named under on flight legs. It can differ from the city it serves
   * here: Lucerne uses the airport of Zurich.
   */
  city: string;
  latitude: number;
  longitude: number;
  /** Minutes ahead of UTC. */
  utcOffset: number;
}

export interface CityEntry {
  /**
   * Also the base of other ids: city 10 has activities from 10001 and hotels from 1001. Changing
   * it changes those ids as well.
   */
  cityId: number;
  name: string;
  regionCode: string;
  country: Country;
  latitude: number;
  longitude: number;
  airport: Airport;
  /** Where trains and long-distance buses stop. */
  station: string;
  /**
   * The order matters: the first one is the main image in toCity and the landmark in cityView.
   */
  pictures: readonly string[];
}

/**
 * Every regionCode used by a city needs an entry here, or regionName throws for it.
 */
export const regions = [
  { regionCode: 'eur', name: 'Europe' },
  { regionCode: 'tha', name: 'Thailand' },
  { regionCode: 'dxb', name: 'Dubai' },
  { regionCode: 'ind', name: 'India' },
  { regionCode: 'mle', name: 'Maldives' },
];

/**
 * Takes pairs of kind and name and keeps their order, so the first pair given becomes the city's
 * main picture.
 */
const shots = (...pictures: [PictureKind, string][]) => pictures.map(([kind, name]) => picture(kind, name));

/**
 * A new city needs an id outside the range of the hub cities, which count up from 100, and a
 * countryId that countryFacts knows.
 */
export const cities: readonly CityEntry[] = [
  {
    cityId: 10,
    name: 'Paris',
    regionCode: 'eur',
    country: { name: 'France', countryId: 5 },
    latitude: 48.8566,
    longitude: 2.3522,
    airport: {
      code: 'CDG',
      name: 'Charles de Gaulle',
      city: 'Paris',
      latitude: 49.0097,
      longitude: 2.5479,
      utcOffset: 60,
    },
    station: 'Paris Gare de Lyon',
    pictures: shots(['city', 'paris'], ['city', 'paris-evening'], ['food', 'paris']),
  },
  {
    cityId: 11,
    name: 'Lucerne',
    regionCode: 'eur',
    country: { name: 'Switzerland', countryId: 4 },
    latitude: 47.0502,
    longitude: 8.3093,
    airport: {
      code: 'ZRH',
      name: 'Zurich Airport',
      city: 'Zurich',
      latitude: 47.4582,
      longitude: 8.5555,
      utcOffset: 60,
    },
    station: 'Luzern Bahnhof',
    pictures: shots(['mountains', 'lucerne'], ['activity', 'lucerne-boat'], ['city', 'lucerne']),
  },
  {
    cityId: 12,
    name: 'Rome',
    regionCode: 'eur',
    country: { name: 'Italy', countryId: 6 },
    latitude: 41.9028,
    longitude: 12.4964,
    airport: {
      code: 'FCO',
      name: 'Fiumicino',
      city: 'Rome',
      latitude: 41.8003,
      longitude: 12.2389,
      utcOffset: 60,
    },
    station: 'Roma Termini',
    pictures: shots(['city', 'rome'], ['food', 'rome'], ['city', 'rome-evening']),
  },
  {
    cityId: 20,
    name: 'Dubai',
    regionCode: 'dxb',
    country: { name: 'Dubai', countryId: 2 },
    latitude: 25.2048,
    longitude: 55.2708,
    airport: {
      code: 'DXB',
      name: 'Dubai International',
      city: 'Dubai',
      latitude: 25.2532,
      longitude: 55.3657,
      utcOffset: 240,
    },
    station: 'Al Ghubaiba Station',
    pictures: shots(['city', 'dubai'], ['beach', 'dubai'], ['hotel', 'dubai']),
  },
  {
    cityId: 30,
    name: 'Bangkok',
    regionCode: 'tha',
    country: { name: 'Thailand', countryId: 3 },
    latitude: 13.7563,
    longitude: 100.5018,
    airport: {
      code: 'BKK',
      name: 'Suvarnabhumi',
      city: 'Bangkok',
      latitude: 13.69,
      longitude: 100.7501,
      utcOffset: 420,
    },
    station: 'Krung Thep Aphiwat',
    pictures: shots(['temple', 'bangkok'], ['food', 'bangkok'], ['city', 'bangkok']),
  },
  {
    cityId: 31,
    name: 'Krabi',
    regionCode: 'tha',
    country: { name: 'Thailand', countryId: 3 },
    latitude: 8.0863,
    longitude: 98.9063,
    airport: {
      code: 'KBV',
      name: 'Krabi International',
      city: 'Krabi',
      latitude: 8.0991,
      longitude: 98.9862,
      utcOffset: 420,
    },
    station: 'Krabi Bus Terminal',
    pictures: shots(['beach', 'krabi'], ['activity', 'krabi-island-boat'], ['island', 'krabi']),
  },
  {
    cityId: 40,
    name: 'Goa',
    regionCode: 'ind',
    country: { name: 'India', countryId: 91 },
    latitude: 15.4909,
    longitude: 73.8278,
    airport: {
      code: 'GOI',
      name: 'Dabolim',
      city: 'Goa',
      latitude: 15.3808,
      longitude: 73.8314,
      utcOffset: 330,
    },
    station: 'Madgaon Junction',
    pictures: shots(['beach', 'goa'], ['temple', 'goa'], ['food', 'goa']),
  },
  {
    cityId: 49,
    name: 'Maldives',
    regionCode: 'mle',
    country: { name: 'Maldives', countryId: 1 },
    latitude: 4.1755,
    longitude: 73.5093,
    airport: {
      code: 'MLE',
      name: 'Velana International',
      city: 'Male',
      latitude: 4.1918,
      longitude: 73.5291,
      utcOffset: 300,
    },
    station: 'Male Ferry Terminal',
    pictures: shots(['island', 'maldives'], ['beach', 'maldives-sandbank'], ['activity', 'maldives-snorkel']),
  },
];

/** From where travellers set out. */
const departureAirports: readonly Airport[] = [
  {
    code: 'BOM',
    name: 'Chhatrapati Shivaji',
    city: 'Mumbai',
    latitude: 19.0896,
    longitude: 72.8656,
    utcOffset: 330,
  },
  {
    code: 'DEL',
    name: 'Indira Gandhi',
    city: 'New Delhi',
    latitude: 28.5562,
    longitude: 77.1,
    utcOffset: 330,
  },
  {
    code: 'BLR',
    name: 'Kempegowda',
    city: 'Bengaluru',
    latitude: 13.1986,
    longitude: 77.7066,
    utcOffset: 330,
  },
  {
    code: 'MAA',
    name: 'Chennai International',
    city: 'Chennai',
    latitude: 12.9941,
    longitude: 80.1709,
    utcOffset: 330,
  },
  {
    code: 'HYD',
    name: 'Rajiv Gandhi',
    city: 'Hyderabad',
    latitude: 17.2403,
    longitude: 78.4294,
    utcOffset: 330,
  },
  {
    code: 'CCU',
    name: 'Netaji Subhas Chandra Bose',
    city: 'Kolkata',
    latitude: 22.6547,
    longitude: 88.4467,
    utcOffset: 330,
  },
];

/** Where trips begin. One can book a stay there, but no holiday. */
export const hubCities: readonly CityEntry[] = departureAirports.map((airport, index) => ({
  cityId: 100 + index,
  name: airport.city,
  regionCode: 'ind',
  country: { name: 'India', countryId: 91 },
  latitude: airport.latitude,
  longitude: airport.longitude,
  airport,
  station: `${airport.city} Central`,
  pictures: shots(['city', airport.code.toLowerCase()]),
}));

/**
 * Holds the same objects as the city entries, not copies. The comparison of airports in flights.ts
 * relies on that identity.
 */
export const airports: readonly Airport[] = [...departureAirports, ...cities.map(({ airport }) => airport)];

/**
 * Tests for a falsy value, which suits the objects looked up here. A Value of 0 or an empty string
 * would be reported as missing too.
 */
function known<Value>(value: Value | undefined, what: string): Value {
  if (!value) throw new Error(`The catalogue has no ${what}`);
  return value;
}

/**
 * Holiday cities come first in the search, so one of them with the id 100 would hide the first
 * hub.
 */
export const cityById = (cityId: number) =>
  known(
    [...cities, ...hubCities].find((city) => city.cityId === cityId),
    `city ${cityId}`,
  );

/**
 * Two calls with the same code return the same object, so results can be compared with ===.
 */
export const airportByCode = (code: string) =>
  known(
    airports.find((airport) => airport.code === code),
    `airport ${code}`,
  );

/**
 * Returns just the name, where its sister lookups return the whole entry.
 */
export const regionName = (regionCode: string) =>
  known(
    regions.find((region) => region.regionCode === regionCode),
    `region ${regionCode}`,
  ).name;

/** The city as an itinerary shows it. */
export const toCity = ({ cityId, name, airport, pictures, latitude, longitude }: CityEntry): City => ({
  cityId,
  cityName: name,
  airportCode: airport.code,
  image: pictures[0],
  images: pictures,
  cityImages: pictures,
  latitude,
  longitude,
});

const EARTH_RADIUS_KM = 6371;

/**
 * Great-circle distance by the haversine formula. It needs only coordinates in degrees, so cities,
 * airports and hotels can be mixed, and swapping the two points gives the same result.
 */
export const distanceKm = (
  a: { latitude: number; longitude: number },
  b: { latitude: number; longitude: number },
) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  // The haversine of the difference between two angles. Squaring makes the sign of the difference
  // irrelevant.
  const sine = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const share =
    sine(a.latitude, b.latitude) +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * sine(a.longitude, b.longitude);
  // The arcsine gives half the central angle, hence the factor 2. Equal points give 0, and one
  // degree of latitude gives about 111 km.
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(share));
};
