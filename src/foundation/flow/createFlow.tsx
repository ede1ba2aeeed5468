import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';

/** What the actions of a flow work with. */
export interface Flow<State> {
  /** The state of this moment, also after an `await`. */
  get: () => State;
  /** Replaces the given fields. Does nothing once the flow has ended. */
  set: (fields: Partial<State>) => void;
  /** Aborted when the flow ends. Pass it to `poll`. */
  signal: AbortSignal;
}

interface ProviderProps<State> {
  /** Laid over the flow's initial state, and read only once. */
  initialState?: Partial<State>;
  children: ReactNode;
}

/** Short-lived state that the screens of one flow share. It lives as long as its `Provider` is mounted. */
export function createFlow<State extends object, Actions>(
  name: string,
  defaults: State,
  createActions: (flow: Flow<State>) => Actions,
) {
  /** One run of the flow. Tests call this to use the actions without a screen. */
  function start(initialState?: Partial<State>) {
    let state: State = { ...defaults, ...initialState };
    const listeners = new Set<() => void>();
    const life = new AbortController();

    const get = () => state;
    function set(fields: Partial<State>) {
      if (life.signal.aborted) return;
      state = { ...state, ...fields };
      listeners.forEach((listener) => listener());
    }
    function subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    }

    const actions = createActions({ get, set, signal: life.signal });
    return { get, actions, subscribe, end: () => life.abort() };
  }

  const Context = createContext<ReturnType<typeof start> | undefined>(undefined);

  function Provider({ initialState, children }: ProviderProps<State>) {
    const [run] = useState(() => start(initialState));
    useEffect(() => run.end, [run]);
    return <Context value={run}>{children}</Context>;
  }

  /** The actions keep their identity, so effects and memoised children may depend on them. */
  function useFlow(): readonly [State, Actions] {
    const run = useContext(Context);
    if (!run) throw new Error(`This component needs the provider of the ${name} flow above it`);
    return [useSyncExternalStore(run.subscribe, run.get), run.actions];
  }

  return { Provider, useFlow, start };
}
