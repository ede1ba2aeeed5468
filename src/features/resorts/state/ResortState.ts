import type { ResortRecord } from '#/features/resorts/requests';
import {
  hotelBookingInitialState,
  type HotelBookingState,
} from '#/features/shared/hotels/booking/HotelBookingState';

/** What the screens of one visit to a resort share. */
export interface ResortState extends HotelBookingState {
  /** The resort before it is costed. Once there is an itinerary, the hotel in that one counts. */
  preCostedHotelData?: ResortRecord;
  /** Whether the back end has refused an itinerary for the last stay that was asked for. */
  hasError: boolean;
  /**
   * Whether the last request for an itinerary got no usable answer, so that the resort may well be available.
   */
  hasLoadFailed: boolean;
}

export const maldivesInitialState: ResortState = {
  ...hotelBookingInitialState,
  hasError: false,
  hasLoadFailed: false,
};
