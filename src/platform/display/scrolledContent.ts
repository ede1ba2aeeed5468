import type { GestureResponderEvent } from 'react-native';

/** Native views that follow the finger by themselves. */
const SCROLLING_VIEW = /ScrollView|ViewPager|WebView/;

/**
 * Whether a touch belongs to something that scrolls inside the view that handles the event. On Android, a view that
 * claims such a touch keeps it from the list, whichever way the finger then moves.
 */
export function isOnScrolledContent({ target, currentTarget }: GestureResponderEvent): boolean {
  const handlingView = currentTarget as unknown as Element;
  let element = target as unknown as Element | null;
  while (element && element !== handlingView) {
    if (SCROLLING_VIEW.test(element.tagName)) return true;
    element = element.parentElement;
  }
  return false;
}
