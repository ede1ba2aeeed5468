/*
 * Holds the edits of a route as pure functions: each takes a `GameRoute` and returns one, without
 * touching the store or its input. `routeOf` takes the route out of the play, `setNights`,
 * `removeCity` and `putCity` change it, and `applyRoute` works out the plans and score that would
 * follow. The order of the cities lives in `allCityKeys` and their details in `cities`, so an edit
 * that adds or removes a city has to change both.
 */
import { fitToNights } from '#/features/itineraryGame/days';
import { scoreCities } from '#/features/itineraryGame/scores';
import {
  dropTransfersAround,
  type ChosenTransfers,
} from '#/features/itineraryGame/transfers/chosenTransfers';
import type { ItineraryGameStore } from '#/stores/ItineraryGameStore';
import type { GameScore, GameSelection, RegionCities } from '#/stores/records/ItineraryGame';

/** The route as the route editor changes it. The play takes it over when it is saved. */
export interface GameRoute extends Pick<GameSelection, 'allCityKeys' | 'cities'> {
  chosen: ChosenTransfers;
}

/** Where a picked city goes: after this city, or in its place. */
export interface CityPlace {
  cityId: number;
  addAction: boolean;
}

type Candidate = RegionCities['cityDetails'][number];
type Play = Pick<
  ItineraryGameStore,
  'selectedValues' | 'itineraryDetails' | 'itineraryTransfers' | 'score' | 'regionCities'
>;

export const idOf = ({ id, planningToolId }: Candidate) => id ?? planningToolId;

export const routeOf = ({ selectedValues, itineraryTransfers, score }: Play): GameRoute => ({
  allCityKeys: selectedValues.allCityKeys,
  cities: selectedValues.cities,
  chosen: { transfers: itineraryTransfers, scores: score.transfers },
});

export function setNights(route: GameRoute, cityId: number, idealNights: number): GameRoute {
  // For a city that is not on the route the same object comes back, so React sees no change of
  // state.
  const city = route.cities[cityId];
  return city ? { ...route, cities: { ...route.cities, [cityId]: { ...city, idealNights } } } : route;
}

export function removeCity(route: GameRoute, cityId: number): GameRoute {
  // The computed key takes the city out of the copy; `cities` is what remains.
  const { [cityId]: removed, ...cities } = route.cities;
  return {
    allCityKeys: route.allCityKeys.filter((id) => id !== cityId),
    cities,
    chosen: dropTransfersAround(route.chosen, cityId),
  };
}

/** An added city starts with one night. One that replaces another keeps its nights. */
export function putCity(route: GameRoute, { cityId, addAction }: CityPlace, candidate: Candidate): GameRoute {
  const id = idOf(candidate);
  const { name, image, cityImages: images } = candidate;
  const idealNights = addAction ? 1 : (route.cities[cityId]?.idealNights ?? 1);
  // Adding needs this too, for the transfers: a city put after 2 in 1, 2, 3 splits the way 2-3.
  // Everything chosen around city 2 goes, 1-2 included.
  const rest = removeCity(route, cityId);
  // With 9 picked at city 2, the route 1, 2, 3 becomes 1, 2, 9, 3 when adding and 1, 9, 3 when
  // replacing.
  const inItsPlace = addAction ? [cityId, id] : [id];

  return {
    allCityKeys: route.allCityKeys.flatMap((key) => (key === cityId ? inItsPlace : key)),
    cities: { ...(addAction ? route.cities : rest.cities), [id]: { id, name, idealNights, image, images } },
    chosen: rest.chosen,
  };
}

/** The plans and the score that the play has with this route. */
export function applyRoute({ itineraryDetails, score, regionCities }: Play, route: GameRoute) {
  // Only cities on the route get a plan, so the plan of a removed city drops out here.
  const plans = Object.fromEntries(
    route.allCityKeys.map((id) => [
      id,
      fitToNights(id, route.cities[id]?.idealNights ?? 1, itineraryDetails[id]),
    ]),
  );
  // A score stays only while its activity is still in the fitted plan of its city. Fewer nights or
  // a removed city can take it out.
  const activities = Object.entries(score.activities).filter(
    ([id, { cityId }]) => plans[cityId]?.activities?.[id],
  );
  const hotels = Object.entries(score.hotels).filter(([cityId]) => plans[cityId]?.hotel);

  const newScore: GameScore = {
    ...score,
    cities: scoreCities(route, regionCities),
    transfers: route.chosen.scores,
    activities: Object.fromEntries(activities),
    hotels: Object.fromEntries(hotels),
  };
  return { plans, score: newScore };
}
