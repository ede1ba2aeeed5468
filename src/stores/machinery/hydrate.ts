import { reaction, runInAction } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { readItem, writeItems } from '#/platform/storage';

import { recordOf } from './defineStore';

type Values = Record<string, unknown>;

/** Kept beside the fields: which trip or search their data are about. */
const SHOWN = 'shown';

interface Keeper {
  restoredText?: string;
  isRestoring: boolean;
  isWriteDue: boolean;
  /** Data are replaced, never changed in place, so a field's text is good until the field changes. */
  texts: Map<string, { value: unknown; text: string | undefined }>;
}

const keepers = new WeakMap<object, Keeper>();

/**
 * Restores a store's persisted fields from one item of the device's storage, and from then on keeps the store's
 * items up to date: each holds the whole set. Completes once the item has been applied; a missing one changes nothing.
 */
export async function hydrate<Store extends object>(item: string, store: Store): Promise<Store> {
  const keeper = keeperOf(store);
  const valuesBefore = Object.fromEntries(
    recordOf(store).persisted.map((field) => [field, (store as Values)[field]]),
  );
  const text = await readItem(item);
  if (text !== null && text !== keeper.restoredText) {
    restore(store, JSON.parse(text) as Values, valuesBefore);
    keeper.restoredText = text;
  }
  return store;
}

/** Starts restoring all of a store's items, in their order, without waiting for any. */
export function hydrateItems(store: object): void {
  for (const item of recordOf(store).items) {
    hydrate(item, store).catch(logError);
  }
}

function keeperOf(store: object): Keeper {
  const known = keepers.get(store);
  if (known) return known;
  const keeper: Keeper = { isRestoring: false, isWriteDue: false, texts: new Map() };
  keepers.set(store, keeper);
  const { persisted } = recordOf(store);
  reaction(
    () => persisted.map((field) => (store as Values)[field]),
    () => {
      if (keeper.isRestoring || keeper.isWriteDue) return;
      keeper.isWriteDue = true;
      queueMicrotask(() => {
        keeper.isWriteDue = false;
        void write(store, keeper);
      });
    },
  );
  return keeper;
}

function restore(store: object, stored: Values, valuesBefore: Values): void {
  const record = recordOf(store);
  const members = record.persisted.filter((field) => `_${field}` in stored);
  const isOfAnotherStore = Object.keys(stored).some(
    (name) => name !== SHOWN && !record.persisted.includes(name.slice(1)),
  );
  // Two stores share an item's name: one member in common doesn't make it this store's.
  if (isOfAnotherStore && members.length < 2) return;

  const restored: Values = {};
  for (const field of members) {
    const value = stored[`_${field}`];
    const startingValue = record.startingValues[field];
    if (startingValue != null && kindOf(value) !== kindOf(startingValue)) {
      throw new Error(`The stored ${field} is of another kind`);
    }
    // What changed while the item was read is newer.
    if ((store as Values)[field] === valuesBefore[field]) restored[field] = value;
  }
  const keeper = keeperOf(store);
  keeper.isRestoring = true;
  runInAction(() => {
    Object.assign(store, restored);
    record.shown = { ...(stored[SHOWN] as Record<string, string> | undefined), ...record.shown };
  });
  keeper.isRestoring = false;
}

function kindOf(value: unknown): 'list' | 'object' | 'plain' {
  if (Array.isArray(value)) return 'list';
  return value !== null && typeof value === 'object' ? 'object' : 'plain';
}

async function write(store: object, { texts }: Keeper): Promise<void> {
  const { persisted, items, shown } = recordOf(store);
  const members = persisted.flatMap((field) => {
    const value = (store as Values)[field];
    let entry = texts.get(field);
    if (!entry || entry.value !== value) {
      entry = { value, text: JSON.stringify(value) };
      texts.set(field, entry);
    }
    return entry.text === undefined ? [] : [`"_${field}":${entry.text}`];
  });
  if (Object.keys(shown).length > 0) members.push(`"${SHOWN}":${JSON.stringify(shown)}`);
  const text = `{${members.join(',')}}`;
  // A failed write isn't retried: the next change writes everything again.
  await writeItems(items.map((item) => [item, text])).catch(logError);
}
