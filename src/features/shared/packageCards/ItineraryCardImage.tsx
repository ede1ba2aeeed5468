/*
 * Shows the first picture of a package, with its thumbnail, in a box with rounded top corners, and
 * the trip type as a label over it if one is given.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { PicturePriority } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { WINDOW_WIDTH } from './cardSizes';

interface ItineraryCardImageProps {
  /** The pictures' URLs, of which the first is shown. */
  images?: readonly string[];
  /**
   * Matched to `images` by position: entry 0 has to be the small version of picture 0.
   */
  thumbnailImages?: readonly string[];
  tripType?: string;
  /**
   * Comes after the default size, window width by 200, and so can override either.
   */
  imageStyle?: StyleProp<ViewStyle>;
  priority?: PicturePriority;
}

/**
 * The empty defaults let `[0]` be read when a list is missing. The source is then an object whose
 * `uri` is undefined; null would throw.
 */
export function ItineraryCardImage({
  images = [],
  thumbnailImages = [],
  tripType,
  imageStyle,
  priority,
}: ItineraryCardImageProps) {
  return (
    <Box borderTopLeftRadius={8} borderTopRightRadius={8} overflow="hidden" backgroundColor={CONSTANT_shade5}>
      <ProgressiveImage
        thumbnailSource={{ uri: thumbnailImages[0] }}
        source={{ uri: images[0] }}
        priority={priority}
        containerStyle={[{ width: WINDOW_WIDTH, height: 200 }, imageStyle]}
      />
      {tripType ? (
        <Box
          position="absolute"
          top={12}
          left={12}
          paddingHorizontal={8}
          paddingVertical={4}
          borderRadius={4}
          backgroundColor={CONSTANT_shade5}
        >
          <Text fontSize={13} color={CONSTANT_black2}>
            {tripType}
          </Text>
        </Box>
      ) : null}
    </Box>
  );
}
