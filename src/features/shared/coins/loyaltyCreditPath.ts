import { encodeSegment } from '#/foundation/constants/buildPath';
import { CONSTANT_LOYALTY_CREDITS_UPDATE } from '#/foundation/constants/endpoints';

export interface LoyaltyCredit {
  userId: string;
  internationalPoints?: number;
  domesticPoints?: number;
  reason?: string;
}

/** The path for the PUT request that credits coins. Its body is the credit. */
export function loyaltyCreditPath(credit: LoyaltyCredit, customerName: string): string {
  return CONSTANT_LOYALTY_CREDITS_UPDATE({
    ...credit,
    userId: encodeSegment(credit.userId),
    customerName: encodeURIComponent(customerName),
    reason: encodeURIComponent(credit.reason ?? ''),
  });
}
