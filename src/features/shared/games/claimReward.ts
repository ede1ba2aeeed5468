import { loyaltyCreditPath } from '#/features/shared/coins/loyaltyCreditPath';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { CONSTANT_createCoupon } from '#/foundation/constants/endpoints';
import type { GameReward } from '#/stores/records/Game';

import type { GameResult } from './GameResult';
import { COUPON_REWARD, LOYALTY_COINS_REWARD, rewardKind } from './rewardKind';

type Player = Pick<GameResult, 'userId' | 'userName'>;

/**
 * Has the back end give the player what was won. Resolves to a coupon's code, or to an empty text, and rejects when the
 * reward can't be counted on. A draw has nothing to claim: the game's result is the entry.
 */
export async function claimReward(reward: GameReward, player: Player): Promise<string> {
  const kind = rewardKind(reward);
  if (kind === COUPON_REWARD) return createCoupon(reward, player);
  if (kind === LOYALTY_COINS_REWARD && reward.reward) await creditCoins(reward, player);
  return '';
}

async function createCoupon({ couponDetails }: GameReward, { userId }: Player): Promise<string> {
  const { validDuration = 0, couponRedemption, ...overrides } = couponDetails ?? {};
  const validFrom = Date.now();
  const { data } = await apiCall<string[]>(CONSTANT_createCoupon, {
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
    itineraryCouponRule: { userId, couponRedemption: { ...couponRedemption } },
  }).then(expectSuccess);
  const code = data?.[0];
  if (!code) throw new Error('The back end has made no coupon');
  return code;
}

async function creditCoins({ isDomesticReward, reward: coins }: GameReward, player: Player): Promise<void> {
  const credit = {
    userId: player.userId ?? '',
    reason: 'quiz points',
    ...(isDomesticReward ? { domesticPoints: coins } : { internationalPoints: coins }),
  };
  await apiCall(loyaltyCreditPath(credit, player.userName ?? ''), credit, 'PUT').then(expectSuccess);
  void refreshUserAndCoins();
}
