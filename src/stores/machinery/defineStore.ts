import { configure, makeAutoObservable, observable, type AnnotationsMap } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { hydrate } from './hydrate';
import { save } from './save';
import { pick, recordOf, records, setFields, storedName } from './storeRecord';
import { forgetUnfinishedWork, setWorkAside } from './unfinishedWork';

// Replies arrive outside of actions, and stores may simply assign what came.
configure({ enforceActions: 'never' });

export type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /** Fields that outlive a restart. */
  persisted?: Field<Store>[];
  /** Items of the device's storage that hold them, where these aren't simply named after the fields. */
  items?: string[];
  /** One of these that another store writes too. Both name it here. */
  sharedItem?: string;
  /**
   * Fields about the selected trip. Each trip has its own, which are back when it is selected again. Only those of the
   * picked trip outlive a restart, and only if they are `persisted` too.
   */
  ofTrip?: Field<Store>[];
  /**
   * Lists and records of what the user has begun and the back end doesn't have yet. After an expired session they wait
   * until their owner signs in again, and go when somebody else does.
   */
  ofOwner?: Field<Store>[];
  /** What is the phone's and not its user's: some fields, or `true` for all. A logout empties all others. */
  outlivesLogout?: true | Field<Store>[];
}

/** By the names under which the device keeps something: the class of the store that writes it. */
const writers = new Map<string, string>();

/**
 * Makes an object a store; the last line of its constructor. Fields are observed by reference, so data are
 * replaced and never changed in place; getters are derived values, and methods publish their changes together.
 */
export function defineStore<Store extends object>(store: Store, options: StoreOptions<Store> = {}): void {
  const { persisted = [], items = persisted.map(storedName), ofTrip = [], ofOwner = [] } = options;
  const { sharedItem, outlivesLogout = [] } = options;
  for (const name of [...items, ...ofOwner.map(storedName)]) {
    claimName(name, name === sharedItem ? 'SHARED' : store.constructor.name);
  }
  records.set(store, {
    persisted,
    items,
    ofTrip,
    ofOwner,
    outlivesLogout: outlivesLogout === true ? Object.keys(store) : outlivesLogout,
    startingValues: Object.fromEntries(Object.entries(store)),
    resets: 0,
    pending: {},
    otherTrips: new Map(),
  });
  // What is loaded again and hasn't changed is neither drawn nor saved anew.
  const compared = [...persisted, ...ofTrip].map((field) => [field, observable.struct]);
  const annotations = Object.fromEntries(compared) as AnnotationsMap<Store, never>;
  makeAutoObservable(store, annotations, { autoBind: true, deep: false });
  // Nothing waits for the restored values: a screen is drawn again when they arrive.
  if (persisted.length > 0) void hydrate(store);
}

/** Classes are compared, since tests and hot reloads make the same store again. */
function claimName(name: string, writer: string): void {
  const other = writers.get(name) ?? writer;
  if (other !== writer) throw new Error(`"${name}" is on the device already, from another store (${other})`);
  writers.set(name, writer);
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

/**
 * For work that may outlast a logout: the returned function tells whether the store has been reset since, and should
 * take no more of the former user's data.
 */
export function watchReset(store: object): () => boolean {
  const record = recordOf(store);
  const { resets } = record;
  return () => record.resets !== resets;
}

/** Empties all stores, wherever they are defined. What is `ofOwner` waits for its owner unless they wanted to leave. */
export function emptyStores({ isWanted }: { isWanted: boolean }): void {
  if (isWanted) forgetUnfinishedWork();
  else setWorkAside();
  for (const store of records.keys()) empty(store);
}

function empty(store: { reset?: () => void }): void {
  const { startingValues, outlivesLogout } = recordOf(store);
  const fields = Object.keys(startingValues).filter((field) => !outlivesLogout.includes(field));
  if (fields.length === 0) return;
  try {
    store.reset?.();
  } catch (e) {
    const [key = store.constructor.name] =
      Object.entries(storeRegistry).find(([, registered]) => registered === store) ?? [];
    logError(`Missing reset action in ${key}`, { e });
  }
  // A `reset` may spare what serves the same user again.
  resetStore(store as Record<string, unknown>, fields);
  // Nothing else would, while the storage hasn't been read.
  save(store);
}
