import type { Activity, CostedActivity } from './Activity';
import type { CostedItem, Costings } from './CostedItem';
import type { CostedFlight } from './Flight';
import type { CostedHotel, GuestRoom, Resort } from './Hotel';
import type { CostedRentalCar, CostedTrain, CostedTransfer } from './Transfer';

export interface Country {
  readonly name: string;
  readonly countryId: number;
}

export interface Discounts {
  readonly total: number;
  readonly costings: readonly { readonly discount: 'COUPON' | 'LOYALTY'; readonly cost: number }[];
}

/** The terms of a resort deal. Days are texts such as "2024-03-05". */
export interface DealInfo {
  readonly slug: string;
  readonly dealId: string;
  readonly availableDates: readonly string[];
  readonly bookingDates: { readonly start: string; readonly end: string };
  readonly dealPaymentPercentage?: number;
  readonly dealPayRemainingBefore?: number;
  readonly discountPercent?: number;
  readonly cancellationTimeLineList?: readonly { readonly title: string; readonly refundAmt: number }[];
  readonly bannerLink?: readonly string[];
}

export interface ItineraryHeader {
  readonly itineraryId: string;
  /** "ind", "mle", "dxb" … */
  readonly regionCode: string;
  readonly region: string;
  readonly regionName: string;
  readonly specialTitle: string;
  readonly title: string;
  readonly nights: number;
  /** Keys of `iterCityByKey` along the route. */
  readonly allCityKeys: readonly string[];
  /** Places along the route by city id, from 1. */
  readonly cityWiseOrderMap: Readonly<Record<string, number>>;
  readonly countries: readonly Country[];
  readonly domestic: boolean;
  readonly interests: readonly string[];

  readonly costed?: boolean;
  /** The price is too old and must be asked for again. */
  readonly staleCost?: boolean;
  readonly totalCost?: number;
  readonly netCost?: number;
  readonly strikedCost?: number;
  readonly discountedPrice?: number;
  readonly discounts?: Discounts;
  readonly taxesAndFees?: {
    readonly costings: readonly { readonly pricing: string; readonly cost: number }[];
  };

  /** Only for packages and deals. */
  readonly campaignItineraryId?: string;
  readonly dealInfo?: DealInfo;

  /** All that follows is only for booked trips, and `orderId` only for those paid through a partner. */
  readonly orderId?: string;
  readonly bookingDateMillis?: number;
  readonly stage?: 'PRETRIP' | 'ONTRIP' | 'COMPLETED';
  readonly cancelled?: boolean;
  /** The dates aren't fixed yet. */
  readonly openDate?: boolean;
  /** Key of a file that takes the place of the feed. */
  readonly revisedItineraryUrlKey?: string;
}

export interface CityStay {
  readonly cityId: number;
  readonly allDayKeys: readonly string[];
  /** Key of the slot in which the travellers arrive. */
  readonly transferSlot?: string;
  readonly nights: number;
}

export interface ItineraryDay {
  /** From 1. */
  readonly dayNum: number;
  /** 5 and "Mar": only `dayTs` knows the year. */
  readonly day: number;
  readonly mon: string;
  /** 00:00 UTC. */
  readonly dayTs?: number;
  readonly allSlotKeys: readonly string[];
  readonly rcAvailable?: boolean;
}

export type TransferMode = 'FLIGHT' | 'TRAIN' | 'FERRY' | 'RENTALCAR' | 'BUS' | 'CAR';

export interface ActivitySlotDetail {
  readonly activityId: string;
  /** `configKey` of the costed activity. */
  readonly activityCostingIdentifier: string;
  readonly title: string;
  readonly mainPhoto?: string;
}

