import type { TransferMode } from '#/stores/records/Itinerary';
import type { CostedTrain, CostedTransfer, RailSegment } from '#/stores/records/Transfer';
import { MINUTE_MS, toClock, toDuration, toYmd } from '#sandbox/world/dates';
import type { Priced } from '#sandbox/world/itinerary/costedItem';
import { costedItem } from '#sandbox/world/itinerary/costedItem';

import type { CityEntry } from './cities';
import { distanceKm } from './cities';
import { toRupees } from './toRupees';

/** How much longer a way by road or rail is than a straight line. */
const DETOUR = 1.3;

const wayKm = (from: CityEntry, to: CityEntry) => distanceKm(from, to) * DETOUR;

const modesWithin: Readonly<Record<string, readonly TransferMode[]>> = {
  eur: ['TRAIN', 'FLIGHT', 'CAR', 'BUS', 'RENTALCAR'],
  tha: ['FLIGHT', 'TRAIN', 'CAR', 'BUS'],
};

/** How one can get from one city to another, the usual way first. */
export const modesBetween = (from: CityEntry, to: CityEntry): readonly TransferMode[] =>
  (from.regionCode === to.regionCode && modesWithin[from.regionCode]) || ['FLIGHT'];

export const usualMode = (from: CityEntry, to: CityEntry) => modesBetween(from, to)[0] ?? 'FLIGHT';

const toFiveMinutes = (minutes: number) => Math.round(minutes / 5) * 5;

interface Departure {
  /** Minutes after midnight. */
  leaves: number;
  price: number;
  ticketType: 'Reservation' | 'Open';
  refundable: boolean;
}

/** The first is the one that trips are planned with. The others cost as much, less and more. */
export const trainDepartures: readonly Departure[] = [
  { leaves: 514, price: 1, ticketType: 'Reservation', refundable: true },
  { leaves: 634, price: 1, ticketType: 'Reservation', refundable: true },
  { leaves: 364, price: 0.82, ticketType: 'Open', refundable: false },
  { leaves: 754, price: 0.9, ticketType: 'Reservation', refundable: false },
  { leaves: 1054, price: 1.3, ticketType: 'Reservation', refundable: true },
  { leaves: 274, price: 0.7, ticketType: 'Open', refundable: false },
  { leaves: 319, price: 0.78, ticketType: 'Reservation', refundable: false },
  { leaves: 1174, price: 1.1, ticketType: 'Reservation', refundable: true },
  { leaves: 1339, price: 0.85, ticketType: 'Reservation', refundable: false },
];

/** Where one changes trains, by the ids of the cities. */
const changes: Readonly<Record<string, string>> = {
  '10-11': 'Basel SBB',
  '11-12': 'Milano Centrale',
  '10-12': 'Torino Porta Susa',
  '30-31': 'Surat Thani',
};

const CHANGE_MINUTES = 20;

function toSegments(from: CityEntry, to: CityEntry, start: number, minutes: number): readonly RailSegment[] {
  const change = changes[`${from.cityId}-${to.cityId}`] ?? changes[`${to.cityId}-${from.cityId}`];
  const segment = (
    originStation: string,
    destinationStation: string,
    departure: number,
    length: number,
    reference: string,
  ): RailSegment => ({
    originStation,
    destinationStation,
    departure: toClock(departure),
    arrival: toClock(departure + length * MINUTE_MS),
    departureDate: toYmd(departure),
    duration: toDuration(length),
    carrierName: 'Intercity Express',
    reference,
    cabinClass: '2nd class',
    comfortCategory: 'Standard',
  });
  if (!change) return [segment(from.station, to.station, start, minutes, 'IC 61')];

  const first = toFiveMinutes((minutes - CHANGE_MINUTES) * 0.7);
  const secondStart = start + (first + CHANGE_MINUTES) * MINUTE_MS;
  return [
    segment(from.station, change, start, first, 'IC 61'),
    {
      ...segment(change, to.station, secondStart, minutes - CHANGE_MINUTES - first, 'IC 975'),
      connectionTime: toDuration(CHANGE_MINUTES),
    },
  ];
}

