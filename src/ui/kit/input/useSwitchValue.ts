/*
 * Gives an animated number that follows a boolean, starting at its target so that nothing moves on
 * the first render.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

/** Runs to 1 when something goes on, and back to 0 when it goes off. */
export function useSwitchValue(isOn: boolean, motion: 'timing' | 'spring'): Animated.Value {
  const [value] = useState(() => new Animated.Value(Number(isOn)));
  useEffect(() => {
    const target = { toValue: Number(isOn), useNativeDriver: hasNativeAnimation };
    const run =
      motion === 'timing'
        ? Animated.timing(value, { ...target, duration: 200 })
        : Animated.spring(value, { ...target, bounciness: 0 });
    run.start();
    // Stops the old run when the switch flips midway; the next one starts from the value reached
    // so far.
    return () => run.stop();
  }, [value, isOn, motion]);
  return value;
}
