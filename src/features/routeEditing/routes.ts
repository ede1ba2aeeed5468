import type { InterCityTransferChange, RouteChange } from '#/features/shared/itinerary/changes';
import type { PlannedCity } from '#/features/shared/itinerary/getCityWisePlan';
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    EditRoute: {
      cities: readonly PlannedCity[];
      regionCode: string;
      interests: readonly string[];
      itineraryId: string;
      /** Rejects when the change fails, and has told the traveller by then. */
      editTrip: (route: RouteChange) => Promise<unknown>;
      /** Rejects when the change fails. */
      updateInterCityTransfer: (transfer: InterCityTransferChange) => Promise<unknown>;
    };
  }
}

export const routeEditingRoutes: FeatureRoutes = {
  ofTrip: false,
  root: { EditRoute: { load: async () => (await import('./EditRouteScreen')).EditRouteScreen } },
};