export interface IntercityTransferSlotDetail {
  /** City ids. */
  readonly fromCity: number;
  readonly toCity: number;
  readonly transferType: 'DIRECT' | 'TRANSIT';
  readonly alternateModesAvailable?: boolean;
  readonly directTransferDetail?: {
    readonly transferMode: TransferMode;
    /** `configKey` of the costed transfer. */
    readonly transferCostingIdenfier: string;
    readonly slotText: string;
    readonly transferIndicatorText: string;
  };
  readonly transitTransferDetail?: {
    readonly transferIndicatorText: string;
    readonly arriveTransit: { readonly transitMode: TransferMode };
  };
}

/** One thing on a day's plan. Its `type` says which detail it has; ACTIVITY_WITH_TRANSFER has two. */
export interface Slot {
  readonly type:
    | 'ACTIVITY'
    | 'LEISURE'
    | 'INTERNATIONAL_ARRIVE'
    | 'INTERNATIONAL_DEPART'
    | 'INTERCITY_TRANSFER'
    | 'ACTIVITY_WITH_TRANSFER';
  readonly name: string;
  readonly span?: number;
  readonly start?: number;
  readonly prevCity?: number;
  readonly activitySlotDetail?: ActivitySlotDetail;
  readonly leisureSlotDetail?: { readonly text: string };
  readonly arrivalSlotDetail?: {
    /** `configKey` of the costed flight. */
    readonly flightCostingKey: string;
    readonly slotText: string;
    readonly transferIndicatorText: string;
    readonly transferMode: TransferMode;
  };
  readonly departureSlotDetail?: {
    readonly slotText: string;
    readonly transferIndicatorText: string;
    readonly transferMode: TransferMode;
  };
  readonly intercityTransferSlotDetailVO?: IntercityTransferSlotDetail;
}

export interface City {
  readonly cityId: number;
  readonly cityName: string;
  readonly airportCode?: string;
  readonly image?: string;
  readonly images?: readonly string[];
  readonly cityImages?: readonly string[];
  readonly latitude?: number;
  readonly longitude?: number;
}

export interface CostedVisa extends CostedItem {
  readonly required: boolean;
  readonly country: string;
}

export interface CostedPass extends CostedItem {
  readonly name: string;
  /** "SWISS_PASS" or another. */
  readonly type: string;
  readonly image?: string;
  /** Such as "05/Mar/2024". */
  readonly start: string;
  readonly inclusions?: { readonly otherInclusions: readonly string[] };
}

export interface InsurancePlan {
  readonly planId: string;
  readonly insuranceName: string;
  readonly inclusions: readonly string[];
}

export interface CostedInsurance extends CostedItem {
  readonly required: boolean;
  readonly plan: string;
  readonly countries?: readonly string[];
  readonly plansList?: readonly InsurancePlan[];
}

/** Something that the trip's agent has added by hand. */
export interface CustomCosting {
  readonly _id: string;
  readonly title: string;
  readonly entity?: 'HOTELS' | 'ACTIVITIES' | 'FLIGHTS' | 'TRANSFERS' | 'FERRY' | 'RENTALCAR';
  /** A whole item of that kind. */
  readonly entityCosting?:
    CostedHotel | CostedActivity | CostedFlight | CostedTransfer | CostedTrain | CostedRentalCar;
  /** "VISABOOKING" or another. */
  readonly subCategory?: string;
  readonly cruise?: boolean;
  readonly cruiseCosting?: { readonly bookingDetail: { readonly bookingVoucher: string } };
}

export interface CostingConfig {
  /** Such as "05/Mar/2024". */
  readonly departureDate: string;
  /** Codes; "$$$" for none. */
  readonly departureAirport: string;
  readonly arrivalAirport: string;
  readonly hotelGuestRoomConfigurations: readonly GuestRoom[];
  /** "IN", in either case. */
  readonly nationality: string;
  readonly nights: number;
  readonly tripType: 'COUPLE' | 'FAMILY' | 'FRIENDS' | 'SOLO';
}

