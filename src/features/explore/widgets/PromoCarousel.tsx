import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { WINDOW_WIDTH } from '#/features/explore/cards/cardSizes';
import { hasNativeAnimation } from '#/platform/nativeAnimation';
import { followPage } from '#/shell/onboarding/intro/followPage';
import { Each } from '#/ui/common/errors/Each';
import { readRecords } from '#/ui/common/utils/readRecords';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { theme } from '#/ui/tokens/colors';

export interface PromoCarouselProps<Item> {
  /** As the back end lists them. One that can't be drawn is left out. */
  of: readonly Item[] | undefined;
  /** Draws a page as wide as the screen. */
  children: (item: Item) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Pages to leaf through, with a dot for each. */
export function PromoCarousel<Item>({ of: items, children, containerStyle }: PromoCarouselProps<Item>) {
  const pages = readRecords(items);
  const [scrollX] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: hasNativeAnimation,
    }),
  );
  return (
    <Box style={containerStyle}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
      >
        {pages.map((item, page) => (
          <Each key={page} of={[item]}>
            {children}
          </Each>
        ))}
      </Animated.ScrollView>
      <Row justifyContent="center" gap={4}>
        {pages.map((_, page) => {
          const nearness = followPage(scrollX, { page, width: WINDOW_WIDTH, away: 0.5, shown: 1 });
          return (
            <Animated.View
              key={page}
              style={[styles.dot, { opacity: nearness, transform: [{ scaleX: nearness }] }]}
            />
          );
        })}
      </Row>
    </Box>
  );
}

const styles = StyleSheet.create({
  dot: { width: 16, height: 8, borderRadius: 4, backgroundColor: theme.colors.primary002 },
});
