import dayjs from 'dayjs';

import { withoutSeconds } from '#/features/shared/itinerary/alerts/getFlightHeaderTitle';
import { pluralize } from '#/features/shared/itinerary/pluralize';
import { CONSTANT_imgixBaseUrl } from '#/foundation/config/envConfig';
import type { FlightTrip } from '#/stores/records/Flight';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import type { FlightCardTrip } from '#/ui/kit/flightCard/FlightLeg';

const LOGOS = `${CONSTANT_imgixBaseUrl}/images/web_app/itinerary/airline-logos/square/`;

const moment = (date: string, time: string) => `${dayjs(date).format('DD MMM')}, ${withoutSeconds(time)}`;

export const describeStops = (count: number) =>
  count ? `${count} ${pluralize({ keyword: 'stop', count })}` : 'no stops';

/** A journey from its first take-off to its last landing. */
export function toFlightCardTrip({ routes, flyTime }: FlightTrip, refundable?: boolean): FlightCardTrip {
  const [first, last] = [routes[0], routes.at(-1)];
  if (!first || !last) return { refundable };

  return {
    logo: getImgixUrl({ src: `${LOGOS}${first.carrierCode}.jpg`, DPR: 2 }),
    name: `${first.carrierName} - ${first.carrierCode}${first.flightNumber}`,
    duration: `${flyTime}, ${describeStops(routes.length - 1)}`,
    departureCity: first.departureCity,
    departureCityCode: `  ${first.departureAirportCode}`,
    departureDate: moment(first.departureDate, first.departureTime),
    arrivalCity: last.arrivalCity,
    arrivalCityCode: `${last.arrivalAirportCode}  `,
    arrivalDate: moment(last.arrivalDate, last.arrivalTime),
    refundable,
  };
}
