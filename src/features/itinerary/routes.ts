import { beforeYouBookRoutes } from '#/features/shared/itinerary/routes';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

import type { ItineraryParams } from './ItineraryParams';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /** The itinerary's stack, which the shell puts together. The first screen in it is the next route. */
    Itinerary: ItineraryParams | undefined;
    'itinerary/Itinerary': ItineraryParams | undefined;
    InsuranceListing: {
      itineraryId: string;
      configKey: string;
      selectedPlanId?: string;
      /** Changes the itinerary's insurance to the chosen plan, and tells the user whether that worked. */
      cta: (planId: string) => Promise<unknown>;
    };
  }
}

export const itineraryRoutes: FeatureRoutes = {
  ofTrip: false,
  itinerary: {
    'itinerary/Itinerary': { load: async () => (await import('./ItineraryScreen')).ItineraryScreen },
    InsuranceListing: {
      load: async () => (await import('./insurance/InsuranceListingScreen')).InsuranceListingScreen,
    },
    ...beforeYouBookRoutes,
  },
};
