import { createUuid } from '#/platform/device/createUuid';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

import type { GameResult } from './GameResult';
import { keepPlay, sendPlay, type Play, type WinListener } from './outbox';

export type PlayedGame = Omit<GameResult, 'duration'> & { duration?: number };

interface SendOptions {
  /** What was won. */
  reward?: GameReward;
  onWin?: WinListener;
  /** As it was given to `keepGameResult`. */
  playId?: string;
}

/**
 * Reports a game that has ended, of the signed-in user unless it names another, and claims what it has won. Resolves
 * after the first try, whatever came of it.
 */
export const sendGameResult = (
  game: PlayedGame,
  { reward, onWin, playId = createUuid() }: SendOptions = {},
) => sendPlay(playId, toPlay(game, reward), onWin);

/** Keeps how a running game would end now, in case the app is ended before `sendGameResult`. */
export const keepGameResult = (playId: string, game: PlayedGame, reward?: GameReward) =>
  keepPlay(playId, toPlay(game, reward));

function toPlay(game: PlayedGame, reward?: GameReward): Play {
  const { userId, name: userName } = rootStore.userStore.userDisplayDetails;
  const duration = game.endTime - game.startTime;
  return { result: { userId, userName, duration, ...game }, reward };
}
