/*
 * Lists the itinerary's activities, as full cards when their costing succeeded and as sold-out
 * items otherwise. LineItems supplies each costing with its heading, and the activity's
 * description is looked up in the record by id. Changing and removing run through useChange, whose
 * callback receives an itinerary to work on. The slot is searched for in that itinerary, because
 * the one on screen may have been replaced by then.
 */
import { useNavigation } from '@react-navigation/native';

import { describeTour, durationLines } from '#/features/shared/activities/describeActivity';
import { findActivitySlotKey } from '#/features/shared/itinerary/findActivitySlotKey';
import { getActivitySlotData } from '#/features/shared/itinerary/getActivitySlotData';
import { alertStrip, dateLine, refundLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { toActivityOtherDetails } from '#/features/shared/itinerary/lineItems/toActivityOtherDetails';
import { FAILED } from '#/features/shared/itinerary/state/getChangeActions';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_ACTIVITY_DETAIL, SCREEN_ITINERARY_ACTIVITY_LISTING } from '#/foundation/constants/routeNames';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';
import { SoldOutItem } from './SoldOutItem';
import { useChange } from './useChange';

export function ActivityContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Activity" refs={record.allActivityCostingRefs} costings={record.activityCostings}>
      {(costing, heading) => {
        // A costing whose activity is not in the record draws nothing.
        const activity = record.activityById?.[costing.activityId];
        return activity && <ActivityItem {...{ record, costing, activity, heading }} />;
      }}
    </LineItems>
  );
}

interface ActivityItemProps extends SectionProps {
  costing: CostedActivity;
  activity: Activity;
  heading: string;
}

/**
 * The hooks stand before the status check, so they run in the same order for sold-out and
 * available activities.
 */
function ActivityItem({ record, costing, activity, heading }: ActivityItemProps) {
  const navigation = useNavigation();
  const [{ alertMessages }, { updateActivity }] = useItineraryContext();
  const { activityId, cityText, configKey } = costing;
  // Takes the itinerary as an argument so that each caller decides which one to search: the
  // changes pass the one they are given, and the details screen gets the slot of the record on
  // display.
  const slotKeyIn = (itinerary: ItineraryDetail) =>
    findActivitySlotKey(itinerary, { activityId, costingKey: configKey });

  // Changes nothing by itself. It opens the listing for the slot that holds this activity.
  const [change] = useChange((latest) =>
    navigation.navigate(SCREEN_ITINERARY_ACTIVITY_LISTING, { activityId, slotKey: slotKeyIn(latest) }),
  );
  // The request is built from the same itinerary in which the slot was found, so the two cannot
  // disagree. While it runs, the header's options are disabled.
  const [remove, isRemoving] = useChange((latest) => {
    // The const assertion keeps "Remove" a literal type. The action below takes its own spelling,
    // "REMOVE", and the two are not interchangeable.
    const choice = {
      activityId,
      activitySlotKey: slotKeyIn(latest),
      activityPlanningToolId: activity.planningToolId,
      modifyType: 'Remove',
    } as const;
    return updateActivity({ request: getActivitySlotData(latest, choice), type: 'REMOVE' });
  }, FAILED);

  const { title } = activity;
  // Any status but SUCCESS ends here, BLOCKED included, unlike for flights. The item offers a
  // change but no removal.
  if (costing.status !== 'SUCCESS') {
    return (
      <SoldOutItem
        heading={heading}
        title={title}
        icon="Activity"
        ctaText="Change activty"
        onChange={change}
      />
    );
  }

  // The tour and the city are joined by "at", and an empty part is dropped first: "Private tour"
  // and "Rome" give "Private tour at Rome", and without a tour text only "Rome" is left.
  return (
    <>
      <InclusionLineItemHeader
        title={heading}
        ctaText="Edit"
        disabled={isRemoving}
        options={[
          { icon: 'Cached', label: 'Change activity', onPress: change },
          { icon: 'Delete', label: 'Delete activity', onPress: remove },
        ]}
      />
      <SpeedboatTransfer
        backgroundColor="surface"
        image={activity.mainPhoto}
        title={title}
        text={[describeTour(activity), cityText].filter(Boolean).join(' at ')}
        inclusion={{ data: [...durationLines(activity), dateLine(costing), refundLine(activity.refundable)] }}
        info={alertStrip(title, costing, alertMessages.ACTIVITY?.alerts)}
        onPress={() =>
          navigation.navigate(SCREEN_ACTIVITY_DETAIL, {
            activityData: activity,
            activitySlotKey: slotKeyIn(record),
            activityOtherDetails: toActivityOtherDetails(costing),
          })
        }
      />
    </>
  );
}
