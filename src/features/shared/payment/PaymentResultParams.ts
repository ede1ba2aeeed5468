/** What whoever starts a payment hands on to its result screens. */
export interface PaymentResultParams {
  /** Returns to the screen that started the payment. Without it the result screens go back. */
  backAction?: () => void;
  displayCurrency?: string;
  /** Saved through coupons and coins. */
  couponAmount?: number;
  /** Saved through a deal's price. It counts only with `isDeal`. */
  discountedPrice?: number;
  isDeal?: boolean;
  /** The trip was booked before, so the result is that of the payment alone. */
  isForBookedTrip?: boolean;
  /** The booked itinerary, for the coins that it earns. */
  itineraryId?: string;
  transactionId?: string;
}
