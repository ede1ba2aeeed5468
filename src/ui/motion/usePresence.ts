import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

interface Timing {
  /** Both in milliseconds. Leaving has no delay. */
  duration: number;
  delay?: number;
}

/**
 * Animates `presence` to 1 when something is shown and back to 0 when it leaves. `isPresent` holds until it
 * has left.
 */
export function usePresence(isShown: boolean, { duration, delay = 0 }: Timing) {
  const [presence] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  useEffect(() => {
    const motion = Animated.timing(presence, {
      toValue: isShown ? 1 : 0,
      delay: isShown ? delay : 0,
      duration,
      useNativeDriver: hasNativeAnimation,
    });
    motion.start(({ finished }) => finished && !isShown && setIsPresent(false));
    return () => motion.stop();
  }, [presence, isShown, delay, duration]);

  return { presence, isPresent };
}
