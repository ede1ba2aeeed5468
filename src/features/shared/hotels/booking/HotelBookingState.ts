import { getHotelsChanges } from '#/features/shared/itinerary/getLineItemChanges';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import type { StayConfig } from './StayConfig';

/** The state that the bookings of a single hotel share. */
export interface HotelBookingState {
  itineraryDetail?: ItineraryDetail;
  /** The dates and travellers. Once there is an itinerary, they change only together with it. */
  costingConfig: StayConfig;
  /**
   * Set when a change has failed halfway and the itinerary couldn't be loaded since, so that the back end may
   * have another one.
   */
  isUnconfirmed: boolean;
  displayCurrency: string;
  /** The product type that is sent with the lead source. */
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
