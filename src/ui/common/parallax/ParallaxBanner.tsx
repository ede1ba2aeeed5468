/*
 * Draws the picture behind a parallax page, with shades over it that keep light texts readable. It
 * holds no state: the two shifts come from the caller's ScrollMotion, so the banner moves with the
 * same scroll value as the texts and the header.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';

import { SmartImage } from '#/ui/common/images/SmartImage';
import { CONSTANT_darkOverlayAlpha, CONSTANT_shade6 } from '#/ui/tokens/colors';

import type { ScrollMotion } from './createScrollMotion';
import { PARALLAX_BANNER_HEIGHT } from './parallaxSizes';

interface ParallaxBannerProps {
  uri?: string;
  isDarkened: boolean;
  motion: ScrollMotion;
}

const TOP_SHADE = [CONSTANT_darkOverlayAlpha(0.45), CONSTANT_darkOverlayAlpha(0)] as const;

export function ParallaxBanner({ uri, isDarkened, motion }: ParallaxBannerProps) {
  const backgroundColor = isDarkened ? CONSTANT_darkOverlayAlpha(0.65) : CONSTANT_shade6;
  // The shifts add up, as the picture lies inside the banner. When the banner has moved up by 100,
  // the picture has moved down by 50 within it, so on screen it rises by only 50, and overflow:
  // 'hidden' cuts off the rest.
  return (
    <Animated.View
      style={[styles.banner, { backgroundColor, transform: [{ translateY: motion.bannerShift }] }]}
    >
      <Animated.View style={[styles.fill, { transform: [{ translateY: motion.pictureShift }] }]}>
        <SmartImage source={{ uri }} style={styles.fill} />
      </Animated.View>
      {/* The white back button would be lost in a bright sky. */}
      <LinearGradient colors={TOP_SHADE} locations={[0, 0.55]} style={StyleSheet.absoluteFill} />
      {isDarkened && (
        <LinearGradient
          colors={[0.05, 0.25, 0.45, 0.65].map(CONSTANT_darkOverlayAlpha) as [string, string]}
          locations={[0.25, 0.5, 0.6, 1]}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: PARALLAX_BANNER_HEIGHT,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },
});
