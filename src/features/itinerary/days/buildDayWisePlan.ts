import type { City, ItineraryDay, ItineraryDetail } from '#/stores/records/Itinerary';

export interface PlannedDay extends ItineraryDay {
  readonly city?: City;
}

/** The days in their order, each with the city it is spent in. */
export function buildDayWisePlan({ iterDayByKey, iterCityByKey, cityById }: ItineraryDetail): PlannedDay[] {
  return Object.entries(iterDayByKey)
    .filter(([, day]) => day)
    .map(([dayKey, day], index) => {
      const stay = iterCityByKey[dayKey.split('_', 2).join('_')];
      return { ...day, dayNum: day.dayNum ?? index + 1, city: stay && cityById[stay.cityId] };
    })
    .sort((a, b) => a.dayNum - b.dayNum);
}