export const trainIdOf = (from: CityEntry, to: CityEntry, departureIndex: number) =>
  `train-${from.cityId}-${to.cityId}-${departureIndex}`;

/** The train that leaves at the given place in `trainDepartures`. */
export function trainBetween(
  configKey: string,
  from: CityEntry,
  to: CityEntry,
  day: number,
  people: number,
  departureIndex = 0,
): Priced<CostedTrain> {
  const departure = trainDepartures[departureIndex] ?? trainDepartures[0];
  if (!departure) throw new Error('No train leaves');
  const km = wayKm(from, to);
  const minutes = toFiveMinutes(25 + km / 2.6);
  const start = day + departure.leaves * MINUTE_MS;
  const cost = toRupees(km * 9 * departure.price) * people;
  const segments = toSegments(from, to, start, minutes);
  const trainId = trainIdOf(from, to, departureIndex);

  return {
    cost,
    item: {
      ...costedItem(configKey, `${from.name} to ${to.name}`, day),
      entityType: 'TRAINS',
      trainId,
      trainCostingId: trainId,
      mode: 'TRAIN',
      type: 'SHARED',
      vehicle: 'TRAIN',
      fromCity: from.name,
      toCity: to.name,
      pickup: from.station,
      drop: to.station,
      departureTime: toClock(start),
      arrivalTime: toClock(start + minutes * MINUTE_MS),
      departureDateTimeMillis: start,
      duration: toDuration(minutes),
      stops: segments.length - 1,
      ticketType: departure.ticketType,
      refundable: departure.refundable,
      passengers: people,
      publishedCost: cost,
      railEuropeSegments: segments,
    },
  };
}

interface RoadWay {
  mode: 'CAR' | 'BUS' | 'FERRY';
  isShared: boolean;
  pickup: string;
  drop: string;
  km: number;
  /** Minutes after midnight. */
  leaves: number;
}

const vehicles = {
  CAR: { kmPerMinute: 1.1, rupeesPerKm: 62, seats: 4 },
  BUS: { kmPerMinute: 0.95, rupeesPerKm: 12, seats: 40 },
  FERRY: { kmPerMinute: 0.5, rupeesPerKm: 55, seats: 200 },
};

/** A ride by car, bus or ferry. Shared ones are paid by the seat. */
export function rideBetween(
  configKey: string,
  text: string,
  way: RoadWay,
  day: number,
  people: number,
): Priced<CostedTransfer> {
  const vehicle = vehicles[way.mode];
  const minutes = toFiveMinutes(10 + way.km / vehicle.kmPerMinute);
  const start = day + way.leaves * MINUTE_MS;
  const numberOfVehicles = way.isShared ? 1 : Math.ceil(people / vehicle.seats);
  const isBySeat = way.isShared || way.mode !== 'CAR';
  const price = 900 + way.km * vehicle.rupeesPerKm;

  return {
    cost: toRupees(isBySeat ? price * 0.4 * people : price * numberOfVehicles),
    item: {
      ...costedItem(configKey, text, day),
      entityType: way.mode === 'FERRY' ? 'FERRY' : 'TRANSFERS',
      mode: way.mode,
      type: way.isShared ? 'SHARED' : 'PRIVATE',
      vehicle: way.isShared && way.mode === 'CAR' ? 'SHUTTLE' : way.mode,
      pickup: way.pickup,
      drop: way.drop,
      departureTime: toClock(start),
      arrivalTime: toClock(start + minutes * MINUTE_MS),
      duration: toDuration(minutes),
      refundable: true,
      ticketType: 'E-ticket',
      passengers: people,
      numberOfVehicles,
      alternateAvailable: way.mode === 'CAR',
    },
  };
}

export const roadKm = wayKm;
