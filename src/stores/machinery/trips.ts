import { runInAction } from 'mobx';

import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { pick, recordOf, setFields } from './storeRecord';

/** Stands for a trip, also while its id is still to be restored. */
type Trip = object;

/** By their ids. */
const trips = new Map<string, Trip>();
/** The one that the stores show. */
let shown: Trip = {};
/** The one that the device keeps. */
let kept = shown;

/**
 * Another trip is selected: the stores put away what they know of the former one, and take out what they knew of this
 * one. With `isKept` it is also the trip that the next start begins with.
 */
export function switchTrip(formerId: string, selectedId: string, { isKept }: { isKept: boolean }): void {
  runInAction(() => {
    trips.set(formerId, shown);
    const selected = trips.get(selectedId) ?? {};
    trips.set(selectedId, selected);
    if (isKept) kept = selected;
    show(selected);
  });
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
  for (const store of Object.values(storeRegistry)) {
    const record = recordOf(store);
    const { ofTrip, startingValues, pending, otherTrips } = record;
    if (ofTrip.length === 0) continue;
    const known = otherTrips.get(trip);
    otherTrips.set(shown, { values: pick(store, ofTrip), pending });
    otherTrips.delete(trip);
    setFields(store, known?.values ?? pick(startingValues, ofTrip), known?.pending ?? {});
  }
  shown = trip;
}
