import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import type { GameReward } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';
import { storedItems } from '#tests/device/keyValueStore';
import { shownDialogs } from '#tests/device/dialog';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

import { hasPlayedHere, watchOutbox } from './outbox';
import { sendGameResult } from './sendGameResult';

const gameId = 'wheel-of-winds';
const reward: GameReward = { type: 'LOYALTY_POINT', reward: 200, value: 200 };
const play = () =>
  sendGameResult({ gameId, gameType: 'SPIN', startTime: 1000, endTime: 9000, score: 500 }, reward);
const coins = () => sandbox.world.coins.accountOf(sandbox.world.people.kabir).international;
/** The path of the request that credits Kabir's coins. */
const CREDIT = 'user/rewards/:userId/app/loyalty';
const withoutNetwork = () =>
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));

async function signIn(name: 'meera' | 'kabir') {
  await registerTokenV2(sandbox.world.people[name].token);
  await rootStore.userStore.getUserDisplayDetails();
}

/** Lets the outbox run for a minute. */
async function watchAWhile() {
  const stop = watchOutbox();
  await jest.advanceTimersByTimeAsync(60_000);
  stop();
}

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

test('a win that found no network is sent later, once, and only for its own player', async () => {
  withoutNetwork();
  await play();
  await signIn('meera');
  await watchAWhile();
  expect(bodiesSentTo('game')).toEqual([]);
  expect(await hasPlayedHere('meera', gameId)).toBe(false);

  await signIn('kabir');
  withoutNetwork();
  await watchAWhile();
  await watchAWhile();
  expect(bodiesSentTo('game')).toMatchObject([{ userId: 'kabir', duration: 8000, score: 500 }]);
  expect(coins()).toBe(1000);
  expect(await hasPlayedHere('kabir', gameId)).toBe(true);
  expect(shownDialogs).toEqual([]);
});

/** The back end does what it is asked, but nobody hears of it. */
function loseAnswerTo(path: string) {
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const response = await fetch(input, init);
    if (!String(input).includes(path)) return response;
    jest.mocked(globalThis.fetch).mockRestore();
    throw new TypeError('Network request failed');
  });
}

test.each([
  ['its result hangs', () => sandbox.nextAnswer('game', 'hang'), 1000, 0],
  ['its result meets a server error', () => sandbox.nextAnswer('game', 'fail'), 1000, 0],
  ['the answer to its result is lost', () => loseAnswerTo('/game'), 1000, 0],
  ['the answer to its reward is lost', () => loseAnswerTo('/app/loyalty'), 1000, 1],
  ['its reward is refused', () => sandbox.nextAnswer(CREDIT, { status: 'FAILURE' }), 800, 1],
  [
    'its result is refused for good',
    () => [1, 2, 3, 4].forEach(() => sandbox.nextAnswer('game', 'fail')),
    800,
    1,
  ],
])('when %s, a win is paid once or the player is told', async (_, disturb, balance, notices) => {
  disturb();
  void play();
  for (let minute = 0; minute < 3; minute++) await watchAWhile();
  expect(coins()).toBe(balance);
  expect(shownDialogs).toHaveLength(notices);
  expect(await hasPlayedHere('kabir', gameId)).toBe(true);
});
