/*
 * Fetches the Indian cities for the trip form, passing the reply through requireData and then
 * through readRecords with 'cityName' before anyone sees it.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_getIndianCities } from '#/foundation/constants/endpoints';
import { readRecords } from '#/foundation/utils/readRecords';
import type { IndianCity } from '#/stores/records/CityChoice';

export const fetchIndianCities = () =>
  apiCall<IndianCity[]>(CONSTANT_getIndianCities, {}, 'GET')
    .then(requireData)
    .then((cities) => readRecords(cities, 'cityName'));
