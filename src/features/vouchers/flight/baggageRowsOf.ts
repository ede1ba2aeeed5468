/*
 * Works out the baggage lines of one flight leg from its free allowance and the excess baggage
 * bought. Rows that don't apply stay in the list as `false`, so a reader must skip them.
 */
import { readRecords } from '#/foundation/utils/readRecords';
import type { Flight, FlightLeg } from '#/stores/records/Flight';

/** What may be taken along from the leg's first airport to its last. */
export function baggageRowsOf(leg: FlightLeg, excess: Flight['excessBaggageInfo']) {
  // One shared end is enough: baggage bought from A to C also matches a leg from A to B.
  const bought = readRecords(excess?.available ? excess.excessBaggages : []).filter(
    ({ origin, destination }) =>
      origin === leg.departureAirportCode || destination === leg.arrivalAirportCode,
  );
  // Only the first match is weighed, while the count row takes in all of them.
  const selected = readRecords(bought[0]?.baggageOptions).filter((option) => option.selected);
  const weight = selected.reduce((sum, option) => sum + option.weight, 0);
  // "15kg" reads as 15 and is free; a missing text gives NaN, which isn't above 0.
  const isFree = Number.parseInt(leg.freeCheckInBaggage ?? '', 10) > 0;

  return [
    { name: 'Cabin Baggage', value: '7kg per person' },
    isFree && { name: 'Free Checkin Baggage', value: `${leg.freeCheckInBaggage} per person` },
    !isFree && bought.length === 0 && { name: 'Free Checkin Baggage', value: 'Not Included' },
    bought.length > 0 && { name: 'Excess Baggage Count', value: bought.length },
    weight > 0 && { name: 'Excess Baggage Weight', value: `${weight} kg` },
  ];
}
