import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

interface RiseInProps {
  isShown?: boolean;
  /** All times in milliseconds. */
  delay?: number;
  duration?: number;
  /** How far below its place it begins; 0 only fades. */
  distance?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Slides up into view, and down again when it is no longer shown. */
export function RiseIn({
  isShown = true,
  delay = 0,
  duration = 150,
  distance = 40,
  style,
  children,
}: RiseInProps) {
  const [presence] = useState(() => new Animated.Value(0));
  const [isGone, setIsGone] = useState(!isShown);
  if (isShown && isGone) setIsGone(false);

  useEffect(() => {
    const motion = Animated.timing(presence, {
      toValue: isShown ? 1 : 0,
      delay: isShown ? delay : 0,
      duration,
      useNativeDriver: hasNativeAnimation,
    });
    motion.start(({ finished }) => finished && !isShown && setIsGone(true));
    return () => motion.stop();
  }, [presence, isShown, delay, duration]);

  if (isGone) return null;
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  return (
    <Animated.View style={[style, { opacity: presence, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
