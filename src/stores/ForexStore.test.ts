/*
 * Takes requests for foreign money through acceptance, refusal and lost answers, and checks both
 * the id that the store ends up with and the toasts that were shown. The sandbox remembers a
 * request within a test, which lets a later status call find it again; it is reset before each
 * test.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { forexStore: store } = rootStore;
const itineraryId = 'meera-europe';
const money = { itineraryId, name: 'Meera', email: 'm@example.com', mobileNumber: '9000000001' };
const wish = { ...money, forexType: 'CASH', amount: '500', requiredCurrency: 'EUR' };

beforeAll(async () => {
  standInStores({
    ...rootStore,
    itineraries: { selectedItineraryId: itineraryId },
  });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  store.reset();
  // The array is shared with the module that fills it, so it is emptied in place.
  shownToasts.length = 0;
});

it('asks for money once, and finds the request again', async () => {
  await store.getForexStatus();
  expect(store.opportunityId).toBe('');
  await store.submitForexData(wish);
  const { opportunityId } = store;
  expect(opportunityId).toBeTruthy();
  await store.submitForexData({ ...wish, amount: '900' });
  // The toast comes from the refusal of the second request, though its amount differs from that of
  // the first.
  expect(shownToasts).toEqual(['A request already exits with the given mobile number']);

  store.reset();
  await store.getForexStatus();
  // After the reset the id can only come from the status call. The amount is still 500, not the
  // 900 that was refused.
  expect(store).toMatchObject({ opportunityId, submittedData: wish });
});

it('finds the request whose answer was lost', async () => {
  const { fetch } = globalThis;
  // The request does reach the sandbox, and only its answer is thrown away. The mock serves a
  // single call, so the status call that follows goes through normally.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await fetch(...request);
    throw new TypeError('Network request failed');
  });
  await store.submitForexData(wish);
  expect(store.opportunityId).toBeTruthy();
  expect(shownToasts).toEqual([]);
});

it.each([
  ['mobile/forex', { status: 'SUCCESS', data: { messageCode: 7 } }, 'Unable to process your request'],
  ['mobile/forex', { status: 'ERROR' }, 'Something went wrong with the server'],
  ['mobile/forex', 'fail', 'Unable to connect to the server'],
  ['mobile/forex/status', { status: 'ERROR' }, 'Something went wrong with the server'],
  ['mobile/forex/status', 'fail', 'Unable to connect to the server'],
  ['mobile/:itineraryId/currencies', 'fail', 'Unable to retrieve currency details'],
] as const)('tells why %s has failed when it answers %j', async (path, answer, text) => {
  // Only one answer is replaced. When "mobile/forex" fails without a reply, the store therefore
  // gets a regular status answer without a request in it, and has to show its single toast after
  // that.
  sandbox.nextAnswer(path, answer);
  if (path === 'mobile/forex') await store.submitForexData(wish);
  else if (path === 'mobile/forex/status') await store.getForexStatus();
  else await store.loadForexCurrencyByItineraryId();
  expect(shownToasts).toEqual([text]);
  expect(store.opportunityId).toBe('');
});

it('leaves out what is no currency', async () => {
  // The null and the empty text are dropped, and the other two keep their order.
  sandbox.nextAnswer('mobile/:itineraryId/currencies', { status: 'SUCCESS', data: ['EUR', null, '', 'USD'] });
  await store.loadForexCurrencyByItineraryId();
  expect(store.getCurrencyListByItineraryId(itineraryId)).toEqual(['EUR', 'USD']);
});
