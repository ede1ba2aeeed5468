import { Animated, StyleSheet } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Row } from '#/ui/primitives/Row';

import { followPage } from './followPage';

interface PageDotsProps {
  count: number;
  /** How far the pages are scrolled, each of which is as wide as the screen. */
  scrollX?: Animated.Value;
  color: string;
}

/** A dot for each page. That of the page on screen is drawn out, and follows the finger. */
export function PageDots({ count, scrollX, color }: PageDotsProps) {
  const { width } = useWindowSize();

  function motion(page: number) {
    if (!scrollX) return undefined;
    const nearness = followPage(scrollX, { page, width, away: 0.5, shown: 1 });
    // A dot shrinks towards its middle. This keeps the gaps even.
    const translateX = followPage(scrollX, { page, width, before: 4, shown: 0, away: -4 });
    return { opacity: nearness, transform: [{ translateX }, { scaleX: nearness }] };
  }

  return (
    <Row justifyContent="center">
      {Array.from({ length: count }, (_, page) => (
        <Animated.View key={page} style={[styles.dot, { backgroundColor: color }, motion(page)]} />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({ dot: { width: 16, height: 8, borderRadius: 4 } });
