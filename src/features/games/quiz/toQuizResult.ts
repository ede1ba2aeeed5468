/*
 * Turns a quiz and the answers given so far into the result that is kept or reported. It reads the
 * clock on each call, so a kept result and a later report differ in their end time.
 */
import { scoreQuiz, toQuizResponse, type QuizAnswers } from '#/features/shared/games/quizAnswers';
import {
  COUPON_REWARD,
  LOYALTY_COINS_REWARD,
  LUCKY_DRAW_REWARD,
  rewardKind,
} from '#/features/shared/games/rewardKind';
import type { GameConfig, GameReward } from '#/stores/records/Game';

export type QuizSettings = NonNullable<GameConfig['quiz']>;

/** The result of a quiz that ends now, with the answers given so far. */
export function toQuizResult(quiz: QuizSettings, answers: QuizAnswers) {
  const { title, questions, finalScore, rewardsDetails: reward, gameEndDate } = quiz;
  // Compared with finalScore below: with a target of 5 and a prize of 500 coins, a score of 3
  // records the value 0 and a score of 5 records 500.
  const score = scoreQuiz(questions, answers);
  return {
    gameType: rewardKind(reward) === LUCKY_DRAW_REWARD ? 'LUCKY_DRAW' : 'QUIZ',
    title,
    endTime: Date.now(),
    score,
    response: toQuizResponse(questions, answers),
    rewardType: reward?.type,
    reward: { value: score >= finalScore ? valueOf(reward) : 0, description: reward?.type },
    gameEndDate,
  } as const;
}

/**
 * A lucky draw has no value of its own and gives 0, as does a coupon without redemption details.
 */
function valueOf(reward: GameReward): number {
  const kind = rewardKind(reward);
  if (kind === COUPON_REWARD) return reward.couponDetails?.couponRedemption?.discountAmount ?? 0;
  return kind === LOYALTY_COINS_REWARD ? reward.value : 0;
}
