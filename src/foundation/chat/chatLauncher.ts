import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import { showAlert } from '#/foundation/utils/showAlert';
import type { ChatUserDetails } from '#/stores/records/Chat';
import { buildSettings } from '#/platform/buildSettings';

import { describeTraveller } from './describeTraveller';
import { openChat } from './liveChat';

/** What every chat button does. Guests may chat too. */
export function chatLauncher(): void {
  void withStoredToken(() => {
    const { chatDetails } = storeRegistry.chatDetailsStore;
    try {
      if (!mayChat()) {
        showAlert('Not authorised to start a chat ');
        return;
      }
      storeRegistry.appState.clearChatNotification();
      void describeTrip().catch(logError);
      openChat(chatDetails.region);
    } catch (error) {
      logError(error, { type: 'Failed to launch chat screen', chatDetails });
    }
  });
}

/** The chat may have been introduced to the traveller under another trip. */
async function describeTrip(): Promise<void> {
  const { chatDetailsStore, itineraries } = storeRegistry;
  if (!itineraries.selectedItineraryId) return;
  const { chatDetails } = chatDetailsStore;
  const details = isLoaded(chatDetails) ? chatDetails : await chatDetailsStore.getUserDetails();
  if (details) describeTraveller(details);
}

const isLoaded = (details: Partial<ChatUserDetails>): details is ChatUserDetails => Boolean(details.ploveId);

/** Testers would keep the travel team busy: only a few devices let them through. */
function mayChat(): boolean {
  const { userStore, deviceDetailsStore } = storeRegistry;
  const { deviceId } = deviceDetailsStore.deviceDetails;
  return !userStore.isTesterUser || buildSettings.testerDeviceIds.includes(deviceId);
}
