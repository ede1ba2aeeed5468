// Routes that are navigated to but have no screen yet. Who builds one moves its line into the feature's `routes.ts`.

declare module '#/foundation/navigation/RouteParams' {
  // prettier-ignore
  interface RouteParams {
    BankDetailsScreen: undefined;

    PaymentHome: undefined;

    PaymentSummary: { itineraryId: string };

    RescheduleStatus: undefined;

  }
}
