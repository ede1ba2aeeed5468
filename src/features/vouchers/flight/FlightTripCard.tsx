/*
 * Shows a trip under its route, either folded into one row or unfolded into its legs with a
 * divider at each layover. The stops button and the dividers share one toggle. A trip with a
 * single leg has neither of them and so stays folded.
 */
import { Fragment, useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';

import { joinKnown } from '#/foundation/utils/joinKnown';
import type { FlightTrip } from '#/stores/records/Flight';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade3 } from '#/ui/tokens/colors';

import { FlightLegRow } from './FlightLegRow';
import type { FlightItem } from './FlightVoucherScreen';
import { LayoverDivider } from './LayoverDivider';
import { routeOf } from './routeOf';

interface FlightTripCardProps {
  flight: FlightItem;
  /**
   * Needs at least one route, which tripsOf in FlightVoucherScreen makes sure of; the assertions
   * below rely on it.
   */
  trip: FlightTrip;
}

/** A trip from its start to its end. Its stops are shown on demand. */
export function FlightTripCard({ flight, trip }: FlightTripCardProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => {
    // Has to come before the state changes, since it animates the next layout only.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  };

  const { routes, flyTime } = trip;
  // Later spreads win: legs from A to B and from B to C become one from A to C with the trip's
  // flying time, shown with 1 stop.
  const wholeTrip = { ...routes[0]!, ...arrivalOf(routes.at(-1)!), flyTime };
  return (
    <Column
      gap={16}
      marginTop={8}
      marginBottom={16}
      paddingBottom={16}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor={CONSTANT_shade3}
    >
      <Text role="heading" variant="semiBold" fontSize={20} lineHeight={26} color={CONSTANT_black1}>
        {routeOf(trip)}
      </Text>
      {isExpanded ? (
        routes.map((leg, index) => (
          <Fragment key={index}>
            <FlightLegRow flight={flight} leg={leg} />
            {index < routes.length - 1 && (
              <LayoverDivider
                text={joinKnown([leg.layoverTime, 'layover at', leg.arrivalCity])}
                onPress={toggle}
              />
            )}
          </Fragment>
        ))
      ) : (
        <FlightLegRow flight={flight} leg={wholeTrip} stops={routes.length - 1} onPressStops={toggle} />
      )}
    </Column>
  );
}

/**
 * Picks the arrival alone, because the whole last leg would also overwrite the departure and the
 * carrier. Another arrival field used in FlightLegRow has to be added here too.
 */
function arrivalOf(leg: FlightTrip['routes'][number]) {
  const { arrivalCity, arrivalAirportCode, arrivalAirportName, arrivalTime } = leg;
  const { arrivalDayOfWeek, arrDateOfMonth, arrMonth } = leg;
  return {
    arrivalCity,
    arrivalAirportCode,
    arrivalAirportName,
    arrivalTime,
    arrivalDayOfWeek,
    arrDateOfMonth,
    arrMonth,
  };
}
