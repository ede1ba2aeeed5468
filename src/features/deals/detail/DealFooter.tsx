/*
 * Shows the price, the button and a line of text at the foot of a deal. The presence of
 * partPayment picks one of two price layouts: the first amount with the total above it, or the
 * full price with the struck-out price and the travellers. The parent decides what the button says
 * and does through ctaProps.
 */
import type { PartPayment } from '#/features/deals/getPartPayment';
import { CoinsOffBanner } from '#/features/shared/hotels/coins/CoinsOffBanner';
import { HighlightText } from '#/features/shared/hotels/HighlightText';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { ItineraryHeader } from '#/stores/records/Itinerary';
import { Box } from '#/ui/primitives/Box';
import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface DealFooterProps {
  itinerary: ItineraryHeader;
  partPayment?: PartPayment;
  /**
   * Shown only for a deal that is paid at once; the part-payment layout has no place for it.
   */
  paxText: string;
  errorText?: string;
  ctaProps: ButtonProps;
}

export function DealFooter({ itinerary, partPayment, paxText, errorText, ctaProps }: DealFooterProps) {
  // A missing cost or one that isn't a number becomes 0, so NaN never reaches the banner or the
  // price texts.
  const totalCost = Number(itinerary.totalCost) || 0;
  // Zero also stands for no struck-out price, which the layout then leaves out.
  const strikedCost = Number(itinerary.strikedCost) || 0;
  // An error takes the place of the payment note, as there is room for one text. With neither,
  // nothing is drawn below the button.
  const note = errorText ?? partPayment?.note;

  // For a total of 40000 and a part of 25 percent, the large figure is 10000 with an asterisk,
  // which refers to the note that begins with one, and 40000 stands in the small label above. The
  // button's ctaProps are spread last, so a caller can override the height, loading text or
  // opacity set here. The default opacity of 0.6 covers both the disabled and the loading state.
  return (
    <Box borderTopWidth={1} borderColor="divider">
      <CoinsOffBanner
        displayCurrency="INR"
        totalCost={totalCost}
        isDomesticItinerary={itinerary.domestic}
        dealDiscount={itinerary.dealInfo?.discountPercent ?? 0}
      />
      <Row alignItems="center" gap={12} minHeight={72} paddingHorizontal={16}>
        {partPayment ? (
          <Column flex={1} alignItems="flex-end" gap={2}>
            <Box paddingHorizontal={6} paddingVertical={2} borderRadius={4} backgroundColor="red001">
              <Text variant="caption" color="red008">
                <Text variant="captionStrong" color="red008">
                  Total:
                </Text>
                {` ${getGlobalPrice({ amount: totalCost, currency: 'INR' })}`}
              </Text>
            </Box>
            <Text variant="title">{`${formatPrice(partPayment.initialAmount)}*`}</Text>
          </Column>
        ) : (
          <Column flex={1} alignItems="flex-end" gap={2}>
            <Row flexWrap="wrap" alignItems="baseline" justifyContent="flex-end" columnGap={6}>
              {strikedCost > 0 && (
                <Text variant="small" textDecorationLine="line-through" color="textMuted">
                  {formatPrice(strikedCost)}
                </Text>
              )}
              <Text variant="title">{formatPrice(totalCost)}</Text>
            </Row>
            <Text variant="caption" textAlign="right" color="textMuted">
              {paxText}
            </Text>
          </Column>
        )}
        <Button
          loadingText="Check availability.."
          height={48}
          minWidth={160}
          paddingHorizontal={12}
          opacity={ctaProps.disabled || ctaProps.loading ? 0.6 : 1}
          {...ctaProps}
        />
      </Row>
      {note ? <HighlightText text={note} /> : null}
    </Box>
  );
}
