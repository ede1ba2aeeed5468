import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

/** Where it comes from while it fades in. */
export type EntranceMotion = 'fromBelow' | 'fromRight';

interface EntranceProps {
  motion?: EntranceMotion;
  /** Both times in milliseconds. */
  delay: number;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Brings a part of a screen into view after the others. Its room is kept from the beginning. */
export function Entrance({ motion = 'fromBelow', delay, duration = 400, style, children }: EntranceProps) {
  const [presence] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const entrance = Animated.timing(presence, {
      toValue: 1,
      delay,
      duration,
      useNativeDriver: hasNativeAnimation,
    });
    entrance.start();
    return () => entrance.stop();
  }, [presence, delay, duration]);

  const distance = presence.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  const transform = motion === 'fromRight' ? [{ translateX: distance }] : [{ translateY: distance }];
  return <Animated.View style={[style, { opacity: presence, transform }]}>{children}</Animated.View>;
}
