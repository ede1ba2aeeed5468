import { useCallback, useEffect, useState } from 'react';
import { Animated } from 'react-native';

interface Closing {
  closeDuration: number;
  onClose?: () => void;
}

interface SheetMotion extends Closing {
  height: number;
  openDuration: number;
}

/** Moves a sheet in and out. `offset` is how far it lies below its open place. */
export function useSheetMotion(visible: boolean, given: SheetMotion) {
  // Callers rely on it that every opening and closing is like that of the first drawing.
  const [{ height, openDuration, closeDuration, onClose }] = useState(given);
  const [offset] = useState(() => new Animated.Value(height));
  const [isShown, setIsShown] = useState(visible);

  const close = useCallback(
    (closing: Closing = { closeDuration, onClose }) => {
      slide(offset, height, closing.closeDuration, () => {
        setIsShown(false);
        closing.onClose?.();
      });
    },
    [offset, height, closeDuration, onClose],
  );

  useEffect(() => {
    if (!visible) return close();
    // Not derived from `visible`: a sheet is shown until it has sunk, and not any more once its user has closed it.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setIsShown(true);
    slide(offset, 0, openDuration);
  }, [visible, offset, openDuration, close]);

  useEffect(() => () => offset.stopAnimation(), [offset]);

  return { height, offset, isShown, close };
}

/** `onEnd` is left out when another movement interrupts this one. */
function slide(offset: Animated.Value, toValue: number, duration: number, onEnd?: () => void) {
  Animated.timing(offset, { toValue, duration, useNativeDriver: true }).start(
    ({ finished }) => finished && onEnd?.(),
  );
}
