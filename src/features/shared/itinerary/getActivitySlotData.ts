/*
 * Works out what a request to add, change or remove an activity must say about the slot concerned.
 * The slot is found first, since the stay, the cities and the costing are all read through its
 * key.
 */
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { ActivitySlotRequest } from './changes';
import { findActivitySlotKey } from './findActivitySlotKey';
import { findSlotDay } from './findSlotDay';

interface ActivityChoice {
  /** The activity that is in the slot now, if any. */
  activityId?: string | number;
  activitySlotKey?: string;
  /** The activity that the request is about. */
  activityPlanningToolId: number;
  modifyType?: ActivitySlotRequest['modifyType'];
}

/** Builds the `request` for `updateActivity`. */
export function getActivitySlotData(
  record: ItineraryDetail,
  { activityId, activitySlotKey, activityPlanningToolId, modifyType = 'CHANGE' }: ActivityChoice,
): ActivitySlotRequest {
  const { itinerary, iterSlotByKey, activityCostings } = record;
  const slotKey = findActivitySlotKey(record, { activityId, slotKey: activitySlotKey });
  const slot = slotKey ? iterSlotByKey[slotKey] : undefined;
  const { stay } = findSlotDay(record, slotKey);

  // A slot on the way takes its two cities from the transfer. Any other slot gives the stay's city
  // as both.
  const isOnTheWay = slot?.type === 'INTERCITY_TRANSFER' || slot?.type === 'ACTIVITY_WITH_TRANSFER';
  // With no activity to replace, the request becomes an "ADD", whatever `modifyType` the caller
  // passed.
  const hasNoActivity = slot?.type === 'LEISURE' || slot?.type === 'INTERCITY_TRANSFER';
  const way = slot?.intercityTransferSlotDetailVO;
  const costingRef = slot?.activitySlotDetail?.activityCostingIdentifier;
  // A costing's `cancelled` flag counts only while the price is current; with a stale cost the
  // request says false.
  const isPriced = itinerary.costed && !itinerary.staleCost;

  return {
    itineraryId: itinerary.itineraryId,
    newActivityId: activityPlanningToolId,
    slotIdentifier: slotKey,
    activityWithTransfer: isOnTheWay,
    modifyType: hasNoActivity ? 'ADD' : modifyType,
    fromCityId: isOnTheWay ? way?.fromCity : stay?.cityId,
    toCityId: isOnTheWay ? way?.toCity : stay?.cityId,
    cancelled: Boolean(isPriced && costingRef && activityCostings?.costingById?.[costingRef]?.cancelled),
  };
}
