import type { AnyRoute, FeatureRoutes } from './RouteTable';

type Routes = ReadonlyMap<string, AnyRoute>;

interface RouteRegistry {
  root: Routes;
  modal: Routes;
  /** The names of those that are about a booked trip. */
  ofTrip: readonly string[];
}

/** The routes that can be opened from anywhere, for code below the shell. Filled once at start-up. */
export const routeRegistry: RouteRegistry = { root: new Map(), modal: new Map(), ofTrip: [] };

export function updateRouteRegistry({
  root = {},
  modal = {},
  ofTrip = [],
}: Pick<FeatureRoutes, 'root' | 'modal'> & { ofTrip?: readonly string[] }): void {
  routeRegistry.ofTrip = ofTrip;
  routeRegistry.root = new Map(Object.entries(root) as [string, AnyRoute][]);
  routeRegistry.modal = new Map(Object.entries(modal) as [string, AnyRoute][]);
}

/** The name of the route that has this tab. */
export function findTabsRoute(tab: string): string | undefined {
  return [...routeRegistry.root].find(([, { tabs }]) => tabs?.some((name) => name === tab))?.[0];
}
