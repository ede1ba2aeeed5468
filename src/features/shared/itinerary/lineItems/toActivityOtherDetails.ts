import type { CostedActivity } from '#/stores/records/Activity';

/** What an activity's own screen is told of its place in the itinerary. Nothing, for one that isn't costed. */
export function toActivityOtherDetails(costing: CostedActivity | undefined) {
  if (!costing) return {};
  const { cityText, dayOfWeek, day, mon, activityId, cancelled, configKey } = costing;
  return { cityText, dayOfWeek, day, mon, activityId, cancelled, configKey };
}
