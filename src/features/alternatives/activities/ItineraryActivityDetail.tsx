/*
 * Shows one activity with actions that depend on how it was reached. With alternateFlow set it is
 * a candidate, and add puts it into the slot named by activitySlotKey. Otherwise it is the
 * activity already planned, which remove takes out and change swaps through the listing. Both
 * updates build their request with getActivitySlotData, send it through updateActivity and then
 * return to the itinerary. Add confirms the itinerary first, so that a repeated try does not send
 * the same change twice.
 */
import { useBackToItinerary } from '#/features/alternatives/useBackToItinerary';
import { ActivityDetail } from '#/features/shared/activities/ActivityDetail';
import { getItineraryAlertsInfo } from '#/features/shared/itinerary/alerts/getItineraryAlertsInfo';
import { ItineraryCostingModal } from '#/features/shared/itinerary/costing/ItineraryCostingModal';
import { useItineraryGcmFlow } from '#/features/shared/itinerary/costing/useItineraryGcmFlow';
import { getActivitySlotData } from '#/features/shared/itinerary/getActivitySlotData';
import { ACTIVITY_TOASTS } from '#/features/shared/itinerary/state/getChangeActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { isItineraryCosted, needsRecost } from '#/features/shared/itinerary/state/ItineraryState';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_ACTIVITY_CHANGED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY_ACTIVITY_LISTING } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { Screen } from '#/ui/screen/Screen';

/** An activity of the itinerary, or one that could fill a slot of it. */
export function ItineraryActivityDetail({ navigation, route }: ScreenProps<'ActivityDetail'>) {
  const { activityData, activityOtherDetails = {}, activitySlotKey, alternateFlow } = route.params;
  // For a candidate, activityId is the activity it would replace and not the one on display. Its
  // presence therefore decides between REPLACE and ADD.
  const { activityId, configKey } = activityOtherDetails;
  const [state, { updateActivity, recostIfStale, confirmItinerary }] = useItineraryContext();
  const { itineraryDetail, alertMessages } = state;
  // The hook stands left of && so that it runs on every render. Behind the other condition it
  // could be skipped, which React does not allow.
  const isOwnItinerary = useIsLoggedIn() && isItineraryCosted(state);
  const openWizard = useItineraryGcmFlow();
  const backToItinerary = useBackToItinerary();
  const choice = { activityId, activitySlotKey, activityPlanningToolId: activityData.planningToolId };

  const [add, isAdding] = useSubmit(async () => {
    // A failed confirmation falls back to the record already held, so it does not block the
    // update. Without either record there is nothing to build a request from.
    const latest = await confirmItinerary().catch(() => itineraryDetail);
    if (!latest) return;
    const type = activityId ? 'REPLACE' : 'ADD';
    // Looks up what the slot holds in the confirmed record. The comparison below uses
    // planningToolId, the same id that choice sends for the candidate.
    const inSlot = latest.iterSlotByKey[activitySlotKey ?? '']?.activitySlotDetail?.activityId;
    if (inSlot && latest.activityById?.[inSlot]?.planningToolId === activityData.planningToolId) {
      // An earlier try has added it, and its answer was lost.
      toastBottom(ACTIVITY_TOASTS[type]);
      return backToItinerary();
    }
    const request = getActivitySlotData(latest, choice);
    // Recorded after the check above, so a try that turns out to be done already adds no second
    // event. Analytics says CHANGE where the update itself says REPLACE.
    recordEvent(EVENT_ACTIVITY_CHANGED.name, {
      originalActivity: activityId,
      changedActivity: request.newActivityId,
      type: activityId ? 'CHANGE' : 'ADD',
    });
    // The return waits for the update. If updateActivity rejects, the screen stays open and the
    // button can be pressed again.
    await updateActivity({ request, type });
    await backToItinerary();
  });

  const [remove, isRemoving] = useSubmit(async () => {
    if (!itineraryDetail) return;
    const request = getActivitySlotData(itineraryDetail, { ...choice, modifyType: 'Remove' });
    await updateActivity({ request, type: 'REMOVE' });
    await backToItinerary();
  });

  const [change] = useSubmit(async () => {
    // Staleness is tested first: such a press only recosts and stays here, and a later press goes
    // on. An itinerary that is not the user's own or has no costing leads to the wizard, any other
    // to the listing.
    if (needsRecost(state)) await recostIfStale();
    else if (!isOwnItinerary) openWizard();
    else navigation.navigate(SCREEN_ITINERARY_ACTIVITY_LISTING, { activityId, slotKey: activitySlotKey });
  });

  return (
    <Screen
      backgroundColor="screenBgColor"
      footer={
        <TwoButtonBar
          secondary={
            !alternateFlow && isOwnItinerary
              ? {
                  text: 'Remove Activity',
                  loading: isRemoving,
                  loadingText: 'Removing...',
                  onPress: () => void remove(),
                }
              : { text: 'Back to itinerary', onPress: () => void backToItinerary() }
          }
          primary={
            alternateFlow
              ? {
                  text: 'Add to trip',
                  loading: isAdding,
                  loadingText: 'Updating...',
                  onPress: () => void add(),
                }
              : { text: 'Change Activity', onPress: () => void change() }
          }
        />
      }
    >
      <ActivityDetail
        activityData={activityData}
        activityOtherDetails={activityOtherDetails}
        alerts={getItineraryAlertsInfo({ configKey, alerts: alertMessages.ACTIVITY?.alerts })}
      />
      <ItineraryCostingModal />
    </Screen>
  );
}
