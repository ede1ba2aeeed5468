/*
 * Plays a Lottie animation in the native view and reports its end only when it ran through.
 */
import LottieView from 'lottie-react-native';
import { useCallback, type FunctionComponent, type Ref } from 'react';
import { Animated } from 'react-native';

import type { AnimationPlayerProps } from './AnimationPlayerProps';

/**
 * The wrapper lets `progress` be an `Animated` value as well as a number.
 */
const AnimatedLottieView = Animated.createAnimatedComponent(LottieView);

export function AnimationPlayer({
  ref,
  onAnimationFinish,
  ...props
}: AnimationPlayerProps): ReturnType<FunctionComponent> {
  const finish = useCallback(
    (isCancelled: boolean) => {
      // Lottie also calls this with `true` when the animation was cut short.
      if (!isCancelled) onAnimationFinish?.();
    },
    [onAnimationFinish],
  );
  return <AnimatedLottieView {...props} ref={ref as Ref<LottieView>} onAnimationFinish={finish} />;
}
