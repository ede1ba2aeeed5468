import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { logError } from '#/foundation/logging/logError';
import { useIsTripAway } from '#/foundation/navigation/tripOfScreens';

export interface LoadState<Data> {
  /** Stays while it is loaded again, and when that fails. */
  data: Data | undefined;
  isLoading: boolean;
  hasFailed: boolean;
}

export interface Load<Data> extends LoadState<Data> {
  /** Resolves to what this request brought, or to undefined when it failed. */
  reload: () => Promise<Data | undefined>;
  /** Changes the loaded data without a request. */
  update: (change: (data: Data) => Data) => void;
}

interface LoadOptions<Data> {
  /** Nothing is requested while this is false. */
  enabled?: boolean;
  /** Keeps the data of the previous inputs until the new data is there, as for filters. */
  keepPreviousData?: boolean;
  onSuccess?: (data: Data) => void;
  onError?: (error: unknown) => void;
}

/**
 * Runs `request` on mount and whenever `inputs` change; they are compared as JSON. A request fails by rejecting.
 * Only the newest one counts: an older one is aborted and ignored, and so is the last one on unmount.
 */
export function useLoad<Data>(
  request: (abortHandle: AbortController) => Promise<Data>,
  inputs: readonly unknown[],
  { enabled = true, keepPreviousData = false, onSuccess, onError }: LoadOptions<Data> = {},
): Load<Data> {
  const newKey = enabled ? JSON.stringify(inputs) : undefined;
  const [stored, setState] = useState<LoadState<Data> & { key?: string }>(() => startOf(newKey));
  const isTripAway = useIsTripAway();
  const key = isTripAway ? stored.key : newKey;
  const state =
    stored.key === key ? stored : { ...startOf(key), data: keepPreviousData ? stored.data : undefined };
  if (state !== stored) setState(state);

  const latest = useRef({ key, request, onSuccess, onError });
  useLayoutEffect(() => {
    if (!isTripAway) latest.current = { key, request, onSuccess, onError };
  });

  /** Undefined while disabled and after unmount. */
  const running = useRef<AbortController>(undefined);

  const run = useCallback(async () => {
    running.current?.abort();
    const abortHandle = new AbortController();
    running.current = abortHandle;
    const started = latest.current;
    // The inputs change with a render, a moment before the effect aborts.
    const isOvertaken = () => abortHandle.signal.aborted || latest.current.key !== started.key;
    try {
      const data = await started.request(abortHandle);
      if (isOvertaken()) return data;
      setState((before) => ({ ...before, data, isLoading: false, hasFailed: false }));
      latest.current.onSuccess?.(data);
      return data;
    } catch (error) {
      if (isOvertaken()) return undefined;
      logError(error);
      setState((before) => ({ ...before, isLoading: false, hasFailed: true }));
      latest.current.onError?.(error);
      return undefined;
    }
  }, []);

  useEffect(() => {
    if (key === undefined) return;
    void run();
    return () => {
      running.current?.abort();
      running.current = undefined;
    };
  }, [key, run]);

  const reload = useCallback(async () => {
    if (!running.current) return undefined;
    setState((before) => ({ ...before, isLoading: true, hasFailed: false }));
    return run();
  }, [run]);

  const update = useCallback((change: (data: Data) => Data) => {
    setState((before) => (before.data === undefined ? before : { ...before, data: change(before.data) }));
  }, []);

  return { data: state.data, isLoading: state.isLoading, hasFailed: state.hasFailed, reload, update };
}

const startOf = (key: string | undefined) => ({
  key,
  data: undefined,
  isLoading: key !== undefined,
  hasFailed: false,
});
