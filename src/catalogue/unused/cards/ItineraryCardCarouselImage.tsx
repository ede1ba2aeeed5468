/*
 * Shows pictures as pages that scroll sideways, with the trip type on a label above them and dots
 * for the pages. `useScrollX` links the two: its handler goes to the scroll view, and its
 * `scrollX` goes to the dots.
 */
import { Animated } from 'react-native';

import type { Styled } from '#/catalogue/Styled';
import { useWindowSize } from '#/platform/display/window';
import { SmartImage, type SmartImageProps } from '#/ui/common/images/SmartImage';
import { PageDots } from '#/ui/common/pages/PageDots';
import { useScrollX } from '#/ui/common/pages/useScrollX';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_white } from '#/ui/tokens/colors';

interface ItineraryCardCarouselImageProps extends Styled {
  /** The URLs of the pictures. */
  images?: readonly string[];
  tripType?: string;
  /**
   * Comes after the built-in width and height, so it can override both. Paging stops at multiples
   * of the scroll view's width, so another picture width would put the pages out of step.
   */
  imageStyle?: SmartImageProps['style'];
}

export function ItineraryCardCarouselImage({
  images = [],
  tripType,
  imageStyle,
  containerStyle,
}: ItineraryCardCarouselImageProps) {
  const { width } = useWindowSize();
  const { scrollX, onScroll } = useScrollX();
  // The index is the key, so the same URL may occur twice. The dots appear from two pictures on,
  // as a single one leaves nothing to page through.
  return (
    <Box style={containerStyle}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {images.map((uri, page) => (
          <SmartImage key={page} source={{ uri }} style={[{ width, height: 200 }, imageStyle]} />
        ))}
      </Animated.ScrollView>
      <Box
        position="absolute"
        top={16}
        left={16}
        paddingVertical={4}
        paddingHorizontal={8}
        borderRadius={4}
        backgroundColor="surfaceMuted"
      >
        <Text variant="small" lineHeight={18} color={CONSTANT_black1}>
          {tripType}
        </Text>
      </Box>
      {images.length > 1 && (
        <Box position="absolute" left={0} right={0} bottom={16}>
          <PageDots count={images.length} scrollX={scrollX} color={CONSTANT_white} />
        </Box>
      )}
    </Box>
  );
}
