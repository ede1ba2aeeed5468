/*
 * Registers the two listing screens, whose code is fetched by a dynamic import when `load` is
 * called. One `listingPage` entry serves both the root and the modal table, so a change to it
 * shows in both places.
 */
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    ListingPage:
      | {
          slug?: string;
          /** A path on the main API that replaces the usual one. */
          apiUrl?: string;
        }
      | undefined;
    PackagesListing: undefined;
  }
}

const listingPage: RouteTable = {
  ListingPage: {
    load: async () => (await import('./listingPage/ListingPageScreen')).ListingPageScreen,
    openToLinks: ['slug'],
  },
};

export const listingRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    ...listingPage,
    PackagesListing: {
      load: async () => (await import('./destinations/PackagesListingScreen')).PackagesListingScreen,
      openToLinks: [],
    },
  },
  modal: listingPage,
};
