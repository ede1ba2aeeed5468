import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { readRecords } from '#/foundation/utils/readRecords';
import { Each } from '#/ui/common/errors/Each';
import { PageDots } from '#/ui/common/pages/PageDots';
import { useScrollX } from '#/ui/common/pages/useScrollX';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

interface PromoCarouselProps<Item> {
  /** The items as the back end lists them. One that can't be drawn is left out. */
  of: readonly Item[] | undefined;
  /** Draws a page as wide as the screen. */
  children: (item: Item) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Pages to leaf through, with a dot for each. */
export function PromoCarousel<Item>({ of: items, children, containerStyle }: PromoCarouselProps<Item>) {
  const pages = readRecords(items);
  const { scrollX, onScroll } = useScrollX();
  return (
    <Box style={containerStyle}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
      >
        {/* Each item has a boundary of its own, because in a browser each child of the scroll view is a
            page. */}
        {pages.map((item, page) => (
          <Each key={page} of={[item]}>
            {children}
          </Each>
        ))}
      </Animated.ScrollView>
      <PageDots count={pages.length} scrollX={scrollX} color={theme.colors.primary002} />
    </Box>
  );
}
