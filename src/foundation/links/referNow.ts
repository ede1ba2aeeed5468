import { envConfig } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_referralText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

import { generateFirebaseDynamicLink } from './dynamicLinks';
import { share } from './share';

/** Shares the user's referral link. Who isn't logged in is asked to do so first. */
export async function referNow(): Promise<void> {
  const { appOverlayStore, loyaltyCoinsStore, userStore } = storeRegistry;
  try {
    if (!(await isLoggedIn())) {
      appOverlayStore.onLoginIndentModalOpen();
      return;
    }
    const { referralCode, numberOfReferrals } = loyaltyCoinsStore.loyaltyCoins;
    const { mobileNumber, userId } = userStore.userDisplayDetails;
    const longLink = withQuery(`${envConfig.appHost}/`, {
      referralCode,
      mobileNumber,
      numberOfReferrals,
      userId,
    });
    const link = await generateFirebaseDynamicLink({ link: longLink });
    await share({ message: CONSTANT_referralText(referralCode, link) });
  } catch (error) {
    logError(error);
  }
}
