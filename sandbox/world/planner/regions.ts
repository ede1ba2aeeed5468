import type { PdgCityOption, PdgMonth, PdgRegionDetails } from '#/stores/records/TripPlanner';
import type { CityEntry } from '#sandbox/world/catalogue/cities';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { hotels } from '#sandbox/world/catalogue/hotels';
import { meanTemperature } from '#sandbox/world/tools/forecast';
import { visaRules } from '#sandbox/world/visas/visaRules';

const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const MONTH_SECONDS = 30.4 * 24 * 60 * 60;

interface Seasons {
  best: string;
  busy: readonly string[];
  wet: readonly string[];
}

const seasonsByRegion: Readonly<Record<string, Seasons>> = {
  eur: { best: 'June', busy: ['July', 'August', 'December'], wet: ['November'] },
  tha: { best: 'January', busy: ['December', 'February'], wet: ['August', 'September', 'October'] },
  dxb: { best: 'December', busy: ['January', 'November'], wet: [] },
  ind: { best: 'November', busy: ['December', 'January'], wet: ['June', 'July', 'August'] },
  mle: { best: 'February', busy: ['December', 'January'], wet: ['June', 'September'] },
};

function climateOf(isWet: boolean, temperature: number) {
  if (isWet) return 'wi-rain';
  return temperature > 12 ? 'wi-day-sunny' : 'wi-day-cloudy';
}

/** Every month with its usual weather. */
export const monthsAt = (latitude: number, { best, busy, wet }: Seasons): PdgMonth[] =>
  months.map((month, index) => {
    const mean = Math.round(meanTemperature(latitude, (index + 0.5) * MONTH_SECONDS));
    const season = busy.includes(month) ? 'PEAK_SEASON' : 'OFF_SEASON';
    return {
      month,
      season: month === best ? 'OUR_PICK' : season,
      climate: climateOf(wet.includes(month), mean),
      minTemp: mean - 5,
      maxTemp: mean + 4,
    };
  });

export const citiesOfRegion = (regionCode: string) => cities.filter((city) => city.regionCode === regionCode);

/** The months begin with `firstMonth`, where January is 0. */
export function regionDetails(regionCode: string, firstMonth: number): PdgRegionDetails | undefined {
  const [first, ...others] = citiesOfRegion(regionCode);
  const seasons = seasonsByRegion[regionCode];
  if (!first || !seasons) return undefined;
  const visas = [first, ...others].map(({ country }) => visaRules[country.countryId]?.processingDays ?? 0);
  const year = monthsAt(first.latitude, seasons);
  return {
    weatherInfo: [...year.slice(firstMonth), ...year.slice(0, firstMonth)],
    durationInfo: [
      { minDays: 3, maxDays: 5, recommended: others.length === 0 },
      { minDays: 6, maxDays: 9, recommended: others.length > 0 },
      { minDays: 10, maxDays: 14, recommended: false },
    ],
    visaProcessingDays: Math.max(...visas),
  };
}

/** A city with more to do deserves another night. */
export const idealNightsIn = ({ cityId }: CityEntry) => (cityId % 10 === 0 ? 3 : 2);

function budgetOf({ cityId }: CityEntry) {
  const cheapest = Math.min(
    ...hotels.filter((hotel) => hotel.cityId === cityId).map(({ nightly }) => nightly),
  );
  if (cheapest > 9000) return 'High';
  return cheapest > 5000 ? 'Medium' : 'Low';
}

export const toCityOption = (city: CityEntry): PdgCityOption & { planningToolId: number } => ({
  id: city.cityId,
  planningToolId: city.cityId,
  name: city.name,
  image: city.pictures[0],
  country: city.country.name,
  budget: budgetOf(city),
  text: cityTips[city.cityId]?.content,
  idealNights: idealNightsIn(city),
  cityImages: city.pictures,
});
