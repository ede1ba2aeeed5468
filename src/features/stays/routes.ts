/*
 * Lists the lazily loaded screens of hotel stays and the parameters each takes. `stayRoutes` holds
 * the two root screens, while the two stacks hold the screens that open inside them. The search
 * screen builds its stack from `staySearchStack` and passes what it was opened with on to
 * `searchStay`. The `RouteParams` declaration ties the names to their parameter types, so a
 * renamed route has to change in both places.
 */
import { wizardRoute } from '#/features/shared/costingWizard/routes';
import type { StayConfig } from '#/features/shared/hotels/booking/StayConfig';
import { roomListRoute } from '#/features/shared/hotels/routes';
import { paymentScreens } from '#/features/shared/payment/routes';
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';
import type { Hotel } from '#/stores/records/Hotel';

import type { HotelRails } from './detail/swapRails';
import type { WantedHotel } from './state/getOTAHotelAction';

interface FromSomewhere {
  /** The screen or campaign that opened the flow, for the lead source. */
  source?: string;
}

interface HotelPageParams extends WantedHotel, HotelRails {
  /** A stay that was begun earlier. */
  itineraryId?: string;
  /** The stay that the user has searched for. */
  costingConfig?: StayConfig;
  qlmExclusive?: boolean;
}

/** A hotel from the results of a search. */
interface FoundHotel {
  hotelData?: Hotel;
  searchIdentifier?: string;
  displayCurrency?: string;
  domestic?: boolean;
}

/**
 * Merges with the shared `RouteParams` interface, so navigation from other features is checked
 * against these types too. A member that allows `undefined` can be opened without parameters, as
 * "Change Hotel" does with the search.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    StaySearch: (WantedHotel & FromSomewhere) | undefined;
    StayHotelList: FromSomewhere | undefined;
    StayHotelDetail: HotelPageParams & FoundHotel & FromSomewhere;
    OTAHotel: HotelPageParams & {
      /** Tells the pages of different hotels apart in the coin hunt. */
      gameId?: number | string;
    };
    'stay/StayHotelReviewBooking': undefined;
  }
}

export const staySearchStack: RouteTable = {
  ...wizardRoute,
  StayHotelList: { load: async () => (await import('./list/OTAHotelListingScreen')).OTAHotelListingScreen },
};

export const stayDetailStack: RouteTable = {
  OTAHotel: { load: async () => (await import('./detail/OTAHotelDetailScreen')).OTAHotelDetailScreen },
  ...roomListRoute,
  'stay/StayHotelReviewBooking': {
    load: async () => (await import('./review/OTAHotelReviewScreen')).OTAHotelReviewScreen,
  },
  ...wizardRoute,
  ...paymentScreens,
};

export const stayRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    StaySearch: {
      // The import has to stay inside `load`: the search screen imports `staySearchStack` from
      // here and uses it while its own module is evaluated, so a static import would close a
      // cycle.
      load: async () => (await import('./search/OTAHotelSearchNavigation')).OTAHotelSearchNavigation,
      openToLinks: ['cityId', 'planningToolId', 'slug', 'source'],
    },
    StayHotelDetail: {
      load: async () => (await import('./OTAHotelDetailNavigation')).OTAHotelDetailNavigation,
      openToPushes: ['cityId', 'planningToolId', 'slug', 'itineraryId'],
    },
  },
};
