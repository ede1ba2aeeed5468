/*
 * Builds one coupon screen sample from fixed params, in which the coupon call rejects the code
 * MONSOON.
 */
import { screenSample } from '#/catalogue/screenSample';
import type { Samples } from '#/catalogue/stories';
import { ApplyCouponsScreen } from '#/features/booking/offers/ApplyCouponsScreen';

const ApplyCoupons = {
  itineraryId: 'sample',
  domestic: false,
  cost: 180_000,
  coinUsed: 800,
  applyCredit: async () => undefined,
  async applyCoupon({ coupon }: { coupon: string }) {
    // Thrown inside an async method, so the caller gets a rejected promise; other codes resolve
    // with undefined.
    if (coupon === 'MONSOON') throw new Error('This coupon is no longer valid');
  },
};

export const applyCouponsSamples: Samples = {
  'Refuses the code MONSOON': screenSample(
    { ApplyCoupons: { component: ApplyCouponsScreen } },
    { ApplyCoupons },
  ),
};
