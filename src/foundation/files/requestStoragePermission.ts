/*
 * Asks for the storage permission and reports the outcome through callbacks. After a refusal an
 * alert offers the choice, and the promise completes without waiting for the answer.
 */
import { CONSTANT_permissionsInfoText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { OpenAppSettings } from '#/foundation/utils/OpenAppSettings';
import { showAlert } from '#/foundation/utils/showAlert';
import { askForStoragePermission } from '#/platform/files/storagePermission';

export async function requestStoragePermission(
  onGranted: () => void,
  onDenied: () => void,
  onSettings: () => void,
  message = CONSTANT_permissionsInfoText.writeFile,
  title = '',
): Promise<void> {
  if (await isGranted()) {
    onGranted();
    return;
  }
  showAlert(title || 'Unable to create file in your device', message, [
    {
      text: 'Open Settings',
      style: 'cancel',
      onPress() {
        // The caller hears of this choice before the settings open; onDenied isn't called.
        onSettings();
        OpenAppSettings.open();
      },
    },
    { text: 'Cancel', onPress: () => onDenied() },
  ]);
}

async function isGranted(): Promise<boolean> {
  try {
    return await askForStoragePermission();
  } catch (error) {
    // A failed request counts as a refusal, so the alert still appears.
    logError(error);
    return false;
  }
}
