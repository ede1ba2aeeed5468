/*
 * Shows the costed itinerary of the shared stay state for a last look, collects the guests'
 * details and starts the payment. The footer follows the state of the stay: paid, unconfirmed,
 * stale in price or ready to pay. A press on the payment button checks the forms first and then
 * hands startPayment the saving of the guests together with the order. Once the stay is paid, the
 * edit action, the offers and the guest forms disappear.
 */
import dayjs from 'dayjs';
import { useRef } from 'react';
import { ScrollView, type View } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { isHotelSoldOut } from '#/features/shared/hotels/booking/HotelBookingState';
import { HotelOffers } from '#/features/shared/hotels/booking/HotelOffers';
import { getCheckOutDate } from '#/features/shared/hotels/booking/StayConfig';
import { UnconfirmedNotice } from '#/features/shared/hotels/booking/UnconfirmedNotice';
import { HighlightText } from '#/features/shared/hotels/HighlightText';
import { HotelSummaryCard } from '#/features/shared/hotels/review/HotelSummaryCard';
import { PassengerSections } from '#/features/shared/hotels/review/PassengerSections';
import { PriceDetails } from '#/features/shared/hotels/review/PriceDetails';
import { ProceedToPaymentButton } from '#/features/shared/hotels/review/ProceedToPaymentButton';
import { TermsAndCondition } from '#/features/shared/hotels/review/TermsAndCondition';
import { TripDetails } from '#/features/shared/hotels/review/TripDetails';
import { useLeadPassengers } from '#/features/shared/hotels/review/useLeadPassengers';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { SoldOutCard } from '#/features/shared/hotels/SoldOutCard';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { getDiscountAmounts } from '#/features/shared/offers/getDiscountAmounts';
import { PaidNotice } from '#/features/shared/payment/PaidNotice';
import { useStartPayment } from '#/features/shared/payment/useStartPayment';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { useOTAGcm } from '#/features/stays/useOTAGcm';
import { SCREEN_STAY_HOTEL_REVIEW } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { announceInvalidFields } from '#/foundation/utils/announceInvalidFields';
import { readRecords } from '#/foundation/utils/readRecords';
import { Header } from '#/ui/common/headers/Header';
import { measureTop } from '#/ui/common/layout/measureTop';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Screen } from '#/ui/screen/Screen';

