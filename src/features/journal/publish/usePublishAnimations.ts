/*
 * Drives three progress values from 0 to 1: one for the repeating loop, and two for the ending and
 * the success mark, which start together after the loop. `isLoopEnded` tells the screen which of
 * them to show.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useEffectEvent } from '#/platform/react/useEffectEvent';

/**
 * Only builds the animation, and the caller starts it. Linear easing keeps the playback at an even
 * speed.
 */
const play = (progress: Animated.Value, duration: number) =>
  Animated.timing(progress, {
    toValue: 1,
    duration,
    easing: Easing.linear,
    useNativeDriver: hasNativeAnimation,
  });

/** Repeats the loop until the journal is published, lets that pass finish, and then plays the ending. */
export function usePublishAnimations(isPublished: boolean) {
  // The initialiser runs once, so the same three values last through every render and running
  // animations keep their target.
  const [progress] = useState(() => ({
    loop: new Animated.Value(0),
    end: new Animated.Value(0),
    success: new Animated.Value(0),
  }));
  const [isLoopEnded, setIsLoopEnded] = useState(false);
  // Reads the current `isPublished` at the end of a pass. As a dependency of the effect it would
  // restart the loop in the middle of one.
  const isLastPass = useEffectEvent(() => isPublished);

  useEffect(() => {
    const { loop, end, success } = progress;
    // Setting `isLoopEnded` runs the effect again, and this branch takes over from the loop. The
    // ending takes 2 seconds and the success mark 3, side by side.
    if (isLoopEnded) {
      const ending = Animated.parallel([play(end, 2000), play(success, 3000)]);
      ending.start();
      return () => ending.stop();
    }
    function playPass() {
      // The last pass left the value at 1, so without the reset the next one would have nothing to
      // animate.
      loop.setValue(0);
      play(loop, 2000).start(({ finished }) => {
        // A stopped animation also calls back, with `finished` false. Going on here would start a
        // new pass after the cleanup.
        if (!finished) return;
        if (isLastPass()) setIsLoopEnded(true);
        else playPass();
      });
    }
    playPass();
    return () => loop.stopAnimation();
  }, [progress, isLoopEnded]);

  return { progress, isLoopEnded };
}
