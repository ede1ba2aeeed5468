import type { Activity } from '#/stores/records/Activity';
import type { GameCityPlan, GameSlot } from '#/stores/records/ItineraryGame';

const SLOT_TYPES = ['Morning', 'Noon', 'Evening'] as const;

export const slotKeyOf = ({ dayNumber, slotType }: GameSlot) => `${dayNumber}_${slotType}`;

export const isFilled = (slot: GameSlot): slot is GameSlot & Activity => slot.planningToolId !== undefined;

/** The plan with one day for each night: new days are empty, and those left out take their activities along. */
export function fitToNights(cityId: number, nights: number, plan?: GameCityPlan): GameCityPlan {
  const daysWiseActivity = Array.from(
    { length: nights },
    (_, index) =>
      plan?.daysWiseActivity?.[index] ??
      SLOT_TYPES.map((slotType) => ({ cityId, slotType, dayNumber: index + 1 })),
  );
  if (!plan?.daysWiseActivity) return { daysWiseActivity };

  const planned = daysWiseActivity
    .flat()
    .filter(isFilled)
    .map(({ planningToolId }) => planningToolId);
  const kept = Object.entries(plan.activities ?? {}).filter(([, one]) =>
    planned.includes(one.planningToolId),
  );
  return { ...plan, daysWiseActivity, ...(plan.activities && { activities: Object.fromEntries(kept) }) };
}

/** The day's slots without those that a longer activity covers. */
export function shownSlots(day: readonly GameSlot[]): readonly GameSlot[] {
  const lengthAt = (index: number) => day[index]?.selectedTourGrade?.durationType;
  if (lengthAt(0) === 'FULL') return day.slice(0, 1);
  return day.filter((_, index) => lengthAt(index - 1) !== 'HALF');
}
