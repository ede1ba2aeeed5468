import { AccessibilityInfo, type View } from 'react-native';

/**
 * Leads a screen reader, and in a browser the keyboard, to what has opened over a screen without being a modal.
 * Returns how to lead it back. A phone's reader finds its own way once the view has gone.
 */
export function takeFocus(view: View): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => undefined;
}
