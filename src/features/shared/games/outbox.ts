import { reaction } from 'mobx';

import { isTimeout } from '#/foundation/api/createClient';
import { logError } from '#/foundation/logging/logError';
import { showAlert } from '#/foundation/utils/showAlert';
import { watchConnectivity } from '#/platform/device/connectivity';
import { createUuid } from '#/platform/device/createUuid';
import { readItem, writeItem } from '#/platform/storage/storage';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

import { claimReward } from './claimReward';
import type { GameResult } from './GameResult';
import { lostWin } from './lostWin';
import { hasResult, submitResult } from './requests';

const STORAGE_ITEM = 'playedGames';

/** A phone may call itself connected all through a dead spot, so waiting for the network is not enough. */
const RETRY_INTERVAL = 15_000;
/** The back end may be down for a moment. */
const MOST_REFUSALS = 4;

interface Play {
  result: GameResult;
  /** What the player has been told that they won. */
  reward?: GameReward;
}

/** Stays on the phone for good, because a game is played once. */
interface KeptPlay {
  id: string;
  gameId: string;
  /** The back end goes by who is signed in, so a play waits for its own user. */
  userId?: string;
  /** Missing once the back end has the result. */
  unsent?: Play;
}

/**
 * Receives a coupon's code, an empty text for any other win, or undefined when the win is lost. Returns whether the
 * player gets to see it.
 */
export type WinListener = (coupon: string | undefined) => boolean;

const listeners = new Map<string, WinListener>();
const underWay = new Set<string>();
const refusals = new Map<string, number>();
let lastEdit: Promise<unknown> = Promise.resolve();

const currentUserId = () => rootStore.userStore.userDisplayDetails.userId;

/** Sends a play's result and then claims its reward, now or later. Resolves after the first try and never rejects. */
export async function sendPlay(play: Play, onWin?: WinListener): Promise<void> {
  const { gameId, userId } = play.result;
  const kept = { id: createUuid(), gameId, userId, unsent: play };
  if (play.reward && onWin) listeners.set(kept.id, onWin);
  await editPlays((plays) => [...plays, kept]);
  await deliver(kept, { isRetry: false });
}

/** Whether the user has ended this game on this phone, even if the back end doesn't know. */
export async function hasPlayedHere(userId: string, gameId: string): Promise<boolean> {
  await lastEdit;
  return (await readPlays()).some((play) => play.userId === userId && play.gameId === gameId);
}

/** Sends what was kept, now and whenever it may succeed, until the returned function is called. */
export function watchOutbox(): () => void {
  const stopNetwork = watchConnectivity((isConnected) => isConnected && void deliverAll());
  const stopUser = reaction(currentUserId, deliverAll, { fireImmediately: true });
  const timer = setInterval(() => void deliverAll(), RETRY_INTERVAL);
  return () => {
    stopNetwork();
    stopUser();
    clearInterval(timer);
  };
}

async function deliverAll(): Promise<void> {
  const plays = await readPlays();
  await Promise.all(plays.map((play) => deliver(play, { isRetry: true })));
}

async function deliver({ id, userId, unsent }: KeptPlay, { isRetry }: { isRetry: boolean }): Promise<void> {
  if (!unsent || underWay.has(id) || userId !== currentUserId()) return;
  underWay.add(id);
  const answer = await sendResult(id, unsent.result, isRetry);
  // A reward can't be claimed safely a second time: a lost answer looks like a lost request. So it is claimed just
  // after the back end has answered, and by whoever takes it from the phone.
  if (answer !== 'none' && (await takeUnsent(id)) && unsent.reward) {
    tellWinner(id, answer === 'accepted' ? await tryClaiming(unsent.reward, unsent.result) : undefined);
  }
  underWay.delete(id);
}

async function tryClaiming(reward: GameReward, result: GameResult): Promise<string | undefined> {
  try {
    return await claimReward(reward, result);
  } catch (error) {
    logError(error);
    return undefined;
  }
}

type Answer = 'accepted' | 'refused' | 'none';

async function sendResult(id: string, result: GameResult, isRetry: boolean): Promise<Answer> {
  let isConnected = true;
  const options = { onNoConnection: () => (isConnected = false) };
  try {
    // The answer to an earlier try may have been lost. Only a hunt can be played again.
    const mayHaveArrived = isRetry && result.gameType !== 'FIND_COIN';
    if (mayHaveArrived && (await hasResult(result, options))) return 'accepted';
    await submitResult(result, options);
    return 'accepted';
  } catch (error) {
    if (!isConnected || isTimeout(error)) return 'none';
    logError(error);
    const count = (refusals.get(id) ?? 0) + 1;
    refusals.set(id, count);
    return count < MOST_REFUSALS ? 'none' : 'refused';
  }
}

function tellWinner(id: string, coupon: string | undefined): void {
  const isSeen = listeners.get(id)?.(coupon);
  listeners.delete(id);
  if (coupon === undefined && !isSeen) showAlert(lostWin.title, lostWin.subText);
}

/** Leaves only the mark that the game was played. Returns false when that had been done before. */
async function takeUnsent(id: string): Promise<boolean> {
  const before = await editPlays((plays) =>
    plays.map((play) => (play.id === id ? { ...play, unsent: undefined } : play)),
  );
  const kept = before.find((play) => play.id === id);
  return !kept || kept.unsent !== undefined;
}

async function readPlays(): Promise<readonly KeptPlay[]> {
  try {
    return JSON.parse((await readItem(STORAGE_ITEM)) ?? '[]') as KeptPlay[];
  } catch (error) {
    logError(error);
    return [];
  }
}

/** Edits run one after the other. Resolves to what was kept before. */
function editPlays(edit: (plays: readonly KeptPlay[]) => KeptPlay[]): Promise<readonly KeptPlay[]> {
  const edited = lastEdit.then(async () => {
    const before = await readPlays();
    await writeItem(STORAGE_ITEM, JSON.stringify(edit(before))).catch(logError);
    return before;
  });
  lastEdit = edited;
  return edited;
}
