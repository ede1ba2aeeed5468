import { comparer, reaction } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { wait } from '#/foundation/utils/wait';
import { readItem } from '#/platform/storage/storage';

import { kindOf } from './kindOf';
import { PAUSE_AFTER_FAILURE, save, valuesOf, type Values } from './save';
import { recordOf, storedName } from './storeRecord';
import { rememberTrip } from './trips';
import { joinWork } from './unfinishedWork';

const restorations = new WeakMap<object, Promise<void>>();

/**
 * Restores a store's persisted fields from the device's storage and keeps them there from then on. Asked again, it
 * only waits. It never fails: what is spoilt is logged, and its store starts anew. When the storage can't be read, the
 * app goes on without, and nothing is written over until it can.
 */
export function hydrate(store: object): Promise<void> {
  const restoration = restorations.get(store) ?? restore(store);
  restorations.set(store, restoration);
  return restoration;
}

async function restore(store: object): Promise<void> {
  const record = recordOf(store);
  const { resets } = record;
  const isReset = () => record.resets !== resets;
  const inItsTrip = rememberTrip();
  const before = valuesOf(store);

  const set = await readSet(store);
  if (set) begin(set);
  else void readLater().then(begin);

  async function readLater(): Promise<Values> {
    for (let pause = PAUSE_AFTER_FAILURE; !isReset(); pause *= 2) {
      await wait(pause);
      const lateSet = await readSet(store);
      if (lateSet) return lateSet;
    }
    return {};
  }

  function begin(restored: Values): void {
    const isChanged = inItsTrip(() => {
      const values = store as Values;
      const changed = record.persisted.filter((field) => values[field] !== before[field]);
      for (const field of changed) {
        // What has changed while the storage was read is newer, but only the device has what the user had begun.
        if (record.ofOwner.includes(field)) restored[field] = joinWork(restored[field], values[field]);
        else delete restored[field];
      }
      if (!isReset()) Object.assign(store, restored);
      return changed.length > 0;
    });

    reaction(
      () => valuesOf(store),
      () => save(store),
      { equals: comparer.shallow },
    );
    if (isReset() || isChanged) save(store);
  }
}

/**
 * What the device holds of a store, or undefined when that can't be read. Each of its items holds the whole set, so the
 * next one is read only where one is missing or spoilt.
 */
export async function readSet(store: object): Promise<Values | undefined> {
  let isReadable = true;
  for (const item of recordOf(store).items) {
    try {
      const text = await readItem(item).catch((error: unknown) => {
        isReadable = false;
        throw error;
      });
      const set = text && toSet(store, JSON.parse(text) as Values);
      if (set) return set;
    } catch (error) {
      logError(error, { item });
    }
  }
  return isReadable ? {} : undefined;
}

function toSet(store: object, stored: Values): Values | undefined {
  const { persisted, startingValues } = recordOf(store);
  const fields = persisted.filter((field) => storedName(field) in stored);
  // Two stores may have a field of the same name and so share an item: it is the one's that wrote it last.
  const isAnotherStores = fields.length === 1 && persisted.length > 1 && Object.keys(stored).length > 1;
  if (fields.length === 0 || isAnotherStores) return undefined;

  return Object.fromEntries(
    fields.flatMap((field) => {
      const value = stored[storedName(field)];
      const startingValue = startingValues[field];
      if (startingValue == null) return [[field, value]];
      // A field that always holds something starts anew.
      if (value === null) return [];
      if (kindOf(value) !== kindOf(startingValue)) throw new Error(`The stored ${field} is of another kind`);
      return [[field, value]];
    }),
  );
}
