import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

interface FadeOutOnExitProps {
  exit: boolean;
  /** The children are gone. */
  done: () => void;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const DISTANCE = 100;

/** Makes way for the next page: the children fade away to the left once `exit` is true. */
export function FadeOutOnExit({ exit, done, duration = 400, style, children }: FadeOutOnExitProps) {
  const [presence] = useState(() => new Animated.Value(1));
  const latestDone = useRef(done);
  useEffect(() => {
    latestDone.current = done;
  });

  useEffect(() => {
    if (!exit) return;
    const motion = Animated.timing(presence, { toValue: 0, duration, useNativeDriver: hasNativeAnimation });
    motion.start(({ finished }) => finished && latestDone.current());
    return () => motion.stop();
  }, [exit, duration, presence]);

  const translateX = presence.interpolate({ inputRange: [0, 1], outputRange: [-DISTANCE, 0] });
  return (
    <Animated.View style={[style, { opacity: presence, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
