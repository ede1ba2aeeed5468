/*
 * Adds the EmergencyContacts screen to a trip's routes, types its optional params, and imports the
 * screen's code only when load is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    EmergencyContacts: { parentScreen?: string } | undefined;
  }
}

export const emergencyRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    EmergencyContacts: {
      load: async () => (await import('./EmergencyContactsScreen')).EmergencyContactsScreen,
      openToLinks: [],
    },
  },
};
