import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { CONSTANT_starterTopImage } from '#/ui/tokens/images';

const FULL_HEIGHT = 400;

/** How much of the picture stays out of sight, above the screen. */
const HIDDEN_SHARE = 0.15;

/** The distance from the middle of the screen up to where the choices begin. */
const CHOICES = 90;

/** A white screen into which a picture slides from above. */
export function StarterTopImageSlide() {
  const { width, height: screenHeight } = useWindowSize();
  const height = Math.min(FULL_HEIGHT, (screenHeight / 2 - CHOICES) / (1 - HIDDEN_SHARE));
  const [top] = useState(() => new Animated.Value(-height));

  useEffect(() => {
    Animated.timing(top, {
      toValue: -height * HIDDEN_SHARE,
      duration: 1200,
      easing: Easing.out(Easing.ease),
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [top, height]);

  return (
    <View style={styles.screen}>
      <Animated.View style={{ transform: [{ translateY: top }] }}>
        <Picture
          source={CONSTANT_starterTopImage}
          contentFit="cover"
          accessibilityLabel=""
          style={{ width, height }}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF', overflow: 'hidden' },
});
