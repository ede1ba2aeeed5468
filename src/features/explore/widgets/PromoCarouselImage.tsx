import type { StyleProp, ViewStyle } from 'react-native';

import { WINDOW_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { PictureSource } from '#/ui/common/images/pictures';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { CONSTANT_shade5 } from '#/ui/tokens/colors';

export const CAROUSEL_IMAGE_WIDTH = Math.round(WINDOW_WIDTH * 0.91);
export const CAROUSEL_IMAGE_HEIGHT = Math.round((CAROUSEL_IMAGE_WIDTH * 25) / 41);

interface PromoCarouselImageProps {
  image?: PictureSource;
  thumbnail?: PictureSource;
  fallbackImage?: PictureSource;
  /** The picture's name for screen readers. */
  label?: string;
  action?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function PromoCarouselImage({
  image = {},
  thumbnail,
  fallbackImage,
  label = 'Offer',
  action,
  containerStyle,
}: PromoCarouselImageProps) {
  return (
    <Touchable
      aria-label={label}
      activeOpacity={0.8}
      marginBottom={24}
      marginHorizontal={(WINDOW_WIDTH - CAROUSEL_IMAGE_WIDTH) / 2}
      onPress={action}
      style={containerStyle}
    >
      <ProgressiveImage
        thumbnailSource={thumbnail}
        source={image}
        fallbackSource={fallbackImage}
        containerStyle={{
          width: CAROUSEL_IMAGE_WIDTH,
          height: CAROUSEL_IMAGE_HEIGHT,
          borderRadius: 8,
          backgroundColor: CONSTANT_shade5,
        }}
      />
    </Touchable>
  );
}
