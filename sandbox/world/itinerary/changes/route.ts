/*
 * Replaces the cities and nights of a plan and carries over whatever still fits. The new stops are
 * built first, because title, visas and the days of passes, boat trips and extras are all worked
 * out by comparing them with the old ones. The old stops are copied rather than altered, so they
 * remain usable for that comparison.
 */
import { Refusal } from '#sandbox/frame/reply';
import { cities, hubCities, cityById } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { usualMode } from '#sandbox/world/catalogue/ways';
import { visaCountries } from '#sandbox/world/itinerary/optionalItems';
import type { Plan, Stop } from '#sandbox/world/itinerary/Plan';
import { placeStops } from '#sandbox/world/itinerary/route';
import { planStop } from '#sandbox/world/planner/planTrip';
import { visaRules } from '#sandbox/world/visas/visaRules';

import { checkNights, found } from './checks';

/**
 * The lists run side by side: the first number of nights belongs to the first city. A missing
 * number fails the check of nights.
 */
export interface RouteChange {
  cities: readonly (number | string)[];
  nights: readonly number[];
}

const citiesByDay = (plan: Plan) =>
  placeStops(plan, 0).flatMap(({ city, days }) => days.map(() => city.cityId));

/** Stops that stay keep their hotel, their days and, behind the same neighbour, the way there. */
export function changeRoute(plan: Plan, change: RouteChange) {
  if (plan.version === 'DEAL') throw new Refusal('ERROR', 'The nights of a deal are fixed.');
  if (!change.cities.length) throw new Refusal('ERROR', 'Choose at least one city.');
  const route = change.cities.map((id) =>
    found(
      [...cities, ...hubCities].find(({ cityId }) => cityId === Number(id)),
      'city',
    ),
  );
  // Equal ids, whether number or text, find the same city object, so the set shrinks on a repeat.
  if (new Set(route).size < route.length) throw new Refusal('ERROR', 'Each city can be visited once.');

  const before = plan.stops;
  // The plan gets its stops when all of them are built, so a stay refused by `checkNights` leaves
  // the old route in place.
  plan.stops = route.map((city, index): Stop => {
    const nights = Number(change.nights[index]);
    const isLast = index === route.length - 1;
    const place = before.findIndex(({ cityId }) => cityId === city.cityId);
    const { reachedBy, ...stop } = before[place] ?? planStop(city.cityId, nights, isLast);
    checkNights(hotelBySlug(stop.hotel), nights);

    const previous = route[index - 1];
    // For a city that is new or used to come first there is no earlier neighbour, so the usual
    // mode is taken. The new first stop gets no way at all.
    const isSameWay = previous?.cityId === before[place - 1]?.cityId;
    return {
      ...stop,
      nights,
      days: stop.days.slice(0, nights + (isLast ? 1 : 0)),
      ...(previous && { reachedBy: isSameWay ? reachedBy : { mode: usualMode(previous, city) } }),
    };
  });

  const namesOf = (stops: readonly Stop[]) => stops.map(({ cityId }) => cityById(cityId).name).join(', ');
  // A title of one's own survives a change of nights, but not one of cities or their order.
  if (namesOf(before) !== namesOf(plan.stops)) plan.title = namesOf(plan.stops);

  const takenVisas = plan.visas?.map((countryId) => visaRules[countryId]) ?? [];
  // Compared by rule and not by country: a visa carries over to another country that shares the
  // same rule.
  plan.visas = visaCountries(plan).filter((countryId) => takenVisas.includes(visaRules[countryId]));

  const [citiesBefore, citiesNow] = [citiesByDay({ ...plan, stops: before }), citiesByDay(plan)];
  const moveWithCity = <Item extends { day: number }>(items: readonly Item[] | undefined) =>
    items?.flatMap((item) => {
      // Days count from 1. With cities A, A, B, B, B before and B, B, B now, an item on day 4
      // moves to 4 - 2 + 0 = 2. If that day lies outside the city's new stay, or the city is gone,
      // the item is dropped.
      const cityId = citiesBefore[item.day - 1] ?? 0;
      const day = item.day - citiesBefore.indexOf(cityId) + citiesNow.indexOf(cityId);
      return citiesNow[day - 1] === cityId ? { ...item, day } : [];
    });
  plan.passes = moveWithCity(plan.passes);
  plan.boatTrips = moveWithCity(plan.boatTrips);
  plan.extras = moveWithCity(plan.extras);

  // References count stops and days, so they now mean other things.
  plan.statuses = undefined;
  plan.priceChanges = undefined;
}
