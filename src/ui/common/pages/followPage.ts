import type { Animated } from 'react-native';

interface Motion {
  page: number;
  width: number;
  /** While the page is on screen. */
  shown: number;
  /** Once it is swiped out of sight. */
  away: number;
  /** While it is still to come; like `away` unless given. */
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
