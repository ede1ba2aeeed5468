import { FetchedCardRow } from '#/features/explore/page/FetchedCardRow';
import type { CardRequest } from '#/features/explore/page/lastPage';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_ROW_HEIGHT, CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { itineraryPicture } from '#/features/shared/packageCards/sizedPicture';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_ITINERARY_CARD_CLICKED } from '#/foundation/constants/analyticsEvents';
import type { DeepLinkTarget } from '#/foundation/links/openLink';
import type { PackageCard } from '#/stores/records/PackageCard';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';
import { buildInclusions } from '#/ui/common/utils/buildInclusions';

type Package = PackageCard & { deepLinking?: DeepLinkTarget };

interface PackageItineraryCardRowProps extends CardRequest {
  /** Passed on to the screen that a card opens. */
  sectionName?: string;
}

const cardWidth = { width: CARD_WIDTH };

/** Packages of one kind, such as those for honeymoons. */
export function PackageItineraryCardRow({ sectionName, ...request }: PackageItineraryCardRowProps) {
  return (
    <FetchedCardRow
      request={request}
      select={(listing?: { filteredItineraries?: readonly Package[] }) => listing?.filteredItineraries}
      cardWidth={CARD_WIDTH}
      placeholder={<LoadingStrip height={CARD_ROW_HEIGHT} />}
    >
      {(one, displayCurrency) => (
        <ItineraryCard
          {...itineraryPicture(one.image)}
          tripType={one.tripType}
          itineraryCost={one.itineraryCost}
          campaignItineraryId={one.campaignItineraryId}
          cities={one.cityHotelStay}
          title={one.title}
          inclusionList={buildInclusions(one)}
          displayCurrency={displayCurrency}
          containerStyle={cardWidth}
          imageStyle={cardWidth}
          action={() => openPackage(one, sectionName)}
        />
      )}
    </FetchedCardRow>
  );
}

function openPackage({ title, slug, nights, itineraryCost, deepLinking }: Package, sectionName?: string) {
  recordEvent(EVENT_ITINERARY_CARD_CLICKED.name, { title, sectionName, price: itineraryCost, nights });
  openCard('pocketFriendlyDestinationsView', {
    link: deepLinking?.link,
    screenData: { ...deepLinking?.screenData, slug, sectionName },
  });
}
