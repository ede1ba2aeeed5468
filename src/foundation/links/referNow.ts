import { CONSTANT_referralText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

import { shareReferral } from './shareReferral';

/** Shares the user's referral link. Who isn't logged in is asked to do so first. */
export async function referNow(): Promise<void> {
  const { appOverlayStore, userStore } = storeRegistry;
  try {
    if (!(await isLoggedIn())) {
      appOverlayStore.onLoginIndentModalOpen();
      return;
    }
    const { mobileNumber } = userStore.userDisplayDetails;
    await shareReferral((link, referralCode) => CONSTANT_referralText(referralCode, link), { mobileNumber });
  } catch (error) {
    logError(error);
  }
}
