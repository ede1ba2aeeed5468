import { getImgixUrl } from '#/ui/common/images/getImgixUrl';

import { WINDOW_WIDTH } from './cardSizes';

interface Size {
  width?: number;
  height: number;
}

const THUMBNAIL_DPR = 0.02;

/** A picture in the size in which a card shows it, and the tiny one that is seen until it has come. */
export function sizedPicture(src: string | undefined, { width, height }: Size) {
  const imgFactor = `h=${Math.round(height)}${width ? `&w=${Math.round(width)}` : ''}&crop=fit`;
  return {
    image: { uri: getImgixUrl({ src, imgFactor }) },
    thumbnail: { uri: getImgixUrl({ src, imgFactor, DPR: THUMBNAIL_DPR }) },
  };
}

/** For the lists of addresses that an itinerary card takes. */
export function itineraryPicture(src: string | undefined) {
  const { image, thumbnail } = sizedPicture(src, { width: WINDOW_WIDTH, height: 200 });
  return { images: [image.uri], thumbnailImages: [thumbnail.uri] };
}
