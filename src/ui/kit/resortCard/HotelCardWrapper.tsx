/*
 * Translates a hotel record into the props of ResortCard in its lightV3 variant. It formats the
 * costs in the given currency, works out whether there is a reduction and how large it is, and
 * gathers rating, distance and stars into one line of details.
 */
import { formatPrice } from '#/foundation/utils/formatPrice';
import type { Hotel } from '#/stores/records/Hotel';
import { TripAdvisorPill } from '#/ui/kit/TripAdvisorPill';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

import { ResortCard } from './ResortCard';

interface HotelCardWrapperProps {
  hotelData: Partial<
    Pick<
      Hotel,
      | 'imageURL'
      | 'otherImages'
      | 'name'
      | 'publishedCost'
      | 'strikedCost'
      | 'distanceFromCityCenter'
      | 'stars'
      | 'tripAdvisorRating'
    >
  > & { cancellationBeforeText?: string };
  /** Such as "INR" */
  displayCurrency: string;
  /** Follows the price. */
  nightText?: string;
  onPress?: () => void;
}

/** The card of a hotel as the back end describes it. */
export function HotelCardWrapper({ hotelData, displayCurrency, nightText, onPress }: HotelCardWrapperProps) {
  const { otherImages, name, publishedCost = 0, strikedCost = 0, cancellationBeforeText } = hotelData;
  const { tripAdvisorRating, distanceFromCityCenter, stars } = hotelData;
  // The struck price has to be higher than the current one. With 80,000 against 70,000, or with
  // equal costs, just the current price is shown. A cost that is undefined counts as 0 and so
  // never makes a reduction.
  const isReduced = publishedCost > 0 && strikedCost > publishedCost;
  // 80,000 against 100,000 gives 20. A small cut such as 99,800 against 100,000 rounds to 0, and
  // then the struck price appears without a "0% off". Checking isReduced first also avoids
  // dividing by a strikedCost of 0.
  const percentOff = isReduced ? Math.round((1 - publishedCost / strikedCost) * 100) : 0;

  // Each image carries onPress too, because ResortCardLightV3 keeps its slider outside the
  // pressable part. A cost of 0 is passed on as 0, which HotelPrice treats as no price.
  return (
    <ResortCard
      variant="lightV3"
      images={otherImages?.map((image) => ({ image, onPress }))}
      imageProps={{ showImageCount: false }}
      resort={name}
      detailsText={[
        tripAdvisorRating ? <TripAdvisorPill key="rating" rating={tripAdvisorRating} /> : null,
        distanceFromCityCenter ? `${Math.round(distanceFromCityCenter)} km from city center` : null,
        stars ? (
          <Text key="stars" flexShrink={0} color="textPrimary">
            {stars} <Icon name="Star" aria-label="star" width={14} fill="#E5B52E" /> hotel
          </Text>
        ) : null,
      ]}
      checkIn={cancellationBeforeText}
      price={publishedCost && formatPrice(publishedCost, displayCurrency)}
      paxDetails={nightText}
      strikedPrice={isReduced ? formatPrice(strikedCost, displayCurrency) : undefined}
      discount={percentOff ? `${percentOff}% off` : undefined}
      onPress={onPress}
    />
  );
}
