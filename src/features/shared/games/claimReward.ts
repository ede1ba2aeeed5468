import { loyaltyCreditPath } from '#/features/shared/coins/loyaltyCreditPath';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { sendOrKeep } from '#/features/shared/games/outbox';
import { CONSTANT_createCoupon } from '#/foundation/constants/endpoints';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

/** `onCreated` receives the code whenever the back end has made it, and is not called otherwise. */
export function createCoupon({ couponDetails }: GameReward, onCreated: (code: string) => void): void {
  const { validDuration = 0, couponRedemption, ...overrides } = couponDetails ?? {};
  const validFrom = Date.now();
  const body = {
    locale: 'in',
    numberOfCoupons: 1,
    couponCodePrefix: 'QUIZ',
    length: 8,
    validFrom,
    validTo: validFrom + validDuration,
    maxRedemptions: 1,
    active: true,
    mobileOnly: true,
    ...overrides,
    itineraryCouponRule: {
      userId: rootStore.userStore.userDisplayDetails.userId,
      couponRedemption: { ...couponRedemption },
    },
  };
  void sendOrKeep({ path: CONSTANT_createCoupon, method: 'POST', body }, ({ status, data }) => {
    if (status === 'SUCCESS' && Array.isArray(data) && typeof data[0] === 'string') onCreated(data[0]);
  });
}

export function creditCoins({ isDomesticReward }: GameReward, coins: number): void {
  const { userId = '', name = '' } = rootStore.userStore.userDisplayDetails;
  const credit = {
    userId,
    reason: 'quiz points',
    ...(isDomesticReward ? { domesticPoints: coins } : { internationalPoints: coins }),
  };
  const request = { path: loyaltyCreditPath(credit, name), method: 'PUT', body: credit } as const;
  void sendOrKeep(request, () => void refreshUserAndCoins());
}
