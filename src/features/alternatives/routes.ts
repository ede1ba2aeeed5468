import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { CostedFlight } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { CostedTrain } from '#/stores/records/Transfer';

import type { HotelStay, ReplacedFlight } from './Alternatives';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /** `planningToolId` is that of the hotel that would be replaced. */
    HotelListing: HotelStay & { planningToolId?: number };
    HotelDetail: {
      hotelData: CostedHotel;
      itineraryId: string;
      displayCurrency: string;
      /** Whether the hotel is an alternative, which can be taken. */
      showSelect?: boolean;
      previousPlanningToolId?: number;
    };
    /** Names the slot by the activity that it holds, or else by its key. */
    ItineraryActivityListing: { activityId?: string | number; slotKey?: string };
    ActivityDetail: {
      activityData: Activity;
      /** The costing of the activity that is in the slot now. */
      activityOtherDetails?: Partial<CostedActivity>;
      activitySlotKey?: string;
      /** Whether the activity is an alternative, which can be taken. */
      alternateFlow?: boolean;
    };
    ItineraryFlightListing: { flightData: CostedFlight };
    FlightDetail: { flightData: CostedFlight; alternateFlow?: boolean; previousFlightData?: ReplacedFlight };
    ItineraryTrainListing: { configKey: string };
    ItineraryTrainDetail: { configKey: string; trainInfo: CostedTrain; alternateFlow?: boolean };
  }
}

export const alternativeRoutes: FeatureRoutes = {
  ofTrip: false,
  itinerary: {
    HotelListing: {
      load: async () => (await import('./hotels/ItineraryHotelListingScreen')).ItineraryHotelListingScreen,
    },
    HotelDetail: {
      load: async () => (await import('./hotels/ItineraryHotelDetailScreen')).ItineraryHotelDetailScreen,
    },
    ItineraryActivityListing: {
      load: async () =>
        (await import('./activities/ItineraryActivityListingScreen')).ItineraryActivityListingScreen,
    },
    ActivityDetail: {
      load: async () => (await import('./activities/ItineraryActivityDetail')).ItineraryActivityDetail,
    },
    ItineraryFlightListing: {
      load: async () => (await import('./flights/ItineraryFlightListingScreen')).ItineraryFlightListingScreen,
    },
    FlightDetail: { load: async () => (await import('./flights/FlightDetailScreen')).FlightDetailScreen },
    ItineraryTrainListing: {
      load: async () => (await import('./trains/ItineraryTrainListingScreen')).ItineraryTrainListingScreen,
    },
    ItineraryTrainDetail: {
      load: async () => (await import('./trains/ItineraryTrainDetailScreen')).ItineraryTrainDetailScreen,
    },
  },
};
