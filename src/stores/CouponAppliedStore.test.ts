/*
 * Plays a traveller who applies and removes coupons on one saved itinerary, with the sandbox as
 * the back end. The store and the sandbox are shared by the tests, and within the first test each
 * step builds on the price that the one before has left.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { couponAppliedStore: store } = rootStore;
const itineraryId = 'meera-saved-paris';
const price = () => store.couponDetails.itinerary?.totalCost;

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

it('prices the itinerary anew, and hands on why a coupon is refused', async () => {
  expect((await store.applyCoupon({ coupon: 'HOLIDAY5000', itineraryId }))?.status).toBe('SUCCESS');
  const reduced = price() ?? 0;

  const refusal = await store.applyCoupon({ coupon: 'MONSOON', itineraryId });
  expect(refusal?.message).toBe('This coupon is no longer valid.');
  // The code is set before the request goes out, so a refused one stays in the store, while the
  // price remains that of HOLIDAY5000.
  expect(store).toMatchObject({ code: 'MONSOON', isLoading: false });
  expect(price()).toBe(reduced);

  expect((await store.removeCoupon({ itineraryId }))?.status).toBe('SUCCESS');
  expect(store.code).toBeNull();
  expect(price()).toBe(reduced + 5000);

  sandbox.nextAnswer('coupon/remove/:itineraryId', 'fail');
  expect(await store.removeCoupon({ itineraryId })).toBeUndefined();
});

it.each(['../remove/x?', 'A/B', '..'])('reaches no other path with the code "%s"', async (coupon) => {
  const before = sandbox.requests.length;
  await store.applyCoupon({ coupon, itineraryId });
  const paths = sandbox.requests.slice(before).map(({ path }) => path);
  // The slash in "A/B" becomes %2F and stays within one segment. Encoding leaves ".." as it is, so
  // for that code no request may go out at all.
  expect(paths).toEqual(coupon === '..' ? [] : [`coupon/apply/${encodeURIComponent(coupon)}`]);
});
