import type { ResortRecord } from '#/features/resorts/requests';
import {
  hotelBookingInitialState,
  type HotelBookingState,
} from '#/features/shared/hotels/booking/HotelBookingState';

/** What the screens of one visit to a resort share. */
export interface ResortState extends HotelBookingState {
  /** Once there is an itinerary, that one's hotel counts. */
  preCostedHotelData?: ResortRecord;
  /** The last attempt at an itinerary has failed. */
  hasError: boolean;
}

export const maldivesInitialState: ResortState = { ...hotelBookingInitialState, hasError: false };
