import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { RecostRequest } from '#/stores/records/Costing';
import type { HotelSearchRequest } from '#/stores/records/HotelSearch';

import type { DealRecord } from './dealErrorConfig';

/** The date of check-in and the travellers. */
export type TripData = Pick<HotelSearchRequest, 'checkInDate' | 'passengerConfiguration'>;

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    DealDetail: {
      /** The deal's key. */
      link?: string;
      /** What the user has searched for, which the deal may not fit. */
      tripData?: TripData;
      numberOfNights?: number;
    };
    StayHotelReviewBooking: {
      itineraryDetail: DealRecord;
      hotelSearchRequest: TripData;
      displayCurrency?: string;
      isDeal?: boolean;
      /** The request that costs the user's copy of the deal. */
      costCampaignItineraryRequest?: RecostRequest;
      /**
       * Called without an argument before the copy is costed again, and with one when it has a live price.
       */
      onRecost?: (confirmed?: { record: DealRecord; checkInDate: string }) => void;
    };
  }
}

export const dealRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    DealDetail: {
      load: async () => (await import('./detail/DealDetailScreen')).DealDetailScreen,
      openToLinks: ['link'],
    },
    StayHotelReviewBooking: {
      load: async () => (await import('./review/StayHotelReviewBookingScreen')).StayHotelReviewBookingScreen,
    },
  },
};
