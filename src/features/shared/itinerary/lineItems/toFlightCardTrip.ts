/*
 * Turns flight data into the texts of a flight card. `toFlightCardTrip` folds the legs of a
 * journey into one summary and hands it to `describeFlight`, which can also be called directly
 * with a summary that is already made.
 */
import dayjs from 'dayjs';

import { CONSTANT_imgixBaseUrl } from '#/foundation/config/envConfig';
import { countOf } from '#/foundation/utils/countOf';
import { joinKnown } from '#/foundation/utils/joinKnown';
import { readRecords } from '#/foundation/utils/readRecords';
import { withoutSeconds } from '#/foundation/utils/withoutSeconds';
import type { FlightSummary, FlightTrip } from '#/stores/records/Flight';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import type { FlightCardTrip } from '#/ui/kit/flightCard/FlightLeg';

const LOGOS = `${CONSTANT_imgixBaseUrl}/images/web_app/itinerary/airline-logos/square/`;

/**
 * A missing date is skipped before it gets to dayjs, which would read undefined as the current
 * day.
 */
const moment = (date: string | undefined, time: string) =>
  joinKnown([date && dayjs(date).format('DD MMM'), withoutSeconds(time)], ', ');

export const describeStops = (count: number) => (count ? countOf(count, 'stop') : 'no stops');

/** A journey from its first take-off to its last landing. */
export function toFlightCardTrip({ routes, flyTime }: FlightTrip, refundable?: boolean): FlightCardTrip {
  const legs = readRecords(routes);
  const [first, last] = [legs[0], legs.at(-1)];
  // Without legs the card gets its refund flag and nothing else.
  if (!first || !last) return { refundable };

  // The spread keeps the carrier and flight number of the first leg, even when later legs have
  // others. Three legs make two stops.
  return describeFlight({
    ...first,
    departureTime: moment(first.departureDate, first.departureTime),
    arrivalCity: last.arrivalCity,
    arrivalAirportCode: last.arrivalAirportCode,
    arrivalTime: moment(last.arrivalDate, last.arrivalTime),
    flyTime,
    stops: legs.length - 1,
    refundable,
  });
}

/**
 * Copies the times unchanged into the card's dates, so a caller that wants the day shown has to
 * put it into them first.
 */
export const describeFlight = (flight: FlightSummary): FlightCardTrip => ({
  logo: getImgixUrl({ src: `${LOGOS}${flight.carrierCode}.jpg`, DPR: 2 }),
  name: joinKnown([flight.carrierName, joinKnown([flight.carrierCode, flight.flightNumber], '')], ' - '),
  duration: joinKnown([flight.flyTime, describeStops(flight.stops)], ', '),
  departureCity: flight.departureCity,
  departureCityCode: `  ${flight.departureAirportCode ?? ''}`,
  departureDate: flight.departureTime,
  arrivalCity: flight.arrivalCity,
  arrivalCityCode: `${flight.arrivalAirportCode ?? ''}  `,
  arrivalDate: flight.arrivalTime,
  refundable: flight.refundable,
});
