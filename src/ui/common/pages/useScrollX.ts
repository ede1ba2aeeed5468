import { useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

/** How far pages are scrolled sideways, and the handler that keeps track of it. */
export function useScrollX() {
  const [tracking] = useState(() => {
    const scrollX = new Animated.Value(0);
    const onScroll = Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: hasNativeAnimation,
    });
    return { scrollX, onScroll };
  });
  return tracking;
}
