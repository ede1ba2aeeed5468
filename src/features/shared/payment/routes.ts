/*
 * Types the parameters of the payment screens and maps each route name to a loader. The screen
 * modules are imported inside `load`, so a stack can include the table without pulling them in at
 * once.
 */
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

import type { CheckoutAnswer } from './paymentMemory';
import type { PaymentResultParams } from './PaymentResultParams';
import type { PaymentReference } from './requests';

interface FollowedPayment extends PaymentResultParams {
  payment: PaymentReference;
}

/**
 * Merged into the shared `RouteParams`, so that the payment routes' parameters are known under
 * their names there.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PaymentScreen: FollowedPayment & { paymentScript: string };
    /**
     * The checkout's answer travels along: `payInCheckout` spreads it into these parameters.
     */
    PaymentProcessing: FollowedPayment & CheckoutAnswer;
    PaymentSuccess: PaymentResultParams | undefined;
    /**
     * With `undefined` allowed, the screen can be opened without parameters and must cope with
     * none.
     */
    PaymentFailure: Pick<PaymentResultParams, 'backAction' | 'isForBookedTrip'> | undefined;
  }
}

/** Every stack in which a payment starts includes these, so that its `backAction` finds the way back. */
export const paymentScreens: RouteTable = {
  PaymentScreen: {
    load: async () => (await import('./PaymentScreen')).PaymentScreen,
    options: { gestureEnabled: false },
  },
  PaymentProcessing: {
    load: async () => (await import('./PaymentProcessing')).PaymentProcessing,
    options: { gestureEnabled: false },
  },
  PaymentSuccess: {
    load: async () => (await import('./PaymentSuccessScreen')).PaymentSuccessScreen,
    options: { gestureEnabled: false },
  },
  PaymentFailure: { load: async () => (await import('./PaymentFailureScreen')).PaymentFailureScreen },
};

export const paymentResultRoutes: FeatureRoutes = { ofTrip: false, root: paymentScreens };
