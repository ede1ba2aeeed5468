import { getImgixUrl } from '#/ui/common/images/getImgixUrl';

import { WINDOW_WIDTH } from './cardSizes';

interface Size {
  width?: number;
  height: number;
}

const THUMBNAIL_DPR = 0.02;

/** A picture in the size in which a card shows it, and a tiny one that is shown while it loads. */
export function sizedPicture(src: string | undefined, { width, height }: Size) {
  const imgFactor = `h=${Math.round(height)}${width ? `&w=${Math.round(width)}` : ''}&crop=fit`;
  return {
    image: { uri: getImgixUrl({ src, imgFactor }) },
    thumbnail: { uri: getImgixUrl({ src, imgFactor, DPR: THUMBNAIL_DPR }) },
  };
}

/** A picture as the lists of URLs that `ItineraryCard` takes. */
export function itineraryPicture(src: string | undefined) {
  const { image, thumbnail } = sizedPicture(src, { width: WINDOW_WIDTH, height: 200 });
  return { images: [image.uri], thumbnailImages: [thumbnail.uri] };
}
