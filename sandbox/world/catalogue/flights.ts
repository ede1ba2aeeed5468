/*
 * Makes up flights for any list of journeys from a few fixed lines, each with its own departure
 * times, price factor and baggage. Distances between airports decide the time in the air and the
 * fare, so no timetable is stored. A ticket is built from trips and a trip from one or two legs,
 * where a line with a hub changes planes if the hub lies roughly on the way. Times are handled as
 * local clock times in milliseconds and formatted only when a leg or trip is written.
 */
import type { Flight, FlightLeg, FlightTrip } from '#/stores/records/Flight';
import { ORIGIN } from '#sandbox/frame/origin';
import {
  DAY_MS,
  MINUTE_MS,
  spellOutDay,
  toClockWithSeconds,
  toDuration,
  toMonth,
  toYmd,
} from '#sandbox/world/dates';

import type { Airport } from './cities';
import { airportByCode, distanceKm } from './cities';

const airline = (airlineCode: string, airlineName: string) => ({
  airlineCode,
  airlineName,
  webCheckInUrl: `${ORIGIN}/web-check-in?airline=${airlineCode}`,
});

/**
 * Lines refer to these by code. A line whose code is not listed here would still fly, but with an
 * empty airline name.
 */
export const airlines = [
  airline('MN', 'Monsoon Airways'),
  airline('SF', 'Saffron Air'),
  airline('GC', 'Gulf Crescent'),
  airline('AW', 'Alba Wings'),
];

interface FlightLine {
  /**
   * The part after the dash has to be a number, since numberOf reads the flight number from it:
   * "MN-101" gives 101.
   */
  id: string;
  airlineCode: string;
  /** Minutes after midnight at which it leaves on the way out, on the way back, and between two stops. */
  departures: readonly [out: number, back: number, between: number];
  /** A factor of the usual fare. */
  price: number;
  /** Where planes are changed. */
  hub?: string;
  /**
   * Kilograms of baggage, as the texts on legs and tickets show.
   */
  checkIn: number;
  refundable: boolean;
}

/** The line that trips are planned with. */
export const USUAL_FLIGHT = 'MN-101';

/** Beside the usual one, lines that cost as much, less and more. */
export const flightLines: readonly FlightLine[] = [
  { id: 'MN-101', airlineCode: 'MN', departures: [130, 1245, 625], price: 1, checkIn: 25, refundable: true },
  { id: 'SF-230', airlineCode: 'SF', departures: [275, 1120, 555], price: 1, checkIn: 20, refundable: false },
  {
    id: 'GC-505',
    airlineCode: 'GC',
    departures: [245, 890, 690],
    price: 0.86,
    hub: 'DXB',
    checkIn: 30,
    refundable: false,
  },
  {
    id: 'AW-718',
    airlineCode: 'AW',
    departures: [620, 780, 740],
    price: 1.24,
    checkIn: 30,
    refundable: true,
  },
  {
    id: 'MN-145',
    airlineCode: 'MN',
    departures: [800, 410, 870],
    price: 1.12,
    checkIn: 25,
    refundable: true,
  },
  {
    id: 'SF-266',
    airlineCode: 'SF',
    departures: [1150, 300, 975],
    price: 0.92,
    checkIn: 15,
    refundable: false,
  },
  {
    id: 'GC-541',
    airlineCode: 'GC',
    departures: [1305, 560, 1080],
    price: 0.8,
    hub: 'DXB',
    checkIn: 30,
    refundable: false,
  },
];

export interface Journey {
  /**
   * An airport code, as is `to`. One that the catalogue lacks makes airportByCode throw.
   */
  from: string;
  to: string;
  /** 00:00 UTC of the day of departure. */
  day: number;
  /** From one stop of the trip to the next. */
  isBetweenStops?: boolean;
}

const LAYOVER_MINUTES = 110;
/**
 * Equals 810 km an hour.
 */
const KILOMETRES_A_MINUTE = 13.5;

/**
 * A fixed 35 minutes is added to the time at cruising speed, and the sum is rounded to 5 minutes:
 * 1350 km take 35 + 100 = 135 minutes.
 */
const minutesInTheAir = (from: Airport, to: Airport) =>
  Math.round((35 + distanceKm(from, to) / KILOMETRES_A_MINUTE) / 5) * 5;

/**
 * For one person and one journey, before the line's price factor: 1000 km cost 2500 + 3600 = 6100.
 */
const fare = ({ from, to }: Journey) => 2500 + 3.6 * distanceKm(airportByCode(from), airportByCode(to));

/** The numbers of an airline's flights begin with that of its line. Between two stops, the way decides. */
const numberOf = ({ id }: FlightLine, { from, to, isBetweenStops }: Journey) =>
  Number(id.split('-')[1]) +
  (isBetweenStops ? 200 + (Math.round(distanceKm(airportByCode(from), airportByCode(to))) % 90) * 2 : 0);

