/*
 * Draws the card that transfers and trains have in common. The caller supplies the lines and
 * buttons, and the card adds the picture, the title and, for some modes, the pick-up and drop
 * points. A ride whose status is not `SUCCESS` gets a plain notice in place of all that.
 */
import { getPaxCount } from '#/features/shared/itinerary/getPaxCount';
import type { CardLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { InclusionLineItemSoldOut } from '#/features/shared/itinerary/lineItems/InclusionLineItemSoldOut';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import type { CostedTransfer } from '#/stores/records/Transfer';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ItineraryAddons, type ItineraryAddonsProps } from '#/ui/kit/ItineraryAddons';
import { PressableBox } from '#/ui/kit/PressableBox';
import type { IconName } from '#/ui/primitives/iconNames';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

interface RideCardProps extends Pick<ItineraryAddonsProps, 'actionButtons'> {
  ride: CostedTransfer;
  /** Shown when the ride is unavailable. */
  icon: IconName;
  /**
   * Lines without text are left out of the card, so callers may pass an entry for a value that is
   * missing.
   */
  lines: readonly CardLine[];
  /**
   * `TrainContainer` passes this to open the train details. `TransferContainer` leaves it out.
   */
  onPress?: () => void;
}

/** A transfer or a train. */
export function RideCard({ ride, icon, lines, actionButtons, onPress }: RideCardProps) {
  const [{ costingConfig }] = useItineraryContext();
  // The notice gets neither `actionButtons` nor `onPress`, so an unavailable ride can only be
  // changed through something outside this card.
  if (ride.status !== 'SUCCESS') {
    return <InclusionLineItemSoldOut title={ride.text} error="Transfer is unavailable" icon={icon} />;
  }

  // The number of travellers comes from the costing configuration, not from the ride, and takes
  // part in the choice of the picture.
  const { totalPaxCount } = getPaxCount(costingConfig.hotelGuestRoomConfigurations);
  // Used only for the modes `CAR` and `FERRY`. Any other mode passes `null` as the inclusion, so
  // its stops are not listed.
  const stops = [{ text: `Pick up from ${ride.pickup}` }, { text: `Drop at ${ride.drop}` }];
  return (
    <PressableBox onPress={onPress}>
      <ItineraryAddons
        variant="transfer"
        backgroundColor="surface"
        image={getImgixUrl({
          src: getTransferImageUrl(ride.vehicle, ride.type, totalPaxCount),
          imgFactor: 'h=160&crop=fit',
        })}
        title={ride.text}
        content={lines.flatMap((line) => (line.text ? { icon: line.icon, label: line.text } : []))}
        inclusion={
          ride.mode === 'CAR' || ride.mode === 'FERRY' ? { title: 'What’s included', data: stops } : null
        }
        actionButtons={actionButtons}
      />
    </PressableBox>
  );
}
