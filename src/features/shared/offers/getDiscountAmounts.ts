import { readRecords } from '#/foundation/utils/readRecords';
import type { Discounts } from '#/stores/records/Itinerary';

/** What a coupon and redeemed coins take off a price, under the names that the offers panel has for them. */
export function getDiscountAmounts(discounts: Discounts | undefined) {
  const costings = discounts?.costings;
  // The back end sends some amounts as text.
  const amountOf = (kind: 'COUPON' | 'LOYALTY') =>
    costings && Number(readRecords(costings).findLast(({ discount }) => discount === kind)?.cost ?? 0);
  return { couponAppliedAmount: amountOf('COUPON'), appliedLoyaltyCoins: amountOf('LOYALTY') };
}
