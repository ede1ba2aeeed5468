import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';

import { BLUR_HEADER_HEIGHT, PARALLAX_BANNER_HEIGHT } from './parallaxSizes';

const LOST_HEIGHT = PARALLAX_BANNER_HEIGHT - BLUR_HEADER_HEIGHT;

/** What moves while the page scrolls by the height of the banner. All of it can run beside the app's code. */
export function createScrollMotion() {
  const scroll = new Animated.Value(0);
  const follow = (from: number, to: number, distance = PARALLAX_BANNER_HEIGHT) =>
    scroll.interpolate({ inputRange: [0, distance], outputRange: [from, to], extrapolate: 'clamp' });

  return {
    onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
      useNativeDriver: hasNativeAnimation,
    }),
    bannerShift: follow(0, -LOST_HEIGHT),
    // Against the banner's, so that the middle of the picture stays in the middle of what is seen of it.
    pictureShift: follow(0, LOST_HEIGHT / 2),
    textShift: follow(0, -84),
    textOpacity: follow(1, 0, PARALLAX_BANNER_HEIGHT / 2),
    headerOpacity: follow(0, 1),
  };
}

export type ScrollMotion = ReturnType<typeof createScrollMotion>;
