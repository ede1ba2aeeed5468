/*
 * Turns one slot of a day into a card, chosen by the slot's `type`. Activities get a card that
 * opens their detail screen, free time a tile that can offer to add something, and arrivals,
 * departures and transfers a tile that only informs. The slot holds just references to its
 * activity and costing, which are looked up in `record`.
 */
import { toActivityOtherDetails } from '#/features/shared/itinerary/lineItems/toActivityOtherDetails';
import { SlotTile } from '#/features/shared/itinerary/page/SlotTile';
import { SCREEN_ACTIVITY_DETAIL } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import type { ItineraryDetail, Slot } from '#/stores/records/Itinerary';
import { ActivityOverviewCard } from '#/ui/kit/ActivityOverviewCard';
import type { IconName } from '#/ui/primitives/iconNames';
import { CONSTANT_activity2LargePlaceHolder } from '#/ui/tokens/images';

interface SlotCardProps {
  record: ItineraryDetail;
  slotKey: string;
  onAddActivity: (slotKey: string) => void;
}

/**
 * Modes that aren't listed, and a missing mode, fall back to `Plane` where the map is read:
 * `FERRY` gives `Ferry`, `FLIGHT` gives `Plane`.
 */
const MODE_ICONS: Partial<Record<string, IconName>> = {
  CAR: 'Car',
  BUS: 'Van',
  RENTALCAR: 'Car',
  TRAIN: 'BulletTrain',
  FERRY: 'Ferry',
};

/** One part of a day's plan: an activity, a transfer, or free time. */
export function SlotCard({ record, slotKey, onAddActivity }: SlotCardProps) {
  // A key without a slot gives `undefined`, which ends in the default case and renders nothing.
  const slot = record.iterSlotByKey[slotKey];
  switch (slot?.type) {
    case 'ACTIVITY':
      return <ActivityCard {...{ record, slot, slotKey }} />;

    case 'LEISURE': {
      // Nothing can be added on the Maldives, where the resort has all there is to do on its island.
      const isMaldives = record.itinerary.regionCode === 'mle';
      // The tile is the same in both cases. Only its button is hidden, so the free time itself
      // still shows in the plan.
      const ctaProps = isMaldives
        ? ({ display: 'none' } as const)
        : { onPress: () => onAddActivity(slotKey) };
      return (
        <SlotTile
          variant="add"
          icon="ClearDay"
          title={slot.leisureSlotDetail?.text}
          pillProps={{ text: slot.name, textProps: { fontSize: 12, lineHeight: 15 } }}
          ctaProps={ctaProps}
        />
      );
    }

    case 'INTERNATIONAL_ARRIVE':
    case 'INTERNATIONAL_DEPART':
    case 'INTERCITY_TRANSFER':
    case 'ACTIVITY_WITH_TRANSFER': {
      // These types keep their details in different fields, and the first one present is used. A
      // slot with none still shows its name, with the plane icon.
      const way =
        slot.arrivalSlotDetail ??
        slot.departureSlotDetail ??
        slot.intercityTransferSlotDetailVO?.directTransferDetail;
      return (
        <SlotTile
          variant="transfer"
          title={way?.transferIndicatorText}
          titleIconProps={{ display: 'none' }}
          content={way?.slotText}
          icon={MODE_ICONS[way?.transferMode ?? ''] ?? 'Plane'}
          pillProps={{ text: slot.name }}
        />
      );
    }

    default:
      return null;
  }
}

function ActivityCard({ record, slot, slotKey }: Omit<SlotCardProps, 'onAddActivity'> & { slot: Slot }) {
  const { activityId = '', activityCostingIdentifier = '' } = slot.activitySlotDetail ?? {};
  const activity = record.activityById?.[activityId];
  // The slot may refer to an activity that the record doesn't have. It is then left out, as there
  // would be nothing to show or open.
  if (!activity) return null;

  // Opening the card passes `slotKey` along with the activity, because the same activity can be
  // planned twice and only the key tells which one is meant.
  return (
    <ActivityOverviewCard
      image={activity.mainPhoto || CONSTANT_activity2LargePlaceHolder}
      // The list of cards would cut a shadow off.
      boxShadow={[]}
      thumbnail={activity.mainPhoto}
      title="Activity"
      content={htmlToPlainText(activity.shortDesc ?? '')}
      pillProps={{ text: slot.name }}
      onPress={() =>
        navigateTo(SCREEN_ACTIVITY_DETAIL, {
          activityData: activity,
          activitySlotKey: slotKey,
          activityOtherDetails: toActivityOtherDetails(
            record.activityCostings?.costingById?.[activityCostingIdentifier],
          ),
        })
      }
    />
  );
}
