import { beforeYouBookRoutes } from '#/features/shared/itinerary/routes';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

import type { ItineraryParams } from './ItineraryParams';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /** The host of the stack below, which the shell puts together. */
    Itinerary: ItineraryParams | undefined;
    'itinerary/Itinerary': ItineraryParams | undefined;
    InsuranceListing: {
      itineraryId: string;
      configKey: string;
      selectedPlanId?: string;
      /** Puts the chosen plan into the itinerary, and says how that went. */
      cta: (planId: string) => Promise<unknown>;
    };
  }
}

export const itineraryRoutes: FeatureRoutes = {
  itinerary: {
    'itinerary/Itinerary': { load: async () => (await import('./ItineraryScreen')).ItineraryScreen },
    InsuranceListing: {
      load: async () => (await import('./insurance/InsuranceListingScreen')).InsuranceListingScreen,
    },
    ...beforeYouBookRoutes,
  },
};
