import { isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { AppStateStore } from './AppStateStore';
import { rootStore } from './rootStore';

const createStore = () => {
  const appState = new AppStateStore();
  const itineraries = { selectedItineraryId: 'goa' };
  standInStores({ ...rootStore, appState, itineraries });
  return appState;
};

beforeEach(() => {
  sandbox.reset();
  return registerTokenV2(sandbox.world.people.meera.token);
});

const answers = () => new Promise((resolve) => setTimeout(resolve, 50));

it.each([
  [100, 'INRINR', 'INRUSD', '1.20'],
  [1, 'INRUSD', 'INRINR', '83.33'],
  ['12.', 'INRINR', 'INRINR', '12.00'],
  ['', 'INRINR', 'INRUSD', 'NaN'],
  [100, 'INRINR', 'INREUR', 'NaN'],
  [1, 'INRIDR', 'INRINR', '0.0054'],
  [2, 'INRIDR', 'INRINR', '0.011'],
  [1, 'INRINR', 'INRIDR', '185.00'],
])('converts %s from %s to %s', (amount, from, to, converted) => {
  const store = createStore();
  store.conversionRates = { INRINR: 1, INRUSD: 0.012, INRIDR: 185 };

  expect(store.currencyConverter({ amount, from, to })).toBe(converted);
});

it('asks for the currencies of a trip until it knows them', async () => {
  const store = createStore();
  const data = { paris: { default: 'usd', others: ['eur', 'usd'] }, rome: { default: 'EUR' } };
  sandbox.nextAnswer('mobile/getCurrency', 'fail');
  sandbox.nextAnswer('mobile/getCurrency', { status: 'SUCCESS', data: {} });
  sandbox.nextAnswer('mobile/getCurrency', { status: 'SUCCESS', data });
  for (let count = 0; count < 4; count += 1) await store.loadCurrencies({ silent: true });

  expect(store.currencies).toEqual(['USD', 'EUR']);
  expect(sandbox.requests).toHaveLength(3);
});

it('keeps the back end up to date about where push messages are sent', async () => {
  const store = createStore();
  const { deviceTokens } = sandbox.world.people.meera;
  store.setPushTokens('old');
  await answers();
  store.setPushTokens('new');
  store.setPushTokens('new');
  await answers();
  expect([...deviceTokens]).toEqual(['new']);
  expect(sandbox.requests.filter(({ method }) => method === 'PUT')).toHaveLength(2);

  const onRemoved = jest.fn();
  const onRefused = jest.fn();
  sandbox.nextAnswer('mobile/devicetoken', 'fail');
  store.removePushToken(onRemoved, onRefused);
  await answers();
  expect([onRemoved, onRefused].map((told) => told.mock.calls.length)).toEqual([0, 1]);

  // The next traveller signs in on the same phone.
  await registerTokenV2(sandbox.world.people.kabir.token);
  store.forgetPushToken();
  store.setPushTokens('new');
  await answers();
  expect([...sandbox.world.people.kabir.deviceTokens]).toEqual(['new']);
});

it('leaves a new session alone when the old one is refused late', async () => {
  const store = createStore();
  const answer = sandbox.holdAnswer('mobile/devicetoken');
  await registerTokenV2('a-token-of-long-ago');
  store.removePushToken();
  await answers();
  await registerTokenV2(sandbox.world.people.kabir.token);
  answer();
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(await isLoggedIn()).toBe(true);
});
