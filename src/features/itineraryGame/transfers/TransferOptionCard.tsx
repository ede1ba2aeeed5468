/*
 * Shows one transfer option as a card that fits its kind, and passes a press on to the caller. The
 * mode of the option picks the card: a car gets a title built from the leg, a train its two
 * stations, and a flight the shared flight card. The component keeps no state; the choice itself
 * is handled by the listing around it.
 */
import { describeFlight } from '#/features/shared/itinerary/lineItems/toFlightCardTrip';
import { TrainEnds } from '#/features/shared/trains/TrainEnds';
import type { GameCab } from '#/stores/records/ItineraryGame';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { FlightCard } from '#/ui/kit/FlightCard';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { PressableBox } from '#/ui/kit/PressableBox';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

import type { TransferLeg } from './TransferLeg';
import type { TransferOption } from './transferOptions';

interface TransferOptionCardProps {
  option: TransferOption;
  /**
   * Only the car card uses the leg and the duration; trains and flights describe themselves.
   */
  leg: TransferLeg;
  /** How long the whole transfer takes. */
  duration?: string;
  onPress: () => void;
}

/** One car, train or flight. */
export function TransferOptionCard({ option, leg, duration, onPress }: TransferOptionCardProps) {
  // The mode narrows the option to its own record type in each branch. A new mode in
  // `TransferOption` needs a case here.
  switch (option.mode) {
    case 'CAR':
      return <CarCard cab={option} {...{ leg, duration, onPress }} />;
    case 'TRAIN':
      return (
        <Touchable padding={16} borderRadius={12} backgroundColor="surface" onPress={onPress}>
          <TrainEnds train={option} from={option.fromStation} to={option.toStation} />
        </Touchable>
      );
    case 'FLIGHTS':
      // A flight without a `refundable` value is shown as non-refundable.
      return (
        <FlightCard
          trips={[describeFlight(option)]}
          footerItemList={[
            option.refundable
              ? { icon: 'CheckCircle', label: 'Refundable' }
              : { icon: 'CloseCircle', label: 'Non-Refundable' },
            { icon: 'OneWay', label: 'One way trip' },
          ]}
          onPress={onPress}
        />
      );
  }
}

/**
 * Without a spot only the city should remain, so `trim` takes off the space left before an empty
 * label.
 */
const place = (city: string, spot = '') => `${city} ${formatEnumLabel(spot)}`.trim();

function CarCard({
  cab,
  leg,
  duration,
  onPress,
}: Omit<TransferOptionCardProps, 'option'> & { cab: GameCab }) {
  const picture = getTransferImageUrl('CAR', cab.type, cab.vehicle === 'SUV' ? 3 : 2);

  // Without a duration, the empty array leaves its row out. `as const` keeps the icon name a
  // literal type, where it would otherwise widen to string.
  return (
    <PressableBox onPress={onPress}>
      <ItineraryAddons
        variant="transfer"
        backgroundColor="surface"
        image={getImgixUrl({ src: picture, imgFactor: 'h=160&crop=fit' })}
        title={`${place(leg.fromCity, leg.pickup)} to ${place(leg.toCity, leg.drop)}`}
        content={[
          { icon: 'Transfer', label: `${formatEnumLabel(cab.vehicle)} transfer` },
          ...(duration ? [{ icon: 'Clock', label: duration } as const] : []),
          { icon: 'Transfer', label: `${formatEnumLabel(cab.type)} transfer` },
        ]}
      />
    </PressableBox>
  );
}
