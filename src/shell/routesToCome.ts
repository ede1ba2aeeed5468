// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.
import type { DailyFeedbackParams } from '#/features/tripFeed/feedback/DayFeedbackCard';
import type { RouteChange, InterCityTransferChange } from '#/features/shared/itinerary/changes';
import type { PlannedCity } from '#/features/shared/itinerary/getCityWisePlan';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import type { CostedFlight } from '#/stores/records/Flight';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { CostedTrain } from '#/stores/records/Transfer';
import type { FeedbackType, SalesOwner } from '#/stores/records/TripOwner';

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    ActivityDetail: { activityData: Activity; displayCurrency: string; activitySlotKey?: string; activityOtherDetails: Partial<Pick<CostedActivity, 'cityText' | 'dayOfWeek' | 'day' | 'mon' | 'activityId' | 'cancelled' | 'configKey'>> };

    AgentFeedback: { fbType: FeedbackType };

    BankDetailsScreen: undefined;

    CurrencyConverter: undefined;

    DealDetail: { link?: string };

    EditRoute: { cities: readonly PlannedCity[]; regionCode: string; interests: readonly string[]; itineraryId: string; editTrip: (route: RouteChange) => Promise<void>; updateInterCityTransfer: (transfer: InterCityTransferChange) => Promise<unknown> };

    EmergencyContacts: undefined;

    FlightDetail: { flightData: CostedFlight; displayCurrency: string };

    GCM: { bannerImage?: string; title?: string; costingConfig?: RequestedCostingConfig; onSubmit?: (config: RequestedCostingConfig) => void };

    HotelDetail: { hotelData: CostedHotel; displayCurrency: string; itineraryId: string };

    HotelListing: { configKey: string; checkInDate: string; checkOutDate: string; hotelCostingKey: string; cityId: number; itineraryId: string; planningToolId: number };

    ItineraryActivityListing: { activityData?: Activity; activityId?: string; displayCurrency?: string; slotKey?: string };

    ItineraryFlightListing: { flightData: CostedFlight; displayCurrency: string };

    ItineraryRequestChange: SalesOwner & { itineraryId: string; slug?: string; eventAttributes?: object };

    ItineraryTrainDetail: { configKey: string; trainInfo: CostedTrain };

    ItineraryTrainListing: { configKey: string };

    JournalHome: undefined;

    LoyaltyCoin: { knowMoreAboutReferral?: boolean } | undefined;

    MaldivesDetailScreen: { itineraryId?: string; source?: string; slug?: string; costingConfig?: { checkInDate: string; checkOutDate: string; hotelGuestRoomConfigurations: readonly { adultCount: number; childAges: readonly number[] }[] } };

    NotificationFaq: { isDomestic: boolean };

    OnTripDailyFeedBack: DailyFeedbackParams;

    PackagesListing: undefined;

    PackingChecklist: undefined;

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    Pdg: undefined;

    Places: { city?: number; target?: string };

    PreTripChat: undefined;

    RescheduleStatus: undefined;

    SupportCenter: undefined;

    VideoFeeds: { itineraryId: string };

    WishListCollection: undefined;
  }
}
