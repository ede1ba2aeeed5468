/*
 * Puts the struck price and the discount side by side, for the hotel cards as well as the deals.
 * Either can appear without the other.
 */
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { ResortCardLooks, ResortCardProps } from './ResortCardProps';

interface PriceBeforeProps extends Pick<ResortCardProps, 'strikedPrice' | 'discount'> {
  looks: ResortCardLooks;
}

/** The price that is no longer asked, and what has been taken off. */
export function PriceBefore({ strikedPrice, discount, looks }: PriceBeforeProps) {
  // An empty Row would still count as a child, and the gap of the column around it would push the
  // price down.
  if (!strikedPrice && !discount) return null;
  return (
    <Row alignItems="center" gap={4}>
      {strikedPrice ? (
        <Text textDecorationLine="line-through" {...looks.strikedTextProps}>
          {strikedPrice}
        </Text>
      ) : null}
      {discount ? (
        <Text lineHeight={19} {...looks.discountProps}>
          {discount}
        </Text>
      ) : null}
    </Row>
  );
}
