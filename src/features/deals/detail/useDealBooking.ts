/*
 * Holds the state of one booking attempt: the picked date, the confirmed record and the id of the
 * user's copy. checkDate starts an attempt and goes to recost, directly or after the sign-in;
 * recost stores the result and opens the review. The review can report a later recosting, which
 * replaces or clears the confirmed record. The returned proceed exists only while a confirmed
 * record does.
 */
import { useRef, useState } from 'react';

import type { DealRecord } from '#/features/deals/dealErrorConfig';
import type { TripData } from '#/features/deals/routes';
import { useDealCheck } from '#/features/deals/useDealCheck';
import { toRequestedConfig } from '#/features/shared/hotels/booking/StayConfig';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_itineraryCostedEvent } from '#/foundation/constants/analyticsEvents';
import {
  SCREEN_APP_LOGIN,
  SCREEN_DEAL_DETAIL,
  SCREEN_STAY_HOTEL_REVIEW,
} from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { useIsMounted } from '#/platform/react/useIsMounted';
import type { RecostRequest } from '#/stores/records/Costing';
import type { CampaignPackage } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';

import { getFirstCheckInDate } from './dealFit';

/** Leads from a deal and a date to the review, by way of the sign-in, the costing and the live price. */
export function useDealBooking(
  navigation: Navigation,
  { campaignItineraryId, campaignItinerary: deal }: CampaignPackage,
  tripData?: TripData,
) {
  const { check, ...checked } = useDealCheck(deal);
  const [pickedDate, setPickedDate] = useState<string>();
  /**
   * The user's copy of the deal with its live price. Unset while the back end may hold another price or date.
   */
  const [confirmed, setConfirmed] = useState<DealRecord>();
  // A ref, so that the next request reads the new id at once, even from a callback made in an
  // earlier render.
  const copyId = useRef('');
  const isMounted = useIsMounted();

  const { nights, dealInfo } = deal.itinerary;
  const dealRooms = deal.costingConfiguration?.hotelGuestRoomConfigurations ?? [];
  // The user's pick comes first, then the searched date, then the deal's own. If today is the 10th
  // and the 11th and 13th are available, the last of these gives the 13th, as it looks for dates
  // after tomorrow.
  const checkInDate = pickedDate || tripData?.checkInDate || getFirstCheckInDate(dealInfo?.availableDates);

  const toRequest = (departureDate: string): RecostRequest => ({
    costingConfig: {
      ...toRequestedConfig({ departureDate, nights, hotelGuestRoomConfigurations: dealRooms }),
      tripType: 'FAMILY',
    },
    flightsBookedByUserAlready: false,
    itineraryId: copyId.current,
    costingType: 'RECOST',
    name: '',
    leadSource: { deviceType: 'Android OS', prodType: 'deals', utm_source: 'android', utm_medium: 'app' },
  });

  function openReview(itineraryDetail: DealRecord, date: string) {
    // The costing takes time, and the user may have left the screen meanwhile; the review must not
    // open over another one.
    if (!isMounted() || !navigation.isFocused()) return;
    // Pushed, because the review of another deal may be open further down.
    navigation.push(SCREEN_STAY_HOTEL_REVIEW, {
      itineraryDetail,
      hotelSearchRequest: {
        passengerConfiguration: { hotelGuestRoomConfiguration: dealRooms },
        ...tripData,
        checkInDate: date,
      },
      displayCurrency: 'INR',
      isDeal: true,
      costCampaignItineraryRequest: toRequest(date),
      // Without a result the confirmed price is dropped, so the button must check again before it
      // can proceed. The picked date stays.
      onRecost(result) {
        setConfirmed(result?.record);
        if (result) setPickedDate(result.checkInDate);
      },
    });
  }

  // Expects checkDate to have cleared the confirmed record, so a check that yields no record
  // leaves nothing to proceed with.
  async function recost(date: string) {
    void rootStore.userStore.getUserDisplayDetails();
    const request = toRequest(date);
    const onCosted = () => recordEvent(CONSTANT_itineraryCostedEvent.event);
    const record = await check({ campaignItineraryId, request, onCosted });
    // Done before the early return, so that an id placed in the request is kept even when no
    // record comes back. An empty id doesn't erase the earlier one.
    copyId.current = request.itineraryId || copyId.current;
    if (!record) return;
    setConfirmed(record);
    // After a sign-in this screen may not be in front yet, and openReview does nothing unless it
    // is.
    await untilFocused(navigation);
    openReview(record, date);
  }

  async function checkDate(date: string) {
    setPickedDate(date);
    // Cleared before the first wait, so that the old price can't be used for the new date.
    setConfirmed(undefined);
    if (await isLoggedIn()) return recost(date);
    navigation.navigate(SCREEN_APP_LOGIN, {
      passThrough: {
        screenName: SCREEN_DEAL_DETAIL,
        // Calls recost, not checkDate, because the date is already set and the sign-in has just
        // been passed.
        callback: () => void recost(date),
        params: { goToPrevScreen: true },
      },
    });
  }

  return {
    ...checked,
    record: confirmed ?? deal,
    dealRooms,
    checkInDate,
    checkDate,
    /** Opens the review. Undefined while there is no live price. */
    proceed: confirmed && (() => openReview(confirmed, checkInDate)),
  };
}
