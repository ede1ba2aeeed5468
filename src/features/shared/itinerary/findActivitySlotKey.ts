import type { ItineraryDetail } from '#/stores/records/Itinerary';

interface SlotChoice {
  /** The activity that is in the slot now. */
  activityId?: string | number;
  slotKey?: string;
  /** The `configKey` of that activity's costing. */
  costingKey?: string;
}

/**
 * Finds the slot of an activity. When the activity is planned twice, the slot that the keys name comes first.
 */
export function findActivitySlotKey(
  { iterSlotByKey }: ItineraryDetail,
  { activityId, slotKey, costingKey }: SlotChoice,
): string | undefined {
  if (!activityId) return slotKey;
  const holding = Object.entries(iterSlotByKey).filter(
    ([, slot]) => Number(slot.activitySlotDetail?.activityId) === Number(activityId),
  );
  const named = holding.find(
    ([key, slot]) =>
      key === slotKey || (costingKey && slot.activitySlotDetail?.activityCostingIdentifier === costingKey),
  );
  return (named ?? holding[0])?.[0];
}
