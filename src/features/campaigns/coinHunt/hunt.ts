import { StackActions } from '@react-navigation/native';

import { sendGameResult } from '#/features/shared/games/sendGameResult';
import { SCREEN_DIWALI_CAMPAIGN_LEADERBOARD, SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigateTo, navigationDispatcher } from '#/foundation/navigation/navigationService';
import { wait } from '#/foundation/utils/wait';
import type { GameConfig } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

import { sendScoreMessage } from './requests';

const HOUR_MS = 3_600_000;
/** How long the leaderboard waits for the new score. */
const PATIENCE_MS = 3000;

/** A hunt opens an hour before its start and closes an hour after its end. A missing date counts as now. */
export function isHuntOpen(
  { gameStartDate, gameEndDate }: Partial<GameConfig> = {},
  now = Date.now(),
): boolean {
  const hoursUntil = (date?: number) => Math.trunc((new Date(date ?? now).getTime() - now) / HOUR_MS);
  return hoursUntil(gameStartDate) <= 0 && hoursUntil(gameEndDate) >= 0;
}

/** Every hunt begins without coins, on the explore home. */
export function startHunt(gameId: string): void {
  const { gamesStore } = rootStore;
  navigateTo(SCREEN_EXPLORE_TAB);
  gamesStore.resetFindAndClickGameValues();
  gamesStore.setFindAndClickGameStarted(true, gameId);
}

export async function endHunt(): Promise<void> {
  const { gamesStore, userStore } = rootStore;
  const {
    findAndClickGameStarted: isRunning,
    findAndClickGameId: gameId,
    findAndClickStartTime: startTime,
  } = gamesStore;
  if (!isRunning) return;
  const {
    gameDurationInMilliSec: duration,
    gameStartDate,
    gameEndDate,
    referralGame,
  } = gamesStore.games[gameId] ?? {};
  const { mobileNumber } = userStore.userDisplayDetails;
  const score = gamesStore.findAndClickCountDetails.length;
  gamesStore.setFindAndClickGameStarted(false);

  const sent = sendGameResult({
    gameId,
    gameType: 'FIND_COIN',
    title: 'Find coin',
    startTime,
    endTime: Date.now(),
    duration,
    score,
    gameStartDate,
    gameEndDate,
    referralGame,
  });
  if (mobileNumber) sendScoreMessage(mobileNumber, gameId, score).catch(logError);
  await Promise.race([sent, wait(PATIENCE_MS)]);
  // A leaderboard that is open further down would not know the new score.
  navigationDispatcher(StackActions.push(SCREEN_DIWALI_CAMPAIGN_LEADERBOARD, { gameId }));
}
