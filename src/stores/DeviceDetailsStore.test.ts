/*
 * Counts the requests that reach the sandbox to tell when the phone's details are reported. The
 * facts about the device come from a mutable object, so that a test can change the phone while the
 * store stays the same.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import type * as DeviceFacts from '#/platform/device/deviceFacts';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The functions read the object when called, so later changes count.
 */
const mockFacts = { uniqueId: 'phone', carrier: '' };
jest.mock('#/platform/device/deviceFacts', () => ({
  ...jest.requireActual<typeof DeviceFacts>('#/platform/device/deviceFacts'),
  getUniqueId: async () => mockFacts.uniqueId,
  getCarrier: async () => mockFacts.carrier,
  getLastUpdateTime: async () => 0,
}));

const { deviceDetailsStore: store, appState } = rootStore;

beforeAll(() => updateStoreService(rootStore));

it('reports the phone until the back end knows it, and again when something has changed', async () => {
  const reports = async () => {
    await store.setDeviceDetails();
    return sandbox.requests.length;
  };
  sandbox.nextAnswer('mobile/deviceinfo', 'fail');
  // The first report fails and isn't remembered, the second is sent again and accepted, the third
  // finds nothing changed: 1, 2, 2.
  expect([await reports(), await reports(), await reports()]).toEqual([1, 2, 2]);

  appState.pushTokens = { deviceToken: 'new' };
  expect([await reports(), await reports()]).toEqual([3, 3]);
  expect(store.deviceDetails).toMatchObject({ deviceId: 'phone', deviceToken: 'new', lastUpdateTime: '' });

  store.reset();
  expect(await reports()).toBe(4);
});

it('reports nothing of a phone without an id', async () => {
  sandbox.reset();
  mockFacts.uniqueId = '';
  await store.setDeviceDetails();
  expect(sandbox.requests).toEqual([]);
});
