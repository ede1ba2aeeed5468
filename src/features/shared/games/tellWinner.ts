import { showAlert } from '#/foundation/utils/showAlert';
import type { GameReward } from '#/stores/records/Game';

import { lostWin } from './lostWin';
import { LOYALTY_COINS_REWARD, rewardKind } from './rewardKind';

/** For a win whose game is no longer on the screen. Without a `coupon`, not even an empty one, the win is lost. */
export function tellWinner(reward: GameReward, coupon: string | undefined): void {
  if (coupon === undefined) showAlert(lostWin.title, lostWin.subText);
  else if (coupon)
    showAlert('You have won!', `Your coupon is ${coupon}. You’ll find it again when you book.`);
  else if (rewardKind(reward) === LOYALTY_COINS_REWARD) {
    showAlert('You have won!', `You have got ${reward.reward} QLM Coins.`);
  }
}
