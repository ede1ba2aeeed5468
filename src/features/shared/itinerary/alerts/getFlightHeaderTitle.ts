/*
 * Builds the one-line route text of a flight, with the journeys in the order of `allTrips`.
 */
import { withoutSeconds } from '#/foundation/utils/withoutSeconds';
import type { Flight } from '#/stores/records/Flight';

/** "BOM 09:35 → 3h 10m →  DXB 11:15" for each journey. */
export function getFlightHeaderTitle({ allTrips = [], trips }: Pick<Flight, 'allTrips' | 'trips'>): string {
  return allTrips
    .flatMap((key) => {
      const { routes = [], flyTime } = trips?.[key] ?? {};
      const [first, last] = [routes[0], routes.at(-1)];
      // A key without a trip, or a trip without routes, adds no entry, so no stray " / " appears
      // in the result.
      if (!first || !last) return [];
      const departure = `${first.departureAirportCode} ${withoutSeconds(first.departureTime)}`;
      return `${departure} → ${flyTime} →  ${last.arrivalAirportCode} ${withoutSeconds(last.arrivalTime)}`;
    })
    .join(' / ');
}
