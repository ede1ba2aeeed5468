// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    BankDetailsScreen: undefined;

    DealDetail: { link?: string };

    MaldivesDetailScreen: { itineraryId?: string; source?: string; slug?: string; costingConfig?: { checkInDate: string; checkOutDate: string; hotelGuestRoomConfigurations: readonly { adultCount: number; childAges: readonly number[] }[] } };

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    RescheduleStatus: undefined;

  }
}
