/*
 * Turns the keyed days of an itinerary into a sorted list and a lookup from day number to city
 * name.
 */
import type { ItineraryDay, ItineraryDetail } from '#/stores/records/Itinerary';

export interface DayWisePlan {
  days: readonly ItineraryDay[];
  /** By "dayNum_1", "dayNum_2" … */
  cityData: Readonly<Record<string, { cityName?: string }>>;
}

type Route = Pick<ItineraryDetail, 'iterDayByKey' | 'iterCityByKey' | 'cityById'>;

/** The days in their order, and the city of each. */
export function buildDayWisePlan({ iterDayByKey, iterCityByKey, cityById }: Route): DayWisePlan {
  const cities = Object.entries(iterDayByKey).map(([dayKey, { dayNum }]) => {
    // The first two parts of a day's key are the key of its stay: "a_b_c" is looked up as "a_b".
    const stay = iterCityByKey[dayKey.split('_', 2).join('_')];
    return [`dayNum_${dayNum}`, { cityName: stay && cityById[stay.cityId]?.cityName }] as const;
  });
  // `Object.values` makes a new array, so sorting leaves the record untouched.
  return {
    days: Object.values(iterDayByKey).sort((a, b) => a.dayNum - b.dayNum),
    cityData: Object.fromEntries(cities),
  };
}
