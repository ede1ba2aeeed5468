/*
 * Runs the app's start against the sandbox back end and looks at which requests go out and what
 * the stores hold afterwards. `start` can be called several times in a test, which is how a later
 * start is told from the first: credential, storage and stores carry over between the calls. Tests
 * that need a new visitor clear the credential first.
 */
import { waitFor } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { isGuest, registerTokenV2 } from '#/foundation/session/sessionCredential';
import type * as DeviceFacts from '#/platform/device/deviceFacts';
import { clearCredential } from '#/platform/storage/credentials';
import { readItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

import { appOpenBootstrap } from './appOpenBootstrap';

jest.mock('#/platform/device/deviceFacts', () => ({
  ...jest.requireActual<typeof DeviceFacts>('#/platform/device/deviceFacts'),
  // A fixed identity keeps the phone the same from one start to the next.
  getUniqueId: async () => 'phone',
  getCarrier: async () => '',
  getLastUpdateTime: async () => 0,
}));

const { deviceLocaleStore, loyaltyCoinsStore, notificationStore, userStore } = rootStore;

/** Starts the app once more, and gives the paths of all the requests that follow. */
async function start() {
  sandbox.requests.length = 0;
  appOpenBootstrap();
  // Starting at -1 makes sure of a first pass. The loop ends when 200 ms bring no new request:
  // with 6 requests after one pause and 6 after the next, it stops. The user segment, set after 5
  // seconds, is not waited for.
  let count = -1;
  while (sandbox.requests.length > count) {
    count = sandbox.requests.length;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return sandbox.requests.map(({ path }) => path);
}

const countOf = (path: string, paths: string[]) => paths.filter((one) => one === path).length;

beforeAll(() => updateStoreService(rootStore));

it('gives a new visitor a guest session, and tells the back end about the phone once', async () => {
  const first = await start();
  expect(await isGuest()).toBe(true);
  expect(first).toEqual(expect.arrayContaining(['mobile/deviceinfo', 'data/page']));
  expect(first).not.toContain('mobile/notifications');
  expect(await readItem('userVisits')).toBe('1');

  const second = await start();
  // The session and the report about the phone are kept from the first start, so neither is asked
  // for again.
  expect(second).not.toContain('authentication/guestsession');
  expect(second).not.toContain('mobile/deviceinfo');
  expect(await readItem('userVisits')).toBe('2');
});

it('makes up for a first start on a bad network', async () => {
  await clearCredential();
  rootStore.appState.forgetPushToken();
  sandbox.nextAnswer('authentication/guestsession', 'fail');
  // Generic data waits for a session, so it is still missing when the first attempt has failed.
  // The wait below leaves time for another one.
  expect(await start()).not.toContain('data/page');
  await waitFor(() => expect(requestsTo('mobile/devicetoken')).not.toHaveLength(0), { timeout: 5000 });
  expect(requestsTo('data/page')).not.toHaveLength(0);
});

it('loads what belongs to a user', async () => {
  await registerTokenV2(sandbox.world.people.meera.token);
  const paths = await start();
  expect(userStore.userDisplayDetails.name).toBe('Meera Nair');
  expect(notificationStore.notifications).not.toHaveLength(0);
  expect(loyaltyCoinsStore.isLoaded).toBe(true);
  // The profile may be loaded only once in a start.
  expect(countOf('user/getUserDetails', paths)).toBe(1);
});

it('keeps the language that it has when the market can’t be had', async () => {
  deviceLocaleStore.updateDeviceLocale('se');
  sandbox.nextAnswer('locale', 'fail');
  await start();
  expect(deviceLocaleStore.deviceLocale).toBe('se');

  await clearCredential();
  await start();
  expect(deviceLocaleStore).toMatchObject({ deviceLocale: 'in', deviceLocaleCode: 'en-IN' });
});

it('keeps the market and language that it has when those of the back end are malformed', async () => {
  await start();
  // Both values are present but fail the check of their form: the market is a list instead of a
  // string, and the language has an underscore where a hyphen belongs. The values of the start
  // before must survive.
  sandbox.nextAnswer('locale', { status: 'SUCCESS', data: { locale: ['us'], 'locale-code': 'en_US' } });
  await start();
  expect(deviceLocaleStore).toMatchObject({ deviceLocale: 'in', deviceLocaleCode: 'en-IN' });
});
