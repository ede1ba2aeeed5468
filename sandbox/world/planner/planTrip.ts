import { activities } from '#sandbox/world/catalogue/activities';
import { cityById } from '#sandbox/world/catalogue/cities';
import { hotels } from '#sandbox/world/catalogue/hotels';
import type { Plan, Stop } from '#sandbox/world/itinerary/Plan';
import { idealNightsIn } from './regions';

/** Countries in which one goes by train. */
const BY_TRAIN = 'eur';

/** The usual holiday for two through the cities, with one thing to do a day. */
export function planTrip(cityIds: readonly number[]): Plan {
  const route = cityIds.map(cityById);
  const stops = route.map((city, index): Stop => {
    const nights = idealNightsIn(city);
    const isLast = index === route.length - 1;
    const todo = activities.filter(({ cityId }) => cityId === city.cityId).map(({ slug }) => slug);
    const days = Array.from({ length: nights + (isLast ? 1 : 0) }, (_, day) => todo.slice(day, day + 1));
    return {
      cityId: city.cityId,
      nights,
      hotel: hotels.find(({ cityId }) => cityId === city.cityId)?.slug ?? '',
      days,
      ...(index > 0 && { reachedBy: { mode: city.regionCode === BY_TRAIN ? 'TRAIN' : 'FLIGHT' } }),
    };
  });
  return {
    version: 'HOLIDAY',
    title: route.map(({ name }) => name).join(', '),
    tripType: 'COUPLE',
    guests: [{ adultCount: 2, childAges: [] }],
    departureAirport: 'BOM',
    flight: 'MN-101',
    airportTransfers: 'PRIVATE',
    stops,
  };
}
