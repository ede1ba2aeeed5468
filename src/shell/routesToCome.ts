// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.
import type { DailyFeedbackParams } from '#/features/tripFeed/feedback/DayFeedbackCard';
import type { FeedbackType, SalesOwner } from '#/stores/records/TripOwner';

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    AgentFeedback: { fbType: FeedbackType };

    BankDetailsScreen: undefined;

    CheckListDetails: { labelName: string; headerText: string; type: string; item: object; headerBackData: unknown; totalCompleted: number; totalItems: number; percentageCompleted: number };

    CurrencyConverter: undefined;

    DealDetail: { link?: string };

    EmergencyContacts: undefined;

    FileUpload: undefined;

    ItineraryRequestChange: SalesOwner & { itineraryId: string; eventAttributes?: object };

    JournalHome: undefined;

    LoyaltyCoin: { knowMoreAboutReferral?: boolean } | undefined;

    MaldivesDetailScreen: { itineraryId?: string; source?: string };

    NotificationFaq: { isDomestic: boolean };

    OnTripDailyFeedBack: DailyFeedbackParams;

    PackagesListing: undefined;

    PackingChecklist: undefined;

    PassportDetails: undefined;

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    Pdg: undefined;

    Places: { city?: number; target?: string };

    PreTripChat: undefined;

    RescheduleStatus: undefined;

    StayHotelDetail: { itineraryId?: string; source?: string };

    StaySearch: { planningToolId?: number | string; cityId?: number | string; slug?: string; source?: string };

    VideoFeeds: { itineraryId: string };

    Visa: undefined;

    VisaSelector: undefined;

    VisaStatus: { visaId: string };

    WishListCollection: undefined;
  }
}
