/*
 * Checks which introductions the store regards as seen, by loading and changing the state of one
 * trip. The expectations build on each other in a single test, so their order matters.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { userFlowTransitionStore: store } = rootStore;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('remembers a step once the back end does, and forgets it when that fails', async () => {
  const status = await store.loadUserTransitionStatus('meera-alps');
  expect(status).toMatchObject({ seenPostBookingIntro: true, seenOpsIntro: false });
  expect(store.seenOPSIntro).toBe(false);

  expect(await store.userSeenOPSIntro('meera-alps')).toBe(true);
  expect(store.seenOPSIntro).toBe(true);
  expect(await store.loadUserTransitionStatus('meera-alps')).toMatchObject({ seenOpsIntro: true });

  sandbox.nextAnswer('feedback', { status: 'ERROR' });
  // The flag was true from the successful call above; a refusal turns it back to false.
  expect(await store.userSeenOPSIntro('meera-alps')).toBe(false);
  expect(store.seenOPSIntro).toBe(false);

  sandbox.nextAnswer('feedback/userState', 'fail');
  // A load without a reply yields undefined but leaves the flags alone, so seenPostBookingIntro
  // keeps its value from the earlier loads.
  expect(await store.loadUserTransitionStatus('meera-alps')).toBeUndefined();
  expect(store.seenPostBookingIntro).toBe(true);
});
