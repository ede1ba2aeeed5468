import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';

/** The flight home belongs to the costed item of the flight out: the last one that arrived before this slot. */
export function flightKeyBefore(
  slots: readonly (readonly PlannedSlot[])[],
  dayIndex: number,
  position: number,
): string | undefined {
  const before = [...slots.slice(0, dayIndex).flat(), ...(slots[dayIndex] ?? []).slice(0, position)];
  return before.findLast((slot) => slot?.type === 'INTERNATIONAL_ARRIVE')?.arrivalSlotDetail
    ?.flightCostingKey;
}
