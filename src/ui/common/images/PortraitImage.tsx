/*
 * Adapts plain addresses to `ProgressiveImage` and puts a background colour behind the picture.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { CONSTANT_shade5 } from '#/ui/tokens/colors';

import type { PicturePriority } from './pictures';
import { ProgressiveImage, type ProgressiveImageProps } from './ProgressiveImage';

interface PortraitImageProps {
  /** The URLs of the picture and of its thumbnail */
  imageSource?: string;
  thumbnailSource?: string;
  priority?: PicturePriority;
  /**
   * Has to give the height, as the pictures are laid over the container and take up no room. It
   * comes after the background colour and can replace it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the full picture only, not the thumbnail.
   */
  portraitImageStyle?: ProgressiveImageProps['style'];
}

export function PortraitImage({
  imageSource = '',
  thumbnailSource = '',
  priority,
  containerStyle,
  portraitImageStyle,
}: PortraitImageProps) {
  return (
    <ProgressiveImage
      source={{ uri: imageSource }}
      thumbnailSource={{ uri: thumbnailSource }}
      priority={priority}
      containerStyle={[{ backgroundColor: CONSTANT_shade5 }, containerStyle]}
      style={portraitImageStyle}
    />
  );
}
