/*
 * Shows booked trips as a row of cards whose content has to be fetched. The widget's own fields
 * are the request, which goes on to `FetchedCardRow` together with a way to pick the trips from
 * the reply, a placeholder and a function that draws one card.
 */
import { FetchedCardRow } from '#/features/explore/page/FetchedCardRow';
import type { CardRequest } from '#/features/explore/page/lastPage';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_ROW_HEIGHT, CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { itineraryPicture } from '#/features/shared/packageCards/sizedPicture';
import type { DeepLinkTarget } from '#/foundation/links/openLink';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';

interface BookedItinerary {
  /** Who travels, such as "Family". */
  type: string;
  cost: number;
  image: string;
  cities: readonly { cityName: string }[];
  itineraryText: string;
  deepLinking?: DeepLinkTarget;
}

/**
 * Made once outside the component, so that every render passes the same object to the card and to
 * its image.
 */
const cardWidth = { width: CARD_WIDTH };

/** Holidays that others are on right now. */
export function BookedItineraryCardRow(request: CardRequest) {
  // The reply is the list itself, so `select` returns it unchanged, and undefined when there is
  // none. The currency is a separate argument, because a trip carries just the bare amount.
  return (
    <FetchedCardRow
      request={request}
      select={(itineraries?: readonly BookedItinerary[]) => itineraries}
      cardWidth={CARD_WIDTH}
      placeholder={<LoadingStrip height={CARD_ROW_HEIGHT} />}
    >
      {({ type, cost, image, cities, itineraryText, deepLinking }, displayCurrency) => (
        <ItineraryCard
          {...itineraryPicture(image)}
          tripType={type}
          itineraryCost={cost}
          cities={cities}
          title={itineraryText}
          displayCurrency={displayCurrency}
          containerStyle={cardWidth}
          imageStyle={cardWidth}
          action={() => openCard('onGoingHolidaysView', deepLinking)}
        />
      )}
    </FetchedCardRow>
  );
}
