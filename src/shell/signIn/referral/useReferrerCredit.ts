/*
 * Returns a function that credits the referrer through `useReferralReward` and then forgets the
 * stored referral.
 */
import { logError } from '#/foundation/logging/logError';

import { forgetReferral, type Referral } from './referral';
import { useReferralReward } from './useReferralReward';

/** Rewards whoever brought a new user here, once. */
export function useReferrerCredit() {
  const [, credit] = useReferralReward();

  return (referral: Referral | null, newUserName: string) => {
    const userId = referral?.referrerUserId;
    // A refused credit completes with false and, like a failed request, leaves the referral
    // stored.
    if (userId) credit({ userId }, newUserName).then((isDone) => isDone && forgetReferral(), logError);
  };
}
