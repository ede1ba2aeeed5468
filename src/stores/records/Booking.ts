/** One booked trip in the list of all. */
export interface TripSummary {
  readonly itineraryId: string;
  readonly itineraryName: string;
  readonly adults: number;
  readonly departureCity: string;
  readonly bookedOnDateMillis: number;
  readonly departureDateMillis: number;
  readonly nights: number;
  readonly image?: string;
  /** Only of a trip that was paid through a partner. */
  readonly orderId?: string;
  readonly totalCost: number;
  /** Missing for rupees. */
  readonly displayCurrency?: string;
  readonly completed?: boolean;
  readonly cancelled?: boolean;
}

export interface YourTrips {
  readonly UNCOMPLETED?: readonly TripSummary[];
  readonly COMPLETED?: readonly TripSummary[];
  readonly CANCELLED?: readonly TripSummary[];
}
