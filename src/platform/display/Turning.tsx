/*
 * Repeats one linear turn for as long as the screen is focused, and stops it on blur or unmount so
 * that hidden screens don't animate.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing } from 'react-native';

const TURN_MS = 3000;

/** Turns its content to the left, without end. */
export function Turning({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [angle] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isFocused) return;
    const turn = { toValue: 1, duration: TURN_MS, easing: Easing.linear, useNativeDriver: true };
    const turning = Animated.loop(Animated.timing(angle, turn));
    turning.start();
    return () => turning.stop();
  }, [angle, isFocused]);

  // A quarter of the way gives 270deg. Both ends look the same, so the restart of the loop doesn't
  // show.
  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ['360deg', '0deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
