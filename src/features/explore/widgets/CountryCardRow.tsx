/*
 * Shows destinations as a row of cards, fetched with the request that the widget describes. The
 * reply holds two lists, which are joined into one according to the device's locale. A card is
 * labelled from its slug, and a press sends the slug and the API path along to the screen that the
 * link opens.
 */
import { observer } from 'mobx-react-lite';

import {
  FEATURED_CARD_IMAGE_HEIGHT,
  FEATURED_CARD_IMAGE_WIDTH,
  FeaturedCardTypeOne,
} from '#/features/explore/cards/FeaturedCardTypeOne';
import { FetchedCardRow } from '#/features/explore/page/FetchedCardRow';
import type { CardRequest } from '#/features/explore/page/lastPage';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import type { DeepLinkTarget } from '#/foundation/links/openLink';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';
import { CONSTANT_preLoaderAnimation2 } from '#/ui/tokens/animations';

import { nameOfLink } from './nameOfLink';

interface Destination {
  imageUrl: string;
  startingPrice: number;
  /** The slug of the listing that the card opens, and the path that its packages are loaded from. */
  slug: string;
  apiUrl?: string;
  deepLinking?: DeepLinkTarget;
}

/**
 * Either list may be missing from a reply.
 */
interface Destinations {
  domesticRegions?: readonly Destination[];
  countries?: readonly Destination[];
}

/**
 * Keeps the proportions of 72 to 109 for the placeholder, rounded to a whole number: a card 144
 * wide would give a height of 218.
 */
const ROW_HEIGHT = Math.round((CARD_WIDTH * 109) / 72);

const size = { width: FEATURED_CARD_IMAGE_WIDTH, height: FEATURED_CARD_IMAGE_HEIGHT };

/** Destinations. The regions of India are shown only to users who live there. */
export const CountryCardRow = observer(function CountryCardRow(request: CardRequest) {
  // Read inside the observer, so that the row is drawn again when the store's locale changes.
  const isAtHome = rootStore.deviceLocaleStore.deviceLocale === 'in';
  // The regions come before the countries, and are left out entirely for other locales. In the
  // link, `slug` and `apiUrl` are spread last, so they win over fields of the same name in the
  // link's own `screenData`, while its other fields are kept.
  return (
    <FetchedCardRow
      request={request}
      select={(destinations?: Destinations) => [
        ...(isAtHome ? readRecords(destinations?.domesticRegions) : []),
        ...readRecords(destinations?.countries),
      ]}
      limit={Infinity}
      cardWidth={CARD_WIDTH}
      placeholder={<LoadingStrip height={ROW_HEIGHT} animation={CONSTANT_preLoaderAnimation2} />}
    >
      {({ imageUrl, startingPrice, slug, apiUrl, deepLinking }, displayCurrency) => (
        <FeaturedCardTypeOne
          {...sizedPicture(imageUrl, size)}
          label={nameOfLink({ modalData: { slug } })}
          price={startingPrice}
          displayCurrency={displayCurrency}
          containerStyle={{ width: CARD_WIDTH }}
          action={() =>
            openCard('recommendedForYouCard', {
              link: deepLinking?.link,
              screenData: { ...deepLinking?.screenData, slug, apiUrl },
            })
          }
        />
      )}
    </FetchedCardRow>
  );
});
