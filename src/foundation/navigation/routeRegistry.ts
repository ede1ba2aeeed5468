import type { AnyRoute, FeatureRoutes } from './RouteTable';

type Routes = ReadonlyMap<string, AnyRoute>;

/** The routes that can be opened from anywhere, for code below the shell. Filled once at start-up. */
export const routeRegistry: { root: Routes; modal: Routes } = { root: new Map(), modal: new Map() };

export function updateRouteRegistry({ root = {}, modal = {} }: FeatureRoutes): void {
  routeRegistry.root = new Map(Object.entries(root) as [string, AnyRoute][]);
  routeRegistry.modal = new Map(Object.entries(modal) as [string, AnyRoute][]);
}

/** The name of the route that has this tab. */
export function findTabsRoute(tab: string): string | undefined {
  return [...routeRegistry.root].find(([, { tabs }]) => tabs?.some((name) => name === tab))?.[0];
}
