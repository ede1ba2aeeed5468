import { StyleSheet } from 'react-native';

import type { PaymentMeta } from '#/features/payments/PaymentInfo';
import { bookingNumberOf } from '#/features/shared/bookedTrip/bookingNumberOf';
import { Picture } from '#/platform/media/Picture';
import type { TripSummary } from '#/stores/records/Booking';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkGradientAlpha, CONSTANT_secondColor } from '#/ui/tokens/colors';
import { CONSTANT_starterBackground } from '#/ui/tokens/images';

import { describeTripPayment } from './describeTripPayment';

interface BookingPaymentCardProps {
  trip: TripSummary;
  meta: PaymentMeta | undefined;
  onPress: () => void;
}

const SHADE = [CONSTANT_darkGradientAlpha(0), CONSTANT_darkGradientAlpha(0.6)] as const;

export function BookingPaymentCard({ trip, meta, onPress }: BookingPaymentCardProps) {
  const { status, isAlert, label, amount } = describeTripPayment(trip, meta);
  return (
    <Touchable
      height={208}
      overflow="hidden"
      borderWidth={1}
      borderRadius={8}
      borderColor="outline"
      onPress={onPress}
    >
      <Box height="50%">
        <Picture
          source={CONSTANT_starterBackground}
          contentFit="cover"
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient
          colors={SHADE}
          flex={1}
          justifyContent="flex-end"
          paddingHorizontal={16}
          paddingBottom={10}
        >
          <Text variant="subheading" color={CONSTANT_secondColor}>
            {bookingNumberOf(trip.itineraryId)}
          </Text>
        </LinearGradient>
      </Box>
      <Column flex={1} justifyContent="center" gap={6} paddingHorizontal={16}>
        {status !== '' && (
          <Text variant="smallStrong" color={isAlert ? 'danger' : 'brand'}>
            {status}
          </Text>
        )}
        <Text variant="heading" numberOfLines={1} color="textPrimary">
          {trip.itineraryName}
        </Text>
        <Row alignItems="center" justifyContent="space-between" gap={8}>
          <Text color="textMuted">{label}</Text>
          <Text variant="subheading" color="textPrimary">
            {amount}
          </Text>
        </Row>
      </Column>
    </Touchable>
  );
}
