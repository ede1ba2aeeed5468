import { useIsFocused } from '@react-navigation/native';
import { useReducer } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

/** The value as it was when this screen was last in front, so that a covered list isn't loaded again for nobody. */
export function useInFront<Value>(value: Value): Value {
  const isFocused = useIsFocused();
  // Not `useState`, for the reason in `useStateFromProp`.
  const [last, setLast] = useReducer((_: Value, next: Value) => next, value);
  if (isFocused && !isDeepEqual(last, value)) setLast(value);
  return last;
}
