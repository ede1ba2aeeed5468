/*
 * Registers the booked itinerary as a root route of the trip and adds its parameters to the shared
 * RouteParams type by declaration merging.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    BookedItinerary: { selectedDate?: string | number; parentScreen?: string };
  }
}

export const bookedItineraryRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    BookedItinerary: {
      // The dynamic import defers loading the screen's module until load is called.
      load: async () => (await import('./BookedItineraryScreen')).BookedItineraryScreen,
      openToLinks: ['selectedDate'],
    },
  },
};
