import { useReducer, useState } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

/** State that begins as a prop and takes over each later change of it. */
export function useStateFromProp<T>(prop: T) {
  // Not `useState`: when rendering sets it back to the value it had just before, that update can get lost.
  const [state, setState] = useReducer((_: T, next: T) => next, prop);
  const [taken, setTaken] = useState(prop);
  if (!isDeepEqual(taken, prop)) {
    setTaken(prop);
    setState(prop);
  }
  return [state, setState] as const;
}
