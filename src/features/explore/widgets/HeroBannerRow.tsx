import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { openLink, type DeepLinkTarget } from '#/foundation/links/openLink';

import { nameOfLink } from './nameOfLink';
import { PromoCarousel } from './PromoCarousel';
import { CAROUSEL_IMAGE_HEIGHT, CAROUSEL_IMAGE_WIDTH, PromoCarouselImage } from './PromoCarouselImage';

export interface HeroBannerItem {
  imageUrl: string;
  deepLinking?: DeepLinkTarget;
}

const size = { width: CAROUSEL_IMAGE_WIDTH, height: CAROUSEL_IMAGE_HEIGHT };

/** Offers that fill the width of the screen. */
export function HeroBannerRow({ items }: { items?: readonly HeroBannerItem[] }) {
  return (
    <PromoCarousel of={items}>
      {({ imageUrl, deepLinking }) => (
        <PromoCarouselImage
          {...sizedPicture(imageUrl, size)}
          label={nameOfLink({ link: deepLinking?.link, modalData: deepLinking?.screenData })}
          action={() => openLink(deepLinking ?? {})}
        />
      )}
    </PromoCarousel>
  );
}
