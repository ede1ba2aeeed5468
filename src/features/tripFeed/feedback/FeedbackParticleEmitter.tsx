/*
 * Plays a short burst of four thumbs over the screen. Each particle runs one animated value from 0
 * to 1 on mount, and its opacity, position and scale are all derived from that value. To play it
 * again, the parent has to mount it anew, for instance with a new key.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_shade4, CONSTANT_white } from '#/ui/tokens/colors';

import { thumbs } from './thumbs';

/** Where each thumb flies at first, from the middle of the burst. */
const directions = [
  { right: -70, down: -40 },
  { right: 60, down: -80 },
  { right: 90, down: 20 },
  { right: -20, down: -100 },
];

/** Thumbs that burst over the screen and sink to its bottom, once. */
export function FeedbackParticleEmitter() {
  // Touches pass through to the feed below. The thumbs start 100 ms apart, so the last begins at
  // 300 ms and ends at 3300 ms.
  return (
    <Box position="absolute" inset={0} zIndex={2} pointerEvents="none" aria-hidden>
      {directions.map((direction, index) => (
        <Particle key={index} {...direction} delay={index * 100} />
      ))}
    </Box>
  );
}

function Particle({ right, down, delay }: { right: number; down: number; delay: number }) {
  const { width, height } = useWindowSize();
  const [life] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const flight = Animated.timing(life, {
      toValue: 1,
      delay,
      duration: 3000,
      easing: Easing.out(Easing.quad),
      useNativeDriver: hasNativeAnimation,
    });
    flight.start();
    // Stops the flight when a new burst replaces this one or the screen goes away.
    return () => flight.stop();
  }, [life, delay]);

  // The stops are points of the eased value, not of time: since the easing starts fast, 0.4 is
  // reached after about 680 of the 3000 ms.
  const during = (outputRange: number[]) => life.interpolate({ inputRange: [0, 0.4, 0.9, 1], outputRange });
  // The thumbs spread out first, then all gather at one spot: in a window 800 high they start at
  // 320 and sink by 280 to 600.
  const motion = {
    opacity: during([0, 1, 1, 0]),
    transform: [
      { translateX: during([0, right, -24, -24]) },
      { translateY: during([0, down, height * 0.35, height * 0.35]) },
      { scale: during([0.3, 1, 1, 1]) },
    ],
  };
  return (
    <Animated.View style={[styles.particle, { left: width / 2 - 24, top: height * 0.4 }, motion]}>
      <FontIcon name={thumbs.up.icon} size={22} color={thumbs.up.color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  particle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: CONSTANT_shade4,
    borderRadius: 24,
    backgroundColor: CONSTANT_white,
  },
});
