/*
 * Shows a heading with a "Change" button and a `RideCard` for each costed train. The button goes
 * through `useChange` before it opens the train listing, while a press on the card opens the
 * details straight away. The heading does not depend on the status, so a train that is unavailable
 * can still be changed.
 */
import { useNavigation } from '@react-navigation/native';

import { dateLine, refundLine } from '#/features/shared/itinerary/lineItems/cardLines';
import {
  SCREEN_ITINERARY_TRAIN_DETAIL,
  SCREEN_ITINERARY_TRAIN_LISTING,
} from '#/foundation/constants/routeNames';
import type { CostedTrain } from '#/stores/records/Transfer';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';
import { LineItems } from './LineItems';
import { RideCard } from './RideCard';
import type { SectionProps } from './SectionProps';
import { useChange } from './useChange';

export function TrainContainer({ record }: SectionProps) {
  // `vehicle` is set on a copy, after the spread, so it replaces any value from the record.
  // `RideCard` uses it to choose the picture, and the detail screen receives the same copy as
  // `trainInfo`.
  return (
    <LineItems kind="Train" refs={record.allTrainCostingRefs} costings={record.trainCostings}>
      {(train, heading) => <TrainItem train={{ ...train, vehicle: 'Train' }} heading={heading} />}
    </LineItems>
  );
}

function TrainItem({ train, heading }: { train: CostedTrain; heading: string }) {
  const navigation = useNavigation();
  const { configKey } = train;
  // The listing is given only the key, so nothing is read from the record here. Going through
  // `useChange` still means that it opens only once there is a current record.
  const [change] = useChange(() => navigation.navigate(SCREEN_ITINERARY_TRAIN_LISTING, { configKey }));

  return (
    <>
      <InclusionLineItemHeader title={heading} ctaText="Change" onPress={change} />
      <RideCard
        ride={train}
        icon="BulletTrain"
        lines={[
          { icon: 'BulletTrain', text: 'Train transfer' },
          dateLine(train),
          { icon: 'Clock', text: train.duration },
          refundLine(train.refundable),
          { icon: 'Ticket', text: train.ticketType },
        ]}
        onPress={() => navigation.navigate(SCREEN_ITINERARY_TRAIN_DETAIL, { configKey, trainInfo: train })}
      />
    </>
  );
}
