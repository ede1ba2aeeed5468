import type { GameReward } from '#/stores/records/Game';

export const COUPON_REWARD = 'COUPON';
export const LOYALTY_COINS_REWARD = 'LOYALTY_POINT';
export const LUCKY_DRAW_REWARD = 'LUCKY_DRAW';

/** The type as it was typed into the configuration may be in any case. */
export const rewardKind = (reward: GameReward | undefined) => reward?.type?.toUpperCase();

/** In rupees or coins. 0 when the configuration doesn't say. */
export function amountOf(reward: GameReward | undefined): number {
  const coupon = rewardKind(reward) === COUPON_REWARD ? reward?.couponDetails?.couponRedemption : undefined;
  return coupon?.maxDiscount || coupon?.discountAmount || reward?.reward || 0;
}
