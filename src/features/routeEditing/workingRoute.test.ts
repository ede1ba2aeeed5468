/*
 * Checks the route functions without rendering anything, on one saved route of three cities and
 * one new city. The tables cover the question asked for a place, the texts under the cities after
 * an edit, and which transfers can still be changed.
 */
import type { PlannedCity } from '#/features/shared/itinerary/getCityWisePlan';

import {
  describePlace,
  describeWayOn,
  findChangeableTransfer,
  putCity,
  removeCity,
  toRoute,
  type Route,
} from './workingRoute';

/**
 * Used as the way into Lucerne and into Rome. Paris comes first and has none.
 */
const byTrain = {
  type: 'INTERCITY_TRANSFER',
  intercityTransferSlotDetailVO: {
    alternateModesAvailable: true,
    directTransferDetail: { transferMode: 'TRAIN' },
  },
};
const saved = toRoute([
  { cityId: 1, cityName: 'Paris', airportCode: 'CDG', nights: 3 },
  { cityId: 2, cityName: 'Lucerne', airportCode: 'ZRH', nights: 2, transferSlotDetails: byTrain },
  { cityId: 3, cityName: 'Rome', airportCode: 'FCO', nights: 4, transferSlotDetails: byTrain },
] as PlannedCity[]);
/**
 * The two modes differ, so a mix-up of the ways in and out would show. The 6 ideal nights match no
 * saved city, which tells them from nights taken over.
 */
const nice = {
  cityId: 9,
  cityName: 'Nice',
  airportCode: 'NCE',
  idealNights: 6,
  fromCity: { mode: 'BUS' },
  toCity: { mode: 'FERRY' },
};
const add = (index: number, route = saved) => putCity(route, { index, isReplacing: false }, nice);
const replace = (index: number) => putCity(saved, { index, isReplacing: true }, nice);

// An added city is asked for in terms of the city before it, or of the one after it at place 0.
// Place 3 is one past the last city.
test.each([
  [0, false, { currentCityId: 1, previousCityId: 0, nextCityId: 1, entry: true, exit: false }],
  [1, false, { currentCityId: 1, previousCityId: 1, nextCityId: 2, entry: false, exit: false }],
  [3, false, { currentCityId: 3, previousCityId: 3, nextCityId: 0, entry: false, exit: true }],
  [
    0,
    true,
    { currentCityId: 1, previousCityId: 0, nextCityId: 2, entry: true, exit: false, replaceIndex: 0 },
  ],
  [
    2,
    true,
    { currentCityId: 3, previousCityId: 2, nextCityId: 0, entry: false, exit: true, replaceIndex: 2 },
  ],
])('the question for place %i (replacing: %s)', (index, isReplacing, question) => {
  expect(describePlace(saved, { index, isReplacing })).toEqual({ citiesInItinerary: [1, 2, 3], ...question });
});

// Nice brings its 6 ideal nights when added but keeps Lucerne's 2 when it replaces that city. Rome
// still says Train after Nice in the last two cases, as a saved mode wins over the ferry.
test.each<[string, Route, string[]]>([
  ['added first', add(0), ['Nice 6: Transfer by Ferry', 'Paris 3: Transfer by Train']],
  ['added last', add(3).slice(2), ['Rome 4: Transfer by Bus', 'Nice 6: Depart from NCE']],
  ['replaced', replace(1), ['Paris 3: Transfer by Bus', 'Nice 2: Transfer by Train']],
  [
    'removed before a new one',
    removeCity(add(2), 1),
    ['Paris 3: Travel to Nice', 'Nice 6: Transfer by Train'],
  ],
])('a city is %s', (_, route, rows) => {
  const shown = route.map(
    ({ cityName, nights }, index) => `${cityName} ${nights}: ${describeWayOn(route, index)}`,
  );
  expect(shown.slice(0, 2)).toEqual(rows);
});

// Each expected value is the saved index of the next city. With Nice in front, the rows move down
// by one but the values stay 1 and 2.
test.each<[string, Route, (number | undefined)[]]>([
  ['as saved', saved, [1, 2, undefined]],
  ['with a city in front', add(0), [undefined, 1, 2, undefined]],
  ['with a city between', add(1), [undefined, undefined, 2, undefined]],
  ['without the middle city', removeCity(saved, 1), [undefined, undefined]],
])('%s, only saved neighbours can change their transfer, at their saved place', (_, route, places) => {
  expect(route.map((__, index) => findChangeableTransfer(route, index)?.savedIndex)).toEqual(places);
});
