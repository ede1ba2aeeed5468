import { configure, makeAutoObservable } from 'mobx';

// Replies arrive outside of actions, and stores may simply assign what came.
configure({ enforceActions: 'never' });

export type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /** Fields that outlive a restart. */
  persisted?: Field<Store>[];
  /** Items of the device's storage that hold them, where these aren't simply named after the fields. */
  items?: string[];
  /** Fields about the selected trip. Each trip has its own, which are back when it is selected again. */
  ofTrip?: Field<Store>[];
}

/** How many requests each loading flag stands for. */
type Pending = Record<string, number>;

interface StoreRecord {
  persisted: string[];
  items: string[];
  ofTrip: string[];
  startingValues: Record<string, unknown>;
  /** Counted to recognise replies to requests that were sent before. */
  resets: number;
  /** For the selected trip. A reset begins a new count. */
  pending: Pending;
  /** What is known of the trips that aren't selected. */
  otherTrips: Map<object, { values: Record<string, unknown>; pending: Pending }>;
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
    pending: {},
    otherTrips: new Map(),
  });
  makeAutoObservable(store, {}, { autoBind: true, deep: false });
}

/**
 * Puts the fields (all by default) back to their starting values, forgets all other trips, and disowns the requests
 * under way.
 */
export function resetStore<Store extends object>(store: Store, fields?: Field<Store>[]): void {
  const record = recordOf(store);
  const { startingValues } = record;
  record.resets += 1;
  record.otherTrips.clear();
  setFields(store, pick(startingValues, fields ?? Object.keys(startingValues)), {});
}

/** Sets fields, and the loading flags as the requests under way ask for. */
export function setFields(store: object, values: Record<string, unknown>, pending: Pending): void {
  const record = recordOf(store);
  const flags = Object.keys({ ...record.pending, ...pending }).map((flag) => [
    flag,
    (pending[flag] ?? 0) > 0,
  ]);
  record.pending = pending;
  Object.assign(store, Object.fromEntries(flags), values);
}

export const pick = (values: object, fields: readonly string[]): Record<string, unknown> =>
  Object.fromEntries(fields.map((field) => [field, (values as Record<string, unknown>)[field]]));

/**
 * For work that may outlast a logout: the returned function tells whether the store has been reset since, and should
 * take no more of the former user's data.
 */
export function watchReset(store: object): () => boolean {
  const record = recordOf(store);
  const { resets } = record;
  return () => record.resets !== resets;
}
