import { comparer, reaction } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { readItem } from '#/platform/storage/storage';

import { kindOf } from './kindOf';
import { save, valuesOf, type Values } from './save';
import { recordOf, storedName } from './storeRecord';
import { rememberTrip } from './trips';

const restorations = new WeakMap<object, Promise<void>>();

/**
 * Restores a store's persisted fields from the device's storage and keeps them there from then on. Asked again, it
 * only waits. It never fails: what can't be read is logged, and its store starts anew.
 */
export function hydrate(store: object): Promise<void> {
  const restoration = restorations.get(store) ?? restore(store);
  restorations.set(store, restoration);
  return restoration;
}

async function restore(store: object): Promise<void> {
  const record = recordOf(store);
  const { resets } = record;
  const inItsTrip = rememberTrip();
  const before = valuesOf(store);
  const restored = await readSet(store);

  const isReset = record.resets !== resets;
  const isChanged = inItsTrip(() => {
    // What has changed while the storage was read is newer.
    const changed = record.persisted.filter((field) => (store as Values)[field] !== before[field]);
    changed.forEach((field) => delete restored[field]);
    if (!isReset) Object.assign(store, restored);
    return changed.length > 0;
  });

  reaction(
    () => valuesOf(store),
    () => save(store),
    { equals: comparer.shallow },
  );
  if (isReset || isChanged) save(store);
}

/**
 * What the device holds of a store. Each of its items holds the whole set, so the next one is read only where one is
 * missing or spoilt.
 */
export async function readSet(store: object): Promise<Values> {
  for (const item of recordOf(store).items) {
    try {
      const text = await readItem(item);
      const set = text && toSet(store, JSON.parse(text) as Values);
      if (set) return set;
    } catch (error) {
      logError(error, { item });
    }
  }
  return {};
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
