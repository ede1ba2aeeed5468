import {
  hotelBookingInitialState,
  type HotelBookingState,
} from '#/features/shared/hotels/booking/HotelBookingState';
import type { StayHotel } from '#/features/stays/requests';

/** What the screens of one opened hotel share. */
export interface StayState extends HotelBookingState {
  /** The hotel as a search has found it. Once there is an itinerary, the hotel in that one counts. */
  hotelData?: StayHotel;
  /** Missing for a hotel that has no rates on these days. */
  searchIdentifier?: string;
  domestic?: boolean;
}

export const otaHotelInitialState: StayState = hotelBookingInitialState;
