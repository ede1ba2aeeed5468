/*
 * Tests the outbox through `sendGameResult` and `watchOutbox` against a sandboxed back end, with a
 * fake clock. A test disturbs the network, the storage or the signed-in user, lets the outbox run,
 * and then checks the coins, the requests sent and the dialogs shown. The rule behind them is that
 * a win is paid at most once, and that a player whose win can't be confirmed is told.
 */
import { Storage } from 'expo-sqlite/kv-store';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { storedItems } from '#tests/device/keyValueStore';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

import { hasPlayedHere, watchOutbox } from './outbox';
import { keepGameResult, sendGameResult } from './sendGameResult';

/**
 * Kabir starts with 800 coins, so 1000 means that the reward of 200 was paid once, and 800 that it
 * was not.
 */
const gameId = 'wheel-of-winds';
const reward: GameReward = { type: 'LOYALTY_POINT', reward: 200, value: 200 };
/**
 * The user and the duration are left out. The request is expected to carry both, the duration
 * being 9000 - 1000 = 8000.
 */
const game = { gameId, gameType: 'SPIN', startTime: 1000, endTime: 9000, score: 500 } as const;
const play = () => sendGameResult(game, { reward });
/**
 * The reward isn't marked as domestic, so it goes to the international balance.
 */
const coins = () => sandbox.world.coins.accountOf(sandbox.world.people.kabir).international;
/** The path of the request that credits Kabir's coins. */
const CREDIT = 'user/rewards/:userId/app/loyalty';
/**
 * Only the next request fails. Later ones reach the sandbox again.
 */
const withoutNetwork = () =>
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));

/**
 * The token alone is not enough: the outbox compares a play's user with the loaded details.
 */
async function signIn(name: 'meera' | 'kabir') {
  await registerTokenV2(sandbox.world.people[name].token);
  await rootStore.userStore.getUserDisplayDetails();
}

/** Lets the outbox run for a minute. */
async function watchAWhile() {
  // Delivery is tried at once and then every 15 seconds, so a minute holds several tries.
  const stop = watchOutbox();
  await jest.advanceTimersByTimeAsync(60_000);
  stop();
}

// The outbox keeps its plays in storage, so that is emptied too. The clock is faked only after
// signing in.
beforeEach(async () => {
  updateStoreService(rootStore);
  sandbox.reset();
  storedItems.clear();
  shownDialogs.length = 0;
  await signIn('kabir');
  jest.useFakeTimers({ advanceTimers: true });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a win is credited to its own player, also when another signs in before the back end has answered', async () => {
  // The result is held back until Meera has signed in. The outbox then finds another user and
  // leaves the play unclaimed, until Kabir's return lets it ask the back end and claim.
  const answer = sandbox.holdAnswer('game');
  const before = coins();
  const playing = play();
  await jest.advanceTimersByTimeAsync(100);
  await signIn('meera');
  answer();
  await playing;
  expect(bodiesSentTo(/rewards/)).toEqual([]);

  await signIn('kabir');
  await watchAWhile();
  expect(bodiesSentTo(/rewards/)).toHaveLength(1);
  expect(coins()).toBe(before + 200);
});

test('a win that found no network is sent later, once, and only for its own player', async () => {
  withoutNetwork();
  await play();
  await signIn('meera');
  await watchAWhile();
  expect(bodiesSentTo('game')).toEqual([]);
  expect(await hasPlayedHere('meera', gameId)).toBe(false);

  // The first try after his return fails as well, so a later one must succeed. The second watch
  // shows that nothing is sent again.
  await signIn('kabir');
  withoutNetwork();
  await watchAWhile();
  await watchAWhile();
  expect(bodiesSentTo('game')).toMatchObject([{ userId: 'kabir', duration: 8000, score: 500 }]);
  expect(coins()).toBe(1000);
  expect(await hasPlayedHere('kabir', gameId)).toBe(true);
  expect(shownDialogs).toMatchObject([{ message: 'You have got 200 QLM Coins.' }]);
});

test('a second go at the planning game that found no network is sent later', async () => {
  // This game type may be repeated, so an earlier result under the same game id must not block the
  // second.
  const plan = { ...game, gameId: 'australia_tour_itinerary_1', gameType: 'Itinerary' } as const;
  await sendGameResult(plan);
  withoutNetwork();
  await sendGameResult({ ...plan, startTime: 2000, score: 700 });
  await watchAWhile();
  expect(bodiesSentTo('game')).toMatchObject([{ score: 500 }, { score: 700 }]);
});

