/*
 * Opens the detail screen for an activity that is already in the plan, passing the slot both as
 * its key and as the activity data, so that screen knows which place is meant.
 */
import { slotKeyOf } from '#/features/itineraryGame/days';
import { SCREEN_GAME_ITINERARY_ACTIVITY_DETAIL } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { Activity } from '#/stores/records/Activity';
import type { GameSlot } from '#/stores/records/ItineraryGame';

export const openActivity = (slot: GameSlot & Activity) =>
  navigateTo(SCREEN_GAME_ITINERARY_ACTIVITY_DETAIL, {
    cityId: slot.cityId,
    activitySlotKey: slotKeyOf(slot),
    planningToolId: slot.planningToolId,
    activityData: slot,
  });
