import type { GestureResponderEvent } from 'react-native';

/** Whether a touch would scroll something back. A phone gives such touches to the list itself. */
export function isOnScrolledContent(_touch: GestureResponderEvent): boolean {
  return false;
}
