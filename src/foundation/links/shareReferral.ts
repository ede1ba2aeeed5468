import { showNetworkFailure } from '#/foundation/api/showNetworkFailure';
import { envConfig } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { generateFirebaseDynamicLink } from './dynamicLinks';
import { share } from './share';

/** Shares an invitation around the user's referral link. None goes out without their code: nobody would be credited. */
export async function shareReferral(
  toMessage: (link: string, referralCode: string) => string,
  moreQuery: Record<string, string | undefined> = {},
): Promise<void> {
  const { userStore, loyaltyCoinsStore } = storeRegistry;
  if (!userStore.userDisplayDetails.userId) await userStore.getUserDisplayDetailsShared();
  const { userId } = userStore.userDisplayDetails;
  if (userId && !loyaltyCoinsStore.loyaltyCoins.referralCode) await loyaltyCoinsStore.getLoyaltyCoins(userId);
  const { referralCode, numberOfReferrals } = loyaltyCoinsStore.loyaltyCoins;
  if (!referralCode) return showNetworkFailure();

  const link = withQuery(`${envConfig.appHost}/`, { referralCode, numberOfReferrals, userId, ...moreQuery });
  await share({ message: toMessage(await generateFirebaseDynamicLink({ link }), referralCode) });
}
