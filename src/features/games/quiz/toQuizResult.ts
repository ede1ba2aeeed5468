import type { Play } from '#/features/games/GameProps';
import {
  COUPON_REWARD,
  LOYALTY_COINS_REWARD,
  LUCKY_DRAW_REWARD,
  rewardKind,
} from '#/features/games/rewardKind';
import { scoreQuiz, toQuizResponse, type QuizAnswers } from '#/features/shared/games/quizAnswers';
import type { PlayedGame } from '#/features/shared/games/sendGameResult';
import type { GameConfig, GameReward } from '#/stores/records/Game';

export type QuizSettings = NonNullable<GameConfig['quiz']>;

/** The answers given so far, as of now. */
export function toQuizResult(
  { gameId, startTime }: Play,
  quiz: QuizSettings,
  answers: QuizAnswers,
): PlayedGame {
  const { title, questions, finalScore, rewardsDetails: reward, gameEndDate } = quiz;
  const score = scoreQuiz(questions, answers);
  return {
    gameId,
    gameType: rewardKind(reward) === LUCKY_DRAW_REWARD ? 'LUCKY_DRAW' : 'QUIZ',
    title,
    startTime,
    endTime: Date.now(),
    score,
    response: toQuizResponse(questions, answers),
    rewardType: reward?.type,
    reward: { value: score >= finalScore ? valueOf(reward) : 0, description: reward?.type },
    gameEndDate,
  };
}

function valueOf(reward: GameReward): number {
  const kind = rewardKind(reward);
  if (kind === COUPON_REWARD) return reward.couponDetails?.couponRedemption?.discountAmount ?? 0;
  return kind === LOYALTY_COINS_REWARD ? reward.value : 0;
}
