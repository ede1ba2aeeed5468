import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { usePresence } from './usePresence';

export type EntranceMotion = 'fromBelow' | 'fromRight';

interface EntranceProps {
  isShown?: boolean;
  /** All times in milliseconds. */
  delay?: number;
  duration?: number;
  motion?: EntranceMotion;
  /** How far from its place it begins; 0 only fades. */
  distance?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades in while it slides to its place, and leaves the same way when it is no longer shown. */
export function Entrance({
  isShown = true,
  delay = 0,
  duration = 150,
  motion = 'fromBelow',
  distance = 40,
  style,
  children,
}: EntranceProps) {
  const { presence, isPresent } = usePresence(isShown, { delay, duration });
  if (!isPresent) return null;
  const shift = presence.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = motion === 'fromRight' ? [{ translateX: shift }] : [{ translateY: shift }];
  return <Animated.View style={[style, { opacity: presence, transform }]}>{children}</Animated.View>;
}
