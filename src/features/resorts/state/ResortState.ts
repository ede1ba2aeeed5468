import type { ResortRecord } from '#/features/resorts/requests';
import {
  hotelBookingInitialState,
  type HotelBookingState,
} from '#/features/shared/hotels/booking/HotelBookingState';

/** What the screens of one visit to a resort share. */
export interface ResortState extends HotelBookingState {
  /** Once there is an itinerary, that one's hotel counts. */
  preCostedHotelData?: ResortRecord;
  /** The back end has no itinerary for the last stay that was asked for. */
  hasError: boolean;
  /** The last attempt at an itinerary got no usable answer, so the resort may well be available. */
  hasLoadFailed: boolean;
}

export const maldivesInitialState: ResortState = {
  ...hotelBookingInitialState,
  hasError: false,
  hasLoadFailed: false,
};
