/*
 * Stands between the booking state and a screen's content. It calls children with the itinerary
 * once a price is there, and until then shows either an animation or a failure message with a
 * retry. It doesn't start the first check itself; something else must call getLivePrice.
 */
import type { ReactNode } from 'react';

import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { Animation } from '#/ui/animations/Animation';
import { Header } from '#/ui/common/headers/Header';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_itineraryLottie } from '#/ui/tokens/animations';

import { useItineraryBookingContext } from './bookingFlow';

interface LivePriceGateProps {
  title: string;
  children: (itineraryDetails: ItineraryDetail) => ReactNode;
}

/** Shows a screen of the booking only with a live price, so that nothing can be paid without one. */
export function LivePriceGate({ title, children }: LivePriceGateProps) {
  const [{ itineraryDetails, isLoading, hasFailed }, { getLivePrice }] = useItineraryBookingContext();
  // Details from an earlier check stay in the state while a new one runs or after it fails, so
  // their presence alone doesn't prove that the price is current.
  if (itineraryDetails && !isLoading && !hasFailed) return children(itineraryDetails);

  return (
    <Screen header={<Header title={title} />}>
      {hasFailed ? (
        <LoadFailed message="We couldn’t confirm the price of your trip." onRetry={getLivePrice} />
      ) : (
        <Box flex={1} role="progressbar" aria-label="Checking the price">
          <Animation source={CONSTANT_itineraryLottie} autoPlay />
        </Box>
      )}
    </Screen>
  );
}
