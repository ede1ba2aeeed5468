/*
 * Lists the trips in the given order, each followed by a check-in button with the address from the
 * flight's voucher. Every card has its own boundary, so one that fails takes neither the other
 * trips nor its button with it.
 */
import { Fragment } from 'react';

import type { FlightTrip } from '#/stores/records/Flight';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';

import { FlightTripCard } from './FlightTripCard';
import type { FlightItem } from './FlightVoucherScreen';
import { WebCheckinButton } from './WebCheckinButton';

/** The way there, the way back and whatever lies between. */
export function FlightTrips({ flight, trips }: { flight: FlightItem; trips: readonly FlightTrip[] }) {
  return trips.map((trip, index) => (
    <Fragment key={index}>
      <WidgetBoundary data={trip}>
        <FlightTripCard flight={flight} trip={trip} />
      </WidgetBoundary>
      <WebCheckinButton webCheckInUrl={flight.voucher?.webCheckInUrl} />
    </Fragment>
  ));
}
