/*
 * Shows a down arrow and turns it by half a circle when `isUp` changes. One animated value between
 * 0 and 1 drives the angle.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_shade2 } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

interface TurningArrowProps {
  isUp: boolean;
  size?: number;
  color?: string;
}

/** The arrow in a heading that opens and closes what stands below it. */
export function TurningArrow({ isUp, size = 16, color = CONSTANT_shade2 }: TurningArrowProps) {
  // Created once and kept across renders. It starts at its resting position, so an arrow mounted
  // as up doesn't turn at first.
  const [turn] = useState(() => new Animated.Value(isUp ? 1 : 0));

  // A change in mid-turn starts from the current angle, since a new animation on the same value
  // replaces the running one.
  useEffect(() => {
    Animated.timing(turn, {
      toValue: isUp ? 1 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [turn, isUp]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <FontIcon name={CONSTANT_arrowDown} size={size} color={color} />
    </Animated.View>
  );
}
