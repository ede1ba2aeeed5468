/*
 * Takes a press on the booking button through the login check and the e-mail check, then books the
 * rooms and opens the review.
 */
import { useState } from 'react';

import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { useSubmit } from '#/foundation/api/useSubmit';
import {
  SCREEN_APP_LOGIN,
  SCREEN_OTA_HOTEL,
  SCREEN_STAY_HOTEL_REVIEW,
} from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';

/**
 * Leads from the chosen rooms to the review, and asks for the sign-in and the e-mail address where these are
 * missing.
 */
export function useProceedToBook(navigation: Navigation, roomIdentifiers: readonly string[]) {
  const [, { bookRooms }] = useOTAHotelContext();
  const [needsEmail, setNeedsEmail] = useState(false);

  const [openReview] = useSubmit(async () => {
    // A rejection ends the callback here, so the review does not open for rooms that were not
    // booked.
    await bookRooms(roomIdentifiers);
    // The user may have gone to another screen during the booking, and the review should not open
    // on top of that.
    await untilFocused(navigation);
    navigation.navigate(SCREEN_STAY_HOTEL_REVIEW);
  });

  function resumeAfterLogin() {
    // The merge keeps the parameters with which the hotel's page was opened; without it the empty
    // object would replace them.
    navigation.navigate(SCREEN_OTA_HOTEL, {}, { merge: true });
    void openReview();
  }

  async function proceed() {
    if (!(await isLoggedIn())) {
      navigation.navigate(SCREEN_APP_LOGIN, {
        selectPreferredLanguage: true,
        passThrough: { callback: resumeAfterLogin },
      });
    } else if (!rootStore.userStore.userDisplayDetails.email) setNeedsEmail(true);
    else await openReview();
  }

  return { proceed, needsEmail, closeEmailSheet: () => setNeedsEmail(false) };
}
