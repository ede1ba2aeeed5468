import { runInAction } from 'mobx';

import type { ApiResponse } from '#/foundation/api/ApiResponse';

import { recordOf, restoreStartingValues } from './defineStore';
import type { Field } from './defineStore';

interface RequestPlan<Store, Data> {
  send: () => Promise<ApiResponse<Data>>;
  /** The flags that follow the request: "isLoading" and "hasError" where the store has them. */
  loading?: Field<Store>;
  failed?: Field<Store>;
  /** The trip, key or search that is asked about, with the fields that show the answer. */
  about?: { subject: string; shownIn: [Field<Store>, ...Field<Store>[]] };
  /** The back end said yes. `data` is undefined when it had nothing to tell. */
  onDone?: (data: Data | undefined, reply: ApiResponse<Data>) => void;
  /** As `onDone`, when the store has meanwhile been asked about another subject. */
  onOvertaken?: (data: Data | undefined) => void;
  /** The back end refused, or could not be asked: then there is no reply. */
  onFailed?: (reply: ApiResponse<Data> | undefined, error?: unknown) => void;
}

/**
 * Sends a store's request and follows it: sets the flags, hands on the reply, and drops what a reset of the store
 * or a newer request about another subject has overtaken. When nothing comes for a new subject, the data about the
 * former one give way to the starting values. Completes with whether the store took the reply in.
 */
export async function request<Store extends object, Data>(
  store: Store,
  { send, about, ...plan }: RequestPlan<Store, Data>,
): Promise<boolean> {
  const record = recordOf(store);
  const { resets } = record;
  const loading = plan.loading ?? ('isLoading' in store ? 'isLoading' : undefined);
  const failed = plan.failed ?? ('hasError' in store ? 'hasError' : undefined);
  const topic = about?.shownIn[0] ?? '';

  if (about) record.asked[topic] = about.subject;
  countPending(1);
  const { reply, error } = await settle(send);

  return runInAction(() => {
    countPending(-1);
    if (record.resets !== resets) return false;
    const isDone = reply?.status === 'SUCCESS';
    if (about && record.asked[topic] !== about.subject) {
      if (isDone) plan.onOvertaken?.(reply.data);
      return false;
    }
    if (failed) Object.assign(store, { [failed]: !isDone });
    if (isDone) {
      if (about) record.shown[topic] = about.subject;
      plan.onDone?.(reply.data, reply);
      return true;
    }
    if (about && record.shown[topic] !== about.subject) {
      restoreStartingValues(store, about.shownIn);
      delete record.shown[topic];
    }
    plan.onFailed?.(reply, error);
    return false;
  });

  function countPending(change: number): void {
    if (!loading) return;
    const pending = (record.pending[loading] ?? 0) + change;
    record.pending[loading] = pending;
    Object.assign(store, { [loading]: pending > 0 });
  }
}

async function settle<Data>(
  send: () => Promise<ApiResponse<Data>>,
): Promise<{ reply?: ApiResponse<Data>; error?: unknown }> {
  try {
    return { reply: await send() };
  } catch (error) {
    return { error };
  }
}
