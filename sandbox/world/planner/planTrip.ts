import { activities } from '#sandbox/world/catalogue/activities';
import { cityById } from '#sandbox/world/catalogue/cities';
import { USUAL_FLIGHT } from '#sandbox/world/catalogue/flights';
import { hotels } from '#sandbox/world/catalogue/hotels';
import { usualMode } from '#sandbox/world/catalogue/ways';
import type { Plan, Stop } from '#sandbox/world/itinerary/Plan';

import { idealNightsIn } from './regions';

/** As many nights as each city deserves, stretched or cut to the length that was asked for. */
export function spreadNights(cityIds: readonly number[], minDays = 0, maxDays = Infinity) {
  const ideal = cityIds.map((cityId) => idealNightsIn(cityById(cityId)));
  const total = ideal.reduce<number>((sum, nights) => sum + nights, 0);
  const wanted = Math.min(Math.max(total, minDays), Math.max(maxDays - 1, ideal.length));
  return ideal.map((nights, index) =>
    Math.max(1, nights + Math.floor((wanted - total + index) / ideal.length)),
  );
}

/** The city's first hotel, with one thing to do on each day on which nobody travels. */
export function planStop(cityId: number, nights: number, isLast: boolean): Stop {
  const todo = activities.filter((activity) => activity.cityId === cityId).map(({ slug }) => slug);
  return {
    cityId,
    nights,
    hotel: hotels.find((hotel) => hotel.cityId === cityId)?.slug ?? '',
    days: Array.from({ length: nights + (isLast ? 1 : 0) }, (_, day) =>
      day > 0 && day < nights ? todo.slice(day - 1, day) : [],
    ),
  };
}

/** The usual holiday for two through the cities. */
export function planTrip(cityIds: readonly number[], nights: readonly number[] = []): Plan {
  const route = cityIds.map(cityById);
  const stops = route.map((city, index): Stop => {
    const previous = route[index - 1];
    return {
      ...planStop(city.cityId, nights[index] ?? idealNightsIn(city), index === route.length - 1),
      ...(previous && { reachedBy: { mode: usualMode(previous, city) } }),
    };
  });
  return {
    version: 'HOLIDAY',
    title: route.map(({ name }) => name).join(', '),
    tripType: 'COUPLE',
    guests: [{ adultCount: 2, childAges: [] }],
    departureAirport: 'BOM',
    flight: USUAL_FLIGHT,
    airportTransfers: 'PRIVATE',
    stops,
  };
}
