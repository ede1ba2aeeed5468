// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    BankDetailsScreen: undefined;

    CurrencyConverter: undefined;

    DealDetail: { link?: string };

    EmergencyContacts: undefined;

    JournalHome: undefined;

    MaldivesDetailScreen: { itineraryId?: string; source?: string; slug?: string; costingConfig?: { checkInDate: string; checkOutDate: string; hotelGuestRoomConfigurations: readonly { adultCount: number; childAges: readonly number[] }[] } };

    PackingChecklist: undefined;

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    Pdg: undefined;

    Places: { city?: number; target?: string };

    RescheduleStatus: undefined;

  }
}
