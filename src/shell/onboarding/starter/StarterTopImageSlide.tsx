import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { hasNativeAnimation } from '#/platform/nativeAnimation';
import { useWindowSize } from '#/platform/window';
import { CONSTANT_starterTopImage } from '#/ui/tokens/images';

const HEIGHT = 400;

/** Where the picture comes to rest: its upper edge is out of sight. */
const RESTING_TOP = -60;

/** A white screen into which a picture slides from above. */
export function StarterTopImageSlide() {
  const { width } = useWindowSize();
  const [top] = useState(() => new Animated.Value(-HEIGHT));

  useEffect(() => {
    Animated.timing(top, {
      toValue: RESTING_TOP,
      duration: 1200,
      easing: Easing.out(Easing.ease),
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [top]);

  return (
    <View style={styles.screen}>
      <Animated.View style={{ transform: [{ translateY: top }] }}>
        <Image
          source={CONSTANT_starterTopImage}
          contentFit="cover"
          accessibilityLabel=""
          style={{ width, height: HEIGHT }}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF', overflow: 'hidden' },
});
