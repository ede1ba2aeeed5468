/*
 * Moves its children in from one window width to the right within 500 ms, and tells them through a
 * render function whether they have arrived.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';

interface SlideInProps {
  delay?: number;
  children: (hasArrived: boolean) => ReactNode;
}

/** Slides its children in from the right. */
export function SlideIn({ delay = 0, children }: SlideInProps) {
  const { width } = useWindowSize();
  // The lazy initial state keeps one animated value across renders. A later change of the window's
  // width doesn't move the card.
  const [translateX] = useState(() => new Animated.Value(width));
  const [hasArrived, setHasArrived] = useState(false);

  useEffect(() => {
    const slide = Animated.timing(translateX, {
      toValue: 0,
      delay,
      duration: 500,
      useNativeDriver: hasNativeAnimation,
    });
    // A stopped slide reports `finished` as false, so the children get true only after a complete
    // one.
    slide.start(({ finished }) => setHasArrived(finished));
    return () => slide.stop();
  }, [translateX, delay]);

  return (
    <Animated.View style={[styles.card, { transform: [{ translateX }] }]}>
      {children(hasArrived)}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ card: { width: '65%', minWidth: 240 } });
