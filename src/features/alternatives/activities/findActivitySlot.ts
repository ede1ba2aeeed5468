/*
 * Turns an activity id or slot key into a slot of the itinerary and the search for activities that
 * fit it. The key is resolved first, then the day and stay around it, and the slot's type decides
 * which cities and which present activity go into the search. The listing sends the search to the
 * back end and hands key and costing on to the detail screen.
 */
import { findActivitySlotKey } from '#/features/shared/itinerary/findActivitySlotKey';
import { findSlotDay } from '#/features/shared/itinerary/findSlotDay';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { CostedActivity } from '#/stores/records/Activity';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

export interface ActivitySearch {
  cityId: number;
  itineraryId: string;
  /** Empty unless the slot holds an activity and nothing else. The same is true of `activityCostingKey`. */
  currentActivityId: string;
  /** The ids of the activities that are planned already. */
  alternateActivityIds: readonly string[];
  timeSlotType: number;
  showOtherSlots: boolean;
  slotSpan?: number;
  startSlot?: number;
  showActivitiesWithTransferOnly: boolean;
  dropCityId: number;
  rcAvailable?: boolean;
  dayNum: number;
  primaryTravelMode: 'UNKNOWN';
  activityCostingKey: string;
}

interface ActivitySlot {
  key: string;
  /** The costing of the activity that is in the slot now. */
  costing?: CostedActivity;
  search: ActivitySearch;
}

/** Finds the slot for which activities are wanted. Undefined when the itinerary has no such slot. */
export function findActivitySlot(
  record: ItineraryDetail,
  { activityId, slotKey }: RouteParams['ItineraryActivityListing'],
): ActivitySlot | undefined {
  const { itinerary, iterSlotByKey, iterCityByKey } = record;
  // An activity may be given by its id alone, so the key is looked up first. The given slotKey
  // serves when that lookup finds nothing.
  const key = findActivitySlotKey(record, { activityId, slotKey }) ?? slotKey ?? '';
  const slot = iterSlotByKey[key];
  const { day, stayKey, stay } = findSlotDay(record, key);
  if (!slot || !day || !stayKey || !stay) return undefined;

  // For the first city the index is 0 - 1 = -1, which reads as undefined, so there is no previous
  // key.
  const previousKey = itinerary.allCityKeys[itinerary.allCityKeys.indexOf(stayKey) - 1];
  // A slot that refers to the previous city uses that city as both start and end of the search.
  // Slot 11_2_4_slot1 thus searches with cityId 10 and dropCityId 10. Otherwise the transfer's own
  // cities count, and after them the city of the stay.
  const previousCityId = slot.prevCity && previousKey ? iterCityByKey[previousKey]?.cityId : undefined;
  const isOnTheWay = slot.type === 'ACTIVITY_WITH_TRANSFER' || slot.type === 'INTERCITY_TRANSFER';
  const way = isOnTheWay ? slot.intercityTransferSlotDetailVO : undefined;
  // Just a plain ACTIVITY slot counts as having a current activity. The costing key below is read
  // for any type, so an activity combined with a transfer still passes on its costing.
  const current = slot.type === 'ACTIVITY' ? slot.activitySlotDetail : undefined;
  const costingKey = slot.activitySlotDetail?.activityCostingIdentifier;

  return {
    key,
    costing: costingKey ? record.activityCostings?.costingById?.[costingKey] : undefined,
    search: {
      cityId: previousCityId ?? way?.fromCity ?? stay.cityId,
      itineraryId: itinerary.itineraryId,
      currentActivityId: current?.activityId ?? '',
      alternateActivityIds: Object.keys(record.activityById ?? {}),
      timeSlotType: 6,
      showOtherSlots: slot.type === 'LEISURE',
      slotSpan: slot.span,
      startSlot: slot.start,
      showActivitiesWithTransferOnly: isOnTheWay,
      dropCityId: previousCityId ?? way?.toCity ?? stay.cityId,
      rcAvailable: day.rcAvailable,
      dayNum: day.dayNum,
      primaryTravelMode: 'UNKNOWN',
      activityCostingKey: current?.activityCostingIdentifier ?? '',
    },
  };
}
