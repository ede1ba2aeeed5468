import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PassengerDetails: {
      itineraryId: string;
      /** The end of the trip. Passports must last six months beyond it. */
      tripEndDate?: string;
      hotelRoomConfig?: readonly { adultCount: number; childAges?: readonly number[] }[];
    };
  }
}

export const passengerScreens: RouteTable = {
  PassengerDetails: { load: async () => (await import('./PassengerDetailsScreen')).PassengerDetailsScreen },
};

export const passengerRoutes: FeatureRoutes = {
  ofTrip: false,
  root: passengerScreens,
  itinerary: passengerScreens,
};
