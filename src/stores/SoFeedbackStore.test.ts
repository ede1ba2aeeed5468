/*
 * Checks that owner details are kept per trip and feedback type, and that the single set of owner
 * fields follows the reply that came last. The tests share one store and run in order: the second
 * relies on the owner whom the first one left there.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { switchTrip } from './machinery/trips';
import { rootStore } from './rootStore';

const { soFeedbackStore: store } = rootStore;
const TRIP = 'meera-some-day';

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('knows who is rated for what, in whichever order they have come', async () => {
  // The sales owner's reply is held back until the visa owner's has been handled, so the replies
  // arrive in the reverse order of the calls. Farah is therefore the last to come, which the next
  // test builds on.
  const release = sandbox.holdAnswer('feedback');
  const salesOwner = store.loadSODetails(TRIP);
  expect(await store.loadSODetails(TRIP, 'VISA_OWNER')).toBe(true);
  release();
  expect(await salesOwner).toBe(true);
  expect(store.ownerOf(TRIP, 'SALES_OWNER')).toMatchObject({ ownerId: 'farah', name: 'Farah Khan' });
  expect(store.ownerOf(TRIP, 'VISA_OWNER')).toMatchObject({ ownerId: 'joseph', name: 'Joseph Mathew' });
});

it('keeps whoever was loaded last until another has come, for their trip alone', async () => {
  // A refused load must leave the owner fields as they were.
  sandbox.nextAnswer('feedback', { status: 'ERROR' });
  expect(await store.loadSODetails(TRIP, 'ON_TRIP_SUPPORT')).toBe(false);
  expect(store.ownerName).toBe('Farah Khan');
  switchTrip({ from: TRIP, to: 'meera-goa', kept: 'meera-goa' });
  expect(store).toMatchObject({ ownerId: '', ownerName: '', ownerImage: '', ownerDescription: '' });
});

it('sends a rating and knows it afterwards', async () => {
  expect(await store.loadUserFeedBack(TRIP)).toEqual([]);
  const feedback = { ownerId: 'farah', notes: 'Thanks', rating: 5, feedbackType: 'SALES_OWNER' } as const;
  expect(await store.saveSODetail(TRIP, feedback)).toBe(true);
  // The rating itself isn't returned, just the type it was given for.
  expect(await store.loadUserFeedBack(TRIP)).toEqual([{ feedbackType: 'SALES_OWNER' }]);
});
