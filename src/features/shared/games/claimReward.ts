import { creditCoins } from '#/features/shared/coins/creditCoins';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import type { GameReward } from '#/stores/records/Game';

import type { GameResult } from './GameResult';
import { createCoupon } from './requests';
import { COUPON_REWARD, LOYALTY_COINS_REWARD, rewardKind } from './rewardKind';

type Player = Pick<GameResult, 'userId' | 'userName'>;

/**
 * Has the back end give the player what was won. Resolves to a coupon's code, or to an empty text, and rejects when the
 * reward can't be counted on. A draw has nothing to claim: the game's result is the entry.
 */
export async function claimReward(reward: GameReward, player: Player): Promise<string> {
  const kind = rewardKind(reward);
  if (kind === COUPON_REWARD) return createCoupon(reward, player.userId);
  if (kind === LOYALTY_COINS_REWARD && reward.reward) await creditWonCoins(reward, player);
  return '';
}

async function creditWonCoins(
  { isDomesticReward, reward: coins }: GameReward,
  player: Player,
): Promise<void> {
  const credit = {
    userId: player.userId ?? '',
    reason: 'quiz points',
    ...(isDomesticReward ? { domesticPoints: coins } : { internationalPoints: coins }),
  };
  await creditCoins(credit, player.userName ?? '');
  void refreshUserAndCoins();
}
