import type { Animated } from 'react-native';

/** A value that is `shown` while its page is, and goes over to `away` as the page is swiped out of sight. */
export function followPage(
  scrollX: Animated.Value,
  { page, width, away, shown }: { page: number; width: number; away: number; shown: number },
) {
  return scrollX.interpolate({
    inputRange: [(page - 1) * width, page * width, (page + 1) * width],
    outputRange: [away, shown, away],
    extrapolate: 'clamp',
  });
}
