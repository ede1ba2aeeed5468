/*
 * Changes how the travellers move: flight, train, shared or private ride, or the mode between two
 * stops. Flights and trains between stops are looked up by `wayOf`, which hands out the stop's own
 * `reachedBy` for the caller to write to. A new choice has to be one that the catalogue offers,
 * and the quote for the old one is forgotten.
 */
import type { TransferMode } from '#/stores/records/Itinerary';
import { Refusal } from '#sandbox/frame/reply';
import { flightLines } from '#sandbox/world/catalogue/flights';
import { modesBetween, trainDepartures, trainIdOf } from '#sandbox/world/catalogue/ways';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { priceItems } from '#sandbox/world/itinerary/priceItems';
import { arrivalKey, FLIGHT_KEY, placeStops } from '#sandbox/world/itinerary/route';

import { forgetQuote, found } from './checks';

export interface ModeChange {
  /** Keys of two stops that are neighbours. */
  prevCityKey: string;
  nextCityKey: string;
  newModes: readonly TransferMode[];
}

/**
 * Refuses the first stop, which has no way leading to it, and a key whose mode is another: a train
 * can't be changed where the travellers fly.
 */
export function wayOf(plan: Plan, configKey: string, mode: TransferMode) {
  const placed = placeStops(plan, 0).find((one) => arrivalKey(one) === configKey);
  const reachedBy = placed?.stop.reachedBy;
  if (!placed?.previous || reachedBy?.mode !== mode) {
    throw new Refusal('ERROR', `The itinerary has no such ${mode.toLowerCase()}`);
  }
  return { reachedBy, from: placed.previous.city, to: placed.city };
}

/** Changes the flights there and back, or the one between two stops. */
export function changeFlight(plan: Plan, configKey: string, lineId: string) {
  const { id } = found(
    flightLines.find((line) => line.id === lineId),
    'flight',
  );
  // The flights there and back are held by the plan itself, those between stops by the stop.
  if (configKey === FLIGHT_KEY && plan.flight) plan.flight = id;
  else wayOf(plan, configKey, 'FLIGHT').reachedBy.flight = id;
  forgetQuote(plan, configKey);
}

export function changeTrain(plan: Plan, configKey: string, trainId: string) {
  const { reachedBy, from, to } = wayOf(plan, configKey, 'TRAIN');
  // The plan keeps the index of the departure, not the id, so the ids for this pair of cities are
  // computed until one matches. Index 0 is valid, as `found` refuses undefined alone.
  reachedBy.departure = found(
    [...trainDepartures.keys()].find((departure) => trainIdOf(from, to, departure) === trainId),
    'train',
  );
  forgetQuote(plan, configKey);
}

/** Makes a shared ride private, and a private one shared. */
export function switchRide(plan: Plan, configKey: string) {
  // The plan may not say whether a ride is shared, so the items are priced to learn its present
  // type and whether it has an alternative.
  const { transfers } = priceItems('', plan, placeStops(plan, 0), 0);
  const { item } = found(
    transfers.find((ride) => ride.item.configKey === configKey && ride.item.alternateAvailable),
    'transfer to switch',
  );
  plan.rideTypes = { ...plan.rideTypes, [configKey]: item.type === 'SHARED' ? 'PRIVATE' : 'SHARED' };
  forgetQuote(plan, configKey);
}

/**
 * Both keys must fit, so that a request made for an older route is refused. Of `newModes` the
 * first one counts, and an empty list is refused.
 */
export function changeMode(plan: Plan, { prevCityKey, nextCityKey, newModes }: ModeChange) {
  const placed = placeStops(plan, 0).find(({ key }) => key === nextCityKey);
  if (!placed?.previous || placed.previous.key !== prevCityKey) {
    throw new Refusal('ERROR', 'These cities are no neighbours on the route.');
  }
  const mode = found(
    modesBetween(placed.previous.city, placed.city).find((one) => one === newModes[0]),
    'way between these cities',
  );
  forgetQuote(plan, arrivalKey(placed));
  // Train and flight belonged to the old mode and are dropped, while the activity on the way
  // stays.
  placed.stop.reachedBy = { mode, onTheWay: placed.stop.reachedBy?.onTheWay };
}
