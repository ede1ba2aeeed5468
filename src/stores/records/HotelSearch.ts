import type { GuestRoom, Hotel } from './Hotel';

/** Empty and missing choices do not narrow a search. */
export interface HotelFilters {
  readonly planningToolId?: string | number;
  readonly name?: string;
  /** Codes. */
  readonly amenities?: readonly string[];
  readonly types?: readonly string[];
  readonly attractions?: readonly string[];
  readonly starRatings?: readonly number[];
  readonly tripAdvisorRatings?: readonly number[];
  readonly minPrice?: number | null;
  readonly maxPrice?: number | null;
  readonly offerAvailable?: boolean | null;
  readonly packageRate?: boolean | null;
  readonly qlmRecommended?: boolean | null;
  readonly qlmExclusiveRates?: boolean | null;
  readonly refundable?: boolean | null;
  readonly seaPlane?: boolean | null;
  readonly speedBoat?: boolean | null;
  readonly waterVilla?: boolean | null;
  /** Whose rates are searched. */
  readonly sourceProvider?: string;
  readonly sortingCategory?: 'STAR_RATING' | 'PRICE' | 'SOURCEPROVIDER';
  readonly sortingType?: 'ASC' | 'DESC';
}

/** What the user has chosen in the filter bar, as the values of its options. An empty text is no choice. */
export interface HotelFilterSelection {
  readonly sortingType: string;
  readonly starRatings: string;
  readonly amenities: readonly string[];
  readonly types: readonly string[];
  readonly qlmRecommended: true | null;
}

/** Days such as "2024-03-05". */
export interface HotelSearchRequest {
  readonly checkInDate: string;
  readonly checkOutDate: string;
  readonly cityId?: number;
  readonly cityName?: string;
  readonly domestic?: boolean;
  readonly planningToolId?: string | number;
  readonly passengerConfiguration: { readonly hotelGuestRoomConfiguration: readonly GuestRoom[] };
  readonly filters?: HotelFilters;
}

interface FilterChoice {
  readonly name: string;
  readonly code: string;
}

/** What a list of hotels can be narrowed by. */
export interface AlternateHotelFilters {
  readonly amenities?: readonly FilterChoice[];
  readonly types?: readonly FilterChoice[];
}

export interface HotelSearchResult {
  readonly hotels?: {
    readonly hotelCostingVOList?: readonly Hotel[];
    /** Goes along with everything that is asked about the hotels found. */
    readonly searchIdentfier?: string;
    readonly alternateHotelFilters?: AlternateHotelFilters;
  };
}
