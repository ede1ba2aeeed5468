import { useRef, useState } from 'react';

import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { EmailVerificationSheet } from '#/features/shared/emailVerification/EmailVerificationSheet';
import { HotelOffers } from '#/features/shared/hotels/booking/HotelOffers';
import { getCheckOutDate } from '#/features/shared/hotels/booking/StayConfig';
import { StayHotelFooter } from '#/features/shared/hotels/booking/StayHotelFooter';
import { UnconfirmedNotice } from '#/features/shared/hotels/booking/UnconfirmedNotice';
import { HighlightText } from '#/features/shared/hotels/HighlightText';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getBeforeYouBookInfo } from '#/features/shared/itinerary/alerts/getBeforeYouBookInfo';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { SCREEN_BEFORE_YOU_BOOK_INFO } from '#/foundation/constants/routeNames';
import { CONSTANT_maldivesCostingFailText } from '#/foundation/constants/uiTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import type { ItineraryAlerts } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { Button } from '#/ui/primitives/Button';

interface ResortActionBarProps {
  navigation: Navigation;
  hasRooms: boolean;
  alertMessages?: ItineraryAlerts;
  onCheckAvailability: () => void;
  onChangeStay: () => void;
}

const unavailable = <HighlightText text={CONSTANT_maldivesCostingFailText} />;

/**
 * The foot of a resort's page: the button that asks for a price, or the price and the button that leads to
 * the booking.
 */
export function ResortActionBar({
  navigation,
  hasRooms,
  alertMessages,
  onCheckAvailability,
  onChangeStay,
}: ResortActionBarProps) {
  const [state, { applyOffer, removeOffer, confirmItinerary }] = useMaldivesContext();
  const { itineraryDetail, costingConfig, displayCurrency, isLoading, couponApplying, hasError } = state;
  const [needsEmail, setNeedsEmail] = useState(false);

  // The itinerary is loaded again after the booking, whose live price and coupons change it.
  const hasLeftToBook = useRef(false);
  useRefocus(() => {
    if (hasLeftToBook.current) void confirmItinerary();
    hasLeftToBook.current = false;
  });

  if (!itineraryDetail) {
    const hasFailed = hasError || state.hasLoadFailed;
    return (
      <>
        {state.hasLoadFailed && (
          <UnconfirmedNotice
            message="We couldn’t load the price. Please check your internet connection."
            onRetry={onCheckAvailability}
          />
        )}
        <Button
          text={hasFailed ? 'Change dates' : 'Check Availability'}
          alignSelf="stretch"
          height={48}
          margin={16}
          onPress={costingConfig.departureDate && !hasFailed ? onCheckAvailability : onChangeStay}
        />
        {hasError && unavailable}
      </>
    );
  }
  if (state.isUnconfirmed && !isLoading) return <UnconfirmedNotice onRetry={confirmItinerary} />;

  const { itinerary } = itineraryDetail;
  const { itineraryId, staleCost } = itinerary;
  const totalCost = Number(itinerary.totalCost) || 0;
  const guests = costingConfig.hotelGuestRoomConfigurations;

  function book() {
    if (staleCost) return onChangeStay();
    if (!rootStore.userStore.userDisplayDetails.email) return setNeedsEmail(true);
    hasLeftToBook.current = true;
    navigation.navigate(SCREEN_BEFORE_YOU_BOOK_INFO, {
      alerts: getBeforeYouBookInfo(itineraryDetail, alertMessages) ?? undefined,
      itineraryId,
      tripEndDate: getCheckOutDate(costingConfig),
      hotelRoomConfig: guests,
    });
  }

  return (
    <>
      <StayHotelFooter
        totalCost={totalCost}
        strikedCost={itinerary.strikedCost}
        displayCurrency={displayCurrency}
        paxText={`${getPaxConfigText(guests, { compact: true }).trim()} - ${getNightText(itinerary.nights)}`}
        onPaxPress={onChangeStay}
        offers={
          <HotelOffers
            state={state}
            totalCost={totalCost}
            applyCoupon={applyOffer}
            removeCoupon={removeOffer}
          />
        }
        ctaProps={{
          text: staleCost ? 'View latest Price' : 'Proceed to book',
          loadingText: 'Proceeding',
          loading: isLoading,
          disabled: totalCost === 0 || !hasRooms || couponApplying,
          onPress: book,
        }}
      />
      {!hasRooms && unavailable}
      <EmailVerificationSheet visible={needsEmail} onClose={() => setNeedsEmail(false)} />
    </>
  );
}
