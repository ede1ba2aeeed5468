import { DAY_MS } from '#/foundation/utils/tripDays';
import type { TripCity } from '#/stores/bookedTrip/tripPlan';
import type { DayInCity } from '#/stores/tripTools/toWeatherDay';

/** One entry for each city and day of the stay, so that a day of travel comes twice. */
export function listDaysInCities(cities: readonly TripCity[]): DayInCity[] {
  return cities.flatMap(({ city, startDay, endDay, cityObject: { latitude, longitude } }) => {
    if (latitude == null || longitude == null) return [];
    const length = (endDay.getTime() - startDay.getTime()) / DAY_MS + 1;
    return Array.from({ length }, (_, index) => ({
      city,
      day: new Date(startDay.getTime() + index * DAY_MS),
      lat: latitude,
      long: longitude,
    }));
  });
}
