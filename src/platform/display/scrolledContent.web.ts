/*
 * Tells whether the touched element or an ancestor, up to the document's root, is scrolled from
 * its top.
 */
import type { GestureResponderEvent } from 'react-native';

export function isOnScrolledContent({ target }: GestureResponderEvent): boolean {
  let element = target as unknown as Element | null;
  while (element && element.scrollTop === 0) element = element.parentElement;
  return element !== null;
}
