import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    YourBookings: undefined;
  }
}

export const bookingsRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    YourBookings: {
      load: async () => (await import('./YourBookingsScreen')).YourBookingsScreen,
      openToLinks: [],
    },
  },
};