test('a storage that can’t be read for a moment loses no win that waits in it', async () => {
  withoutNetwork();
  await play();
  // While reading fails, the new play can't be stored but is still sent from memory. Writing it
  // without having read the list would wipe out the win that waits there.
  const read = jest.spyOn(Storage, 'getItem').mockRejectedValue(new Error('disk I/O error'));
  const playing = sendGameResult({ ...game, gameId: 'coconut-catch' });
  await jest.advanceTimersByTimeAsync(1000);
  read.mockRestore();
  await playing;
  await watchAWhile();
  expect(coins()).toBe(1000);
});

/** The back end does what it is asked, but nobody hears of it. */
function loseAnswerTo(path: string) {
  // The real `fetch` is taken before the spy replaces it. The request goes through, its response
  // is dropped, and the spy removes itself so that just one answer is lost.
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    if (!String(input).includes(path)) return response;
    jest.mocked(globalThis.fetch).mockRestore();
    throw new TypeError('Network request failed');
  });
}

const WON = 'You have won!';
const LOST = 'Your win got lost on the way';

// Each row gives the disturbance, the balance expected and the dialog's title. With the answer to
// the reward lost, the coins are there and yet the player is told of a loss: the phone can't know,
// and claiming again might pay twice.
test.each([
  ['its result hangs', () => sandbox.nextAnswer('game', 'hang'), 1000, WON],
  [
    'the back end is down for a minute',
    () => [1, 2, 3, 4, 5].forEach(() => sandbox.nextAnswer('game', 503)),
    1000,
    WON,
  ],
  ['the answer to its result is lost', () => loseAnswerTo('/game'), 1000, WON],
  ['the answer to its reward is lost', () => loseAnswerTo('/app/loyalty'), 1000, LOST],
  ['its reward is refused', () => sandbox.nextAnswer(CREDIT, { status: 'FAILURE' }), 800, LOST],
  ['its result is refused', () => sandbox.nextAnswer('game', { status: 'ERROR' }), 800, LOST],
])('when %s, a win is paid once or the player is told', async (_, disturb, balance, title) => {
  // The play isn't awaited, since the clock has to move on while an answer hangs.
  disturb();
  void play();
  for (let minute = 0; minute < 3; minute++) await watchAWhile();
  expect(coins()).toBe(balance);
  expect(shownDialogs).toMatchObject([{ title }]);
  expect(await hasPlayedHere('kabir', gameId)).toBe(true);
});

test.each([
  ['at once', () => undefined],
  ['once it has a network again', withoutNetwork],
  [
    'after the back end has refused its result',
    () => {
      // The check must miss the earlier result, so that the play gets as far as being submitted
      // and refused.
      sandbox.nextAnswer('game/exists', { status: 'SUCCESS', data: false });
      sandbox.nextAnswer('game', { status: 'ERROR', message: 'Already played' });
    },
  ],
])('a second phone gets no second prize: %s', async (_, disturb) => {
  // Stands for the play on the other phone. This phone hasn't tried to send its own yet, so a
  // known result counts as a refusal.
  sandbox.world.gameResults.add(sandbox.world.people.kabir, { ...game, duration: 8000 });
  disturb();
  await play();
  await watchAWhile();
  expect(coins()).toBe(800);
  expect(shownDialogs).toMatchObject([{ title: LOST }]);
});

describe('when the app is ended', () => {
  /** What is kept under another id is unknown to this run of the app. */
  function restart(id: string) {
    // The module's memory lives on in the test, so the stored id is changed instead. The play then
    // matches no running play, delivery or listener, as after a real start.
    const plays = storedItems.get('playedGames') ?? '';
    storedItems.set('playedGames', plays.replace(id, 'of an earlier run'));
  }

  test('before the player sees how a game ends, it counts from the next start on', async () => {
    // A kept play counts as running, and the outbox passes over it until it is sent or the app
    // starts anew.
    await keepGameResult('a spin', game, reward);
    await watchAWhile();
    expect(bodiesSentTo('game')).toEqual([]);

    restart('a spin');
    await watchAWhile();
    expect(coins()).toBe(1000);
    expect(shownDialogs).toMatchObject([{ title: WON }]);
  });

  test('while a prize is being claimed, its winner is told at the next start', async () => {
    // The claim never gets its answer, so the play stays stored as being claimed. The next start
    // reports it as lost without claiming again, and the second watch shows that this happens
    // once.
    sandbox.nextAnswer(CREDIT, 'hang');
    void sendGameResult(game, { reward, onWin: () => true, playId: 'a spin' });
    await jest.advanceTimersByTimeAsync(1000);
    expect(shownDialogs).toEqual([]);
    restart('a spin');
    await watchAWhile();
    await watchAWhile();
    expect(shownDialogs).toMatchObject([{ title: LOST }]);
  });
});
