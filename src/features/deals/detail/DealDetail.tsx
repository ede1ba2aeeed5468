/*
 * Joins the booking state of useDealBooking to the deal's page, footer, alert and calendar. The
 * search that led here is compared with the deal, and the result decides whether a press on the
 * button checks the date or opens the alert. Both the alert and a sold-out deal can lead to the
 * calendar, whose choice goes back into checkDate. Once a live price is confirmed, the same button
 * opens the review.
 */
import { useRef, useState } from 'react';

import { DealCalendar } from '#/features/deals/DealCalendar';
import { getPartPayment } from '#/features/deals/getPartPayment';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import type { CampaignPackage } from '#/stores/records/Itinerary';
import { ISnapPointsEnum, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';
import { Screen } from '#/ui/screen/Screen';

import { DateAndPaxAlert } from './DateAndPaxAlert';
import { checkIsPaxEqual, isDateAvailable } from './dealFit';
import { DealFooter } from './DealFooter';
import { DealPage } from './DealPage';
import { useDealBooking } from './useDealBooking';

/**
 * The link is left out because the deal it names is already loaded when this component is shown.
 */
interface DealDetailProps extends Omit<RouteParams['DealDetail'], 'link'> {
  navigation: Navigation;
  deal: CampaignPackage;
}

/** A deal that has been loaded: its page, and what its one button does. */
export function DealDetail({ navigation, deal, tripData, numberOfNights }: DealDetailProps) {
  const booking = useDealBooking(navigation, deal, tripData);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  const alert = useRef<ActionSheetHandle>(null);

  // The record changes from the loaded deal to the user's copy once a price is confirmed, so the
  // part payment, footer and page below follow the confirmed price.
  const { record, dealRooms, checkInDate } = booking;
  const { nights, dealInfo } = record.itinerary;
  const partPayment = getPartPayment(record);
  const travellers = getPaxConfigText(dealRooms).trim();

  // Without a searched number of nights there is nothing to contradict the deal, so it counts as
  // equal. Number() lets a textual '3' match 3.
  const isNumberOfNightEqual = !numberOfNights || Number(numberOfNights) === nights;
  // No trip data counts as a match. Trip data without rooms is compared as an empty list, which
  // doesn't match a deal that has rooms.
  const isPaxEqual =
    !tripData ||
    checkIsPaxEqual({
      selectedHotelConfig: tripData.passengerConfiguration?.hotelGuestRoomConfiguration,
      dealHotelConfig: dealRooms,
    });

  const openCalendar = () => setIsCalendarOpen(true);

  // The first match wins, in the same order as in onPress, so that the text agrees with the
  // action. Change both together. A part payment of 25 gives 'Pay only 25% to book'.
  function getButtonText() {
    if (booking.isDateExpired) return 'Deal Expired';
    if (booking.proceed) return 'Proceed';
    if (booking.isSoldOut) return 'Choose a different date';
    if (booking.livePriceError) return 'Try again';
    return partPayment ? `Pay only ${partPayment.percentage}% to book` : 'Unlock deal';
  }

  // An expired deal needs no branch, since its button is disabled. After a failed live price, a
  // press checks checkInDate again if it still fits. When travellers and nights match but the date
  // isn't available, the alert receives two true flags and so offers the calendar.
  function onPress() {
    const fits = isPaxEqual && isNumberOfNightEqual && isDateAvailable(checkInDate, dealInfo?.availableDates);
    if (booking.proceed) booking.proceed();
    else if (booking.isSoldOut) openCalendar();
    else if (fits) void booking.checkDate(checkInDate);
    else alert.current?.snapTo({ index: ISnapPointsEnum.open });
  }

  return (
    <>
      <Screen
        footer={
          <DealFooter
            itinerary={record.itinerary}
            partPayment={partPayment}
            paxText={`${travellers} - ${getNightText(getHotelData(record)?.numberOfNights)}`}
            errorText={booking.errorText}
            ctaProps={{
              text: getButtonText(),
              disabled: booking.isDateExpired,
              loading: booking.isChecking,
              onPress,
            }}
          />
        }
      >
        <DealPage record={record} campaignItineraryId={deal.campaignItineraryId} showsCoins={!partPayment} />
      </Screen>
      <DateAndPaxAlert
        actionSheetRef={alert}
        isPaxEqual={isPaxEqual}
        isNumberOfNightEqual={isNumberOfNightEqual}
        nights={nights}
        paxText={travellers}
        onChangeDate={openCalendar}
      />
      <DealCalendar
        open={isCalendarOpen}
        dealInfo={dealInfo}
        value={checkInDate}
        onChange={({ date }) => void booking.checkDate(date)}
        onClose={() => setIsCalendarOpen(false)}
      />
    </>
  );
}
