import type { GameReward } from '#/stores/records/Game';

import { createCoupon, creditCoins } from './requests';
import { COUPON_REWARD, LOYALTY_COINS_REWARD, rewardKind } from './rewardKind';

/** An entry into a draw needs no request of its own: the game's result is the entry. */
export function payReward(reward: GameReward, onCoupon: (code: string) => void): void {
  const kind = rewardKind(reward);
  if (kind === COUPON_REWARD) createCoupon(reward, onCoupon);
  else if (kind === LOYALTY_COINS_REWARD) creditCoins(reward, reward.reward);
}
