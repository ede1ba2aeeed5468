/*
 * Renders the headline of the live price: the total or a sold-out message, a pill with the size of
 * the change, and a help button. It keeps no state; amounts go through one local formatter so that
 * the total and the change share a currency, and presses leave through onPressHelp. The sold-out
 * flag swaps the total for the message and adds the button, while the pill depends on totalDiff
 * alone and can stand beside either.
 */
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Text } from '#/ui/primitives/Text';

/**
 * Exported because the screen's footer button carries the same words, so a sold-out trip shows
 * them twice.
 */
export const GET_HELP = 'Get help to book your trip';

interface LivePriceDetailProps {
  totalCost: number | undefined;
  totalDiff: ItineraryDetail['totalDiff'];
  isSoldOut: boolean;
  displayCurrency?: string;
  onPressHelp: () => void;
}

const CHANGES = {
  INCREASED: { word: 'Increased', icon: 'ArrowTop' },
  DECREASED: { word: 'Decreased', icon: 'ArrowDown' },
} as const;

export function LivePriceDetail({
  totalCost,
  totalDiff,
  isSoldOut,
  displayCurrency,
  onPressHelp,
}: LivePriceDetailProps) {
  const price = (amount: number) => getGlobalPrice({ amount, currency: displayCurrency });
  // A missing or zero difference gives undefined, which hides the pill and the sentence below it.
  // A totalDiff of 2200 with changeType INCREASED reads "Increased by" and the formatted 2200.
  const change = totalDiff?.totalDiff ? CHANGES[totalDiff.changeType] : undefined;

  return (
    <Column alignItems="center" gap={8}>
      <Text variant="captionStrong" letterSpacing={0.8} color="textMuted">
        FINAL PRICE
      </Text>
      {isSoldOut ? (
        <Text variant="title" textAlign="center" color="danger">
          Oops! Some items are sold out!
        </Text>
      ) : (
        <Text variant="title" fontSize={32} lineHeight={40} color="textPrimary">
          {totalCost ? price(totalCost) : '0'}
        </Text>
      )}
      {totalDiff && change && (
        <>
          <Pill icon={change.icon} text={`${change.word} by ${price(totalDiff.totalDiff)}`} />
          <Text variant="small" maxWidth={280} textAlign="center" color="textSecondary">
            There is a change is total price after final check with our partners. Details below!
          </Text>
        </>
      )}
      {isSoldOut && (
        <Button
          text={GET_HELP}
          icon="ChevronRight"
          iconPosition="right"
          iconProps={{ width: 10 }}
          height={32}
          paddingHorizontal={16}
          borderRadius={16}
          backgroundColor="red009"
          textProps={{ color: 'red010' }}
          onPress={onPressHelp}
        />
      )}
    </Column>
  );
}
