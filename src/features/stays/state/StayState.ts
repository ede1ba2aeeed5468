import { getHotelsChanges } from '#/features/shared/itinerary/getLineItemChanges';
import type { StayHotel } from '#/features/stays/requests';
import type { StayConfig } from '#/features/stays/StayConfig';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/** What the screens of one opened hotel share. */
export interface StayState {
  /** As a search has found it. Once there is an itinerary, that one's hotel counts. */
  hotelData?: StayHotel;
  /** Missing for a hotel that has no rates on these days. */
  searchIdentifier?: string;
  domestic?: boolean;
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

export const otaHotelInitialState: StayState = {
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
