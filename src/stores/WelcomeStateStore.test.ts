/*
 * Follows the welcome state through loading and patching against the sandbox, signed in as one of
 * its people. A patch does not write to the store itself but sets off another load, so the cases
 * wait for the observable value before they check it.
 */
import { when } from 'mobx';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { welcomeStateStore: store } = rootStore;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.arjun.token);
});

it('shows an answered question once the back end knows of it', async () => {
  expect(await store.loadWelcomeState()).toBe(true);
  expect(store.completionPercentage).toBe(0);

  // Fails just the next request; the same patch goes through when it is repeated below.
  sandbox.nextAnswer('user/state', 'fail');
  expect(await store.patchWelcomeState('seenWelcomeScreen', true)).toBe(false);
  expect(store.seenWelcomeScreen).toBeFalsy();

  expect(await store.patchWelcomeState('seenWelcomeScreen', true)).toBe(true);
  // The patch completes before the reload it has started, so checking at once could still see the
  // old state.
  await when(() => store.seenWelcomeScreen === true);
  // One of five steps seen: 1 / 5 * 100 = 20.
  expect(store.completionPercentage).toBe(20);

  expect(await store.patchWelcomeState('skippedAt', 'TravelCountryPicker')).toBe(true);
  await when(() => store.skippedAt === 'TravelCountryPicker');
  // `skippedAt` is not among the counted steps, so the percentage stays.
  expect(store.completionPercentage).toBe(20);
});

it('keeps what it knows when the back end knows nothing', async () => {
  await store.loadWelcomeState();
  const known = store.welcomeState;
  sandbox.nextAnswer('user/state', { status: 'SUCCESS', data: [] });
  expect(await store.loadWelcomeState()).toBe(false);
  // `toBe` compares identity: the state object must not even be replaced by an equal one.
  expect(store.welcomeState).toBe(known);
});
