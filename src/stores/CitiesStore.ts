/*
 * Fetches cities from the product back end and turns its records into choices that carry a label
 * and a value. Both loaders hand `request` a call made by `askProduct`, and fill the lists in
 * `onDone`. The answer about Indian cities feeds two lists at once, so these change together.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_getCity, CONSTANT_getIndianCities } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { CityChoice, DepartureCity, IndianCity } from './records/CityChoice';

interface WorldCity {
  name: string;
  cityId: number;
  countryCode: string;
}

/** Where one can go, and from where one can set out. */
export class CitiesStore {
  cities: readonly CityChoice[] = [];
  indianCities: readonly DepartureCity[] = [];
  popularCities: readonly DepartureCity[] = [];
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, { outlivesLogout: ['indianCities', 'popularCities'] });
  }

  async getCityList() {
    await request(this, {
      send: () => askProduct<WorldCity[]>(CONSTANT_getCity),
      // The default stands in for undefined data only. Such an answer replaces the earlier cities
      // with an empty list.
      onDone: (cities = []) => {
        this.cities = readRecords(cities, 'name').map(({ name, cityId, countryCode }) => ({
          label: name,
          value: cityId,
          countryCode,
        }));
      },
    });
  }

  async getIndianCities() {
    await request(this, {
      send: () => askProduct<IndianCity[]>(`${CONSTANT_getIndianCities}/all`),
      onDone: (cities = []) => {
        const named = readRecords(cities, 'cityName');
        this.indianCities = named.map(toDepartureCity);
        // A popular city is in both lists: of A, popular, and B, not popular, the first list gets
        // A and B, this one A alone.
        this.popularCities = named.filter(({ popular }) => popular).map(toDepartureCity);
      },
    });
  }

  /** Departure cities are the same for everybody. */
  reset() {
    resetStore(this, ['cities']);
  }
}

/**
 * The class above may name this constant and `toDepartureCity` because its methods run only after
 * the module has been evaluated.
 */
const askProduct = <Data>(path: string) =>
  apiCall<Data>(`api/${path}`, {}, 'GET', { baseUrl: CONSTANT_productUrl });

const toDepartureCity = ({ cityName, cityId, countryCode, airportCode }: IndianCity): DepartureCity => ({
  label: cityName,
  value: cityId,
  countryCode,
  airportCode,
});
