/** How many requests each loading flag stands for. */
export type Pending = Record<string, number>;

export interface StoreRecord {
  persisted: string[];
  items: string[];
  ofTrip: string[];
  ofOwner: string[];
  outlivesLogout: string[];
  startingValues: Record<string, unknown>;
  /** Counted to recognise replies to requests that were sent before. */
  resets: number;
  /** For the selected trip. A reset begins a new count. */
  pending: Pending;
  /** What is known of the trips that aren't selected. */
  otherTrips: Map<object, { values: Record<string, unknown>; pending: Pending }>;
}

/** Of all stores, in the order in which they were made. */
export const records = new Map<object, StoreRecord>();

export function recordOf(store: object): StoreRecord {
  const record = records.get(store);
  if (!record) throw new Error(`${store.constructor.name} is no store: its constructor calls no defineStore`);
  return record;
}

/** The name under which a field is kept on the device. */
export const storedName = (field: string) => (field.startsWith('_') ? field : `_${field}`);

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
