/*
 * One selectable payment option is drawn as a radio row: the price, the share of the total, an
 * optional recommendation and a short subtitle. The card keeps no state. The parent says whether
 * it is selected, and a press is only reported back through onPress, so the choice between cards
 * stays with the parent.
 */
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { PaymentOption } from '#/stores/records/Itinerary';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Pressable } from '#/ui/primitives/Pressable';
import { RadioButton } from '#/ui/primitives/RadioButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_flagIcon } from '#/ui/tokens/glyphNames';

interface PaymentCategoryCardProps {
  option: PaymentOption;
  displayCurrency?: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Keyed by the option's percentage. Shares without an entry, such as 20, simply get no subtitle.
 */
const SUBTITLES: Record<number, string> = {
  50: 'You can manage your bookings!',
  70: 'Access your travel vouchers',
  100: 'Seal the deal',
};

/**
 * The rest object, press, carries disabled and onPress. It is spread last onto the Pressable, so a
 * further prop added to the interface but not destructured here would reach the Pressable too and
 * override the styling set before it.
 */
export function PaymentCategoryCard({
  option,
  displayCurrency,
  selected,
  ...press
}: PaymentCategoryCardProps) {
  // A percentage of 0 gives no pill. The check is a ternary because with && the 0 itself would be
  // rendered, and React Native does not accept a bare number outside a Text.
  const { amount, percentage, recommended } = option;
  const subtitle = SUBTITLES[percentage];
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderWidth={1}
      borderRadius={12}
      borderColor={selected ? 'brand' : 'surface'}
      backgroundColor="surface"
      {...press}
    >
      <RadioButton checked={selected} fill={selected ? 'brand' : 'textDisabled'} />
      <Column flex={1} gap={4}>
        <Row alignItems="center" flexWrap="wrap" gap={8}>
          <Text variant="heading" color="textPrimary">
            {getGlobalPrice({ amount, currency: displayCurrency })}
          </Text>
          {percentage ? <Pill variant="livePrice" text={`${percentage}% payment`} /> : null}
          {recommended && (
            <Pill
              variant="livePrice"
              icon={<FontIcon name={CONSTANT_flagIcon} size={11} color={theme.colors.textInverse} />}
              text="Our pick"
              textProps={{ color: 'textInverse' }}
              backgroundColor="neutral007"
            />
          )}
        </Row>
        {subtitle ? (
          <Text variant="small" color="textMuted">
            {subtitle}
          </Text>
        ) : null}
      </Column>
    </Pressable>
  );
}
