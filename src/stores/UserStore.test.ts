/*
 * Runs UserStore against a sandboxed back end in which meera is signed in before each test, while
 * the loyalty and wish-list stores are replaced by mocks. The tests follow the profile from
 * request to store: who is told of it, when a request is shared, and which reply wins when the
 * visitor changes. Each test builds its own UserStore, but the sandbox and the mocks are common to
 * all. Work that isn't awaited by the store's methods is given a turn of the event loop before it
 * is checked.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import * as analytics from '#/platform/analytics/analytics';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';
import { UserStore } from './UserStore';

const getLoyaltyCoins = jest.fn();
const getWishList = jest.fn();
/**
 * The spy only records: the real setUser still runs.
 */
const identify = jest.spyOn(analytics, 'setUser');

beforeEach(async () => {
  jest.clearAllMocks();
  standInStores({
    ...rootStore,
    loyaltyCoinsStore: { getLoyaltyCoins },
    wishListStore: { getWishList },
  });
  await registerTokenV2(sandbox.world.people.meera.token);
});

/**
 * A timer fires after the promise callbacks that are already queued, so work started without being
 * awaited gets its chance to run.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

it('loads what belongs to a logged-in user, whom the services know by the mobile number', async () => {
  const store = new UserStore();
  expect(await store.getUserDisplayDetails()).toBe(true);
  await nextTurn();

  expect(store.userDisplayDetails.name).toBe('Meera Nair');
  // The nesting reads mock, call, argument: each of the two was called exactly once, with the user
  // id alone.
  expect([getLoyaltyCoins, getWishList].map((load) => load.mock.calls)).toEqual([[['meera']], [['meera']]]);
  expect(identify).toHaveBeenCalledWith('9000000001', expect.objectContaining({ name: 'Meera Nair' }));
});

describe('a request for the profile that is under way', () => {
  // Counts by path, so requests other than those for the profile don't matter.
  const sentCount = () => sandbox.requests.filter(({ path }) => path.includes('user/getUserDetails')).length;
  beforeEach(() => {
    sandbox.requests.length = 0;
  });
  // The services are told of the user a turn later.
  afterEach(nextTurn);

  it('is asked for once, unless that fails', async () => {
    const store = new UserStore();
    // The first call stores its promise before it first awaits, so the second, made in the same
    // turn, already finds it.
    const results = await Promise.all([store.getUserDisplayDetails(), store.getUserDisplayDetailsShared()]);
    expect([results, sentCount()]).toEqual([[true, true], 1]);

    await store.getUserDisplayDetailsShared();
    expect(sentCount()).toBe(1);

    // A failed request is forgotten, so the shared call sends again: one before, the failed one
    // and the new one make three.
    sandbox.nextAnswer('user/getUserDetails', 'fail');
    await store.getUserDisplayDetails();
    expect(await store.getUserDisplayDetailsShared()).toBe(true);
    expect(sentCount()).toBe(3);
  });

  it('does not stand in for a refresh', async () => {
    const store = new UserStore();
    // Here the shared call comes first. The plain one sends regardless, since a refresh must not
    // settle for an older reply.
    await Promise.all([store.getUserDisplayDetailsShared(), store.getUserDisplayDetails()]);
    expect(sentCount()).toBe(2);
  });

  it('is not shared with whoever comes after a logout', async () => {
    const store = new UserStore();
    void store.getUserDisplayDetails();
    store.reset();
    expect(await store.getUserDisplayDetailsShared()).toBe(true);
  });
});

it('shows no guest’s profile that comes after that of the traveller who has signed in', async () => {
  const store = new UserStore();
  // The guest's reply is held back until answer() is called, which puts it after meera's.
  const answer = sandbox.holdAnswer('user/getUserDetails');
  await registerTokenV2(sandbox.world.people.addGuest().token, 'guest');
  const asGuest = store.getUserDisplayDetails();
  // Gives the guest's request a turn to leave before the token changes.
  await nextTurn();
  await registerTokenV2(sandbox.world.people.meera.token);
  await store.getUserDisplayDetails();

  answer();
  expect(await asGuest).toBe(true);
  await nextTurn();
  expect(store.userDisplayDetails.name).toBe('Meera Nair');
});

it('keeps the profile of a guest to itself', async () => {
  const store = new UserStore();
  await registerTokenV2(sandbox.world.people.addGuest().token, 'guest');
  await store.getUserDisplayDetails();
  await nextTurn();

  expect(store.userDisplayDetails.loggedIn).toBe(false);
  // The calls of all three are flattened into one list, so a single call to any of them would
  // show.
  expect([getLoyaltyCoins, getWishList, identify].flatMap((told) => told.mock.calls)).toEqual([]);
});

it('shows a changed profile once it has come back, and the former one when the change fails', async () => {
  const store = new UserStore();
  await store.getUserDisplayDetails();
  // The prepared failure is used up by the first change; the second one goes through.
  sandbox.nextAnswer('user/userDetails', 'fail');
  expect(await store.updateUserDisplayDetails({ name: 'Nobody' })).toBe(false);
  expect(await store.updateUserDisplayDetails({ name: 'Meera N.' })).toBe(true);
  // The update completes before the reload it has started, so the former name still stands here.
  expect(store.userDisplayDetails.name).toBe('Meera Nair');

  while (store.userDisplayDetails.name !== 'Meera N.') await nextTurn();
});
