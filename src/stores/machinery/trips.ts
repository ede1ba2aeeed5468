import { runInAction } from 'mobx';

import { pick, recordOf, records, setFields } from './storeRecord';

/** Stands for a trip, also while its id is still to be restored. */
type Trip = object;

/** By their ids. */
const trips = new Map<string, Trip>();
/** The one that the stores show. */
let shown: Trip = {};
/** The one that the device keeps. */
let kept = shown;

interface Selection {
  from: string;
  to: string;
  /** The trip that the next start begins with. */
  kept: string;
}

/**
 * Another trip is selected: the stores put away what they know of the former one, and take out what they knew of this
 * one.
 */
export function switchTrip(ids: Selection): void {
  runInAction(() => {
    // Since a logout the same stores may be about another trip.
    trips.forEach((trip, id) => trip === shown && trips.delete(id));
    trips.set(ids.from, shown);
    show(tripOf(ids.to));
    kept = tripOf(ids.kept);
  });
}

function tripOf(id: string): Trip {
  const trip = trips.get(id) ?? {};
  trips.set(id, trip);
  return trip;
}

/**
 * For work that may outlast the selection: the returned function runs `change` on what the stores know of the trip that
 * is selected now, whichever is by then.
 */
export function rememberTrip(): <Result>(change: () => Result) => Result {
  const trip = shown;
  return (change) =>
    runInAction(() => {
      const selected = shown;
      show(trip);
      try {
        return change();
      } finally {
        // The change may be the selection of yet another trip.
        if (shown === trip) show(selected);
      }
    });
}

/** The fields that the device keeps of another trip than the selected one. */
export function keptFields(store: object): Record<string, unknown> {
  return recordOf(store).otherTrips.get(kept)?.values ?? {};
}

function show(trip: Trip): void {
  if (trip === shown) return;
  for (const [store, { ofTrip, startingValues, pending, otherTrips }] of records) {
    if (ofTrip.length === 0) continue;
    const known = otherTrips.get(trip);
    otherTrips.set(shown, { values: pick(store, ofTrip), pending });
    otherTrips.delete(trip);
    setFields(store, known?.values ?? pick(startingValues, ofTrip), known?.pending ?? {});
  }
  shown = trip;
}
