/*
 * Waits after the checkout until the outcome of the payment is known, then pushes the success or
 * failure screen on top of itself. The checkout's answer reaches the back end through
 * `deliverAnswer`, which also drops the remembered copy once the request has gone through. Since
 * the result is pushed and doesn't replace this screen, the screen is still there when the
 * traveller comes back, and it then passes them on through `leave`. While the back end can't be
 * reached, a footer offers the same way out.
 */
import { SCREEN_PAYMENT_FAILURE, SCREEN_PAYMENT_SUCCESS } from '#/foundation/constants/routeNames';
import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { toastBottom } from '#/foundation/utils/toasts';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import { ConnectionLost } from './ConnectionLost';
import { deliverAnswer } from './paymentMemory';
import { UNCONFIRMED_WARNING } from './paymentOutcome';
import { usePaymentOutcome } from './usePaymentOutcome';

/** Waits for the back end to confirm what happened in the checkout. */
export function PaymentProcessing({ navigation, route }: ScreenProps<'PaymentProcessing'>) {
  // `result` is handed on whole to the success screen, while the checkout's data and the payment
  // reference are used up here.
  const { razorpayData, payment, ...result } = route.params;
  const { transactionId, backAction, isForBookedTrip } = result;
  const leave = () => (backAction ?? navigation.goBack)();

  const { isDecided, isUnreachable } = usePaymentOutcome({
    payment,
    verify: () => deliverAnswer(payment.itineraryId, { transactionId, razorpayData }),
    onOutcome(outcome) {
      // Whatever isn't a success, "missingPage" included, leads to the failure screen.
      if (outcome === 'success') navigation.push(SCREEN_PAYMENT_SUCCESS, result);
      else navigation.push(SCREEN_PAYMENT_FAILURE, { backAction, isForBookedTrip });
    },
  });

  // When the traveller goes back from the result, this screen has nothing left to wait for.
  useRefocus(() => isDecided && leave());

  // Before the outcome is known, back warns and goes a single step, without `backAction`. Once it
  // is decided, this handler is switched off.
  useBackButton(!isDecided, () => {
    toastBottom(UNCONFIRMED_WARNING);
    navigation.goBack();
  });
  useAskingOnBack(!isDecided);

  return (
    <Screen footer={isUnreachable && <ConnectionLost onLeave={leave} />}>
      <Column flex={1} alignItems="center" justifyContent="center" gap={8} padding={32}>
        <Box role="status">
          <Text role="heading" variant="heading" textAlign="center" color="textPrimary">
            Please wait as we connect with our partners to confirm your payment
          </Text>
        </Box>
        <Text textAlign="center" color="textMuted">
          {"Don't close or refresh this page please!"}
        </Text>
        <Box width={200} height={240} paddingVertical={20}>
          <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
        </Box>
      </Column>
    </Screen>
  );
}
