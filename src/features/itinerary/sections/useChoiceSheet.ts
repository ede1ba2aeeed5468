import { useRef, useState } from 'react';

/**
 * The props of a `BottomSheet` that opens when it is mounted, and a function that closes it with a choice.
 * The choice runs once the sheet is gone, since it may open a modal of its own.
 */
export function useChoiceSheet(onClosed: () => void) {
  const [visible, setVisible] = useState(true);
  const chosen = useRef<() => void>(undefined);

  function closeWith(choice?: () => void) {
    chosen.current = choice;
    setVisible(false);
  }

  function onClose() {
    onClosed();
    chosen.current?.();
  }

  return [{ visible, onClose }, closeWith] as const;
}
