/*
 * Draws a pressable box with one leg for each trip and, below them, a footer with notes, the type
 * of trip and the change in price. `useCardLook` parts the variant and the remaining props into
 * the look of the box and the looks of its parts. Those parts are then handed on to the legs, the
 * footer and the price change, where they are laid over the defaults.
 */
import { IconLabel, type IconLabelProps } from '#/ui/primitives/IconLabel';
import type { PressableProps } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import type { VariantName } from '#/ui/primitives/useVariantProps';
import { flightCard } from '#/ui/theme/flightCard';

import { FlightLeg, type FlightCardTrip, type FlightLegLooks } from './flightCard/FlightLeg';
import { PressableBox } from './PressableBox';
import { PriceChange, type PriceChangeLooks } from './PriceChange';
import { useCardLook, type PartLook } from './useCardLook';

export interface FlightCardProps extends PressableProps, FlightLegLooks, PriceChangeLooks {
  variant?: VariantName<typeof flightCard>;
  trips: readonly FlightCardTrip[];
  footerItemList?: readonly IconLabelProps[];
  /** Such as "Round trip". */
  tripType?: string;
  /** Shows how much dearer or cheaper the flight is. */
  priceDiff?: boolean;
  /**
   * Like `priceDecreasedBy`, this is shown only if `priceDiff` is set.
   */
  priceIncreasedBy?: string;
  priceDecreasedBy?: string;
  tripTypeProps?: PartLook;
  tripTypeIconProps?: PartLook<'tripTypeIconProps'>;
  tripTypeTextProps?: PartLook;
}

/**
 * An item with `iconProps` of its own replaces this object as a whole: one that gives only a
 * `fill` doesn't keep the width of 14.
 */
const footerIcon = { width: 14, fill: 'grey' } as const;

/** A flight, there and back if it is a return flight. All texts are shown as they are given. */
export function FlightCard({
  variant,
  trips,
  footerItemList = [],
  tripType,
  priceDiff,
  priceIncreasedBy,
  priceDecreasedBy,
  ...props
}: FlightCardProps) {
  const { box, parts } = useCardLook(flightCard, variant, props, { replacesParts: true });
  // The footer is left out when it has nothing to show, as even an empty row would add the gap of
  // 14 below the legs. The icon for the trip type is picked by its text, whatever the case: "Round
  // trip" contains "round" and gets `RoundTrip`, any other text gets `OneWay`.
  return (
    <PressableBox width="100%" gap={14} padding={16} borderRadius={12} backgroundColor="neutral001" {...box}>
      {trips.map((trip, index) => (
        <FlightLeg key={index} trip={trip} looks={parts} />
      ))}
      {footerItemList.length > 0 || tripType || priceDiff ? (
        <Row flexWrap="wrap" alignItems="center" columnGap={20} rowGap={8} {...parts.footerProps}>
          {footerItemList.map((item, index) => (
            <IconLabel key={index} iconProps={footerIcon} {...item} {...parts.footerIconProps} />
          ))}
          {tripType ? (
            <IconLabel
              icon={tripType.toLowerCase().includes('round') ? 'RoundTrip' : 'OneWay'}
              label={tripType}
              iconProps={{ width: 14, fill: 'neutral003', ...parts.tripTypeIconProps }}
              labelProps={{ lineHeight: 16, color: 'neutral007', ...parts.tripTypeTextProps }}
              {...parts.tripTypeProps}
            />
          ) : null}
          {priceDiff ? (
            <PriceChange increasedBy={priceIncreasedBy} decreasedBy={priceDecreasedBy} looks={parts} />
          ) : null}
        </Row>
      ) : null}
    </PressableBox>
  );
}
