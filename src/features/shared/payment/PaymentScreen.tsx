/*
 * Runs a provider's payment in a web view, whose page is a fixed form plus the script that fills
 * and posts it. URL changes go to `judgeUrl`, and once `usePaymentOutcome` reports an outcome, it
 * is recorded for analytics and the result screen takes this one's place. Until then, the back
 * button has to be confirmed in a dialog. A page that failed to load, or a back end that can't be
 * reached, adds a footer with a direct way out.
 */
import { useState } from 'react';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { getEnvironmentName, isProduction } from '#/foundation/config/environment';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_paymentFormHtml } from '#/foundation/constants/appConstants';
import { SCREEN_PAYMENT_FAILURE, SCREEN_PAYMENT_SUCCESS } from '#/foundation/constants/routeNames';
import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { showAlert } from '#/foundation/utils/showAlert';
import { WebView } from '#/platform/webView/WebView';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_darkGradientAlpha } from '#/ui/tokens/colors';

import { ConnectionLost } from './ConnectionLost';
import { UNCONFIRMED_WARNING } from './paymentOutcome';
import { usePaymentOutcome } from './usePaymentOutcome';

/**
 * Shows the pages of a payment provider. The result replaces this screen, so going back never returns to
 * them.
 */
export function PaymentScreen({ navigation, route }: ScreenProps<'PaymentScreen'>) {
  const { paymentScript, payment, ...result } = route.params;
  const { backAction, isForBookedTrip } = result;
  // Set by a load error and cleared by the next successful load, so the footer goes away when a
  // page appears after all.
  const [hasPageFailed, setHasPageFailed] = useState(false);

  const { judgeUrl, isUnreachable } = usePaymentOutcome({
    payment,
    // A success passes on all of `result`. A plain "failure" passes `backAction`, but
    // "missingPage" leaves it out, so the failure screen then falls back to its own
    // `navigation.goBack`.
    onOutcome(outcome) {
      const { event, click } = analyticsEvents.Payment;
      recordEvent(event, { click: outcome === 'success' ? click.paymentSuccess : click.paymentFailure });
      if (outcome === 'success') navigation.replace(SCREEN_PAYMENT_SUCCESS, result);
      else
        navigation.replace(SCREEN_PAYMENT_FAILURE, {
          isForBookedTrip,
          ...(outcome === 'failure' && { backAction }),
        });
    },
  });

  // The dialog may still be open when an outcome replaces this screen. The focus check makes a
  // late "Leave" do nothing, where it would otherwise navigate away from the result.
  const leave = () => navigation.isFocused() && (backAction ?? navigation.goBack)();
  useBackButton(true, () =>
    showAlert('Leave the payment?', UNCONFIRMED_WARNING, [
      { text: 'Stay', style: 'cancel' },
      { text: 'Leave', style: 'destructive', onPress: leave },
    ]),
  );
  useAskingOnBack(true);

  return (
    <Screen avoidKeyboard footer={(hasPageFailed || isUnreachable) && <ConnectionLost onLeave={leave} />}>
      <Box flex={1}>
        <WebView
          title="Payment page"
          source={{ html: `${CONSTANT_paymentFormHtml}<script>${paymentScript}</script>` }}
          showsLoadingIndicator
          onUrlChange={judgeUrl}
          onLoad={() => setHasPageFailed(false)}
          onError={() => setHasPageFailed(true)}
        />
        {!isProduction() && <EnvironmentStrip />}
      </Box>
    </Screen>
  );
}

/** Tells testers that this is no real payment. */
function EnvironmentStrip() {
  // The strip lies over the web view, so `pointerEvents="none"` is needed to let touches through
  // to the page beneath.
  return (
    <Box
      position="absolute"
      left={0}
      right={0}
      backgroundColor={CONSTANT_darkGradientAlpha(0.5)}
      pointerEvents="none"
    >
      <Text marginLeft={24} fontSize={10} lineHeight={14} color="textInverse">
        {`${getEnvironmentName()} : `}
      </Text>
    </Box>
  );
}
