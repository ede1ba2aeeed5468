import type { AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface AnimationHandle {
  /** Plays from the first frame to the last by default. */
  play(from?: number, to?: number): void;
  pause(): void;
  /** Goes back to the first frame and stays there. */
  reset(): void;
}

export interface AnimationPlayerProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationObject;
  autoPlay?: boolean;
  /** Repeats the animation. This is the default. */
  loop?: boolean;
  speed?: number;
  /** Shows the frame at this share of the whole, from 0 to 1, instead of playing. */
  progress?: Animated.WithAnimatedValue<number>;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Not called when something else ends it: a pause, a new start, or leaving the screen. */
  onAnimationFinish?: () => void;
}
