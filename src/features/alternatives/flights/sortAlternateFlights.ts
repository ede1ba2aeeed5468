import type { ComboFlightCosting } from '#/features/alternatives/Alternatives';
import { readSortOption, sortBy, sortByPriceDiff, sortOptionsFor } from '#/features/alternatives/sorting';

const FLIGHT_PRICE = 'FLIGHT_PRICE';
const FLIGHT_TRAVEL_DURATION = 'FLIGHT_TRAVEL_DURATION';
const FLIGHT_DEPARTURE_TIME = 'FLIGHT_DEPARTURE_TIME';

export const flightSortOptions = [
  ...sortOptionsFor('Price', FLIGHT_PRICE),
  ...sortOptionsFor('Duration', FLIGHT_TRAVEL_DURATION),
  ...sortOptionsFor('Departure time', FLIGHT_DEPARTURE_TIME),
];

/** The flight's duration in minutes. The back end writes it as "190" or as "3h 10m". */
function durationOf({ flightCostingsList }: ComboFlightCosting) {
  const duration = String(flightCostingsList?.[0]?.totalDuration);
  const count = (unit: RegExp) => Number(unit.exec(duration)?.[1] ?? 0);
  return Number(duration) || (count(/(\d+) ?d/) * 24 + count(/(\d+) ?h/)) * 60 + count(/(\d+) ?m/);
}

/** The time of departure as a number: 935 for "09:35". */
const departureOf = ({ tripTimingsList }: ComboFlightCosting) =>
  Number(tripTimingsList?.[0]?.[0]?.slice(0, 5).replace(':', ''));

/** Without an option the flights keep their order. */
export function sortAlternateFlights(flights: readonly ComboFlightCosting[], option: string) {
  const { key, direction } = readSortOption(option);
  if (key === FLIGHT_PRICE) return sortByPriceDiff(flights, (flight) => flight, direction);
  if (key === FLIGHT_TRAVEL_DURATION) return sortBy(flights, durationOf, direction);
  if (key === FLIGHT_DEPARTURE_TIME) return sortBy(flights, departureOf, direction);
  return flights;
}
