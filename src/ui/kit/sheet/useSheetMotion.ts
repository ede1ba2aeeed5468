import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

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
  const latestMove = useRef(0);

  const slide = useCallback(
    (toValue: number, duration: number, onEnd?: () => void) => {
      const move = ++latestMove.current;
      Animated.timing(offset, { toValue, duration, useNativeDriver: hasNativeAnimation }).start(
        ({ finished }) => finished && move === latestMove.current && onEnd?.(),
      );
    },
    [offset],
  );

  const close = useCallback(
    (closing: Closing = { closeDuration, onClose }) =>
      slide(height, closing.closeDuration, () => {
        setIsShown(false);
        closing.onClose?.();
      }),
    [slide, height, closeDuration, onClose],
  );

  useEffect(() => {
    if (!visible) return close();
    // Not derived from `visible`: a sheet is shown until it has sunk, and not any more once its user has closed it.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setIsShown(true);
    slide(0, openDuration);
  }, [visible, slide, openDuration, close]);

  useEffect(() => () => offset.stopAnimation(), [offset]);

  return { height, offset, isShown, close };
}
