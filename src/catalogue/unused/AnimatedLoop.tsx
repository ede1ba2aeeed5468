/*
 * Drives two progress values, one after the other, through the single `Animation` it renders. The
 * end of each round starts the next step, either another round or the ending, and a ref carries
 * the newest `isComplete` into that callback.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, View, type StyleProp, type ViewStyle } from 'react-native';

import { Animation, type AnimationProps } from '#/ui/animations/Animation';

interface AnimatedLoopProps {
  loopAnimation: AnimationProps['source'];
  endingAnimation: AnimationProps['source'];
  /** How long one round of the loop takes, in milliseconds */
  loopSpeed?: number;
  endingSpeed?: number;
  /** Lets the ending follow the round that is under way. */
  isComplete?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays one animation round after round and at last another, once. Only `isComplete` may change meanwhile. */
export function AnimatedLoop({ isComplete = false, style, ...given }: AnimatedLoopProps) {
  // Kept from the first render, so later sources or speeds are ignored and can't restart the
  // effect below.
  const [{ loopAnimation, endingAnimation, loopSpeed = 1000, endingSpeed = 1000 }] = useState(given);
  const [loopProgress] = useState(() => new Animated.Value(0));
  const [endingProgress] = useState(() => new Animated.Value(0));
  const [isEnding, setIsEnding] = useState(false);

  // The callbacks of a round outlive renders and would see an old value if they read the prop.
  const mayEnd = useRef(isComplete);
  useEffect(() => {
    mayEnd.current = isComplete;
  }, [isComplete]);

  useEffect(() => {
    const play = (progress: Animated.Value, duration: number, onEnd?: () => void) => {
      // Without this a second round would run from 1 to 1 and show no movement.
      progress.setValue(0);
      const timing = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true };
      // `finished` is false for a stopped animation, so the cleanup doesn't set off another round.
      Animated.timing(progress, timing).start(({ finished }) => finished && onEnd?.());
    };
    const playRound = () =>
      play(loopProgress, loopSpeed, () => {
        // Read only as a round ends: with rounds of 1000 ms, a flag set at 2300 ms takes effect at
        // about 3000 ms, and one cleared again before then has no effect.
        if (!mayEnd.current) return playRound();
        setIsEnding(true);
        play(endingProgress, endingSpeed);
      });

    playRound();
    return () => {
      loopProgress.stopAnimation();
      endingProgress.stopAnimation();
    };
  }, [loopProgress, endingProgress, loopSpeed, endingSpeed]);

  return (
    <View style={style}>
      <Animation
        source={isEnding ? endingAnimation : loopAnimation}
        progress={isEnding ? endingProgress : loopProgress}
      />
    </View>
  );
}
