import { CONSTANT_submitQuiz } from '#/foundation/constants/endpoints';
import { rootStore } from '#/stores/rootStore';

import type { GameResult } from './GameResult';
import { readOutbox, sendOrKeep } from './outbox';

export type PlayedGame = Omit<GameResult, 'userId' | 'userName' | 'duration'> & { duration?: number };

/** Reports a game of the signed-in user. Resolves after the first try, whatever came of it. */
export function sendGameResult(game: PlayedGame): Promise<void> {
  const { userId, name } = rootStore.userStore.userDisplayDetails;
  const result: GameResult = { userId, userName: name, duration: game.endTime - game.startTime, ...game };
  return sendOrKeep({ path: CONSTANT_submitQuiz, method: 'POST', body: result });
}

/** Whether the user has played this game although the back end doesn't know yet. */
export async function hasUnsentResult(gameId: string): Promise<boolean> {
  const unsent = await readOutbox();
  return unsent.some(
    ({ path, body }) => path === CONSTANT_submitQuiz && 'gameId' in body && body.gameId === gameId,
  );
}
