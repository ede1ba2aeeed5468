/*
 * Offers the ways to pay an instalment and starts the payment with the one that is pressed. The
 * sheet keeps no state: whether it is open, which mode is marked and whether a payment is being
 * prepared all come from the payment object, and presses and closing go back to it. Outside rupees
 * it also explains the conversion.
 */
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Column } from '#/ui/primitives/Column';
import { Pressable } from '#/ui/primitives/Pressable';
import { RadioButton } from '#/ui/primitives/RadioButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_infoIcon } from '#/ui/tokens/glyphNames';

import { PAYMENT_DATA, type PaymentMode } from './paymentModes';
import type { Payment } from './usePayment';

interface PaymentOptionsSheetProps {
  /**
   * Shared with the checklist screen, whose rows open the sheet by beginning a payment.
   */
  payment: Payment;
  displayCurrency?: string;
}

/** Asks how an instalment is to be paid. */
export function PaymentOptionsSheet({ payment, displayCurrency = '' }: PaymentOptionsSheetProps) {
  // A search within the text, so "INR" and "inr" both count, as does a longer text that contains
  // them. A missing currency becomes an empty string and is treated as foreign, so the notice is
  // shown when in doubt.
  const isInRupees = displayCurrency.toLowerCase().includes('inr');
  // The extra 100 in height makes room for the conversion notice, so the two conditions on
  // isInRupees belong together. The loader sits inside the sheet and follows isPreparing, while
  // the sheet itself stays open until isOpen changes.
  return (
    <BottomSheet visible={payment.isOpen} onClose={payment.end} height={isInRupees ? 320 : 420}>
      <Column role="radiogroup" gap={12} paddingHorizontal={24} paddingBottom={24}>
        <Text role="heading" variant="semiBold" fontSize={18} lineHeight={24} color="textPrimary">
          Payment Options
        </Text>
        {PAYMENT_DATA.map((mode) => (
          <PaymentModeCard
            key={mode.id}
            mode={mode}
            isSelected={mode.id === payment.modeId}
            onPress={() => void payment.pay(mode)}
          />
        ))}
        {!isInRupees && (
          <Row gap={8}>
            <FontIcon name={CONSTANT_infoIcon} size={16} color={theme.colors.red002} />
            <Text flex={1} fontSize={13} lineHeight={18} color="textSecondary">
              All foreign currency bookings will be converted to equivalent INR with the current exchange rate
              in the payment gateway.
            </Text>
          </Row>
        )}
      </Column>
      <FullScreenLoader isVisible={payment.isPreparing} nativeLoader />
    </BottomSheet>
  );
}

/**
 * The card is told whether it is selected instead of remembering it, so that no more than the one
 * mode whose id matches is marked.
 */
interface PaymentModeCardProps {
  mode: PaymentMode;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * A press starts the payment at once, with no button to confirm. The caller drops the promise, so
 * a failure has to be handled inside pay. The whole card takes the press and has the radio role;
 * the round button inside only shows the state.
 */
function PaymentModeCard({ mode, isSelected, onPress }: PaymentModeCardProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderWidth={1}
      borderRadius={8}
      borderColor={isSelected ? 'primary002' : 'neutral003'}
      onPress={onPress}
    >
      <RadioButton checked={isSelected} />
      <Column flex={1} gap={2}>
        <Text variant="bodyStrong" color="textPrimary">
          {mode.mode}
          {mode.isCreditCard && <Text color="danger">*</Text>}
        </Text>
        <Text fontSize={13} lineHeight={18} color="textMuted">
          {mode.description}
        </Text>
        {mode.isCreditCard && (
          <Text variant="caption" color="danger">
            * Surcharges included
          </Text>
        )}
      </Column>
    </Pressable>
  );
}
