export type FeedbackType = 'SALES_OWNER' | 'POST_BOOKING_SUPPORT' | 'ON_TRIP_SUPPORT' | 'VISA_OWNER';

/** Someone of the travel team who looks after a trip. */
export interface TripOwner {
  readonly ownerId?: string;
  readonly imageUrl?: string;
  readonly name?: string;
  readonly qualities?: object;
  readonly text?: string;
}

/** The traveller's rating. A visa expert is rated without an id. */
export interface OwnerFeedback {
  readonly ownerId?: string;
  readonly notes: string;
  /** 1 to 5. */
  readonly rating: number;
  readonly feedbackType: FeedbackType;
}

/** Who sells an itinerary. Numbers come without a calling code. */
export interface SalesOwner {
  readonly name?: string;
  readonly imageUrl?: string;
  readonly mobileNumber?: string;
  readonly whatsappNumber?: string;
  readonly tripsPlanned?: number | null;
}
