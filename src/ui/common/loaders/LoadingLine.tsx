/*
 * Shows a thin line as wide as the window in which two bars sweep outwards from the middle. The
 * outer view is rendered in either state and keeps the height; the bars are mounted only while
 * `isVisible` is true, so mounting starts their loop and unmounting stops it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

export interface LoadingLineProps {
  isVisible: boolean;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Runs under a header while something loads. It keeps its place when it doesn't, so that nothing jumps. */
export function LoadingLine({ isVisible, height = 2, containerStyle }: LoadingLineProps) {
  const { width } = useWindowSize();
  return (
    <View style={[styles.line, { width, height }, containerStyle]}>
      {isVisible && <MovingBars width={width / 2} />}
    </View>
  );
}

/** Two bars that run from the middle to the sides. */
function MovingBars({ width }: { width: number }) {
  // Both bars read this one value, which keeps them in step with each other.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 1200,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: hasNativeAnimation,
      }),
    );
    run.start();
    // Without this the endless loop would go on after the bars are gone.
    return () => run.stop();
  }, [progress]);

  // -1 is the left half and 1 the right.
  return ([-1, 1] as const).map((side) => {
    // With a half of 200, the right bar goes from -200 to 200: hidden at the middle of the line,
    // filling its half at 0, then out at the right edge. The left bar mirrors this from 200 to
    // -200. Each half clips its bar, so neither is seen crossing into the other.
    const translateX = progress.interpolate({
      inputRange: [0, 1],
      outputRange: [-side * width, side * width],
    });
    return (
      <View key={side} style={[styles.half, { width }]}>
        <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
      </View>
    );
  });
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  half: { height: '100%', overflow: 'hidden' },
  bar: { width: '100%', height: '100%', backgroundColor: CONSTANT_firstColor },
});
