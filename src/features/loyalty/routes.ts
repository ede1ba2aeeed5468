/*
 * Registers the loyalty page, loaded on demand, and names `knowMoreAboutReferral` as a parameter
 * for pushes but none for links.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    LoyaltyCoin: { knowMoreAboutReferral?: boolean } | undefined;
  }
}

export const loyaltyRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    LoyaltyCoin: {
      load: async () => (await import('./LoyaltyCoinScreen')).LoyaltyCoinScreen,
      openToLinks: [],
      openToPushes: ['knowMoreAboutReferral'],
    },
  },
};
