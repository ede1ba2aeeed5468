import { useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';

const SLIDE_MS = 250;

/** Slides a block out to the left, lets `swap` change its content, and slides it in again from the right. */
export function useSlideToNext() {
  const { width } = useWindowSize();
  const [translateX] = useState(() => new Animated.Value(0));
  const [isLeaving, setIsLeaving] = useState(false);
  const slideTo = (toValue: number) =>
    Animated.timing(translateX, { toValue, duration: SLIDE_MS, useNativeDriver: hasNativeAnimation });

  function slide(swap: () => void) {
    setIsLeaving(true);
    slideTo(-width).start(() => {
      translateX.setValue(width);
      swap();
      setIsLeaving(false);
      slideTo(0).start();
    });
  }

  return { style: { transform: [{ translateX }] }, isLeaving, slide };
}
