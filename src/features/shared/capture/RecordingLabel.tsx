/*
 * Shows how long a recording has been running, beside a dot that grows and shrinks. One effect
 * starts both the clock, which feeds the seconds, and an endless animation on a value that stays
 * the same across renders; unmounting ends both. The label isn't told when a recording begins, so
 * it has to be mounted at that moment and removed at the end to count from zero each time.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { twoDigits } from '#/foundation/utils/twoDigits';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

/** A pulsing dot, and the time since it was mounted. */
export function RecordingLabel() {
  const { top } = useEdgeInsets();
  const [seconds, setSeconds] = useState(0);
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const start = Date.now();
    // The time is measured from the start and not counted up, so late ticks don't add up: one
    // after 61,300 ms gives 61, shown as 01:01.
    const clock = setInterval(() => setSeconds(Math.round((Date.now() - start) / 1000)), 1000);
    const step = { duration: 500, easing: Easing.linear, useNativeDriver: hasNativeAnimation };
    const pulse = Animated.loop(
      Animated.sequence([
        Animated.timing(scale, { ...step, toValue: 1.5, delay: 1000 }),
        Animated.timing(scale, { ...step, toValue: 1 }),
      ]),
    );
    pulse.start();
    return () => {
      clearInterval(clock);
      pulse.stop();
    };
  }, [scale]);

  // Minutes don't roll over into hours. The limit of 3540 seconds in `useCamera` comes to 59:00.
  return (
    <Row
      role="timer"
      position="absolute"
      top={top + 20}
      alignSelf="center"
      alignItems="center"
      gap={10}
      height={32}
      paddingHorizontal={14}
      borderRadius={16}
      backgroundColor={CONSTANT_darkOverlayAlpha(0.5)}
    >
      <Animated.View style={{ transform: [{ scale }] }}>
        <Box width={8} height={8} borderRadius={4} backgroundColor="red012" />
      </Animated.View>
      <Text variant="semiBold" color="textInverse">
        {`${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`}
      </Text>
    </Row>
  );
}
