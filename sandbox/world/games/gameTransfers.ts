/*
 * Works out how the travellers of the game can get from one city to another, or about within one.
 * Durations come from the distance and an assumed speed, and departure times are fixed, so the
 * same two cities give the same timetable again. Both exported functions share the cabs and the
 * score table, whose keys must match the ids and modes used here.
 */
import type { TransferOptions } from '#/features/itineraryGame/GameOptions';
import type { GameFlight, GameTrain, GameTransfer } from '#/stores/records/ItineraryGame';
import { distanceKm } from '#sandbox/world/catalogue/cities';
import { toDuration } from '#sandbox/world/dates';

import type { GameCity } from './australia';

const cabs = [
  { planningToolId: 'cab-suv', type: 'PRIVATE', vehicle: 'SUV' },
  { planningToolId: 'cab-sedan', type: 'PRIVATE', vehicle: 'SEDAN' },
  { planningToolId: 'cab-shuttle', type: 'SHARED', vehicle: 'SHUTTLE' },
];

const walk: GameTransfer = { mode: 'WALK' };
const kangaroo: GameTransfer = { mode: 'KANGAROO' };

/**
 * Keys are the ids of cabs, trains and flights, or a mode such as WALK. The shuttle and the
 * evening train have no entry of their own.
 */
const scores = {
  transferScores: { 'cab-suv': 2.5, 'cab-sedan': 2, 'train-0': 3.5, 'flight-0': 4, 'flight-1': 2, WALK: 0.5 },
  defaultTransferScore: { SHARED: 1, PRIVATE: 1.5 },
};

/**
 * Minutes since midnight become "HH:MM". Hours wrap at 24, so an arrival after midnight shows no
 * change of day: 1815 gives "06:15".
 */
const toTime = (minutes: number) =>
  [Math.floor(minutes / 60) % 24, minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** Hobart lies on an island: no road or track leads there. */
export function transfersBetween(from: GameCity, to: GameCity): TransferOptions {
  // Rounds to five minutes by counting twelfths of an hour: 700 km at 80 km/h are 8.75 hours, so
  // 105 twelfths and 525 minutes.
  const minutesAt = (kmPerHour: number) => Math.round((distanceKm(from, to) / kmPerHour) * 12) * 5;
  const times = (start: number, minutes: number) => ({
    departureTime: toTime(start),
    arrivalTime: toTime(start + minutes),
  });

  const trains = [7 * 60 + 40, 20 * 60 + 15].map((start, index): GameTrain => ({
    planningToolId: `train-${index}`,
    type: 'SHARED',
    ...times(start, minutesAt(70)),
    duration: toDuration(minutesAt(70)),
    fromStation: `${from.name} Central`,
    toStation: `${to.name} Central`,
  }));
  // The index doubles as the number of stops: the 09:00 flight is direct and refundable, the 15:30
  // one stops once and takes 90 minutes longer.
  const flights = [9 * 60, 15 * 60 + 30].map((start, stops): GameFlight => ({
    planningToolId: `flight-${stops}`,
    carrierCode: 'AW',
    carrierName: 'Alba Wings',
    flightNumber: `${from.id}${stops + 1}`,
    stops,
    ...times(start, minutesAt(600) + stops * 90),
    flyTime: toDuration(minutesAt(600) + stops * 90),
    departureCity: from.name,
    departureAirportCode: from.airport,
    arrivalCity: to.name,
    arrivalAirportCode: to.airport,
    refundable: stops === 0,
  }));

  const byAir: GameTransfer = { mode: 'FLIGHTS', shouldIncludeIntraTransfer: true, options: { flights } };
  const overLand: GameTransfer[] = [
    { mode: 'TRAIN', shouldIncludeIntraTransfer: true, options: { trains } },
    { mode: 'CAR', duration: toDuration(minutesAt(80)), pickup: 'HOTEL', drop: 'HOTEL', options: { cabs } },
    kangaroo,
  ];
  // Either direction counts, so a route from or to Hobart is left with flights alone.
  const crossesTheSea = [from.name, to.name].includes('Hobart');
  return {
    fromCity: from.name,
    toCity: to.name,
    transfers: crossesTheSea ? [byAir] : [byAir, ...overLand],
    ...scores,
  };
}

export const transfersWithin = ({ name }: GameCity): TransferOptions => ({
  fromCity: name,
  toCity: name,
  transfers: [{ mode: 'CAR', duration: toDuration(30), options: { cabs } }, walk, kangaroo],
  ...scores,
});
