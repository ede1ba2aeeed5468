/*
 * Describes the screens of the explore feature twice: as types, by adding their parameters to the
 * app's `RouteParams`, and as a table with a loader for each screen and the parameters that are
 * open to links and to pushes. The two halves are joined by the route names, so a new screen needs
 * an entry in both. ExploreTab has no loader in this table; it is named as a tab of
 * PreTripHomeTabs.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { WishList } from '#/stores/records/WishList';

import type { NotificationDetailsParams } from './notificationDetails/NotificationDetailsParams';

/**
 * Merges with the interface in that module instead of replacing it. This works because the file
 * has imports of its own, which make it a module.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PreTripHomeTabs:
      | {
          /** A link to open at once. All other parameters are passed on to the link. */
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
    NotificationDetails: NotificationDetailsParams;
    /** Records and lists may also come as JSON. */
    WishList:
      | {
          /**
           * A partial record, so the screen can't count on any one field. As text it has to be
           * parsed before use.
           */
          data?: Partial<WishList> | string;
          title?: string;
          name?: string;
          image?: string;
          gradientColors?: readonly string[] | string;
        }
      | undefined;
    WishListCollection: undefined;
    NewPage:
      | {
          newPageName?: string;
          pageTitle?: string;
          /** A style for the page, also as JSON, or just its colour. */
          backgroundColor?: object | string;
        }
      | undefined;
    /**
     * Can't be undefined, unlike the parameters of WishList or NewPage: without `promoData` the
     * screen would have no content to fetch.
     */
    Promo: {
      /** The slug of the listing that the promotion is about. */
      slug?: string;
      /** The URL of the promotion's content. */
      promoData: string;
    };
  }
}

export const exploreRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    PreTripHomeTabs: {
      // The import runs when `load` is called, so the screen's module isn't evaluated just because
      // this table is read. The same holds for the other loaders.
      load: async () => (await import('./PreTripHomeTabsScreen')).PreTripHomeTabsScreen,
      tabs: ['ExploreTab'],
      openToLinks: [],
    },
    SavedItineraries: {
      load: async () => (await import('./wishList/SavedItinerariesScreen')).SavedItinerariesScreen,
      openToLinks: [],
      openToPushes: ['tabIndex'],
    },
    NotificationTab: {
      load: async () => (await import('./notifications/NotificationTabScreen')).NotificationTabScreen,
      openToLinks: [],
    },
    NotificationDetails: {
      // The link list has just the id. The fields that describe the trip are listed for pushes
      // alone.
      load: async () =>
        (await import('./notificationDetails/NotificationDetailsScreen')).NotificationDetailsScreen,
      openToLinks: ['itineraryId'],
      openToPushes: [
        'title',
        'image',
        'lastEdited',
        'departureCity',
        'departureDateMillis',
        'costedDateMillis',
        'noOfAdults',
        'noOfChildren',
        'totalCost',
        'additionalData',
      ],
    },
    WishList: {
      load: async () => (await import('./wishList/WishListScreen')).WishListScreen,
      openToLinks: [],
      openToPushes: ['data', 'title', 'name', 'image', 'gradientColors'],
    },
    WishListCollection: {
      load: async () => (await import('./collections/WishListCollection')).WishListCollection,
      openToLinks: [],
    },
    NewPage: {
      load: async () => (await import('./page/NewPage')).NewPage,
      openToLinks: ['newPageName'],
      openToPushes: ['pageTitle', 'backgroundColor'],
    },
    Promo: {
      // `linkedDocument` names the parameter that is the address of a document, as opposed to
      // `slug`, which is a plain value.
      load: async () => (await import('./promo/PromoScreen')).PromoScreen,
      openToLinks: ['slug', 'promoData'],
      linkedDocument: 'promoData',
    },
  },
};
