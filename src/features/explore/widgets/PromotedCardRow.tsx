import { PROMO_CARD_IMAGE_HEIGHT, PromoCard } from '#/features/explore/cards/PromoCard';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { CardStrip } from '#/features/shared/packageCards/CardStrip';
import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import type { DeepLinkTarget } from '#/foundation/links/openLink';

export interface PromotedItem {
  imageUrl: string;
  text: string;
  cost: number | string;
  deepLinking?: DeepLinkTarget;
}

const size = { width: CARD_WIDTH, height: PROMO_CARD_IMAGE_HEIGHT };
const cardWidth = { width: CARD_WIDTH };

/** What partners offer. */
export function PromotedCardRow({ items }: { items?: readonly PromotedItem[] }) {
  return (
    <CardStrip of={items} cardWidth={CARD_WIDTH}>
      {({ imageUrl, text, cost, deepLinking }) => (
        <PromoCard
          {...sizedPicture(imageUrl, size)}
          text={text}
          price={cost}
          displayCurrency="INR"
          containerStyle={cardWidth}
          promoCardImageStyle={cardWidth}
          action={() => openCard('dealsFromOurPartnersCard', deepLinking)}
        />
      )}
    </CardStrip>
  );
}
