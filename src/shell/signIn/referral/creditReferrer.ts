/*
 * Credits coins to the referrer of a new user and forgets the stored referral after that.
 */
import { creditCoins } from '#/features/shared/coins/creditCoins';
import { logError } from '#/foundation/logging/logError';

import { forgetReferral, type Referral } from './referral';

/** Rewards whoever brought a new user here, once. */
export function creditReferrer(referral: Referral | null, newUserName: string): void {
  // Without a referrer's id nothing happens. If the credit fails, the referral stays on the
  // device.
  const userId = referral?.referrerUserId;
  if (userId) creditCoins({ userId }, newUserName).then(forgetReferral).catch(logError);
}
