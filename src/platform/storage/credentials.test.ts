/*
 * Runs the phone's credential store against a fake key store whose keychains can be lost or kept
 * busy. Each test writes a credential, restarts the app's module so that it has forgotten what it
 * held, spoils something and checks what the next read gives. The fake's contents outlive a
 * restart, as they would on a phone, and time is simulated, so that pauses of seconds cost none.
 * The last test also covers the browser half.
 */
import * as SecureStore from 'expo-secure-store';

import { keepBusy, lostKeychains } from '#tests/device/secureStore';

import type * as Credentials from './credentials';
import * as browser from './credentials.web';

const session = { username: 'jwt', password: 'token' };
const next = { username: 'jwt', password: 'next token' };

let app: typeof Credentials;

/** The app starts anew on the same phone, and has to ask the key store. */
function restart() {
  // A fresh copy of the module has an undefined `held`, so its next read goes to the key store. It
  // must be given the outer SecureStore, or the spies would watch another copy.
  jest.isolateModules(() => {
    jest.doMock('expo-secure-store', () => SecureStore);
    app = jest.requireActual('./credentials');
  });
}

/** The key under which the credential lies now. */
const keychainInUse = () => jest.mocked(SecureStore.setItemAsync).mock.lastCall?.[2]?.keychainService ?? '';

/** What comes of it, after all pauses. */
async function settled<Result>(work: Promise<Result>): Promise<Result | 'rejected'> {
  // Caught before the clock moves, because a rejection during the wait would otherwise count as
  // unhandled.
  const result = work.catch(() => 'rejected' as const);
  // Longer than the worst read, whose pauses add up to 5250 ms and, after the trial item, another
  // 300 ms.
  await jest.advanceTimersByTimeAsync(20_000);
  return result;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(SecureStore, 'setItemAsync');
  lostKeychains.clear();
  keepBusy(0);
  restart();
  await app.clearCredential();
});

afterEach(() => jest.restoreAllMocks());

test('a credential whose key is lost is none, and the next one can be read, also when that key comes back', async () => {
  await app.writeCredential(session);
  lostKeychains.add(keychainInUse());
  restart();
  expect(await settled(app.readCredential())).toBeNull();

  // The first keychain still refuses, so the second takes this one, and the old item is deleted
  // from the others. Otherwise the old session would be found first once its key is back.
  await app.writeCredential(next);
  restart();
  expect(await app.readCredential()).toEqual(next);
  lostKeychains.clear();
  restart();
  expect(await app.readCredential()).toEqual(next);

  await app.clearCredential();
  restart();
  expect(await app.readCredential()).toBeNull();
});

test('a key store that is busy for seconds keeps the credential, and takes a new one', async () => {
  await app.writeCredential(session);
  restart();
  // Attempts start after 0, 50, 250, 750, 1750, 3250 and 5250 ms, so only the last one comes after
  // 4500 ms.
  keepBusy(4500);
  expect(await settled(app.readCredential())).toEqual(session);

  keepBusy(4500);
  expect(await settled(app.writeCredential(next))).toBeUndefined();
  restart();
  expect(await app.readCredential()).toEqual(next);
});

test('as long as the key store refuses everything nobody knows the credential, and it is still there afterwards', async () => {
  await app.writeCredential(session);
  restart();
  // Both calls below use up 20 seconds each, so the store works again at the last read. That read
  // needs no restart, since a rejected job leaves `held` undefined.
  keepBusy(40_000);
  expect(await settled(app.readCredential())).toBe('rejected');
  expect(await settled(app.writeCredential(next))).toBe('rejected');
  expect(await app.readCredential()).toEqual(session);
});

test('the key store is asked once, and a sign-in or a logout meanwhile has the last word', async () => {
  await app.writeCredential(session);
  restart();
  keepBusy(1000);
  // The second read shares the first one's promise, the write queues behind it, and the last read
  // waits for the write.
  const [first, second] = [app.readCredential(), app.readCredential()];
  const written = app.writeCredential(next);
  const afterwards = app.readCredential();
  expect(await settled(Promise.all([first, second, written, afterwards]))).toEqual([
    session,
    session,
    undefined,
    next,
  ]);

  const read = jest.spyOn(SecureStore, 'getItemAsync');
  // Not awaited: `held` is replaced before the call returns, so the read gets null without asking
  // the key store.
  void app.clearCredential();
  expect(await app.readCredential()).toBeNull();
  expect(read).not.toHaveBeenCalled();
});

test('a half-written credential is none', async () => {
  await app.writeCredential(session);
  // Broken JSON counts as a failed read. As the trial item can be written, the store isn't busy,
  // and the credential is cleared.
  await SecureStore.setItemAsync('session', '{"username":', { keychainService: keychainInUse() });
  restart();
  expect(await settled(app.readCredential())).toBeNull();

  const getItem = () => '{"username":';
  Object.assign(globalThis, { localStorage: { getItem } });
  expect(await browser.readCredential()).toBeNull();
});
