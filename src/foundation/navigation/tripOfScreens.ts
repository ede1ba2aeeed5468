import { storeRegistry } from './storeRegistry';

/** The part of a stack's state that is read here. */
export interface Screens {
  readonly index: number;
  readonly routes: readonly { readonly key: string }[];
}

/**
 * By the keys of the root stack's screens: the trip that each is about when a message has opened it, or a screen that
 * led to it. All others are about the trip that the traveller has picked.
 */
let visits: ReadonlyMap<string, string | undefined> = new Map();

/** Whichever screen comes to the front brings its trip with it. To be called with each new state of the root stack. */
export function bringTrip({ index, routes }: Screens): void {
  const { itineraries } = storeRegistry;
  const front = routes[index]?.key ?? '';
  const areAllNew = !routes.some(({ key }) => visits.has(key));
  const visitedId = areAllNew || visits.has(front) ? visits.get(front) : itineraries.visitedId;
  if (visitedId === undefined) itineraries.endVisit();
  else itineraries.visit(visitedId);
  visits = new Map(routes.map(({ key }) => [key, visits.has(key) ? visits.get(key) : visitedId]));
}

/** Whether a screen of the root stack is about the selected trip. Those of other stacks go with the one around them. */
export function isOfSelectedTrip(key: string): boolean {
  return !visits.has(key) || visits.get(key) === storeRegistry.itineraries.visitedId;
}
