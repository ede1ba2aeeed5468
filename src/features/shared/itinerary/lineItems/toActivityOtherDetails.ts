import type { CostedActivity } from '#/stores/records/Activity';

/**
 * The parameters that tell an activity's own screen where the activity stands in the itinerary. Empty when it
 * isn't costed.
 */
export function toActivityOtherDetails(costing: CostedActivity | undefined) {
  if (!costing) return {};
  const { cityText, dayOfWeek, day, mon, activityId, cancelled, configKey } = costing;
  return { cityText, dayOfWeek, day, mon, activityId, cancelled, configKey };
}