export interface PaymentOption {
  readonly paymentOptionType: string;
  readonly amount: number;
  readonly percentage: number;
  /** "PENDING" or another. */
  readonly paymentStatus: string;
  readonly recommended: boolean;
  readonly installment?: number;
  /** 0 until it is paid. */
  readonly paidOnTs: number;
  readonly paymentAllowed: boolean;
  readonly type: string;
}

export interface PaymentSchedule {
  readonly itineraryId: string;
  readonly totalPending?: number;
  readonly itineraryTotalCost: number;
  readonly paymentOptions: readonly PaymentOption[];
}

/** A package, a costed itinerary or a booked trip, with everything on the way. */
export interface ItineraryDetail {
  /**
   * "DEAL" a resort deal (in region "ind" a staycation), "OTA" a hotel only, "SPEEDBOAT" an island resort,
   * other a holiday.
   */
  readonly version: string;
  readonly itinerary: ItineraryHeader;
  /** Keyed by "‹city id›_‹n›", with n from 1 along the route. */
  readonly iterCityByKey: Readonly<Record<string, CityStay>>;
  /** A day's key begins with that of its stay and "_". */
  readonly iterDayByKey: Readonly<Record<string, ItineraryDay>>;
  readonly iterSlotByKey: Readonly<Record<string, Slot>>;
  readonly cityById: Readonly<Record<string, City>>;
  readonly activityById?: Readonly<Record<string, Activity>>;

  /** The items of each kind: their references in the order shown, and the table that has them. */
  readonly allFlightCostingRefs?: readonly string[];
  readonly flightCostings?: Costings<CostedFlight>;
  readonly allHotelCostingRefs?: readonly string[];
  readonly hotelCostings?: Costings<CostedHotel & Partial<Resort>>;
  readonly allActivityCostingRefs?: readonly string[];
  readonly activityCostings?: Costings<CostedActivity>;
  readonly allTransferCostingRefs?: readonly string[];
  readonly transferCostings?: Costings<CostedTransfer>;
  readonly allFerryCostingRefs?: readonly string[];
  readonly ferryCostings?: Costings<CostedTransfer>;
  readonly allTrainCostingRefs?: readonly string[];
  readonly trainCostings?: Costings<CostedTrain>;
  readonly allRentalCostingRefs?: readonly string[];
  readonly rentalCarCostings?: Costings<CostedRentalCar>;
  readonly allVisaCostingRefs?: readonly string[];
  readonly visaCostings?: Costings<CostedVisa>;
  readonly allPassCostingRefs?: readonly string[];
  readonly passCostings?: Costings<CostedPass>;
  readonly allInsuranceCostingRefs?: readonly string[];
  readonly insuranceCosting?: Costings<CostedInsurance>;
  readonly customCostings?: readonly CustomCosting[];

  readonly costingConfiguration?: CostingConfig;
  readonly paymentSchedule?: PaymentSchedule;
  readonly totalDiff?: { readonly totalDiff: number; readonly changeType: 'INCREASED' | 'DECREASED' };
}

/** A package or a deal, as everybody sees it. */
export interface CampaignPackage {
  readonly campaignItineraryId: string;
  readonly campaignDetail?: {
    readonly bannerText?: string;
    readonly name?: string;
    readonly mobileImage?: string;
  };
  /** Its header has no `itineraryId`. */
  readonly campaignItinerary: ItineraryDetail;
}

export interface ItineraryAlert {
  /** Where it shows: "LINE_ITEM_CARD", "BEFORE_YOU_BOOK". */
  readonly inventory?: readonly string[];
  readonly message: string;
}

/** Keyed by the item's `configKey`. */
export type AlertsByItem = Readonly<Record<string, readonly ItineraryAlert[]>>;

/** Keyed by group: "ITINERARY", "FLIGHT", "ACTIVITY", "HOTEL", "TRAIN", "RENTAL_CAR". */
export type ItineraryAlerts = Readonly<Partial<Record<string, { readonly alerts?: AlertsByItem }>>>;
