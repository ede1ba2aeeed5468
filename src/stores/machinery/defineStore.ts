import { configure, makeAutoObservable } from 'mobx';

import { storeRegistry } from '#/foundation/navigation/storeRegistry';

// Replies arrive outside of actions, and stores may simply assign what came.
configure({ enforceActions: 'never' });

export type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /** Fields that outlive a restart. */
  persisted?: Field<Store>[];
  /** Items of the device's storage that hold them, where these aren't simply named after the fields. */
  items?: string[];
  /**
   * Fields about the selected trip. They start anew when another trip is selected, and a reply to what was asked
   * before no longer reaches the store.
   */
  ofTrip?: Field<Store>[];
}

interface StoreRecord {
  persisted: string[];
  items: string[];
  ofTrip: string[];
  startingValues: Record<string, unknown>;
  /** Resets and changes of trip are counted, to recognise replies to requests that were sent before. */
  resets: number;
  tripChanges: number;
  /** How many requests each loading flag stands for. A reset and a change of trip begin a new count. */
  pending: Record<string, number>;
}

const records = new WeakMap<object, StoreRecord>();

export function recordOf(store: object): StoreRecord {
  const record = records.get(store);
  if (!record) throw new Error(`${store.constructor.name} is no store: its constructor calls no defineStore`);
  return record;
}

/** The name under which a field is kept on the device. */
export const storedName = (field: string) => (field.startsWith('_') ? field : `_${field}`);

/**
 * Makes an object a store; the last line of its constructor. Fields are observed by reference, so data are
 * replaced and never changed in place; getters are derived values, and methods publish their changes together.
 */
export function defineStore<Store extends object>(store: Store, options: StoreOptions<Store> = {}): void {
  const { persisted = [], items = persisted.map(storedName), ofTrip = [] } = options;
  records.set(store, {
    persisted,
    items,
    ofTrip,
    startingValues: Object.fromEntries(Object.entries(store)),
    resets: 0,
    tripChanges: 0,
    pending: {},
  });
  makeAutoObservable(store, {}, { autoBind: true, deep: false });
}

/** Puts the fields (all by default) back to their starting values and disowns the requests under way. */
export function resetStore<Store extends object>(store: Store, fields?: Field<Store>[]): void {
  const record = recordOf(store);
  record.resets += 1;
  startAnew(store, fields ?? Object.keys(record.startingValues));
}

/**
 * For work that may outlast a logout: the returned function tells whether the store has been reset since, and should
 * take no more of the former user's data.
 */
export function watchReset(store: object): () => boolean {
  const record = recordOf(store);
  const { resets } = record;
  return () => record.resets !== resets;
}

/** Another trip was selected: nothing that the stores know about the former one may be shown under it. */
export function forgetTrip(): void {
  for (const store of Object.values(storeRegistry)) {
    const record = recordOf(store);
    if (record.ofTrip.length === 0) continue;
    record.tripChanges += 1;
    startAnew(store, record.ofTrip);
  }
}

function startAnew(store: object, fields: string[]): void {
  const record = recordOf(store);
  const flags = Object.keys(record.pending).map((flag) => [flag, false]);
  const values = fields.map((field) => [field, record.startingValues[field]]);
  record.pending = {};
  Object.assign(store, Object.fromEntries([...flags, ...values]));
}
