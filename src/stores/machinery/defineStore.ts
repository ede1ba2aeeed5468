import { configure, makeAutoObservable, observable, type AnnotationsMap } from 'mobx';

import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { hydrate } from './hydrate';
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
  /** Fields about the selected trip. Each trip has its own, which are back when it is selected again. */
  ofTrip?: Field<Store>[];
  /**
   * Lists and records of what the user has begun and the back end doesn't have yet. After an expired session they wait
   * until their owner signs in again, and go when somebody else does.
   */
  ofOwner?: Field<Store>[];
  /** For what is the phone's and not its user's. All other stores are emptied by a logout, by their `reset` if any. */
  outlivesLogout?: boolean;
}

/**
 * Makes an object a store; the last line of its constructor. Fields are observed by reference, so data are
 * replaced and never changed in place; getters are derived values, and methods publish their changes together.
 */
export function defineStore<Store extends object>(store: Store, options: StoreOptions<Store> = {}): void {
  const { persisted = [], items = persisted.map(storedName), ofTrip = [], ofOwner = [] } = options;
  records.set(store, {
    persisted,
    items,
    ofTrip,
    ofOwner,
    outlivesLogout: options.outlivesLogout ?? false,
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

  // The user goes last: as long as one is stored, the next start finishes what the end of the app cuts off here.
  const { userStore } = storeRegistry;
  const others = [...records.keys()].filter((store) => store !== userStore);
  for (const store of [...others, userStore]) empty(store);
}

function empty(store: { reset?: () => void }): void {
  if (recordOf(store).outlivesLogout) return;
  try {
    if (store.reset) store.reset();
    else resetStore(store);
  } catch (e) {
    const [key = store.constructor.name] =
      Object.entries(storeRegistry).find(([, registered]) => registered === store) ?? [];
    logError(`Missing reset action in ${key}`, { e });
  }
}
