/** The parameters that the start of a payment hands on to the result screens. */
export interface PaymentResultParams {
  /** Returns to the screen that started the payment. Without it the result screens go back. */
  backAction?: () => void;
  displayCurrency?: string;
  /** The amount saved through coupons and coins. */
  couponAmount?: number;
  /** The amount saved through a deal's price. It counts only with `isDeal`. */
  discountedPrice?: number;
  isDeal?: boolean;
  /** Set when the trip was booked before, so that the result speaks of the payment alone. */
  isForBookedTrip?: boolean;
  /** The booked itinerary, whose earned coins are shown. */
  itineraryId?: string;
  transactionId?: string;
}
