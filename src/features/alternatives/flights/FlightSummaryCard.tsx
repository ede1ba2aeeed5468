/*
 * Draws one journey with its cities, stops and flying time on top, a row for each leg and the free
 * baggage below. The trip's routes are the source of both the heading and the legs. Each leg is
 * dressed up as a trip of its own, so that toFlightCardTrip can format it like any other.
 */
import { describeStops, toFlightCardTrip } from '#/features/shared/itinerary/lineItems/toFlightCardTrip';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Flight, FlightLeg, FlightTrip } from '#/stores/records/Flight';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { DotSeparated } from '#/ui/kit/DotSeparated';
import { FlightCard } from '#/ui/kit/FlightCard';
import type { FlightCardTrip } from '#/ui/kit/flightCard/FlightLeg';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/** One journey of a flight, leg by leg, with the baggage that is free. */
export function FlightSummaryCard({ flight, trip }: { flight: Flight; trip: FlightTrip }) {
  const { flyTime } = trip;
  const routes = readRecords(trip.routes);
  // A stop lies between two legs, so 3 legs make 3 - 1 = 2 stops.
  const stops = describeStops(routes.length - 1);

  // The copied trip keeps its other fields but gets a single route and the leg's own flyTime. With
  // the trip's flyTime, each leg would show the time of the whole journey. A leg formatted this
  // way counts as having no stops.
  function toCardLeg(leg: FlightLeg): FlightCardTrip {
    // Both a missing layover and the text '0h' mean that there is none. In that case neither
    // layover field is set.
    const hasLayover = leg.layoverTime && leg.layoverTime !== '0h';
    return {
      ...toFlightCardTrip({ ...trip, routes: [leg], flyTime: leg.flyTime }, flight.refundable),
      ...(hasLayover && { layoverTime: leg.layoverTime, layoverText: ` at ${leg.arrivalAirportName}` }),
    };
  }

  // The heading joins the departure city of the first leg and the arrival city of the last, so
  // cities in between are left out. A missing flight class becomes an empty label.
  return (
    <Column overflow="hidden" borderRadius={12} backgroundColor="surface">
      <Column gap={6} padding={16} backgroundColor="brandTint">
        <Text role="heading" variant="heading" color="textPrimary">
          {joinKnown([routes[0]?.departureCity, routes.at(-1)?.arrivalCity], ' - ')}
        </Text>
        <DotSeparated
          flexWrap="wrap"
          gap={8}
          items={[stops, flyTime, formatEnumLabel(flight.flightClass ?? '')]}
          textProps={{ color: 'textSecondary' }}
          dotProps={{ backgroundColor: 'textDisabled' }}
        />
      </Column>
      <FlightCard variant="flightSummary" trips={routes.map(toCardLeg)} />
      <Row justifyContent="center" gap={24} padding={16} borderTopWidth={1} borderColor="divider">
        <Baggage icon="Boutique" allowance={flight.freeCabinBaggage} label="Cabin baggage" />
        <Baggage icon="Luggage" allowance={flight.freeCheckInBaggage} label="Check-in baggage" />
      </Row>
    </Column>
  );
}

/**
 * An allowance that is missing or an empty text is shown as 0, which is why the fallback uses ||
 * and not ??.
 */
function Baggage({ icon, allowance, label }: { icon: IconName; allowance?: string; label: string }) {
  return (
    <Column alignItems="center" gap={4}>
      <Box
        alignItems="center"
        justifyContent="center"
        width={48}
        height={48}
        borderRadius={24}
        backgroundColor="surfaceMuted"
      >
        <Icon name={icon} width={18} fill="textSecondary" />
      </Box>
      <Text variant="semiBold" color="textPrimary">
        {allowance || '0'}
      </Text>
      <Text variant="caption" color="textMuted">
        {label}
      </Text>
    </Column>
  );
}
