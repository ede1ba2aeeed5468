import type { CostedItem, Diff } from './CostedItem';

/** Who sleeps in one room. */
export interface GuestRoom {
  readonly adultCount: number;
  /** In whole years. */
  readonly childAges: readonly number[];
}

export interface MealOption {
  /** "AI" all inclusive, "FB" full board, any other half board. */
  readonly mealCode: string;
  readonly mealCodeDisplayText: string;
  readonly selected: boolean;
}

export type ResortTransferKind = 'SPEEDBOAT' | 'SEAPLANE' | 'INTERNAL_FLIGHT';

export interface HotelAddOn {
  /** "TRANSPORT" or another. */
  readonly category: string;
  readonly selected: boolean;
  readonly publishedAddOnCost: number;
  /** The kinds of the way there and of the way back. */
  readonly transferOptions?: readonly (readonly ResortTransferKind[])[];
}

export interface Room {
  /** Unique for each offer. */
  readonly identifier: string;
  readonly name: string;
  /** Offers of one type of room share it. */
  readonly roomDescription?: string;
  readonly roomTypeCode?: string;
  readonly roomTypeId?: string;
  readonly roomConfiguration: GuestRoom;
  readonly roomImages?: readonly string[];
  /** In square feet. */
  readonly roomSize?: number;
  readonly bedTypes?: readonly string[];
  readonly maxRoomOccupancy?: number;
  readonly quotedRoomOccupancy?: number;
  readonly amenitiesList?: readonly string[];
  readonly refundable?: boolean;
  readonly breakfastText?: string;
  readonly freeBreakfast?: boolean;
  readonly freeWireless?: boolean;
  readonly mealType?: string;
  readonly mealCode?: string;
  readonly mealOptions?: readonly MealOption[];
  readonly extraInclusions?: readonly { readonly title: string; readonly text: readonly string[] }[];
  readonly cancellationTimelineList?: readonly { readonly fee: number; readonly toTimeMillis: number }[];
  readonly publishedCost?: number;
  readonly addOnCost?: number;
  readonly ourCost?: number;
  readonly soldOut?: boolean;
  readonly diff?: Diff;
  /** Only for resorts: the kinds of the way there and of the way back. */
  readonly transferOptions?: readonly (readonly ResortTransferKind[])[];
  readonly hotelAddOns?: readonly HotelAddOn[];
}

export interface Hotel {
  readonly identifier: string;
  readonly entityType: 'HOTELS';
  /** "DATABASE" for the list of exclusive rates. */
  readonly sourceProvider: string;
  readonly planningToolId: number;
  readonly hotelSlug?: string;
  /** 49 for island resorts. */
  readonly cityId: number;
  readonly cityName: string;
  readonly name: string;
  readonly stars: number;
  /** Parts of the address, parted by commas. */
  readonly location?: string;
  readonly lat?: number;
  readonly lon?: number;
  readonly imageURL?: string;
  readonly otherImages?: readonly string[];
  /** HTML. */
  readonly description?: string;
  /** In kilometres. */
  readonly distanceFromCityCenter?: number;
  readonly numberOfNights: number;
  /** Both costs are for the whole stay. */
  readonly publishedCost?: number;
  readonly strikedCost?: number;
  /** In percent. */
  readonly discount?: number;
  readonly diff?: Diff;
  readonly pills?: readonly string[];
  readonly highDemand?: boolean;
  readonly tripAdvisorRating?: number;
  /** Out of 5, or out of 10 when `sourceProvider` is "AGODA". */
  readonly guestRating?: number;
  readonly gaRating?: number;
  readonly googleReviewCount?: number;
  /** Each score is out of 10. */
  readonly customerHappinessScores?: readonly { readonly scoreType: string; readonly score: number }[];
  /** `iconUrl` is the name of a glyph, such as "qlm-wifi-16". */
  readonly amenityDisplayList?: readonly { readonly amenityName: string; readonly iconUrl: string }[];
  readonly roomAlternateOptions?: readonly number[];
  readonly checkInTs?: number;
  readonly roomsInHotel: readonly Room[];
}

/** A hotel of an itinerary. Dates such as "05/Mar/2024". */
export interface CostedHotel extends Hotel, CostedItem {
  readonly diff?: Diff;
  readonly checkInDate: string;
  readonly checkInDayOfWeek?: string;
  /** "05". */
  readonly checkInDateDisplay?: string;
  readonly checkInMonthDisplay?: string;
  readonly checkOutDate: string;
  readonly checkOutDayOfWeek?: string;
  readonly checkOutDateDisplay?: string;
  readonly checkOutMonthDisplay?: string;
  readonly refundable?: boolean;
  readonly mobile?: string;
}

export interface ResortTransferTiming {
  /** In hours. */
  readonly duration: number;
  readonly departuresFromAirport: readonly string[];
  readonly departuresFromResort: readonly string[];
}

/** An island resort. The hotel of a resort's itinerary has these fields, too. */
export interface Resort extends Hotel {
  readonly resortCode: string;
  readonly resortName: string;
  readonly text?: string;
  readonly bannerImages?: readonly string[];
  readonly starRating?: number;
  readonly atoll?: string;
  /** HTML. */
  readonly overview?: string;
  readonly waterSports?: readonly { readonly name: string; readonly images: readonly string[] }[];
  readonly transfers?: readonly ResortTransferKind[];
  readonly transferDetails?: {
    readonly transferOptionsTimings: Readonly<Partial<Record<ResortTransferKind, ResortTransferTiming>>>;
  };
  readonly airportCounterRemarks?: string;
  readonly minsToAirport?: number;
  readonly lastDepartureComments?: string;
}
