/*
 * Draws one segment of a story's progress: an empty track, a full one, or one that fills over
 * time. The animated part is mounted only while `state` is `running`, so its progress and elapsed
 * time start from zero each time a bar enters that state.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_white, CONSTANT_whiteAlpha } from '#/ui/tokens/colors';

interface RunningProps {
  /** In milliseconds. */
  duration: number;
  isPaused: boolean;
  onEnd: () => void;
}

interface ProgressBarProps extends RunningProps {
  state: 'empty' | 'running' | 'done';
}

export function ProgressBar({ state, ...running }: ProgressBarProps) {
  return (
    <Box flex={1} height={3} borderRadius={2} overflow="hidden" backgroundColor={CONSTANT_whiteAlpha(0.35)}>
      {state === 'done' && <Box style={styles.filling} />}
      {state === 'running' && <Running {...running} />}
    </Box>
  );
}

/** Fills the bar, and goes on from where it was paused. */
function Running({ duration, isPaused, onEnd }: RunningProps) {
  const [progress] = useState(() => new Animated.Value(0));
  // Milliseconds played in earlier runs. Paused after 2000 of 5000, the bar stands at 0.4 and the
  // next run lasts 3000.
  const elapsed = useRef(0);
  // Left out of the effect's dependencies, so a new `onEnd` on a render doesn't restart the
  // animation.
  const end = useEffectEvent(() => onEnd());

  useEffect(() => {
    if (isPaused) return;
    const startedAt = Date.now();
    const motion = Animated.timing(progress, {
      toValue: 1,
      duration: Math.max(duration - elapsed.current, 0),
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    });
    // Stopping a motion reports `finished` as false, so a pause or an unmount doesn't count as the
    // end.
    motion.start(({ finished }) => finished && end());
    return () => {
      motion.stop();
      elapsed.current += Date.now() - startedAt;
    };
  }, [progress, duration, isPaused]);

  return <Animated.View style={[styles.filling, { transform: [{ scaleX: progress }] }]} />;
}

const styles = StyleSheet.create({
  filling: { flex: 1, backgroundColor: CONSTANT_white, transformOrigin: 'left' },
});
