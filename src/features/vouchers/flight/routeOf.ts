/*
 * Names a trip by its first route's departure city and its last route's arrival city.
 */
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { FlightTrip } from '#/stores/records/Flight';

export const routeOf = ({ routes }: FlightTrip): string =>
  joinKnown([routes?.[0]?.departureCity, routes?.at(-1)?.arrivalCity], ' → ');
