import type { Animated } from 'react-native';

interface Motion {
  page: number;
  width: number;
  /** The value while the page is on screen. */
  shown: number;
  /** The value once the page has been left for a later one. */
  away: number;
  /** The value while the page is still to come. The same as `away` by default. */
  before?: number;
}

/** A value that follows a page as it is swiped into sight and out of it. */
export function followPage(scrollX: Animated.Value, { page, width, shown, away, before = away }: Motion) {
  return scrollX.interpolate({
    inputRange: [(page - 1) * width, page * width, (page + 1) * width],
    outputRange: [before, shown, away],
    extrapolate: 'clamp',
  });
}
