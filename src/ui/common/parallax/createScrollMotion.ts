import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

import { BLUR_HEADER_HEIGHT, PARALLAX_BANNER_HEIGHT } from './parallaxSizes';

const LOST_HEIGHT = PARALLAX_BANNER_HEIGHT - BLUR_HEADER_HEIGHT;

/** What moves while the page scrolls by the height of the banner. The native driver can run all of it. */
export function createScrollMotion() {
  const scroll = new Animated.Value(0);
  const follow = (from: number, to: number, distance = PARALLAX_BANNER_HEIGHT) =>
    scroll.interpolate({ inputRange: [0, distance], outputRange: [from, to], extrapolate: 'clamp' });

  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
      useNativeDriver: hasNativeAnimation,
    }),
    bannerShift: follow(0, -LOST_HEIGHT),
    // Opposite to the banner's shift, so that the visible part of the picture stays its middle.
    pictureShift: follow(0, LOST_HEIGHT / 2),
    textShift: follow(0, -84),
    textOpacity: follow(1, 0, PARALLAX_BANNER_HEIGHT / 2),
    headerOpacity: follow(0, 1),
  };
}

export type ScrollMotion = ReturnType<typeof createScrollMotion>;
