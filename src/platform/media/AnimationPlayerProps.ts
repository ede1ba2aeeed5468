import type { AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface AnimationHandle {
  /** From the first frame to the last unless told otherwise. */
  play(from?: number, to?: number): void;
  pause(): void;
  /** Back to the first frame, and stay there. */
  reset(): void;
}

export interface AnimationPlayerProps {
  ref?: Ref<AnimationHandle>;
  source: AnimationObject;
  autoPlay?: boolean;
  /** Again and again, as it does unless told otherwise. */
  loop?: boolean;
  speed?: number;
  /** Shows the frame at this share of the whole, from 0 to 1, instead of playing. */
  progress?: Animated.WithAnimatedValue<number>;
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Not called when something else ends it: a pause, a new start, or leaving the screen. */
  onAnimationFinish?: () => void;
}
