/*
 * Draws the bar at the foot of a stay: the offers strip, the discount, the travellers, the price
 * and the button that leads on. It keeps no state and works out only the discount percentage;
 * everything else comes from the caller. The button has no press handler of its own, so `ctaProps`
 * has to bring one.
 */
import type { ReactNode } from 'react';

import { getDiscountPercent } from '#/features/shared/hotels/list/mapHotelCards';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface StayHotelFooterProps {
  /**
   * The offers are drawn only when this is above 0, while the price itself is drawn even at 0. The
   * comparison yields false rather than a bare 0, which React Native would refuse to render
   * outside a `Text`.
   */
  totalCost: number;
  /**
   * The price before the discount, in the same currency as `totalCost`.
   */
  strikedCost?: number;
  displayCurrency: string;
  paxText: string;
  /** A note below the price that says what it leaves out. */
  priceNote?: string;
  /** The strip above the price. */
  offers: ReactNode;
  /**
   * With it, the travellers' text is underlined and can be pressed; without it, the text is plain.
   */
  onPaxPress?: () => void;
  /** Props that override those of the button "Proceed to book". */
  ctaProps: ButtonProps;
}

export function StayHotelFooter({
  totalCost,
  strikedCost = 0,
  displayCurrency,
  paxText,
  priceNote,
  offers,
  onPaxPress,
  ctaProps,
}: StayHotelFooterProps) {
  // Decides on the pill and the struck price together: at 0 or less neither is drawn, even if
  // `strikedCost` was given.
  const discount = getDiscountPercent(strikedCost, totalCost);
  return (
    <Box borderTopWidth={1} borderColor="divider">
      {totalCost > 0 && offers}
      <Row alignItems="center" gap={12} paddingHorizontal={16} paddingVertical={12}>
        <Column flex={1} gap={2}>
          {discount > 0 && (
            <Row alignItems="center" gap={6}>
              <Pill
                text={`${discount}% off`}
                textProps={{ variant: 'captionStrong', color: 'textInverse' }}
                paddingVertical={1}
                borderRadius={4}
                backgroundColor="danger"
              />
              <Text variant="small" textDecorationLine="line-through" color="textMuted">
                {getGlobalPrice({ amount: strikedCost, currency: displayCurrency })}
              </Text>
            </Row>
          )}
          {onPaxPress ? (
            <Touchable alignSelf="flex-start" hitSlop={12} onPress={onPaxPress}>
              <Text variant="caption" textDecorationLine="underline" color="textSecondary">
                {paxText}
              </Text>
            </Touchable>
          ) : (
            <Text variant="caption" color="textMuted">
              {paxText}
            </Text>
          )}
          <Text variant="title" color="textPrimary">
            {formatPrice(totalCost, displayCurrency)}
          </Text>
          {priceNote ? (
            <Text variant="caption" color="textMuted">
              {priceNote}
            </Text>
          ) : null}
        </Column>
        <Button text="Proceed to book" loadingText="Proceeding.." height={48} minWidth={144} {...ctaProps} />
      </Row>
    </Box>
  );
}
