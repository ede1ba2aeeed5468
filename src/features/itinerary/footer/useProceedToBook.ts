/*
 * Builds the function that takes a costed itinerary on to booking. It puts together the trip's
 * parameters, collects the alerts, and picks the next screen by whether there are any.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';

import { getBeforeYouBookInfo } from '#/features/shared/itinerary/alerts/getBeforeYouBookInfo';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_CONTINUE_TO_BOOK, EVENT_PROCEED_TO_BOOK } from '#/foundation/constants/analyticsEvents';
import { SCREEN_BEFORE_YOU_BOOK_INFO, SCREEN_PASSENGER_DETAILS } from '#/foundation/constants/routeNames';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

/** Leads to the passengers' details, by way of what there is to know before booking. */
export function useProceedToBook(record: ItineraryDetail) {
  const navigation = useNavigation();
  const [{ costingConfig, alertMessages }] = useItineraryContext();

  return function proceedToBook() {
    const { itineraryId, nights } = record.itinerary;
    // The end date is the departure plus the nights: leaving on 10 March for 4 nights gives 14
    // March. The departure date must be set by now, because dayjs reads undefined as the present
    // moment.
    const trip = {
      itineraryId,
      tripEndDate: dayjs(costingConfig.departureDate).add(nights, 'day').format(CONSTANT_voucherDateFormat),
      hotelRoomConfig: costingConfig.hotelGuestRoomConfigurations,
    };
    // A null or undefined result counts as no alerts, the same as an empty object.
    const alerts = getBeforeYouBookInfo(record, alertMessages) ?? {};

    // Without alerts the user goes straight to the passengers. Otherwise the alerts screen comes
    // first and receives the same trip, with the alerts and an event name added.
    if (Object.keys(alerts).length === 0) navigation.navigate(SCREEN_PASSENGER_DETAILS, trip);
    else
      navigation.navigate(SCREEN_BEFORE_YOU_BOOK_INFO, {
        ...trip,
        alerts,
        eventName: EVENT_CONTINUE_TO_BOOK.name,
      });
    // Recorded on both ways, after the navigation call.
    recordEvent(EVENT_PROCEED_TO_BOOK.name);
  };
}
