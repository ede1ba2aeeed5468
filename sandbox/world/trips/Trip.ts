import type { Plan } from '#sandbox/world/itinerary/Plan';

/** What all the rest of a booked trip (its days, vouchers, payments, feed …) is made from. */
export interface Trip {
  itineraryId: string;
  plan: Plan;
  /** Days from today to the departure; negative when it has begun. */
  startsIn: number;
  bookedDaysAgo: number;
  /** Ids of the travellers, room by room. */
  rooms: string[][];
  /** The price's parts in percent, and how many of them are paid. */
  instalments: number[];
  paidInstalments: number;
  /** By reference, of items whose voucher is not as far as the others. */
  voucherStates?: Record<string, 'CONFIRMED' | 'PENDING' | 'SKIPPED'>;
  isCancelled?: boolean;
  /** Paid through a partner. */
  orderId?: string;
  /** The dates aren't fixed yet. */
  openDate?: boolean;
  /** Key of the file that takes the place of the feed. */
  revisedItineraryKey?: string;
}
