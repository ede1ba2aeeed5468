/*
 * Shows a deal or a stay for review, collects the lead passengers and starts the payment. Its data
 * comes from the route params, and a new live price arrives there too: `useDateChange` writes it
 * with `setParams`, which redraws hotel, dates and price together. The date change, the payment
 * and the passenger forms each keep their state in a hook, and the screen combines their flags to
 * decide what can still be edited or paid.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { CancellationPolicy } from '#/features/deals/CancellationPolicy';
import { getPartPayment } from '#/features/deals/getPartPayment';
import { UnconfirmedNotice } from '#/features/shared/hotels/booking/UnconfirmedNotice';
import { HighlightText } from '#/features/shared/hotels/HighlightText';
import { HotelSummaryCard } from '#/features/shared/hotels/review/HotelSummaryCard';
import { blankPassenger, type LeadPassenger } from '#/features/shared/hotels/review/LeadPassenger';
import { PassengerSections } from '#/features/shared/hotels/review/PassengerSections';
import { PriceDetails } from '#/features/shared/hotels/review/PriceDetails';
import { ProceedToPaymentButton } from '#/features/shared/hotels/review/ProceedToPaymentButton';
import { TermsAndCondition } from '#/features/shared/hotels/review/TermsAndCondition';
import { TripDetails } from '#/features/shared/hotels/review/TripDetails';
import { useLeadPassengers } from '#/features/shared/hotels/review/useLeadPassengers';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { PaidNotice } from '#/features/shared/payment/PaidNotice';
import { paymentMemory } from '#/features/shared/payment/paymentMemory';
import { useStartPayment } from '#/features/shared/payment/useStartPayment';
import {
  SCREEN_STAY_HOTEL_REVIEW,
  SCREEN_STAY_SEARCH,
  SCREEN_YOUR_BOOKINGS,
} from '#/foundation/constants/routeNames';
import { resetTo } from '#/foundation/navigation/resetActions';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Screen } from '#/ui/screen/Screen';

import { EditTravelDate } from './EditTravelDate';
import { useDateChange } from './useDateChange';

/** The last screen before a deal is paid. Without `isDeal` it reviews a stay. */
export const StayHotelReviewBookingScreen = observer(function StayHotelReviewBookingScreen(
  props: ScreenProps<'StayHotelReviewBooking'>,
) {
  const { navigation, route } = props;
  const { itineraryDetail, hotelSearchRequest, displayCurrency = 'INR', isDeal } = route.params;
  const { itinerary } = itineraryDetail;
  const { itineraryId } = itinerary;
  const hotel = getHotelData(itineraryDetail);
  const rooms = readRecords(hotel?.roomsInHotel);
  // The rooms as they were searched for, which the price details count. The passenger forms go by
  // the rooms of the itinerary instead. Without a configuration the list is empty and the count is
  // 0.
  const guests = hotelSearchRequest.passengerConfiguration?.hotelGuestRoomConfiguration ?? [];

  // A deal asks for one lead passenger however many rooms it has, a stay for one in each room:
  // three rooms give 1 or 3.
  const forms = useLeadPassengers(isDeal ? 1 : rooms.length, getUserAsPassenger());
  const dateChange = useDateChange(props);
  const [startPayment, isBusy, isPaid, lookAgain] = useStartPayment(itineraryId, {
    shown: isDeal ? itineraryDetail : undefined,
    // A deal that is paid mustn't be costed again.
    reload: async () => {
      // Reads the memory at the moment of the reload, because `isPaid` in this closure would be
      // the value of an earlier render. Without a cost request `reloadPrice` returns at once, so
      // nothing is costed then.
      if (!paymentMemory.paid[itineraryId]) await dateChange.reloadPrice();
    },
  });

  // Entered details are worth a question only until the payment. After that, leaving the screen
  // loses nothing the user still needs here.
  const goBack = useConfirmedBack(forms.hasChanges && !isPaid, 'journalTitleCreation', navigation);

  const nightText = getNightText(hotel?.numberOfNights);
  const partPayment = getPartPayment(itineraryDetail);

  // Serves the dates and the travellers alike. A deal opens its calendar on this screen, a stay
  // goes back to the search. Nothing happens while a payment is being started, so the dates can't
  // change under it.
  function edit() {
    if (isBusy) return;
    if (isDeal) dateChange.open();
    else navigation.navigate(SCREEN_STAY_SEARCH);
  }

  /** Returns to the form, unless the payment has succeeded. */
  function leavePayment() {
    // Asks the memory rather than `isPaid`, since this function is handed over when the payment
    // starts and runs much later. Once paid, the search state is cleared and the navigation is
    // reset, so that the way back doesn't lead to the finished review.
    if (!paymentMemory.paid[itineraryId]) return navigation.navigate(SCREEN_STAY_HOTEL_REVIEW, route.params);
    rootStore.otaHotelStore.reset();
    navigation.dispatch(resetTo(SCREEN_YOUR_BOOKINGS));
  }

  // `findInvalid` gives an index, so 0 means that the first form is incomplete and only a negative
  // number lets the payment start. Saving the passengers is passed along as `prepare` instead of
  // being awaited here.
  function proceed() {
    // The toast is needed because the marked fields may be scrolled out of view.
    if (forms.findInvalid() >= 0) return toastBottom('Please complete the guest details');
    void startPayment({
      prepare: () => forms.save(itineraryId),
      // For a deal, "FULL" charges the first option of its payment schedule.
      order: { paymentOptionType: 'FULL' },
      result: { itineraryId, displayCurrency, backAction: leavePayment },
    });
  }

  // While `isUnconfirmed` holds, the button stays disabled, because the back end may have costed
  // another date than the one on screen. The notice waits until no check runs and the calendar is
  // closed, as the open calendar shows the same error itself.
  const { isUnconfirmed, isChecking } = dateChange;
  const footer = (
    <>
      {isUnconfirmed && !isChecking && !dateChange.isOpen && (
        <UnconfirmedNotice message={dateChange.errorText} onRetry={lookAgain} />
      )}
      <ProceedToPaymentButton loading={isBusy || isChecking} disabled={isUnconfirmed} onPress={proceed} />
      {partPayment && <HighlightText text={partPayment.note} />}
    </>
  );

  // After the payment the screen is read-only: the footer becomes a notice, the passenger forms
  // go, and the edit handlers are undefined. The travellers of a deal can't be edited even before
  // that.
  return (
    <Screen
      header={<Header title="Review" leftAction={goBack} />}
      footer={isPaid ? <PaidNotice margin={16} /> : footer}
      backgroundColor="screenBgColor"
      avoidKeyboard
    >
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <HotelSummaryCard
          resortTitle={hotel?.name}
          airport={hotel?.location}
          selectedRoom={rooms}
          rating={hotel?.stars}
          src={hotel?.imageURL || hotel?.otherImages?.[0]}
        />
        <TripDetails
          checkIn={[hotel?.checkInDateDisplay, hotel?.checkInMonthDisplay].join(' ')}
          checkOut={[hotel?.checkOutDateDisplay, hotel?.checkOutMonthDisplay].join(' ')}
          nightText={nightText}
          hotelGuestRoomConfiguration={guests}
          onEditDates={isPaid ? undefined : edit}
          onEditTravellers={isDeal || isPaid ? undefined : edit}
        />
        <PriceDetails
          roomCount={guests.length}
          nightText={nightText}
          itinerary={itinerary}
          displayCurrency={displayCurrency}
          isDeal={isDeal}
          initialPaymentAmount={partPayment?.initialAmount}
        />
        {!isPaid && <PassengerSections forms={forms} rooms={rooms} />}
        <SectionContainer>
          {isDeal ? (
            <CancellationPolicy dealInfo={itinerary.dealInfo} displayCurrency={displayCurrency} />
          ) : (
            <TermsAndCondition />
          )}
        </SectionContainer>
      </ScrollView>
      {isDeal && (
        <EditTravelDate
          itinerary={itinerary}
          checkInDate={hotelSearchRequest.checkInDate}
          dateChange={dateChange}
        />
      )}
    </Screen>
  );
});

/**
 * Fills the form from the signed-in user. The whole display name goes into `firstName`, as the
 * profile has no separate surname here, and `passengerId` is left out of the copy. An empty
 * country code falls back to the blank one because of `||`, while the other fields only replace
 * null or undefined.
 */
function getUserAsPassenger(): LeadPassenger {
  const { name, email, mobileNumber, countryPhoneCode } = rootStore.userStore.userDisplayDetails;
  const { passengerId, ...blank } = blankPassenger;
  return {
    ...blank,
    firstName: name ?? '',
    email: email ?? '',
    mobileNumber: mobileNumber ?? '',
    countryPhoneCode: countryPhoneCode || blank.countryPhoneCode,
    nationality: rootStore.deviceLocaleStore.deviceLocale.toUpperCase(),
  };
}
