import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { storedItems } from '#tests/device/keyValueStore';
import { sandbox } from '#tests/sandboxFetch';

import { watchOutbox } from './outbox';
import { hasUnsentResult, sendGameResult } from './sendGameResult';

const gameId = 'wheel-of-winds';
const play = () => sendGameResult({ gameId, gameType: 'SPIN', startTime: 1000, endTime: 9000, score: 500 });
const results = () => sandbox.requests.filter(({ path }) => path === 'game');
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
  await signIn('kabir');
  jest.useFakeTimers({ advanceTimers: true });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a result that found no network is sent later, once, and only for its own player', async () => {
  withoutNetwork();
  await play();
  expect(await hasUnsentResult(gameId)).toBe(true);

  await signIn('meera');
  await watchAWhile();
  expect(results()).toEqual([]);
  expect(await hasUnsentResult(gameId)).toBe(false);

  await signIn('kabir');
  withoutNetwork();
  await watchAWhile();
  expect(results()).toMatchObject([{ body: { userId: 'kabir', duration: 8000, score: 500 } }]);
  expect(await hasUnsentResult(gameId)).toBe(false);
});

test.each(['fail', 'malformed', 'hang'] as const)(
  'a result is not kept after the answer "%s"',
  async (answer) => {
    sandbox.nextAnswer('game', answer);
    const sent = play();
    await jest.advanceTimersByTimeAsync(61_000);
    await sent;
    expect(await hasUnsentResult(gameId)).toBe(false);
  },
);
