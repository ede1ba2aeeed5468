import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

import type { GameResult } from './GameResult';
import { sendPlay, type WinListener } from './outbox';

export type PlayedGame = Omit<GameResult, 'duration'> & { duration?: number };

/**
 * Reports a game that has ended, of the signed-in user unless it names another, and claims what it has won. Resolves
 * after the first try, whatever came of it.
 */
export function sendGameResult(game: PlayedGame, reward?: GameReward, onWin?: WinListener): Promise<void> {
  const { userId, name: userName } = rootStore.userStore.userDisplayDetails;
  const duration = game.endTime - game.startTime;
  return sendPlay({ result: { userId, userName, duration, ...game }, reward }, onWin);
}
