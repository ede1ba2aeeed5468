/** An itinerary that a consultant has shared, with what they wrote about it. */
export interface SharedNote {
  readonly itineraryId?: string;
  /** May hold HTML. */
  readonly content?: string;
  readonly additionalData?: {
    readonly adminImage?: string;
    readonly adminName?: string;
    readonly departureCity?: string;
    readonly departureDate?: string;
    readonly sharedTimeMillis?: string;
  };
}
