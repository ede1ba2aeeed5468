import type { Activity } from '#/stores/records/Activity';
import { bookableActivities, toActivity } from '#sandbox/world/catalogue/activities';
import { distanceKm } from '#sandbox/world/catalogue/cities';
import { plannedActivities } from '#sandbox/world/itinerary/changes/activities';
import { found } from '#sandbox/world/itinerary/changes/checks';
import { toDiff } from '#sandbox/world/itinerary/costedItem';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { countPeople, priceItems } from '#sandbox/world/itinerary/priceItems';
import { quoteItem } from '#sandbox/world/itinerary/quoteItem';
import { placeStops } from '#sandbox/world/itinerary/route';

export interface ActivityQuestion {
  dayNum: number;
  /** Empty for a free slot and for a transfer. */
  currentActivityId?: string | number;
  showActivitiesWithTransferOnly?: boolean;
}

/** What lies farther from a city is only seen on the way there. */
const DAY_TRIP_KM = 200;

/** All that is not planned yet in the day's city, priced against what it would replace. */
export function alternativeActivities(plan: Plan, question: ActivityQuestion): readonly Activity[] {
  const { dayNum, currentActivityId, showActivitiesWithTransferOnly: isOnTheWay } = question;
  const route = placeStops(plan, 0);
  const { city, stop } = found(
    route.find(({ days }) => days.some(({ number }) => number === dayNum)),
    'day',
  );
  const replacedId = isOnTheWay
    ? bookableActivities.find(({ slug }) => slug === stop.reachedBy?.onTheWay)?.planningToolId
    : currentActivityId;
  const listed = priceItems('', plan, route, 0).activities.find(
    ({ item }) => item.activityId === String(replacedId),
  );
  const replaced = listed && quoteItem(listed, plan, false);
  const planned = plannedActivities(plan);

  return bookableActivities
    .filter(({ cityId, slug }) => cityId === city.cityId && !planned.includes(slug))
    .filter((activity) => isOnTheWay || distanceKm(city, activity) < DAY_TRIP_KM)
    .map((entry) => {
      const activity = toActivity(entry, countPeople(plan.guests));
      const tour = activity.selectedTourGrade;
      if (!replaced || !tour) return activity;
      return { ...activity, selectedTourGrade: { ...tour, diff: toDiff((tour.cost ?? 0) - replaced.cost) } };
    });
}
