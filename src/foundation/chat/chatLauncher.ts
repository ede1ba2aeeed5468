import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import { showAlert } from '#/foundation/utils/showAlert';
import { buildSettings } from '#/platform/buildSettings';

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
      openChat(chatDetails.region);
    } catch (error) {
      logError(error, { type: 'Failed to launch chat screen', chatDetails });
    }
  });
}

/** Testers would keep the travel team busy: only a few devices let them through. */
function mayChat(): boolean {
  const { userStore, deviceDetailsStore } = storeRegistry;
  const { deviceId } = deviceDetailsStore.deviceDetails;
  return !userStore.isTesterUser || buildSettings.testerDeviceIds.includes(deviceId);
}
