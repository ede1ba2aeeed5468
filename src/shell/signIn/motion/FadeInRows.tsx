import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

interface FadeInRowsProps {
  /** Whether the two parts move when they first appear. */
  animate: boolean;
  top: ReactNode;
  bottom: ReactNode;
}

const DISTANCE = 40;

/** Two parts of a page that come together from above and from below. */
export function FadeInRows({ animate, top, bottom }: FadeInRowsProps) {
  const [presence] = useState(() => new Animated.Value(animate ? 0 : 1));

  useEffect(() => {
    Animated.timing(presence, { toValue: 1, duration: 400, useNativeDriver: hasNativeAnimation }).start();
  }, [presence]);

  const comingFrom = (distance: number) => {
    const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
    return { opacity: presence, transform: [{ translateY }] };
  };

  return (
    <>
      <Animated.View style={comingFrom(-DISTANCE)}>{top}</Animated.View>
      <Animated.View style={comingFrom(DISTANCE)}>{bottom}</Animated.View>
    </>
  );
}
