/*
 * Checks which figure a reward is worth: a coupon's cap, else its discount, else the plain
 * `reward`, else 0, while loyalty points ignore any coupon details that come with them.
 */
import type { GameReward } from '#/stores/records/Game';

import { amountOf } from './rewardKind';

const coupon = (discountAmount: number, maxDiscount: number) => ({
  couponDetails: { validDuration: 0, couponRedemption: { discountAmount, maxDiscount } },
});

test.each([
  [{ type: 'LOYALTY_POINT', reward: 50, ...coupon(500, 2000) }, 50],
  [{ type: 'COUPON', ...coupon(500, 2000) }, 2000],
  [{ type: 'COUPON', ...coupon(500, 0) }, 500],
  [{ type: 'COUPON', reward: 150 }, 150],
  [{ type: 'COUPON' }, 0],
  [undefined, 0],
])('%j is worth %d', (reward, amount) => {
  expect(amountOf(reward as GameReward | undefined)).toBe(amount);
});
