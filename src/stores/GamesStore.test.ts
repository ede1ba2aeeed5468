/*
 * Checks what the games store remembers: the answer about the game that was asked about last, and
 * the values of a coin hunt. The sandbox answers as the back end, and within each test the steps
 * build on what the store holds from those before.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { gamesStore: store } = rootStore;
const userId = 'meera';

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('knows whether the user has played the game that was asked about last', async () => {
  expect(await store.checkUserPlayedGame({ userId, gameId: 'spring-wheel' })).toBe(true);
  expect(store.isUserPlayedGame).toBe(true);

  sandbox.nextAnswer('game/exists', 'fail');
  expect(await store.checkUserPlayedGame({ userId, gameId: 'spring-wheel' })).toBe(false);
  // False here means that no answer came, not that the game is unplayed. For the same game the
  // earlier answer stays, and `hasError` is left alone.
  expect(store).toMatchObject({ isUserPlayedGame: true, hasError: false });

  sandbox.nextAnswer('game/exists', 'fail');
  await store.checkUserPlayedGame({ userId, gameId: 'wheel-of-winds' });
  // Asking about another game clears the earlier answer first, so a failure can't pass on the true
  // of "spring-wheel".
  expect(store.isUserPlayedGame).toBe(false);

  sandbox.nextAnswer('game/exists', { status: 'ERROR' });
  expect(await store.checkUserPlayedGame({ userId, gameId: 'wheel-of-winds' })).toBe(false);
  expect(store.isUserPlayedGame).toBe(false);
});

it('keeps the coupon from one hunt to the next, but not for the next user', async () => {
  await store.getGames();
  expect(store.games['coin-hunt']?.gameType).toBe('FIND_COIN');
  store.setFindAndClickGameCoupon('LIGHTS');
  // An empty coupon is ignored and doesn't erase the one before.
  store.setFindAndClickGameCoupon('');
  store.setFindAndClickGameStarted(true, 'coin-hunt');
  // The method is passed without its store, so this works only while it is bound to it. The empty
  // screen name is skipped.
  ['Explore', '', 'Hotel-7'].forEach(store.setFindAndClickScreenVisited);
  store.setFindAndClickCountDetails('Hotel-7');
  expect(store.findAndClickScreenVisited).toEqual(['Explore', 'Hotel-7']);

  store.resetFindAndClickGameValues();
  expect(store).toMatchObject({
    findAndClickGameStarted: false,
    findAndClickGameId: '',
    findAndClickScreenVisited: [],
    findAndClickCountDetails: [],
    findAndClickGameCoupon: 'LIGHTS',
  });
  store.reset();
  expect(store).toMatchObject({ findAndClickGameCoupon: '', games: {} });
});
