import {
  TESTIMONIAL_USER_IMAGE_HEIGHT,
  TESTIMONIAL_USER_IMAGE_WIDTH,
  TestimonialCard,
} from '#/features/explore/cards/TestimonialCard';
import { FetchedCardRow } from '#/features/explore/page/FetchedCardRow';
import type { CardRequest } from '#/features/explore/page/lastPage';
import { openCard } from '#/features/explore/page/openCard';
import { CARD_WIDTH } from '#/features/shared/packageCards/cardSizes';
import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import type { DeepLinkTarget } from '#/foundation/links/openLink';

interface TestimonialItem {
  profileImage: string;
  /** First name. */
  fName: string;
  review: string;
  region?: string;
  /** Who has travelled: "Honeymoon", "Family" … */
  ttype?: string;
  /** "2024-03-05" */
  dateOfDeparture?: string;
  itineraryId?: string;
  deepLinking?: DeepLinkTarget;
}

const size = { width: TESTIMONIAL_USER_IMAGE_WIDTH, height: TESTIMONIAL_USER_IMAGE_HEIGHT };

/** What travellers say who have come back. */
export function TestimonialCardRow(request: CardRequest) {
  return (
    <FetchedCardRow
      request={request}
      select={(listing?: { testimonials?: readonly TestimonialItem[] }) => listing?.testimonials}
      cardWidth={CARD_WIDTH}
    >
      {({ profileImage, fName, review, region, ttype, dateOfDeparture, itineraryId, deepLinking }) => (
        <TestimonialCard
          {...sizedPicture(profileImage, size)}
          name={fName}
          region={region}
          reviewText={review}
          tripType={ttype}
          date={dateOfDeparture}
          containerStyle={{ width: CARD_WIDTH }}
          action={() =>
            openCard('travellerTestimonialscard', {
              link: deepLinking?.link,
              screenData: { ...deepLinking?.screenData, itineraryId },
            })
          }
        />
      )}
    </FetchedCardRow>
  );
}
