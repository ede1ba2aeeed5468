import type { Activity } from '#/stores/records/Activity';
import type { GameCityPlan, GameSlot } from '#/stores/records/ItineraryGame';

interface ActivityPlace {
  cityId: number;
  /** Day and slot, such as "2_Noon". */
  activitySlotKey: string;
  /** The id of the activity that is replaced. */
  planningToolId?: number;
}

export type ActivityChange = ActivityPlace &
  (
    | { activityData: Activity; activityScore: number; isDelete?: false }
    | { isDelete: true; activityData?: undefined }
  );

/** The city's plan after the change; nothing when the activity lasts too long for its slot. */
export function changeActivity(plan: GameCityPlan, change: ActivityChange): GameCityPlan | undefined {
  const { activitySlotKey, activityData, planningToolId } = change;
  const isSlot = ({ dayNumber, slotType }: GameSlot) => `${dayNumber}_${slotType}` === activitySlotKey;
  const days = plan.daysWiseActivity ?? [];
  const day = days.find((slots) => slots.some(isSlot));
  if (!day || (activityData && !canTakePlace(activityData, day, day.findIndex(isSlot)))) return undefined;

  const changed = day.map((slot) => {
    const { cityId, slotType, dayNumber } = slot;
    return isSlot(slot) ? { ...activityData, cityId, slotType, dayNumber } : slot;
  });
  return {
    ...plan,
    daysWiseActivity: days.map((slots) => (slots === day ? changed : slots)),
    activities: replaceEntry(plan.activities, planningToolId, activityData?.planningToolId, activityData),
  };
}

/** The entries without the old one and, if there is one, with a new one. */
export function replaceEntry<Value>(
  entries: Readonly<Record<string, Value>> = {},
  oldKey?: number,
  newKey?: number,
  value?: Value,
): Readonly<Record<string, Value>> {
  const kept = Object.entries(entries).filter(([key]) => key !== String(oldKey));
  return Object.fromEntries(newKey && value ? [...kept, [newKey, value]] : kept);
}

/** How many slots an activity takes. */
const lengths: Record<string, number> = { QUARTER: 1, HALF: 2, FULL: 3 };

const lengthOf = ({ selectedTourGrade }: Pick<Activity, 'selectedTourGrade'>) =>
  lengths[selectedTourGrade?.durationType ?? ''] ?? 0;

/** Whether an activity fits into a slot. It replaces what begins in that slot, but nothing else. */
function canTakePlace(activity: Activity, day: readonly GameSlot[], slot: number): boolean {
  const length = lengthOf(activity);
  const isOver = day.slice(0, slot).every((earlier, index) => index + lengthOf(earlier) <= slot);
  const isFree = day.slice(slot + 1, slot + length).every((later) => lengthOf(later) === 0);
  return length > 0 && slot + length <= day.length && isOver && isFree;
}
