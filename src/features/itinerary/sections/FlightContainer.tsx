/*
 * Lists the itinerary's flights, each as a flight card or as a sold-out item with a way to change
 * it. LineItems supplies the costed flight and its heading. A change looks the flight up again in
 * the itinerary that useChange provides, while the details screen receives the flight as drawn.
 */
import { useNavigation } from '@react-navigation/native';

import { toFlightCardTrip } from '#/features/shared/itinerary/lineItems/toFlightCardTrip';
import { SCREEN_FLIGHT_DETAIL, SCREEN_ITINERARY_FLIGHT_LISTING } from '#/foundation/constants/routeNames';
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { CostedFlight } from '#/stores/records/Flight';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { FlightCard } from '#/ui/kit/FlightCard';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';
import { SoldOutItem } from './SoldOutItem';
import { useChange } from './useChange';

export function FlightContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Flight" refs={record.allFlightCostingRefs} costings={record.flightCostings}>
      {(flight, heading) => <FlightItem flight={flight} heading={heading} />}
    </LineItems>
  );
}

function FlightItem({ flight, heading }: { flight: CostedFlight; heading: string }) {
  const navigation = useNavigation();
  const [change] = useChange(({ flightCostings }) => {
    // The flight is found again by its configuration key, so the listing starts from current data.
    // If the key is no longer there, nothing opens.
    const flightData = flightCostings?.costingById?.[flight.configKey];
    if (flightData) navigation.navigate(SCREEN_ITINERARY_FLIGHT_LISTING, { flightData });
  });

  const { status, allTrips = [], trips, refundable, flightClass } = flight;
  // A card needs at least one trip and a status of SUCCESS or BLOCKED. A successful flight with an
  // empty trip list therefore ends here too, while a blocked one with a single trip gets its card.
  if (allTrips.length === 0 || (status !== 'SUCCESS' && status !== 'BLOCKED')) {
    // With no trips to rely on, the title comes from the first error detail, for example "Paris -
    // Rome". Each step is optional because a flight may carry no error details.
    const way = flight.errorDetail?.flightErrorDetails?.[0];
    const title = joinKnown([way?.departureCityName, way?.arrivalCityName], ' - ');
    return (
      <SoldOutItem heading={heading} title={title} icon="Plane" ctaText="Change flight" onChange={change} />
    );
  }

  // Keys without a matching trip are left out of the card. The label goes by the number of keys:
  // one reads "One way trip", two or more read "Round trip". Without a class, an empty object
  // takes the second place in the footer.
  return (
    <>
      <InclusionLineItemHeader title={heading} ctaText="Change" onPress={change} />
      <FlightCard
        trips={allTrips.flatMap((key) => (trips[key] ? toFlightCardTrip(trips[key], refundable) : []))}
        footerItemList={[
          allTrips.length > 1
            ? { icon: 'RoundTrip', label: 'Round trip' }
            : { icon: 'OneWay', label: 'One way trip' },
          flightClass ? { icon: 'Ticket', label: `${formatEnumLabel(flightClass)} Class` } : {},
        ]}
        onPress={() => navigation.navigate(SCREEN_FLIGHT_DETAIL, { flightData: flight })}
      />
    </>
  );
}
