/*
 * Registers the payment screens and the parameters that each one takes. The keys of
 * `paymentRoutes` match those added to RouteParams, so a new screen needs an entry in both. Every
 * component is imported inside `load`, so its module is not evaluated until the route is loaded.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

import type { BankDetails } from './refunds/BankDetails';

declare module '#/foundation/navigation/RouteParams' {
  // Merges with the RouteParams of the navigation module, which is why this is an interface in a
  // module declaration and not a type of its own.
  interface RouteParams {
    PaymentHome: undefined;
    PaymentSummary: { itineraryId?: string; itineraryName?: string } | undefined;
    /** The details that the form has just saved, when it returns to this screen. */
    BankDetailsScreen: BankDetails | undefined;
    EditBankDetailsScreen: Partial<BankDetails> | undefined;
    RescheduleStatus: undefined;
    RescheduleRequest: undefined;
  }
}

export const paymentRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    PaymentHome: {
      load: async () => (await import('./home/PaymentHomeScreen')).PaymentHomeScreen,
      openToPushes: [],
    },
    PaymentSummary: {
      // Both parameters named below are optional strings in RouteParams, and the screen takes a
      // missing id as ''.
      load: async () => (await import('./summary/PaymentSummaryScreen')).PaymentSummaryScreen,
      openToPushes: ['itineraryId', 'itineraryName'],
    },
    BankDetailsScreen: {
      load: async () => (await import('./refunds/BankDetailsScreen')).BankDetailsScreen,
      openToPushes: [],
    },
    EditBankDetailsScreen: {
      load: async () => (await import('./refunds/EditBankDetailsScreen')).EditBankDetailsScreen,
      openToPushes: [],
    },
    RescheduleStatus: {
      load: async () => (await import('./refunds/RescheduleStatusScreen')).RescheduleStatusScreen,
      openToPushes: [],
    },
    RescheduleRequest: {
      load: async () => (await import('./refunds/RescheduleRequestScreen')).RescheduleRequestScreen,
      openToPushes: [],
    },
  },
};
