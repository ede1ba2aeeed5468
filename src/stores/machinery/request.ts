import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { logError } from '#/foundation/logging/logError';
import { rememberFront } from '#/foundation/navigation/tripOfScreens';

import { watchReset, type Field } from './defineStore';
import { kindOf } from './kindOf';
import type { Values } from './save';
import { recordOf, type Pending } from './storeRecord';
import { rememberTrip } from './trips';

export interface RequestPlan<Store, Reply extends ApiResponse> {
  send: () => Promise<Reply>;
  /** The flags that follow the request: "isLoading" and "hasError" where the store has them. `false` for none. */
  loading?: Field<Store> | false;
  failed?: Field<Store> | false;
  /** Names what is asked for. Of the requests for it, only the newest counts: the others may lack the last change. */
  about?: string;
  /** No screen waits for it but the app itself, which goes on at once, whichever trip is in front. */
  isForApp?: boolean;
  /** Asked when the reply comes; false once something else was searched for or picked. */
  isStillWanted?: () => boolean;
  /** The back end said yes. `data` is undefined when it had nothing to tell. */
  onDone?: (data: Reply['data'], reply: Reply) => void;
  /** In place of `onDone` when the reply is no longer wanted, for data that are worth keeping under their id. */
  onLate?: (data: Reply['data']) => void;
  /** The back end refused, or could not be asked: then there is no reply. */
  onFailed?: (reply: Reply | undefined, error?: unknown) => void;
}

/** The newest request about each thing. A store has one such map for each trip, as it has its `pending`. */
const newestOf = new WeakMap<Pending, Map<string, Promise<boolean>>>();

/**
 * Sends a store's request and follows it: sets the flags and hands on the reply, unless a reset of the store or a newer
 * request `about` the same has overtaken it. When another trip was selected meanwhile, all that happens among the data
 * of the former one. Completes with whether `onDone` has run, if need be that of the newer request; it never fails.
 * What a trip's screen has asked for completes once that trip is in front again.
 */
export async function request<Store extends object, Reply extends ApiResponse>(
  store: Store,
  plan: RequestPlan<Store, Reply>,
): Promise<boolean> {
  const isOfScreen = !plan.isForApp && recordOf(store).ofTrip.length > 0;
  const untilInFront = isOfScreen ? rememberFront() : undefined;
  const isDone = await ask(store, plan);
  await untilInFront?.();
  return isDone;
}

function ask<Store extends object, Reply extends ApiResponse>(
  store: Store,
  plan: RequestPlan<Store, Reply>,
): Promise<boolean> {
  const { about } = plan;
  if (about === undefined) return follow(store, plan);

  const { pending } = recordOf(store);
  const newest = newestOf.get(pending) ?? new Map<string, Promise<boolean>>();
  newestOf.set(pending, newest);
  const sent: Promise<boolean> = follow(store, plan, () => {
    const latest = newest.get(about);
    return latest === sent ? undefined : latest;
  });
  newest.set(about, sent);
  return sent;
}

async function follow<Store extends object, Reply extends ApiResponse>(
  store: Store,
  { send, isStillWanted = () => true, onDone, onLate, onFailed, ...flags }: RequestPlan<Store, Reply>,
  findNewer?: () => Promise<boolean> | undefined,
): Promise<boolean> {
  const record = recordOf(store);
  const { pending } = record;
  const inItsTrip = rememberTrip();
  const wasReset = watchReset(store);
  const loading = flags.loading ?? ('isLoading' in store ? 'isLoading' : undefined);
  const failed = flags.failed ?? ('hasError' in store ? 'hasError' : undefined);

  countPending(1);
  let reply: Reply | undefined;
  let error: unknown;
  try {
    reply = await send();
  } catch (e) {
    error = e;
  }

  if (wasReset()) return false;
  return inItsTrip(() => {
    countPending(-1);
    const newer = findNewer?.();
    if (newer) return newer;
    const isLate = !isStillWanted();
    const take = isLate ? onLate : onDone;

    let isDone = false;
    if (reply?.status === 'SUCCESS') {
      const success = reply;
      try {
        takeWhole(store, () => take?.(success.data ?? undefined, success));
        isDone = true;
      } catch (e) {
        // A reply that can't be read is as good as none.
        logError(e);
        reply = undefined;
        error = e;
      }
    }
    if (isLate) return false;
    if (failed) Object.assign(store, { [failed]: !isDone });
    if (!isDone) onFailed?.(reply, error);
    return isDone;
  });

  function countPending(change: number): void {
    if (!loading) return;
    const count = (pending[loading] ?? 0) + change;
    pending[loading] = count;
    if (pending === record.pending) Object.assign(store, { [loading]: count > 0 });
  }
}

/**
 * Runs `take`, and undoes its changes to the store when it throws or leaves a field of another kind than the field
 * starts with, such as a text for a list. So what is unreadable is neither rendered nor saved.
 */
function takeWhole(store: object, take: () => void): void {
  const { startingValues } = recordOf(store);
  const values = store as Values;
  const before = Object.keys(startingValues).map((field) => [field, values[field]] as const);
  try {
    take();
    for (const [field, value] of before) {
      const isChanged = values[field] !== value && startingValues[field] != null;
      if (isChanged && kindOf(values[field]) !== kindOf(startingValues[field])) {
        throw new Error(`The reply's ${field} is of another kind`);
      }
    }
  } catch (error) {
    Object.assign(store, Object.fromEntries(before));
    throw error;
  }
}
