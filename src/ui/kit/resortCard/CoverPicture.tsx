import { Image } from '#/ui/kit/Image';
import { pickStyle } from '#/ui/kit/pickStyle';
import type { BoxProps } from '#/ui/primitives/Box';

import type { ResortCardProps } from './ResortCardProps';

interface CoverPictureProps extends Pick<ResortCardProps, 'src' | 'images' | 'imageProps'> {
  look?: BoxProps;
}

/** One picture of a hotel: its own, or else the first of the others. */
export function CoverPicture({ src, images = [], imageProps, look }: CoverPictureProps) {
  const first = images[0];
  const image = src || (typeof first === 'object' ? first.image : first);
  return <Image source={{ image }} backgroundColor="divider" {...look} {...pickStyle(imageProps ?? {})} />;
}
