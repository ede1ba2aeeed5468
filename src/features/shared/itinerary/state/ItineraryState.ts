import type { GuestRoom } from '#/stores/records/Hotel';
import type { CampaignPackage, ItineraryAlerts, ItineraryDetail } from '#/stores/records/Itinerary';

/** What the traveller chose, or what the itinerary was costed with. */
export interface ChosenCostingConfig {
  /** A day such as "2024-03-05". */
  readonly departureDate?: string;
  readonly departureAirport?: string;
  readonly arrivalAirport?: string;
  readonly hotelGuestRoomConfigurations: readonly GuestRoom[];
}

export interface ItineraryState {
  /** Shows the costing animation. */
  readonly isLoading: boolean;
  readonly hasCostingFailed: boolean;
  /** Set when `costingConfig` was chosen after the last costing, as by a guest who then didn't sign in. */
  readonly hasNewConfig: boolean;
  /** Set while the answer to a change is lost: the back end may have made it, and have another price. */
  readonly mayBeOutdated: boolean;
  readonly couponApplying: boolean;
  readonly displayCurrency: string;
  readonly costingConfig: ChosenCostingConfig;
  /** The package, when the itinerary was opened by its slug. */
  readonly campaignItineraryDetails?: CampaignPackage;
  /** The user's own itinerary. Every change replaces it whole. */
  readonly itineraryDetail?: ItineraryDetail;
  readonly alertMessages: ItineraryAlerts;
  /** The product type, which says where the itinerary was opened from. It is sent with the lead source. */
  readonly prodType?: string;
}

export const itineraryIntialState: ItineraryState = {
  isLoading: false,
  hasCostingFailed: false,
  hasNewConfig: false,
  mayBeOutdated: false,
  couponApplying: false,
  displayCurrency: 'INR',
  costingConfig: { hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }] },
  alertMessages: {},
};

export const isItineraryCosted = ({ itineraryDetail }: ItineraryState) =>
  !!itineraryDetail?.itinerary.itineraryId;

export const needsRecost = ({ itineraryDetail, hasCostingFailed, hasNewConfig }: ItineraryState) =>
  !!itineraryDetail && (hasCostingFailed || hasNewConfig || !!itineraryDetail.itinerary.staleCost);

export const isLatestCost = (state: ItineraryState) => isItineraryCosted(state) && !needsRecost(state);

/** The itinerary to show: the user's own once there is one, and until then the package. */
export const getItineraryData = (state: ItineraryState) =>
  isItineraryCosted(state) ? state.itineraryDetail : state.campaignItineraryDetails?.campaignItinerary;
