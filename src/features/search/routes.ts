/*
 * Registers the two search screens, whose modules are imported when their load functions run, and
 * merges their parameter types into the shared RouteParams so that navigation to them is
 * type-checked.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    SearchTab: undefined;
    SearchListingPage: { searchString?: string } | undefined;
  }
}

export const searchRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    SearchTab: { load: async () => (await import('./SearchTabScreen')).SearchTabScreen, openToLinks: [] },
    SearchListingPage: {
      load: async () => (await import('./SearchListingPageScreen')).SearchListingPageScreen,
      openToLinks: ['searchString'],
    },
  },
};
