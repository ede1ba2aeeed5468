/*
 * Registers the hotel screens with the navigation, both their params and their loaders. Each
 * loader imports its screen only when it is called.
 */
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';

import type { HotelMapParams } from './map/MapPlace';
import type { StayHotelRoomListParams } from './rooms/StayHotelRoomListParams';

/**
 * Merges into the shared interface, from which `ScreenProps` gets the type of a screen's
 * `route.params`.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    HotelMap: HotelMapParams;
    StayHotelRoomList: StayHotelRoomListParams;
  }
}

/** Each flow that changes rooms has this screen in its own stack. */
export const roomListRoute: RouteTable = {
  StayHotelRoomList: { load: async () => (await import('./rooms/StayHotelRoomList')).StayHotelRoomList },
};

/**
 * The room list is in the root and in the itinerary stack, the map only in the root.
 */
export const hotelRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    ...roomListRoute,
    HotelMap: { load: async () => (await import('./map/HotelMapScreen')).HotelMapScreen },
  },
  itinerary: roomListRoute,
};
