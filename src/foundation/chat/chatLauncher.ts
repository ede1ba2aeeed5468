/*
 * Opens the chat screen for the selected trip's traveller. Inside the withStoredToken callback the
 * order is: check that this device may chat, clear the chat notification, describe the trip, then
 * open the chat on the topics in `chatDetails.region`. All of it is read from storeRegistry at the
 * moment of the press.
 */
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import { showAlert } from '#/foundation/utils/showAlert';
import { formatTripDay } from '#/foundation/utils/tripDays';
import { buildSettings } from '#/platform/buildSettings';

import { describeTraveller } from './describeTraveller';
import { openChat } from './liveChat';

/** What every chat button does. Guests may chat too. */
export function chatLauncher(): void {
  void withStoredToken(() => {
    // Read before the try so that the catch can log it as well.
    const { chatDetails } = storeRegistry.chatDetailsStore;
    try {
      if (!mayChat()) {
        showAlert('Not authorised to start a chat ');
        return;
      }
      storeRegistry.appState.clearChatNotification();
      describeTrip();
      openChat(chatDetails.region);
    } catch (error) {
      logError(error, { type: 'Failed to launch chat screen', chatDetails });
    }
  });
}

/** Another trip may have been selected since the chat was introduced to the traveller. */
function describeTrip(): void {
  const { chatDetailsStore, itineraries, userStore } = storeRegistry;
  const { selectedItineraryId, selectedItinerary, startEndDates } = itineraries;
  // With no trip selected the chat still opens, with whatever details it was given before.
  if (!selectedItineraryId) return;
  const { name = '', email = '', countryPhoneCode = '', mobileNumber = '' } = userStore.userDisplayDetails;
  // The spread comes last, so a key present in chatDetails replaces the value above it. The two
  // empty addresses stay only when chatDetails has none.
  describeTraveller({
    name,
    email,
    ccode: countryPhoneCode,
    mob_num: mobileNumber,
    ploveId: selectedItineraryId,
    d_date: formatTripDay(startEndDates.startDate, 'YYYY-MM-DD'),
    destination_region: selectedItinerary.itinerary?.regionCode ?? '',
    pelmar_url: '',
    product_url: '',
    ...chatDetailsStore.chatDetails,
  });
}

/** Testers would keep the travel team busy: only a few devices let them through. */
function mayChat(): boolean {
  // A tester on a listed device may chat, a tester on another device may not, and other users are
  // not checked against the list.
  const { userStore, deviceDetailsStore } = storeRegistry;
  const { deviceId } = deviceDetailsStore.deviceDetails;
  return !userStore.isTesterUser || buildSettings.testerDeviceIds.includes(deviceId);
}
