/*
 * The booking feature declares here which parameters its routes take and how their screens are
 * loaded. The screens are imported dynamically, so a screen's module is first evaluated when its
 * route needs it. The tables are grouped by the navigator that is to hold them, and the shared
 * payment screens are spread into the booking stack.
 */
import { paymentScreens } from '#/features/shared/payment/routes';
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

/**
 * Merges into the interface of the other module, so routes are typed app-wide while each feature
 * declares its own. A route name here must match its key in the tables below.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    ItineraryBookingScreen: { itineraryId: string };
    LivePriceSceen: undefined;
    ItineraryPaymentDetails: undefined;
    OfferCoupon: undefined;
    /**
     * Two of the parameters are functions, so this route has to be opened from code and cannot be
     * described by a plain URL.
     */
    ApplyCoupons: {
      /** Both functions reject when the offer was not applied. */
      applyCoupon: (offer: { coupon: string; itineraryId: string }) => Promise<unknown>;
      applyCredit: (offer: { coupon: number; itineraryId: string }) => Promise<unknown>;
      itineraryId: string;
      /** The most coins that may be redeemed. */
      coinUsed: number;
      domestic: boolean;
      cost: number;
    };
  }
}

export const bookingStack: RouteTable = {
  LivePriceSceen: { load: async () => (await import('./livePrice/LivePriceScreen')).LivePriceScreen },
  ItineraryPaymentDetails: {
    load: async () => (await import('./paymentOptions/PaymentDetailsScreen')).PaymentDetailsScreen,
  },
  ...paymentScreens,
};

/**
 * Kept apart because it is used twice below, for the itinerary and at the root.
 */
const bookingHost: RouteTable = {
  ItineraryBookingScreen: {
    load: async () => (await import('./ItineraryBookingScreen')).ItineraryBookingScreen,
  },
};

export const bookingRoutes: FeatureRoutes = {
  ofTrip: false,
  itinerary: bookingHost,
  root: {
    ...bookingHost,
    OfferCoupon: {
      load: async () => (await import('./offers/OfferCouponScreen')).OfferCouponScreen,
      openToLinks: [],
    },
    ApplyCoupons: { load: async () => (await import('./offers/ApplyCouponsScreen')).ApplyCouponsScreen },
  },
};
