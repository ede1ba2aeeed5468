/*
 * Declares the parameters of the two place screens and how each is loaded. The screens are
 * imported on demand, so their code is not evaluated until `load` is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { ItinerariesStore } from '#/stores/ItinerariesStore';

/**
 * Merges into the shared interface, which lets the place search take its parameter types from
 * `RouteParams['NearBy']`.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Places: { city?: number | string; target?: string; parentScreen?: string } | undefined;
    NearBy: {
      /** The category, such as "Museums". */
      title: string;
      /**
       * Follows the store's return type, so a change there shows up here at compile time.
       */
      city?: ReturnType<ItinerariesStore['getCityById']>;
      /** Such as "Museums in Paris". */
      searchQuery: string;
    };
  }
}

export const placeRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    Places: { load: async () => (await import('./PlacesScreen')).PlacesScreen, openToLinks: ['city'] },
    NearBy: { load: async () => (await import('./nearBy/NearByScreen')).NearByScreen },
  },
};
