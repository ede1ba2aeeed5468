import { reaction } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { createQueue } from '#/foundation/utils/createQueue';
import { watchConnectivity } from '#/platform/device/connectivity';
import { readItem, writeItem } from '#/platform/storage/storage';
import { hasPlayedGame } from '#/stores/hasPlayedGame';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';

import { claimReward } from './claimReward';
import type { GameResult } from './GameResult';
import { submitResult } from './requests';
import { tellWinner } from './tellWinner';

const STORAGE_ITEM = 'playedGames';

/** A phone may call itself connected all through a dead spot, so waiting for the network is not enough. */
const RETRY_INTERVAL = 15_000;

/** The hunt for coins and the planning game. */
const REPEATABLE: readonly GameResult['gameType'][] = ['FIND_COIN', 'Itinerary'];

export interface Play {
  result: GameResult;
  /** What the player has won. */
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
  /** The back end may have the result, although it hasn't said so. */
  isTried?: boolean;
  /** Its reward is being claimed. Still there after a restart, it tells that nobody heard what became of it. */
  claiming?: GameReward;
}

/**
 * Receives a coupon's code, an empty text for any other win, or undefined when the win is lost. Returns whether the
 * player gets to see it.
 */
export type WinListener = (coupon: string | undefined) => boolean;

const listeners = new Map<string, WinListener>();
/** Plays whose end the player has yet to see. */
const running = new Set<string>();
const underWay = new Set<string>();
/** For whatever reads or changes the kept plays. */
const inTurn = createQueue();

const currentUserId = () => rootStore.userStore.userDisplayDetails.userId;

/**
 * Keeps a play that still runs as it would end now. It is sent with `sendPlay`, or at the next start when the app is
 * ended before: nobody gets a second try that way.
 */
export async function keepPlay(id: string, play: Play): Promise<void> {
  running.add(id);
  await savePlay(id, play);
}

/** Sends a play's result and then claims its reward, now or later. Resolves after the first try and never rejects. */
export async function sendPlay(id: string, play: Play, onWin?: WinListener): Promise<void> {
  if (play.reward && onWin) listeners.set(id, onWin);
  const kept = await savePlay(id, play);
  running.delete(id);
  await deliver(kept);
}

/** Whether the user has ended this game on this phone, even if the back end doesn't know. */
export async function hasPlayedHere(userId: string, gameId: string): Promise<boolean> {
  const plays = await inTurn(readPlays);
  return plays.some((play) => play.userId === userId && play.gameId === gameId);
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
  await Promise.all((await inTurn(readPlays)).map(deliver));
}

async function deliver(play: KeptPlay): Promise<void> {
  const { id, userId, unsent, claiming } = play;
  if (running.has(id) || underWay.has(id) || userId !== currentUserId()) return;
  underWay.add(id);
  try {
    if (unsent) await sendAndClaim(play, unsent);
    else if (claiming) await endClaim(id, claiming, undefined);
  } catch (error) {
    logError(error);
  }
  underWay.delete(id);
}

/**
 * A reward can't be claimed safely a second time: a lost answer looks like a lost request. So it is claimed just after
 * the back end has answered, and once the phone no longer holds the play.
 */
async function sendAndClaim(play: KeptPlay, { result, reward }: Play): Promise<void> {
  const answer = await sendResult(play, result, reward);
  // Whoever has signed in since must not get it.
  if (answer === 'none' || play.userId !== currentUserId()) return;
  const before = await changePlay(play.id, ({ unsent, ...rest }) =>
    unsent ? { ...rest, claiming: reward } : rest,
  );
  if (!reward || (before && !before.unsent)) return;
  await endClaim(play.id, reward, answer === 'accepted' ? await tryClaiming(reward, result) : undefined);
}

async function tryClaiming(reward: GameReward, result: GameResult): Promise<string | undefined> {
  try {
    return await claimReward(reward, result);
  } catch (error) {
    logError(error);
    return undefined;
  }
}

async function endClaim(id: string, reward: GameReward, coupon: string | undefined): Promise<void> {
  if (!listeners.get(id)?.(coupon)) tellWinner(reward, coupon);
  listeners.delete(id);
  await changePlay(id, (play) => ({ ...play, claiming: undefined }));
}

type Answer = 'accepted' | 'refused' | 'none';

async function sendResult(
  { id, userId, isTried }: KeptPlay,
  result: GameResult,
  reward: GameReward | undefined,
): Promise<Answer> {
  try {
    // Of a game that is played once, the back end has this play's result, when the answer to an earlier try was lost,
    // or that of a play on another phone.
    const mayBeKnown = !REPEATABLE.includes(result.gameType) && (isTried || reward);
    if (mayBeKnown && (await hasPlayedGame(result))) return isTried ? 'accepted' : 'refused';
    if (userId !== currentUserId()) return 'none';
    await changePlay(id, (play) => ({ ...play, isTried: true }));
    const { status } = await submitResult(result);
    if (status === 'SUCCESS') return 'accepted';
    // After an expiry the same user may sign in again.
    return status === 'EXPIRED' ? 'none' : 'refused';
  } catch {
    // The client has logged it.
    return 'none';
  }
}

async function savePlay(id: string, unsent: Play): Promise<KeptPlay> {
  const { gameId, userId } = unsent.result;
  const kept = { id, gameId, userId, unsent };
  await inTurn(async () => {
    // Fails when the storage can't be read, since nothing may be written over what it holds.
    const others = parsePlays(await readItem(STORAGE_ITEM)).filter((play) => play.id !== id);
    await writePlays([...others, kept]);
  }).catch(logError);
  return kept;
}

/** Resolves to the play as it was before, if the phone holds it. */
function changePlay(id: string, change: (play: KeptPlay) => KeptPlay): Promise<KeptPlay | undefined> {
  return inTurn(async () => {
    const plays = await readPlays();
    const before = plays.find((play) => play.id === id);
    if (before) await writePlays(plays.map((play) => (play === before ? change(play) : play)));
    return before;
  });
}

const writePlays = (plays: readonly KeptPlay[]) => writeItem(STORAGE_ITEM, JSON.stringify(plays));

const readPlays = async () => parsePlays(await readItem(STORAGE_ITEM).catch(logError));

function parsePlays(text: string | null | void): readonly KeptPlay[] {
  try {
    return JSON.parse(text ?? '[]') as KeptPlay[];
  } catch (error) {
    logError(error);
    return [];
  }
}
