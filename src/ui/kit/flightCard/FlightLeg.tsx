/*
 * Lays out one direction of a flight: a header with airline and duration, the route with its
 * cities and dates, and a layover strip if there is anything to say in it. The texts come ready to
 * show in `trip`, except for the refund wording, which is chosen from a flag. `looks` is passed on
 * whole to `Route` and `Layover`, where each part is spread after the built-in values and so
 * overrides them.
 */
import { Image } from '#/ui/kit/Image';
import type { PartLook, PartLooks } from '#/ui/kit/useCardLook';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { flightCard } from '#/ui/theme/flightCard';

export interface FlightCardTrip {
  /** Airline and flight number. */
  name?: string;
  logo?: string;
  /**
   * Spread after the card's `logoProps`, so one trip can differ from the rest.
   */
  logoProps?: PartLook;
  /** Flight time and stops. */
  duration?: string;
  departureCity?: string;
  /**
   * Follows the city with nothing in between, so a space or brackets must be part of the string:
   * "Delhi" and " (DEL)" read "Delhi (DEL)".
   */
  departureCityCode?: string;
  departureDate?: string;
  arrivalCity?: string;
  /**
   * Stands before the city, unlike the departure code, so a space would have to come at its end.
   */
  arrivalCityCode?: string;
  arrivalDate?: string;
  /**
   * A missing value counts as false and reads "Non-refundable".
   */
  refundable?: boolean;
  layoverTime?: string;
  /**
   * Joined directly to `layoverTime`, so it has to bring its own leading space.
   */
  layoverText?: string;
}

/**
 * Adds the logo to the parts that come from the card's theme.
 */
export interface FlightLegLooks extends PartLooks<typeof flightCard> {
  logoProps?: PartLook;
}

interface FlightLegProps {
  trip: FlightCardTrip;
  looks: FlightLegLooks;
}

/** One way of a flight. */
export function FlightLeg({ trip, looks }: FlightLegProps) {
  return (
    <Column gap={14}>
      <Row alignItems="center" justifyContent="space-between" gap={8} {...looks.headerProps}>
        <Row flex={1} alignItems="center" gap={8}>
          {trip.logo ? (
            <Image
              source={{ image: trip.logo }}
              width={24}
              height={24}
              {...looks.logoProps}
              {...trip.logoProps}
            />
          ) : null}
          <Text fontSize={13} lineHeight={17} {...looks.nameTextProps}>
            {trip.name}
          </Text>
        </Row>
        {trip.duration ? (
          <Box
            paddingHorizontal={8}
            paddingVertical={4}
            borderRadius={4}
            backgroundColor="surfaceMuted"
            {...looks.durationProps}
          >
            <Text fontSize={13} lineHeight={17} {...looks.durationTextProps}>
              {trip.duration}
            </Text>
          </Box>
        ) : null}
      </Row>
      <Route trip={trip} looks={looks} />
      {trip.layoverTime || trip.layoverText ? <Layover trip={trip} looks={looks} /> : null}
    </Column>
  );
}

/** Keeps "Thiruvananthapuram" in one piece. */
const cityFontSize = (city = '') => (city.split(' ').some((word) => word.length > 13) ? 12 : 17);

/** Two rows rather than three columns, so that "Non-refundable" takes no width from the cities. */
function Route({ trip, looks }: FlightLegProps) {
  // `cityFontSize` goes by single words and not by the whole name. "Thiruvananthapuram" has 18
  // letters, more than 13, and gets size 12; "New Delhi" has words of 3 and 5 and stays at 17, as
  // does a missing city. The boxes on both sides have `flex={1}`, which keeps the plane in the
  // middle however long the names are. On the arrival side the outer text carries the code's size
  // and the nested one the city's, because the code comes first there.
  return (
    <Column gap={4} {...looks.contentProps}>
      <Row alignItems="center" gap={8}>
        <Box flex={1} {...looks.departureProps}>
          <Text
            variant="semiBold"
            fontSize={cityFontSize(trip.departureCity)}
            lineHeight={21}
            {...looks.departureCityProps}
          >
            {trip.departureCity}
            <Text fontSize={12} {...looks.departureCityCodeProps}>
              {trip.departureCityCode}
            </Text>
          </Text>
        </Box>
        <Icon
          name="Plane"
          width={14}
          fill="grey"
          transform={[{ rotate: '90deg' }]}
          {...looks.flightIconProps}
        />
        <Box flex={1} {...looks.arrivalProps}>
          <Text
            variant="semiBold"
            fontSize={12}
            lineHeight={21}
            textAlign="right"
            {...looks.arrivalCityCodeProps}
          >
            {trip.arrivalCityCode}
            <Text fontSize={cityFontSize(trip.arrivalCity)} {...looks.arrivalCityProps}>
              {trip.arrivalCity}
            </Text>
          </Text>
        </Box>
      </Row>
      <Row alignItems="center" gap={8}>
        <Text flex={1} fontSize={13} lineHeight={16} {...looks.departureDateProps}>
          {trip.departureDate}
        </Text>
        <Box {...looks.refundableProps}>
          <Text
            fontSize={12}
            {...(trip.refundable ? looks.refundableTexProps : looks.nonRefundableTextProps)}
          >
            {trip.refundable ? 'Refundable' : 'Non-refundable'}
          </Text>
        </Box>
        <Text flex={1} fontSize={13} lineHeight={16} textAlign="right" {...looks.arrivalDateProps}>
          {trip.arrivalDate}
        </Text>
      </Row>
    </Column>
  );
}

/**
 * Drawn as soon as either the time or the text is there, so the other one may be missing.
 */
function Layover({ trip, looks }: FlightLegProps) {
  return (
    <Row
      alignItems="flex-start"
      gap={8}
      padding={8}
      borderRadius={8}
      backgroundColor="surfaceMuted"
      {...looks.layOverProps}
    >
      <Icon name="Clock" width={18} fill="grey" {...looks.layOverIconProps} />
      <Text color="textSecondary" {...looks.layOverTextProps}>
        <Text fontWeight="600">{trip.layoverTime}</Text>
        {trip.layoverText}
      </Text>
    </Row>
  );
}
