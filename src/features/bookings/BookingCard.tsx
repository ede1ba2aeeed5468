/*
 * A booked trip is drawn as a touchable card with its picture, booking number, state, dates and
 * travellers. The values are formatted straight from the trip summary, and a press is left to the
 * parent. No state is kept, so a changed trip is shown with the next render.
 */
import { StyleSheet } from 'react-native';

import { bookingNumberOf } from '#/features/shared/bookedTrip/bookingNumberOf';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { DAY_MS, formatTripDay } from '#/foundation/utils/tripDays';
import type { TripSummary } from '#/stores/records/Booking';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';
import { CONSTANT_starterBackground } from '#/ui/tokens/images';

interface BookingCardProps {
  trip: TripSummary;
  onPress: () => void;
}

/** One booked trip. */
export function BookingCard({ trip, onPress }: BookingCardProps) {
  // The state line appears if either flag is set. Should both be set, completed wins, in the
  // wording as well as in the colour.
  const { departureDateMillis, nights, bookedOnDateMillis, completed, cancelled } = trip;
  // The first and last day, in milliseconds. The end is the departure plus one day per night: a
  // trip of 5 nights leaving on 10 June ends on 15 June, and one of 0 nights gives the same day
  // twice. The nights must be a number, because a missing value would make the end NaN.
  const days = [departureDateMillis, departureDateMillis + nights * DAY_MS];
  // A trip without an image uses the starter background as its source, and the same picture is
  // given as the fallback for an image that has a URI. The card clips its overflow so that the
  // picture keeps to the rounded corners.
  return (
    <Touchable
      activeOpacity={0.8}
      marginHorizontal={24}
      marginTop={16}
      borderRadius={8}
      overflow="hidden"
      backgroundColor="surface"
      boxShadow={`0 2px 10px ${CONSTANT_darkOverlayAlpha(0.12)}`}
      onPress={onPress}
    >
      <Box height={186} backgroundColor="neutral012">
        <SmartImage
          source={trip.image ? { uri: trip.image } : CONSTANT_starterBackground}
          fallbackSource={CONSTANT_starterBackground}
          style={StyleSheet.absoluteFill}
        />
        <Box
          position="absolute"
          bottom={12}
          left={16}
          paddingVertical={4}
          paddingHorizontal={8}
          borderRadius={4}
          backgroundColor={CONSTANT_darkOverlayAlpha(0.5)}
        >
          <Text variant="smallStrong" color="textInverse">
            {bookingNumberOf(trip.itineraryId)}
          </Text>
        </Box>
      </Box>
      <Column gap={4} padding={16}>
        {(completed || cancelled) && (
          <Text variant="semiBold" fontSize={13} lineHeight={18} color={completed ? 'primary002' : 'red002'}>
            {`This vacation is ${completed ? 'completed' : 'cancelled'}`}
          </Text>
        )}
        <Text variant="semiBold" fontSize={13} lineHeight={18} color="textMuted">
          {joinKnown(
            days.map((day) => formatTripDay(day, CONSTANT_commonDateFormat)),
            ' - ',
          )}
        </Text>
        <Text variant="semiBold" fontSize={18} lineHeight={24} color="textPrimary">
          {trip.itineraryName}
        </Text>
        <Text variant="body" color="textSecondary">
          {`${trip.adults} adults, departing ${trip.departureCity}.`}
        </Text>
        <Text fontSize={13} lineHeight={18} color="textMuted">
          {`Booked by you on ${formatTripDay(bookedOnDateMillis, 'DD/MM/YY')}`}
        </Text>
      </Column>
    </Touchable>
  );
}
