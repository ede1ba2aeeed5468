/*
 * Registers the checklist screen, which takes no parameters and whose code is imported when `load`
 * is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    CheckList: undefined;
  }
}

export const checklistRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    CheckList: { load: async () => (await import('./CheckListScreen')).CheckListScreen, openToLinks: [] },
  },
};