/** The last screen before a stay is paid. The hotel's page opens it once there is an itinerary. */
export function OTAHotelReviewScreen({ navigation }: ScreenProps) {
  const [state, { applyOffer, removeOffer, confirmItinerary }] = useOTAHotelContext();
  const { itineraryDetail, costingConfig, displayCurrency, couponApplying, isLoading } = state;
  const hotel = getHotelData(itineraryDetail);
  const rooms = readRecords(hotel?.roomsInHotel);
  const guests = costingConfig.hotelGuestRoomConfigurations;

  // There is one form for each room of the itinerary. While it names none, the requested
  // configurations give the number, so 0 rooms and 2 configurations make 2 forms.
  const forms = useLeadPassengers(rooms.length || guests.length);
  const page = useRef<ScrollView>(null);
  // PassengerSections fills this through sectionRef. The positions have to match the index that
  // findInvalid returns, because the page scrolls to the view found there.
  const formViews = useRef<(View | null)[]>([]);
  const itineraryId = itineraryDetail?.itinerary.itineraryId ?? '';
  // confirmItinerary is passed in as the way to reload, and the shown itinerary goes along with
  // it. The last result, lookAgain, serves as the retry of the notice in the footer.
  const [startPayment, isPaymentBusy, isPaid, lookAgain] = useStartPayment(itineraryId, {
    shown: itineraryDetail,
    reload: confirmItinerary,
  });
  const triggerOTAGcm = useOTAGcm(navigation, SCREEN_STAY_HOTEL_REVIEW, forms.rearrange);
  // Leaving needs a confirmation only while the forms hold changes and the stay is not yet paid.
  const goBack = useConfirmedBack(forms.hasChanges && !isPaid, 'journalTitleCreation', navigation);

  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // every render. That is why the hooks above cope with a missing itinerary.
  if (!itineraryDetail) return null;
  const { itinerary } = itineraryDetail;
  const { totalCost, strikedCost } = itinerary;
  const { couponAppliedAmount = 0, appliedLoyaltyCoins = 0 } = getDiscountAmounts(itinerary.discounts);
  // Coupon and coins count as one amount, and a missing one as 0: a coupon of 500 and coins worth
  // 200 give 700, both in the price details and in the result of the payment.
  const couponAmount = couponAppliedAmount + appliedLoyaltyCoins;
  // Once paid, the stay is not shown as sold out, whatever the itinerary says about its rooms.
  const isSoldOut = !isPaid && isHotelSoldOut(itineraryDetail);
  const nightText = getNightText(costingConfig.nights);
  // A coupon being applied is not part of this test, so code that has to wait for it checks
  // couponApplying as well.
  const isBusy = isLoading || isPaymentBusy;

  function editStay() {
    // Editing waits for a running load, payment or coupon, so that the stay does not change
    // underneath them.
    if (!isBusy && !couponApplying) triggerOTAGcm();
  }

  function submitStayPassengers() {
    const invalid = forms.findInvalid();
    // Index 0 is an invalid form too; only a negative result means that all forms are in order.
    // The return keeps the payment from starting and scrolls the page to the form in question.
    if (invalid >= 0) {
      announceInvalidFields();
      return measureTop(formViews.current[invalid], page.current, (y) => page.current?.scrollTo({ y }));
    }

    // The guests are saved in `prepare`, a function, so that startPayment runs it as part of its
    // own sequence. The discounted price is the saving, not the amount due: a struck cost of 12000
    // and a total of 10500 give 1500.
    void startPayment({
      prepare: () => forms.save(itineraryId),
      order: { paymentOptionType: 'FULL' },
      result: {
        itineraryId,
        displayCurrency,
        couponAmount,
        discountedPrice: (Number(strikedCost) || 0) - (Number(totalCost) || 0),
        backAction: () => navigation.navigate(SCREEN_STAY_HOTEL_REVIEW),
      },
    });
  }

  function footer() {
    // This goes first, so a paid stay keeps its notice even if its price has since gone stale or
    // its itinerary is unconfirmed.
    if (isPaid) return <PaidNotice margin={16} />;
    if (state.isUnconfirmed && !isLoading) return <UnconfirmedNotice onRetry={lookAgain} />;
    // The button takes the place of the one for payment, so a stale price cannot be paid from
    // here. It leads to the same edit as the trip details.
    if (itinerary.staleCost) {
      return (
        <Button
          text="View latest price"
          loading={isBusy}
          alignSelf="stretch"
          height={48}
          margin={16}
          onPress={editStay}
        />
      );
    }
    // While a coupon is applied the button is disabled but does not show as loading, even if
    // isLoading is set.
    return (
      <>
        <ProceedToPaymentButton
          loading={isBusy && !couponApplying}
          disabled={isSoldOut || couponApplying}
          onPress={submitStayPassengers}
        />
        {isSoldOut && <HighlightText text="Hotel is sold out please choose some other date." />}
      </>
    );
  }

  // For a sold-out stay the card replaces the hotel's summary, while the trip details stay, so
  // both offer the way to other dates.
  return (
    <Screen
      header={<Header title="Review" leftAction={goBack} />}
      footer={footer()}
      backgroundColor="screenBgColor"
      avoidKeyboard
    >
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        {isSoldOut ? (
          <SoldOutCard
            nights={costingConfig.nights}
            place={hotel?.cityName || hotel?.location}
            ctaText="Change date"
            onPress={editStay}
          />
        ) : (
          <HotelSummaryCard
            resortTitle={hotel?.name}
            airport={hotel?.location}
            selectedRoom={rooms}
            rating={hotel?.stars}
            src={hotel?.imageURL || hotel?.otherImages?.[0]}
          />
        )}
        <TripDetails
          checkIn={toDayAndMonth(costingConfig.departureDate)}
          checkOut={toDayAndMonth(getCheckOutDate(costingConfig))}
          nightText={nightText}
          hotelGuestRoomConfiguration={guests}
          onEdit={isPaid ? undefined : editStay}
        />
        <PriceDetails
          roomCount={guests.length}
          nightText={nightText}
          itinerary={itinerary}
          displayCurrency={displayCurrency}
          couponAmount={couponAmount}
        />
        <Box marginBottom={4} paddingHorizontal={20} paddingBottom={16} backgroundColor="surface">
          {!isPaid && (
            <HotelOffers
              state={state}
              footerVersion={false}
              totalCost={totalCost}
              disabled={isBusy}
              applyCoupon={applyOffer}
              removeCoupon={removeOffer}
            />
          )}
        </Box>
        {!isPaid && (
          <>
            <PassengerSections
              forms={forms}
              rooms={rooms}
              sectionRef={(index, view) => (formViews.current[index] = view)}
            />
            <SectionContainer>
              <TermsAndCondition />
            </SectionContainer>
          </>
        )}
        <FindCoinWidget />
      </ScrollView>
    </Screen>
  );
}

/**
 * The fifth of March reads '05 Mar'. The constant may stand below the component because it is
 * first read when the component renders, after the module has been evaluated.
 */
const toDayAndMonth = (day: string) => dayjs(day).format('DD MMM');
