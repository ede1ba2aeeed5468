/*
 * Shows deals as a row of fetched cards. `FetchedCardRow` gets the request and hands over each
 * deal with the currency, and `toDealOffer` turns the two into the props of the card.
 */
import { toDealOffer } from '#/features/explore/cards/toDealOffer';
import { FetchedCardRow } from '#/features/explore/page/FetchedCardRow';
import type { CardRequest } from '#/features/explore/page/lastPage';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_ROW_HEIGHT, CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { DealOfferCard } from '#/features/shared/packageCards/DealOfferCard';
import { SCREEN_DEAL_DETAIL } from '#/foundation/constants/routeNames';
import type { DealCard } from '#/stores/records/PackageCard';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';

/** Hotels and resorts that cost less for a while. */
export function DealsCardRow(request: CardRequest) {
  // The deals are nested under `filteredItineraries`; without a reply the selection is undefined.
  // A deal's link isn't taken from the reply but built here: the deal screen, with the slug passed
  // as `link` in its data.
  return (
    <FetchedCardRow
      request={request}
      select={(deals?: { filteredItineraries?: readonly DealCard[] }) => deals?.filteredItineraries}
      cardWidth={CARD_WIDTH}
      placeholder={<LoadingStrip height={CARD_ROW_HEIGHT} />}
    >
      {(deal, displayCurrency) => (
        <DealOfferCard
          {...toDealOffer(deal, displayCurrency)}
          width={CARD_WIDTH}
          onClick={() =>
            openCard('dealsItineraryView', { link: SCREEN_DEAL_DETAIL, screenData: { link: deal.slug } })
          }
        />
      )}
    </FetchedCardRow>
  );
}
