import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * A function for effects that always runs the `handler` of the latest render. React 19.2 has this hook too, but keeps
 * the first render's handler for good in a `memo` component, which every `observer` is.
 */
export function useEffectEvent<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler);
  useInsertionEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
