/*
 * Shows the facts of a place as text: name, rating, type, distance and opening hours. It has two
 * forms, a compact one for lists and a detailed one that adds the address and says where the
 * distance is measured from.
 */
import type { PlaceDetails } from '#/stores/records/Place';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_closedNowColor } from '#/ui/tokens/colors';

import type { SortType } from './placeOptions';
import { RatingStars } from './RatingStars';

interface PlaceSummaryCardProps {
  /**
   * Partial, so that the shorter record of the list and the full details both fit. Each field may
   * therefore be absent.
   */
  place: Partial<PlaceDetails>;
  isDetailed?: boolean;
  /** What the distance of the detailed form is measured from. */
  fromLocation?: SortType;
}

export function PlaceSummaryCard({ place, isDetailed = false, fromLocation }: PlaceSummaryCardProps) {
  const { name, rating, types, openingHours, distance, formattedAddress, vicinity } = place;
  // One decimal, so 1.26 becomes "1.3 km". A missing or zero distance gives an empty text, which
  // also hides the distance line of the detailed form.
  const kilometres = distance ? `${distance.toFixed(1)} km` : '';
  const isClosed = openingHours?.openNow === false;
  // Every value other than 'nearby', undefined included, is worded as the hotel.
  const origin = fromLocation === 'nearby' ? 'current location' : 'hotel';

  // The stars use a conditional with null instead of `&&`, because a rating of 0 would otherwise
  // be rendered as a bare number outside a Text, which React Native rejects. An empty formatted
  // address falls back to the vicinity.
  return (
    <Column gap={4} paddingVertical={16} paddingHorizontal={isDetailed ? 16 : 24}>
      <Row alignItems="center" gap={16}>
        <Text variant={isDetailed ? 'title' : 'heading'} flex={1} numberOfLines={2} color={CONSTANT_black1}>
          {name}
        </Text>
        {!isDetailed && <Text color="textMuted">{kilometres}</Text>}
      </Row>
      <Row alignItems="center" gap={8}>
        {rating ? <RatingStars rating={rating} size={isDetailed ? 18 : 16} /> : null}
        <Text color="textMuted">{formatEnumLabel(types?.[0] ?? '')}</Text>
      </Row>
      {isDetailed && <Text color={CONSTANT_black2}>{formattedAddress || vicinity}</Text>}
      {isDetailed && kilometres !== '' && (
        <Text color={CONSTANT_black2}>{`${kilometres} from your ${origin}`}</Text>
      )}
      <Text color="textMuted">
        <Text color={isClosed ? CONSTANT_closedNowColor : 'brand'}>
          {isClosed ? 'Closed Now. ' : 'Open Now. '}
        </Text>
        {openingHours?.weekdayText}
      </Text>
    </Column>
  );
}
