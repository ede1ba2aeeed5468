/*
 * Puts activities into the slots of an itinerary and takes them out again. A slot's key exists
 * only in the laid-out days, so `fillSlot` lays the plan out, finds the slot there and traces it
 * back to a stop, a day and a position in the plan. What it changes is the plan, from which the
 * days are laid out anew. Quotes for the old and the new activity are forgotten on the way.
 */
import { Refusal } from '#sandbox/frame/reply';
import { activityBySlug, bookableActivities } from '#sandbox/world/catalogue/activities';
import { layOutDays } from '#sandbox/world/itinerary/layOutDays';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { activityKey, placeStops } from '#sandbox/world/itinerary/route';

import { forgetQuote, found } from './checks';

export interface ActivityChange {
  slotIdentifier: string;
  newActivityId: number | string;
}

/**
 * Takes the place of a removed activity, so that later items of the day keep their positions.
 */
const FREE_TIME = { leisure: 'Time of your own. Add something, or see where the day takes you.' };

/** Slugs of all that is planned. */
export const plannedActivities = ({ stops }: Plan) =>
  stops
    .flatMap(({ days, reachedBy }) => [reachedBy?.onTheWay, ...days.flat()])
    .filter((item) => typeof item === 'string');

/** Puts an activity into the slot, or without one frees it. Gives the slot's city. */
function fillSlot(plan: Plan, slotKey: string, slug: string | undefined) {
  const route = placeStops(plan, 0);
  const { iterCityByKey, iterDayByKey, iterSlotByKey } = layOutDays(plan, route);
  const slot = found(iterSlotByKey[slotKey], 'part of a day');
  const slotKeysOf = (dayKey: string) => iterDayByKey[dayKey]?.allSlotKeys ?? [];
  // A slot doesn't name its day, so stop and day are found by searching the slot keys of the days.
  const hasSlot = ({ key }: { key: string }) => slotKeysOf(key).includes(slotKey);
  const { stop, key, days, city } = found(
    route.find((placed) => placed.days.some(hasSlot)),
    'day',
  );
  const day = found(days.find(hasSlot), 'day');

  // Freeing a slot without an activity is refused, while filling one is fine.
  const replaced = slot.activitySlotDetail?.activityCostingIdentifier;
  if (replaced) forgetQuote(plan, replaced);
  else if (!slug) throw new Refusal('ERROR', 'Nothing is planned then.');
  // The key is made of day and activity, so a status left from an earlier time on this day would
  // otherwise stick to the new item.
  if (slug) forgetQuote(plan, activityKey(day.number, activityBySlug(slug)));

  // An activity during the ride between cities belongs to the way there, not to a day's list.
  // Freeing it sets `onTheWay` to undefined.
  if (slot.intercityTransferSlotDetailVO && stop.reachedBy) {
    stop.reachedBy.onTheWay = slug;
  } else if (slot.type === 'ACTIVITY' || slot.type === 'LEISURE') {
    const arrival = iterCityByKey[key]?.transferSlot;
    // The arrival slot has no item in the plan and must not be counted: with the keys arrival, a,
    // b, slot b is item 1.
    const place = slotKeysOf(day.key)
      .filter((one) => one !== arrival)
      .indexOf(slotKey);
    const items = (stop.days[days.indexOf(day)] ??= []);
    items[place] = slug ?? FREE_TIME;
  } else {
    throw new Refusal('ERROR', 'There is no time for that on the way to the airport.');
  }
  return city;
}

/** Adds it to a free slot or a transfer, or takes it in place of the slot's activity. */
export function takeActivity(plan: Plan, { slotIdentifier, newActivityId }: ActivityChange) {
  const { slug, cityId, title } = found(
    bookableActivities.find(({ planningToolId }) => planningToolId === Number(newActivityId)),
    'activity',
  );
  // This covers the slot's own activity too, so choosing again what is already there is refused.
  if (plannedActivities(plan).includes(slug)) throw new Refusal('ERROR', `"${title}" is planned already.`);
  const city = fillSlot(plan, slotIdentifier, slug);
  if (city.cityId !== cityId) throw new Refusal('ERROR', `"${title}" is not in ${city.name}.`);
}

export function removeActivity(plan: Plan, { slotIdentifier }: Pick<ActivityChange, 'slotIdentifier'>) {
  fillSlot(plan, slotIdentifier, undefined);
}
