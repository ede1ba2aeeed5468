import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Forex: undefined;
  }
}

export const forexRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    Forex: { load: async () => (await import('./ForexScreen')).ForexScreen, openToLinks: [] },
  },
};
