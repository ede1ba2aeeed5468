import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_bookingProcessingIcon } from '#/ui/tokens/glyphNames';

interface ProgressGlyphProps {
  /** Without it the glyph stands still. */
  spinValue?: Animated.Value;
  color: string;
}

/** Says that a booking is on its way. */
export function ProgressGlyph({ spinValue, color }: ProgressGlyphProps) {
  const rotate = spinValue?.interpolate({ inputRange: [0, 1], outputRange: ['360deg', '0deg'] }) ?? '0deg';
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <FontIcon name={CONSTANT_bookingProcessingIcon} size={24} color={color} label="In progress" />
    </Animated.View>
  );
}

/** One turn every three seconds, for all the glyphs of a list, as long as there are any. */
export function useSpin(isNeeded: boolean): Animated.Value {
  const [spinValue] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isNeeded) return;
    const turn = Animated.timing(spinValue, {
      toValue: 1,
      duration: 3000,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    });
    const turning = Animated.loop(turn);
    turning.start();
    return () => turning.stop();
  }, [spinValue, isNeeded]);

  return spinValue;
}
