import { StyleSheet, View, type Animated } from 'react-native';

import { Animation } from '#/ui/animations/Animation';
import { starterSplashAnimation } from '#/ui/tokens/animations';

interface SplashAnimationViewProps {
  /** Which frame is shown, from 0 to 1. */
  animationProgress: Animated.Value;
  opacity: number;
}

/** Lies over the whole screen and lets touches through. */
export function SplashAnimationView({ animationProgress, opacity }: SplashAnimationViewProps) {
  return (
    <View style={[styles.screen, { opacity }]}>
      <Animation source={starterSplashAnimation} progress={animationProgress} resizeMode="cover" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
