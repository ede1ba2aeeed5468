import { getHotelsChanges } from '#/features/shared/itinerary/getLineItemChanges';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { StayConfig } from './StayConfig';

/** What a flow knows that books one hotel. */
export interface HotelBookingState {
  itineraryDetail?: ItineraryDetail;
  /** Once there is an itinerary it changes only together with that. */
  costingConfig: StayConfig;
  /** A change has failed halfway, and the itinerary could not be loaded since: the back end may have another. */
  isUnconfirmed: boolean;
  displayCurrency: string;
  /** Sent with the lead source. */
  prodType?: string;
  isLoading: boolean;
  couponApplying: boolean;
}

export const hotelBookingInitialState: HotelBookingState = {
  costingConfig: {
    departureDate: '',
    nights: 0,
    hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
  },
  isUnconfirmed: false,
  displayCurrency: 'INR',
  isLoading: false,
  couponApplying: false,
};

export const isHotelSoldOut = (itineraryDetail?: ItineraryDetail) =>
  itineraryDetail !== undefined && getHotelsChanges(itineraryDetail).soldOutHotels.length > 0;
