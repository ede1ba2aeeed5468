import { envConfig } from '#/foundation/config/envConfig';
import { withQuery } from '#/foundation/constants/buildPath';
import { generateFirebaseDynamicLink } from '#/foundation/links/dynamicLinks';
import { share } from '#/foundation/links/share';
import { rootStore } from '#/stores/rootStore';

/** Shares a campaign's invitation around the user's referral link. */
export async function shareReferral(
  toMessage: (link: string) => string,
  moreQuery: Record<string, string> = {},
) {
  const { referralCode, numberOfReferrals } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const { userId } = rootStore.userStore.userDisplayDetails;
  const longLink = withQuery(`${envConfig.appHost}/`, {
    referralCode,
    numberOfReferrals,
    userId,
    ...moreQuery,
  });
  await share({ message: toMessage(await generateFirebaseDynamicLink({ link: longLink })) });
}
