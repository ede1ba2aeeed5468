import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PreTripHomeTabs:
      | {
          /** A link to open at once. All other parameters are the link's. */
          screen?: string;
          launchSource?: string;
        }
      | undefined;
    ExploreTab: { source?: string } | undefined;
    SavedItineraries:
      | {
          /** 0 for the saved itineraries, 1 for the wish list. */
          tabIndex?: number;
        }
      | undefined;
    NotificationTab: undefined;
    Promo: {
      /** Of the listing that the promotion is about. */
      slug?: string;
      /** The URL of the document. */
      promoData: string;
    };
  }
}

export const exploreRoutes: FeatureRoutes = {
  root: {
    PreTripHomeTabs: {
      load: async () => (await import('./PreTripHomeTabsScreen')).PreTripHomeTabsScreen,
      tabs: ['ExploreTab'],
      openToLinks: [],
    },
    SavedItineraries: {
      load: async () => (await import('./wishList/SavedItinerariesScreen')).SavedItinerariesScreen,
      openToLinks: [],
    },
    NotificationTab: {
      load: async () => (await import('./notifications/NotificationTabScreen')).NotificationTabScreen,
      openToLinks: [],
    },
    Promo: {
      load: async () => (await import('./promo/PromoScreen')).PromoScreen,
      openToLinks: ['slug', 'promoData'],
      linkedDocument: 'promoData',
    },
  },
};
