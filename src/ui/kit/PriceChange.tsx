/*
 * Draws a small label with an arrow, a few words and an amount. Whether `increasedBy` is given
 * settles the direction, which then picks the icon, words and colours as well as the names of the
 * looks laid over them.
 */
import type { BoxProps } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { PartLook } from './useCardLook';

type Direction = 'Increase' | 'Decrease';
/**
 * Puts the names together from their pieces: "Increase" with "Icon" gives
 * `priceIncreaseIconProps`.
 */
type PartName = 'priceDiffProps' | `price${Direction}${'' | 'Text' | 'TextBold' | 'Icon'}Props`;
export type PriceChangeLooks = { [Name in PartName]?: PartLook<Name> };

interface PriceChangeProps extends BoxProps {
  /** An amount with its currency. Without it the price is lower, or the same. */
  increasedBy?: string;
  /**
   * Shown only without `increasedBy`, which wins when both are given.
   */
  decreasedBy?: string;
  looks?: PriceChangeLooks;
}

const directions = {
  Increase: { icon: 'ArrowTop', text: 'Higher by', color: 'red008', backgroundColor: 'red001' },
  Decrease: { icon: 'ArrowDown', text: 'Lesser by', color: 'primary004', backgroundColor: 'primary001' },
} as const;

/** How much more or less the trip costs with this choice. */
export function PriceChange({ increasedBy, decreasedBy, looks = {}, ...props }: PriceChangeProps) {
  // With neither amount this is a decrease as well, and the words stand without a number.
  const direction: Direction = increasedBy ? 'Increase' : 'Decrease';
  const { icon, text, color, backgroundColor } = directions[direction];
  // Later spreads win: the look for both directions, then that of this direction, then the
  // caller's own box props.
  return (
    <Row
      alignItems="center"
      gap={6}
      paddingHorizontal={8}
      paddingVertical={6}
      borderRadius={6}
      backgroundColor={backgroundColor}
      {...looks.priceDiffProps}
      {...looks[`price${direction}Props`]}
      {...props}
    >
      <Icon name={icon} width={14} fill={color} {...looks[`price${direction}IconProps`]} />
      <Text color={color} {...looks[`price${direction}TextProps`]}>
        {text}
        <Text variant="semiBold" color={color} {...looks[`price${direction}TextBoldProps`]}>
          {` ${increasedBy || decreasedBy || ''}`}
        </Text>
      </Text>
    </Row>
  );
}
