// The phone: its clock, its storage, and a system that ends apps.
import { cleanup } from '@testing-library/react-native';

import { closeCheckout } from '#/platform/checkout/checkout';
import { forgetUser } from '#/shell/forgetUser';
import { resetStore } from '#/stores/machinery/defineStore';
import { readSet } from '#/stores/machinery/hydrate';
import { records } from '#/stores/machinery/storeRecord';
import { shownDialogs } from '#tests/device/dialog';
import { storedItems } from '#tests/device/keyValueStore';
import { devicePhotos } from '#tests/device/photos';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { pass } from './fingers';
import { connectApp, cutOffApp, network } from './network';

const NOW = Date.parse('2027-03-01T09:00Z');

export function startClock(): void {
  jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  // The app tells of each failure that a trial brings about.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
}

/** A new phone, a sandbox as it was at its start, and a network that is well. */
export function startAfresh(): void {
  cleanup();
  closeCheckout();
  jest.clearAllTimers();
  jest.clearAllMocks();
  jest.setSystemTime(NOW);
  network.isOffline = false;
  records.forEach((_, store) => resetStore(store));
  forgetUser();
  storedItems.clear();
  shownDialogs.length = 0;
  shownToasts.length = 0;
  devicePhotos.reset();
  sandbox.reset();
}

/** Ends the app without asking it, and leaves what it would find at its next start: its storage and its session. */
export async function killApp({ withStorage = true } = {}): Promise<void> {
  const kept = new Map(storedItems);
  const now = Date.now();
  cutOffApp();
  cleanup();
  closeCheckout();
  // Whatever still runs ends in a request that nobody answers, or in a timer that never rings.
  for (let round = 0; round < 3; round += 1) {
    records.forEach((_, store) => resetStore(store));
    jest.clearAllTimers();
    await jest.advanceTimersByTimeAsync(0);
  }
  shownDialogs.length = 0;
  storedItems.clear();
  if (withStorage) {
    kept.forEach((text, name) => storedItems.set(name, text));
    for (const store of records.keys()) Object.assign(store, await readSet(store));
  }
  // Without its timers the clock is back at its start.
  jest.setSystemTime(now);
  connectApp();
  await passUnseen(100);
}

/** For when nothing is on the screen: `act` would upset the next render. */
export const passUnseen = async (ms: number) => void (await jest.advanceTimersByTimeAsync(ms));

/** Lets the time pass until something is done that needs it. Not for what uses `act` itself. */
export async function during<Result>(work: Promise<Result>, passTime = pass): Promise<Result> {
  let isDone = false;
  const end = () => void (isDone = true);
  work.then(end, end);
  for (let count = 0; !isDone && count < 600; count += 1) await passTime(200);
  if (!isDone) throw new Error('This has no end');
  return work;
}
