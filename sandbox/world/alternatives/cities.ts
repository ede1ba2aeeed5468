import type { CityEntry } from '#sandbox/world/catalogue/cities';
import { cities, distanceKm } from '#sandbox/world/catalogue/cities';
import { usualMode } from '#sandbox/world/catalogue/ways';
import { toDuration } from '#sandbox/world/dates';
import { idealNightsIn } from '#sandbox/world/planner/regions';

export interface CityQuestion {
  citiesInItinerary: readonly number[];
  /** Both neighbours are 0 at the ends of the route. */
  previousCityId: number;
  nextCityId: number;
  region?: string;
}

/** Regions that are holidays of their own. */
const NOT_COMBINED = ['ind', 'mle'];

function linkBetween(from: CityEntry | undefined, to: CityEntry | undefined) {
  if (!from || !to) return { mode: 'FLIGHT', travelTime: '' };
  const mode = usualMode(from, to);
  const minutes = 30 + distanceKm(from, to) / (mode === 'TRAIN' ? 2 : 13.5);
  return { mode, travelTime: toDuration(Math.round(minutes / 5) * 5) };
}

/** Every city that is not on the route, the region's own first, and whether it fits between the two neighbours. */
export function cityOptions({ citiesInItinerary, previousCityId, nextCityId, region }: CityQuestion) {
  const byId = (id: number) => cities.find(({ cityId }) => cityId === id);
  return cities
    .filter(({ cityId }) => !citiesInItinerary.includes(cityId))
    .sort((a, b) => Number(b.regionCode === region) - Number(a.regionCode === region))
    .map((city) => ({
      cityId: city.cityId,
      cityName: city.name,
      airportCode: city.airport.code,
      fits: !NOT_COMBINED.some((code) => code === region || code === city.regionCode),
      idealNights: idealNightsIn(city),
      fromCity: linkBetween(byId(previousCityId), city),
      toCity: linkBetween(city, byId(nextCityId)),
    }));
}
