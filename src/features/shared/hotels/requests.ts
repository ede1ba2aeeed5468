import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_hotelAlternateRooms } from '#/foundation/constants/endpoints';
import type { CostedHotel, GuestRoom, Room } from '#/stores/records/Hotel';

import type { RoomOptions } from './rooms/RoomOptions';

interface AlternateRoomsRequest {
  planningToolId: number;
  checkInDate: string;
  checkOutDate: string;
  itineraryId: string;
  hotelCostingKey: string;
  fromCache: null;
  identifier: string;
  hotelGuestRoomConfiguration: GuestRoom;
  /** All rooms of the stay. Only sent for resorts. */
  hotelGuestRoomConfigurations?: readonly GuestRoom[];
}

export function toAlternateRoomsRequest(
  itineraryId: string,
  { planningToolId, checkInDate, checkOutDate, configKey }: CostedHotel,
  { identifier, roomConfiguration }: Room,
): AlternateRoomsRequest {
  return {
    planningToolId,
    checkInDate,
    checkOutDate,
    itineraryId,
    hotelCostingKey: configKey,
    fromCache: null,
    identifier,
    hotelGuestRoomConfiguration: roomConfiguration,
  };
}

/** The rooms that may replace one room of an itinerary's hotel. Empty when the back end refuses. */
export async function fetchAlternateRooms({
  requestBody,
  isSpeedBoat,
}: {
  requestBody: AlternateRoomsRequest;
  isSpeedBoat?: boolean;
}): Promise<RoomOptions> {
  const path = isSpeedBoat ? `${CONSTANT_hotelAlternateRooms}?speedboat=true` : CONSTANT_hotelAlternateRooms;
  const { data } = await apiCall<RoomOptions>(path, requestBody);
  return data ?? {};
}
