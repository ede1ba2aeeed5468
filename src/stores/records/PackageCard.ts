/** A package as lists show it. */
export interface PackageCard {
  readonly campaignItineraryId: string;
  readonly slug: string;
  readonly title: string;
  /** "DEAL" for a resort deal. */
  readonly type?: string;
  readonly image?: string;
  readonly tripType?: string;
  readonly regionCode?: string;
  readonly itineraryCost: number;
  readonly nights: number;
  readonly cityHotelStay?: readonly { readonly cityName: string }[];
  readonly flightsIncluded?: boolean;
  readonly hotelsIncluded?: boolean;
  readonly activities?: readonly unknown[];
  readonly transferIncluded?: true | null;
  /** "ON_ARRIVAL" or another. */
  readonly visaType?: string;
}

/** A resort deal as lists show it. */
export interface DealCard {
  readonly campaignItineraryId: string;
  readonly slug: string;
  readonly title: string;
  readonly type?: string;
  readonly image?: string;
  readonly itineraryCost: number;
  readonly strikedCost?: number;
  readonly dealDiscountPercentage?: number;
  /** Such as "2024-03-05". */
  readonly bookingDateRange?: { readonly end: string };
  readonly hotelStarRating?: number;
  readonly totalPAX?: number;
  readonly nights: number;
  readonly destinationString?: string;
}
