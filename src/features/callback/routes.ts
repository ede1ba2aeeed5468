import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /** What the traveller was looking at, for the expert who calls. */
    RequestCallback:
      { campaignItineraryId?: string; itineraryId?: string; slug?: string; prodType?: string } | undefined;
  }
}

export const callbackRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    RequestCallback: {
      load: async () => (await import('./RequestCallbackScreen')).RequestCallbackScreen,
      openToLinks: [],
    },
  },
};
