import { action, computed, configure, makeObservable, observable } from 'mobx';
import type { AnnotationsMap } from 'mobx';

// Replies arrive outside of actions, and stores may simply assign what came.
configure({ enforceActions: 'never' });

export type Field<Store> = keyof Store & string;

interface StoreOptions<Store> {
  /** Fields that outlive a restart. */
  persisted?: Field<Store>[];
  /** Items of the device's storage that hold them, where these aren't simply named after the fields. */
  items?: string[];
}

export interface StoreRecord {
  persisted: string[];
  items: string[];
  startingValues: Record<string, unknown>;
  /** Counts the resets, so that a reply to a request sent before one can be told apart. */
  resets: number;
  /** How many requests each loading flag stands for. */
  pending: Record<string, number>;
  /** The trip, key or search that was asked about last, by the field that shows the answer … */
  asked: Record<string, string>;
  /** … and the one that the field's present data are about. */
  shown: Record<string, string>;
}

const records = new WeakMap<object, StoreRecord>();

export function recordOf(store: object): StoreRecord {
  const record = records.get(store);
  if (!record) throw new Error(`${store.constructor.name} is no store: its constructor calls no defineStore`);
  return record;
}

/**
 * Makes an object a store; the last line of its constructor. Fields are observed by reference, so data are
 * replaced and never changed in place; getters are derived values, and methods publish their changes together.
 */
export function defineStore<Store extends object>(store: Store, options: StoreOptions<Store> = {}): void {
  const fields = Object.keys(store);
  const annotations: Record<string, unknown> = Object.fromEntries(
    fields.map((field) => [field, observable.ref]),
  );
  const members = Object.getOwnPropertyDescriptors(Object.getPrototypeOf(store) as object);
  for (const [name, member] of Object.entries(members)) {
    if (name !== 'constructor') annotations[name] = member.get ? computed : action.bound;
  }
  const persisted = options.persisted ?? [];
  records.set(store, {
    persisted,
    items: options.items ?? persisted.map((field) => `_${field}`),
    startingValues: Object.fromEntries(Object.entries(store)),
    resets: 0,
    pending: {},
    asked: {},
    shown: {},
  });
  makeObservable(store, annotations as AnnotationsMap<Store, never>);
}

/** Puts the fields (all by default) back to their starting values and disowns the requests under way. */
export function resetStore<Store extends object>(store: Store, fields?: Field<Store>[]): void {
  const record = recordOf(store);
  record.resets += 1;
  record.asked = {};
  record.shown = {};
  restoreStartingValues(store, fields ?? Object.keys(record.startingValues));
}

export function restoreStartingValues(store: object, fields: string[]): void {
  const { startingValues } = recordOf(store);
  Object.assign(store, Object.fromEntries(fields.map((field) => [field, startingValues[field]])));
}
