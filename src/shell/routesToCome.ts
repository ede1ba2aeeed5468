// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.
import type { DailyFeedbackParams } from '#/features/tripFeed/feedback/DayFeedbackCard';
import type { FeedbackType } from '#/stores/records/TripOwner';

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    AgentFeedback: { fbType: FeedbackType };

    BankDetailsScreen: undefined;

    CurrencyConverter: undefined;

    DealDetail: { link?: string };

    EmergencyContacts: undefined;

    JournalHome: undefined;

    LoyaltyCoin: { knowMoreAboutReferral?: boolean } | undefined;

    MaldivesDetailScreen: { itineraryId?: string; source?: string; slug?: string; costingConfig?: { checkInDate: string; checkOutDate: string; hotelGuestRoomConfigurations: readonly { adultCount: number; childAges: readonly number[] }[] } };

    NotificationFaq: { isDomestic: boolean };

    OnTripDailyFeedBack: DailyFeedbackParams;

    PackingChecklist: undefined;

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    Pdg: undefined;

    Places: { city?: number; target?: string };

    PreTripChat: undefined;

    RequestCallback: { prodType?: string; slug?: string };

    RescheduleStatus: undefined;

    SupportCenter: undefined;
  }
}
