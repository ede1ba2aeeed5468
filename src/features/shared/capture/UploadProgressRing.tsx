/*
 * Draws a percentage as a ring around a text that can blink. The ring follows the props directly,
 * while an effect runs the blinking on an opacity value that outlives the renders, so a new
 * percentage or text doesn't restart it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

interface UploadProgressRingProps {
  percent: number;
  /** What stands in the ring. */
  text: string;
  hasFailed: boolean;
  /** How often the text fades out and in again; -1 for without end. */
  blinks: number;
}

const { brand, danger, divider } = theme.colors;

export function UploadProgressRing({ percent, text, hasFailed, blinks }: UploadProgressRingProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // Without this, an unblinking text would still get a loop.
    if (blinks === 0) return;
    const fade = (toValue: number, delay = 0) =>
      Animated.timing(opacity, { toValue, delay, duration: 500, useNativeDriver: hasNativeAnimation });
    // One round takes two seconds: 1000 ms of waiting, 500 ms out and 500 ms in. Three blinks are
    // over after six seconds.
    const blinking = Animated.loop(Animated.sequence([fade(0, 1000), fade(1)]), { iterations: blinks });
    blinking.start();
    return () => {
      blinking.stop();
      // The loop can be stopped in the middle of a fade, which would leave the text faint or
      // invisible.
      opacity.setValue(1);
    };
  }, [opacity, blinks]);

  return (
    <Box alignItems="center" justifyContent="center" marginBottom={8}>
      <CircularPercentIndicator
        textHide
        percent={percent}
        width={130}
        height={130}
        completedColor={hasFailed ? danger : brand}
        incompleteColor={divider}
      />
      <Animated.View style={[styles.text, { opacity }]}>
        <Text variant="title">{text}</Text>
      </Animated.View>
    </Box>
  );
}

const styles = StyleSheet.create({ text: { position: 'absolute' } });
