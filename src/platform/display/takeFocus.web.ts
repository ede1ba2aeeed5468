/*
 * Moves the keyboard's focus into a view, and returns a function that gives it back.
 */
import type { View } from 'react-native';

export function takeFocus(view: View): () => void {
  const before = document.activeElement as HTMLElement | null;
  (view as unknown as HTMLElement).focus({ preventScroll: true });
  // Read after `focus`, so it is the dialog around the new focus, if there is one.
  const taken = document.activeElement?.closest('[role=dialog]');
  return () => {
    // Whoever has gone on elsewhere stays there.
    const { activeElement } = document;
    // Focus falls back to the body when the focused element leaves the page.
    if (activeElement === document.body || taken?.contains(activeElement))
      before?.focus({ preventScroll: true });
  };
}
