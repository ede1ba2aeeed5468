/** All parameters but the id only help to describe the itinerary. Links may bring numbers as texts. */
export interface NotificationDetailsParams {
  itineraryId: string;
  title?: string;
  image?: string | { uri?: string };
  lastEdited?: string;
  departureCity?: string;
  departureDateMillis?: number | string;
  costedDateMillis?: number | string;
  noOfAdults?: number | string;
  noOfChildren?: number | string;
  totalCost?: number | string;
  /** The same details under the names that the card of a shared itinerary uses. */
  additionalData?: { createdDate?: string; departureCity?: string; departureDate?: string };
}
