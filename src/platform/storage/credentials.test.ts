import * as SecureStore from 'expo-secure-store';

import { lostKeychains } from '#tests/device/secureStore';

import { clearCredential, readCredential, writeCredential } from './credentials';
import * as browser from './credentials.web';

const session = { username: 'jwt', password: 'token' };
const next = { username: 'jwt', password: 'next token' };

/** The key under which the credential lies now. */
const keychainInUse = () => jest.mocked(SecureStore.setItemAsync).mock.lastCall?.[2]?.keychainService ?? '';

beforeEach(async () => {
  jest.spyOn(SecureStore, 'setItemAsync');
  lostKeychains.clear();
  await clearCredential();
});

test('a credential whose key is lost is none, and the next one can be read, also when that key comes back', async () => {
  await writeCredential(session);
  lostKeychains.add(keychainInUse());
  expect(await readCredential()).toBeNull();

  await writeCredential(next);
  expect(await readCredential()).toEqual(next);
  lostKeychains.clear();
  expect(await readCredential()).toEqual(next);

  await clearCredential();
  expect(await readCredential()).toBeNull();
});

test('a credential is read again when the phone was busy', async () => {
  await writeCredential(session);
  jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('Busy'));
  expect(await readCredential()).toEqual(session);
});

test('a half-written credential is none', async () => {
  await writeCredential(session);
  await SecureStore.setItemAsync('session', '{"username":', { keychainService: keychainInUse() });
  expect(await readCredential()).toBeNull();

  const getItem = () => '{"username":';
  Object.assign(globalThis, { localStorage: { getItem } });
  expect(await browser.readCredential()).toBeNull();
});
