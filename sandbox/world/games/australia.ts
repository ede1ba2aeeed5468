/*
 * Holds the building blocks of a holiday game: months, lengths of stay and cities, each with the
 * score it brings. The city list is built once when the module loads and serves both the australia
 * object and the lookup by id, so the two agree on what exists. Month scores are derived: the
 * recommended season gets 6, the others run through 1 to 4 by position.
 */
import type { RegionCities, ScoredDuration, ScoredMonth } from '#/stores/records/ItineraryGame';
import { Refusal } from '#sandbox/frame/reply';
import type { PictureKind } from '#sandbox/world/picture';
import { picture } from '#sandbox/world/picture';
import { monthsAt } from '#sandbox/world/planner/regions';

/**
 * Has its own name because the months of the game are worked out for this latitude too.
 */
const SYDNEY_LATITUDE = -33.9;

const PLACES = {
  Sydney: { airport: 'SYD', latitude: SYDNEY_LATITUDE, longitude: 151.21, quarter: 'The Rocks' },
  Melbourne: { airport: 'MEL', latitude: -37.81, longitude: 144.96, quarter: 'Southbank' },
  Cairns: { airport: 'CNS', latitude: -16.92, longitude: 145.77, quarter: 'Esplanade' },
  Hobart: { airport: 'HBA', latitude: -42.88, longitude: 147.33, quarter: 'Battery Point' },
  'Gold Coast': { airport: 'OOL', latitude: -28.02, longitude: 153.43, quarter: 'Broadbeach' },
};

/**
 * Turns the name into part of a picture name, so Gold Coast becomes gold-coast. The place's data
 * is spread last and would win over a field of the same name above it.
 */
const city = (id: number, name: keyof typeof PLACES, kind: PictureKind, budget: string, text: string) => {
  const image = picture(kind, name.toLowerCase().replaceAll(' ', '-'));
  const more = picture('activity', `${name.toLowerCase().replaceAll(' ', '-')}-outside`);
  return {
    id,
    planningToolId: id,
    name,
    image,
    country: 'Australia',
    budget,
    text,
    idealNights: 2,
    cityImages: [more],
    ...PLACES[name],
  };
};

/**
 * The ids are repeated by hand as keys of cityScore, while the scores by nights are derived from
 * this list. A new city therefore needs its own entry in cityScore.
 */
const cityDetails = [
  city(61, 'Sydney', 'city', 'High', 'Harbour, opera and a beach at the end of the bus line.'),
  city(62, 'Melbourne', 'city', 'Medium', 'Lanes, trams and the best coffee of the south.'),
  city(63, 'Cairns', 'beach', 'Medium', 'The reef in the morning, the rainforest after lunch.'),
  city(64, 'Hobart', 'mountains', 'Low', 'Small, windy and full of good food.'),
  city(65, 'Gold Coast', 'beach', 'High', 'Waves for beginners, and towers behind them.'),
];

/**
 * The id comes as text, so '63' is turned into 63 before comparing. A missing id becomes NaN,
 * which equals nothing, and ends in the same refusal as an unknown one.
 */
export function gameCityById(cityId: string | undefined) {
  const found = cityDetails.find(({ id }) => id === Number(cityId));
  if (!found) throw new Refusal('ERROR', 'The game has no such city');
  return found;
}

export type GameCity = (typeof cityDetails)[number];

/** What players build their holiday from, each with what it is worth. The app knows no other place for the game. */
export const australia = {
  months: monthsAt(SYDNEY_LATITUDE, {
    best: 'November',
    busy: ['December', 'January'],
    wet: ['June'],
  }).map((month, index): ScoredMonth => ({
    ...month,
    score: month.season === 'OUR_PICK' ? 6 : (index % 4) + 1,
  })),

  durations: [
    { minDays: 3, maxDays: 5, recommended: false, score: 2 },
    { minDays: 6, maxDays: 8, recommended: true, score: 4 },
    { minDays: 9, maxDays: 12, recommended: false, score: 3 },
  ] satisfies ScoredDuration[],

  cities: {
    cityDetails,
    cityScore: { 61: 1.4, 62: 1.3, 63: 1.5, 64: 1.2, 65: 1.1 },
    cityNightScores: Object.fromEntries(
      cityDetails.map(({ id }) => [id, { 1: 1.1, 2: 1.4, 3: 1.3, 4: 1.2 }]),
    ),
    cityIndexWeightScores: { 1: 1, 2: 0.9, 3: 0.8, 4: 0.6, 5: 0.4 },
  } satisfies RegionCities,
};
