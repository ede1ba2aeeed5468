/*
 * Registers the converter as a route of a trip, without params; its module is imported when `load`
 * is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    CurrencyConverter: undefined;
  }
}

export const currencyRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    CurrencyConverter: {
      load: async () => (await import('./CurrencyConverterScreen')).CurrencyConverterScreen,
      openToLinks: [],
    },
  },
};
