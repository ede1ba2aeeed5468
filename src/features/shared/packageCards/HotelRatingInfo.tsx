/*
 * Puts the TripAdvisor rating, the distance from the centre, the place and the stars in one row,
 * parted by dots. Each part is optional.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { TripAdvisorPill } from '#/ui/kit/TripAdvisorPill';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface HotelRatingInfoProps {
  tripAdvisorRating?: number;
  /** The distance in kilometres. */
  distanceFromCityCenter?: number;
  place?: string;
  /**
   * 0 counts as no stars. The conditions end in `: null` because a bare 0 left by `&&` would be
   * rendered outside a Text, which React Native rejects.
   */
  stars?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A line with the hotel's ratings, place and stars. */
export function HotelRatingInfo({
  tripAdvisorRating,
  distanceFromCityCenter,
  place,
  stars,
  containerStyle,
}: HotelRatingInfoProps) {
  // The rating and the distance each bring the dot that follows them, while the place gets one
  // only if stars come next. The distance is cut to whole kilometres, so 2.9 reads "2 km".
  return (
    <Row alignItems="center" style={containerStyle}>
      {tripAdvisorRating ? (
        <>
          <TripAdvisorPill rating={tripAdvisorRating} />
          <Dot />
        </>
      ) : null}
      {distanceFromCityCenter ? (
        <>
          <Text fontSize={13} color="textPrimary">
            {`${Math.trunc(distanceFromCityCenter)} km from city center`}
          </Text>
          <Dot />
        </>
      ) : null}
      {place ? (
        <Text numberOfLines={1} fontSize={13} color="textPrimary">
          {place}
        </Text>
      ) : null}
      {place && stars ? <Dot /> : null}
      {stars ? (
        <Row alignItems="center" gap={4}>
          <Text fontSize={14} color="textPrimary">
            {stars}
          </Text>
          <Icon name="Star" aria-label="star" width={14} fill="primary002" />
          <Text fontSize={14} color="textPrimary">
            hotel
          </Text>
        </Row>
      ) : null}
    </Row>
  );
}

/**
 * Carries the spacing between the parts in its own margins, as the row sets no gap.
 */
const Dot = () => (
  <Box width={4} height={4} marginHorizontal={8} borderRadius={2} backgroundColor="neutral004" />
);
