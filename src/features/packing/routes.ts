/*
 * Registers the packing checklist among the screens of a trip, loaded on demand, with
 * `parentScreen` as its one optional parameter.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PackingChecklist: { parentScreen?: string } | undefined;
  }
}

export const packingRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    PackingChecklist: {
      load: async () => (await import('./PackingChecklistScreen')).PackingChecklistScreen,
      openToLinks: [],
    },
  },
};