/** Local times are written as if they were UTC. */
function toLeg(line: FlightLine, from: Airport, to: Airport, departure: number, flightNumber: number) {
  const minutes = minutesInTheAir(from, to);
  // Adding the difference between the offsets turns the landing into local time. From Mumbai (330)
  // to Dubai (240), 180 minutes in the air move the clock on by only 90.
  const arrival = departure + (minutes + to.utcOffset - from.utcOffset) * MINUTE_MS;
  const carrier = airlines.find(({ airlineCode }) => airlineCode === line.airlineCode);
  const leaves = spellOutDay(departure);
  const lands = spellOutDay(arrival);

  const leg: FlightLeg = {
    carrierCode: line.airlineCode,
    carrierName: carrier?.airlineName ?? '',
    flightNumber: String(flightNumber),
    flyTime: toDuration(minutes),
    layoverTime: '0h',
    freeCheckInBaggage: `${line.checkIn} KG`,
    departureCity: from.city,
    departureAirportCode: from.code,
    departureAirportName: from.name,
    departureDate: toYmd(departure),
    departureTime: toClockWithSeconds(departure),
    departureDayOfWeek: leaves.dayOfWeek,
    depDateOfMonth: leaves.day,
    depMonth: leaves.mon,
    arrivalCity: to.city,
    arrivalAirportCode: to.code,
    arrivalAirportName: to.name,
    arrivalDate: toYmd(arrival),
    arrivalTime: toClockWithSeconds(arrival),
    arrivalDayOfWeek: lands.dayOfWeek,
    arrDateOfMonth: lands.day,
    arrMonth: lands.mon,
  };
  // The leg holds formatted texts, so the plain numbers go along for toTrip to calculate with.
  return { leg, minutes, arrival };
}

/** How much longer a way may get for a change of planes. */
const LONGEST_DETOUR = 1.5;

/**
 * Both distances must add up to less than 1.5 times the direct one. A journey that starts or ends
 * at the hub itself is flown directly.
 */
const isOnTheWay = (hub: Airport, from: Airport, to: Airport) =>
  hub !== from &&
  hub !== to &&
  distanceKm(from, hub) + distanceKm(hub, to) < distanceKm(from, to) * LONGEST_DETOUR;

function toTrip(line: FlightLine, journey: Journey, index: number): FlightTrip {
  const from = airportByCode(journey.from);
  const to = airportByCode(journey.to);
  const [out, back, between] = line.departures;
  // The index is the journey's place on the ticket: the first leaves at the outbound time, any
  // later one at the return time, unless it runs between stops.
  const longWay = index ? back : out;
  const departure = journey.day + (journey.isBetweenStops ? between : longWay) * MINUTE_MS;
  // Steps of two leave room for the second leg's number: GC-505 flies out as 505 and 506, and back
  // as 507 and 508.
  const flightNumber = numberOf(line, journey) + index * 2;
  const { day, mon, dayOfWeek, year } = spellOutDay(departure);

  const changesPlanes = !!line.hub && isOnTheWay(airportByCode(line.hub), from, to);
  const first = toLeg(
    line,
    from,
    changesPlanes ? airportByCode(line.hub ?? '') : to,
    departure,
    flightNumber,
  );
  // The second leg counts from the landing at the hub, in the hub's local time. On a direct flight
  // this is the first leg again, so `last.arrival` is the final landing in both cases.
  const last = changesPlanes
    ? toLeg(
        line,
        airportByCode(line.hub ?? ''),
        to,
        first.arrival + LAYOVER_MINUTES * MINUTE_MS,
        flightNumber + 1,
      )
    : first;
  // The layover is written on the leg before the change, replacing its default of 0h.
  const routes = changesPlanes
    ? [{ ...first.leg, layoverTime: toDuration(LAYOVER_MINUTES) }, last.leg]
    : [first.leg];
  // Adds durations instead of subtracting clock times, which lie in different time zones.
  const minutes = changesPlanes ? first.minutes + LAYOVER_MINUTES + last.minutes : first.minutes;

  return {
    routes,
    flyTime: toDuration(minutes),
    mon,
    day,
    dayOfWeek,
    year,
    landMon: toMonth(last.arrival),
    landDay: spellOutDay(last.arrival).day,
    changesStayStartDate: index === 0 && last.arrival >= journey.day + DAY_MS,
  };
}

/**
 * Identifies a trip by its route. On one ticket each route should occur once, since toFlight keeps
 * just the last trip for a key.
 */
const tripKey = ({ from, to }: Journey) => `${from}_${to}`;

/**
 * Rounds the fare of one person to 50 before multiplying, so a party pays an exact multiple. A sum
 * of 6100 at 0.86 is 5246, rounded to 5250, and two people pay 10500. No journeys cost 0.
 */
export const flightCost = (lineId: string, journeys: readonly Journey[], people: number) => {
  const line = lineById(lineId);
  const fares = journeys.reduce((sum, journey) => sum + fare(journey), 0);
  return Math.round((fares * line.price) / 50) * 50 * people;
};

function lineById(lineId: string) {
  const line = flightLines.find(({ id }) => id === lineId);
  if (!line) throw new Error(`The catalogue has no flight "${lineId}"`);
  return line;
}

/** All journeys with one airline, on one ticket. */
export function toFlight(lineId: string, journeys: readonly Journey[]): Flight {
  const line = lineById(lineId);
  const airlineName = airlines.find(({ airlineCode }) => airlineCode === line.airlineCode)?.airlineName ?? '';
  // Kept as pairs in the order of the journeys, so the ticket's total duration can be read from
  // the first one.
  const trips = journeys.map((journey, index) => [tripKey(journey), toTrip(line, journey, index)] as const);

  return {
    identifier: line.id,
    costingId: line.id,
    dbFlightId: `ticket-${line.id}`,
    airlineCode: line.airlineCode,
    airlineName,
    allTrips: journeys.map(tripKey),
    trips: Object.fromEntries(trips),
    refundable: line.refundable,
    flightClass: 'ECONOMY',
    freeCabinBaggage: '7 KG',
    freeCheckInBaggage: `${line.checkIn} KG`,
    validatingAirline: line.airlineCode,
    flightSearchQueries: journeys.map(({ from, to, day }) => ({ from, to, date: toYmd(day) })),
    sourceProvider: 'TRAVEL_DESK',
    ourSourceProvider: 'TRAVEL_DESK',
    offline: false,
    totalDuration: trips[0]?.[1].flyTime ?? '',
    alternates: { referenceKeys: [line.id] },
  };
}
