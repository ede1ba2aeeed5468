import { reaction } from 'mobx';
import { createContext, use, useSyncExternalStore } from 'react';

import { storeRegistry } from './storeRegistry';

/** The part of a stack's state that is read here. */
export interface Screens {
  readonly index: number;
  readonly routes: readonly { readonly key: string }[];
}

/**
 * By the keys of the root stack's screens: the trip that each is about when a message has opened it, or a screen that
 * led to it, and when another trip was picked above it. All others are about the trip that the traveller has picked.
 */
let visits: ReadonlyMap<string, string | undefined> = new Map();

/** Undefined while the selected trip is the picked one. */
const visitedTrip = () => (storeRegistry.itineraries as { visitedId?: string } | undefined)?.visitedId;

const selectedTrip = () => storeRegistry.itineraries?.selectedItineraryId ?? '';

/** The key of the root stack's screen in front. */
let front = '';

/** What goes on once the trip that it is about is back in front, and never when its screen is gone by then. */
const waiting = new Map<() => void, { tripId: string; key: string }>();

const visitOf = (key: string) => (visits.has(key) ? visits.get(key) : visitedTrip());

/** Whether a screen of the root stack is about the selected trip. Those of other stacks go with the one around them. */
export const isOfSelectedTrip = (key: string) => visitOf(key) === visitedTrip();

export const areOfSameTrip = (key: string, other: string) => visitOf(key) === visitOf(other);

/**
 * The traveller picks another trip on the screen in front, which is about that from now on. All others keep theirs, since
 * that screen may close before the picked trip opens.
 */
export function pickInFront(pickedId: string, formerId: string): void {
  keepTrips(pickedId, formerId);
  if (visits.has(front)) visits = new Map(visits).set(front, undefined);
}

/** Leaves each screen with its trip while another one becomes the picked one. */
function keepTrips(pickedId: string, formerId?: string): void {
  const keep = (id = formerId) => (id && id !== pickedId ? id : undefined);
  visits = new Map([...visits].map(([key, id]) => [key, keep(id)]));
}

/** Whichever screen comes to the front brings its trip with it. To be called with each new state of the root stack. */
export function bringTrip({ index, routes }: Screens): void {
  const { itineraries } = storeRegistry;
  const areAllNew = !routes.some(({ key }) => visits.has(key));
  const covered = front;
  front = routes[index]?.key ?? '';
  if (front !== covered) itineraries.giveUpLoading();
  if (!areAllNew && visitedTrip() === undefined) returnToFormerPick(routes);
  // With a home that replaces all screens comes the picked trip, but a message may have opened its page above it already.
  const visitedId = areAllNew && routes.length === 1 ? undefined : visitOf(front);
  if (visitedId === undefined) itineraries.endVisit();
  else itineraries.visit(visitedId);

  const known: typeof visits = areAllNew ? new Map() : visits;
  const knownKeys = [...known.keys()];
  const isOpen = (key: string) => routes.some((route) => route.key === key);
  const found = new Map<string, string | undefined>();
  let below: string | undefined;
  for (const [place, { key }] of routes.entries()) {
    const former = knownKeys[place];
    // What a covered screen has opened lies beneath the front, or in its own place.
    if (known.has(key)) below = known.get(key);
    else if (key === front) below = visitedId;
    else if (former !== undefined && !isOpen(former)) below = known.get(former);
    found.set(key, below);
  }
  visits = found;

  for (const [goOn, { tripId, key }] of waiting) {
    const isBack = tripId === selectedTrip();
    if (isBack) goOn();
    if (isBack || !visits.has(key)) waiting.delete(goOn);
  }
}

/** Once the screen has closed on which another trip was picked, and nothing else shows that. */
function returnToFormerPick([first, ...others]: Screens['routes']): void {
  const formerId = first && visits.get(first.key);
  if (!formerId || others.some(({ key }) => visits.get(key) === undefined)) return;
  storeRegistry.itineraries.takeBackPick(formerId);
  keepTrips(formerId);
}

/**
 * For what a screen goes on with after a request: the returned function completes as soon as the trip that is selected
 * now is in front, so that all that follows is about that trip. It never does when the screen is gone by then.
 */
export function rememberFront(): () => Promise<void> {
  const tripId = selectedTrip();
  const key = front;
  return async () => {
    const selectedId = selectedTrip();
    // Without a trip nothing is covered by another, and after a logout each caller ends by itself.
    if (!key || !tripId || !selectedId || selectedId === tripId) return;
    await new Promise<void>((goOn) => {
      if (visits.has(key)) waiting.set(goOn, { tripId, key });
    });
  };
}

/** The key of the root stack's screen that is around a component. */
export const RootScreenKey = createContext('');

/** Whether a screen about another trip covers the one around the component, so that the stores show that trip. */
export function useIsTripAway(): boolean {
  const key = use(RootScreenKey);
  return useSyncExternalStore(watchVisits, () => !isOfSelectedTrip(key));
}

const watchVisits = (onChange: () => void) => reaction(selectedTrip, onChange);
