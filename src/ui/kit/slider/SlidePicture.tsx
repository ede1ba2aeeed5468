/*
 * Draws one slider picture through ProgressiveImage, with a thumbnail of the same source at a tiny
 * DPR. The size goes into the image URL as well as the container. A picture with a press handler
 * is also wrapped in a labelled Pressable.
 */
import { memo } from 'react';

import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage, type ProgressiveImageProps } from '#/ui/common/images/ProgressiveImage';
import { Pressable } from '#/ui/primitives/Pressable';

import type { SliderImage } from './PictureList';

interface SlidePictureProps extends Partial<ProgressiveImageProps> {
  picture: SliderImage;
  index: number;
  count: number;
  size: { width: number; height: number };
}

/** One picture of a slider, loaded no larger than it is shown. */
export const SlidePicture = memo(function SlidePicture({
  picture,
  index,
  count,
  size,
  ...imageProps
}: SlidePictureProps) {
  // A bare string becomes an object without onPress, so both forms are handled alike from here on.
  const { image: src, onPress } = typeof picture === 'string' ? { image: picture } : picture;
  const imgFactor = `h=${size.height}&w=${size.width}&cop=fit`;
  // The first picture gets high priority, and the second too if it can be pressed, as 1 < 2. The
  // caller's imageProps come last and can replace this.
  const drawing = (
    <ProgressiveImage
      source={{ uri: getImgixUrl({ src, imgFactor }) }}
      thumbnailSource={{ uri: getImgixUrl({ src, imgFactor, DPR: 0.001 }) }}
      priority={index < (onPress ? 2 : 1) ? 'high' : 'normal'}
      containerStyle={size}
      {...imageProps}
    />
  );
  if (!onPress) return drawing;
  return (
    <Pressable aria-label={`Picture ${index + 1} of ${count}`} onPress={onPress}>
      {drawing}
    </Pressable>
  );
});
