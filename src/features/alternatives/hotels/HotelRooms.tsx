/*
 * Lists the rooms of one hotel and opens the room list screen when another room is wanted.
 * Everything is matched by position, so `rooms`, `alternates` and the rooms held in the itinerary
 * must share one order. The room list screen gets two callbacks: one sends the exchange to the
 * back end, the other puts the picked room into the caller's list.
 */
import { useNavigation } from '@react-navigation/native';

import { fetchAlternateRooms, toAlternateRoomsRequest } from '#/features/shared/hotels/requests';
import { countAlternatives } from '#/features/shared/hotels/rooms/groupRoomOptions';
import { RoomBlock } from '#/features/shared/hotels/rooms/RoomBlock';
import { useRoomAlternates } from '#/features/shared/hotels/rooms/useRoomAlternates';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_STAY_HOTEL_ROOM_LIST } from '#/foundation/constants/routeNames';
import type { CostedHotel, Room } from '#/stores/records/Hotel';

import { findHeldHotel } from './findHeldHotel';

interface HotelRoomsProps {
  hotel: CostedHotel;
  rooms: readonly Room[];
  itineraryId: string;
  displayCurrency: string;
  /** Called when the back end has exchanged one of the rooms. Not needed for rooms of the itinerary. */
  onChange?: (rooms: readonly Room[]) => void;
}

export function HotelRooms({ hotel, rooms, itineraryId, displayCurrency, onChange }: HotelRoomsProps) {
  const navigation = useNavigation();
  const [, { updateRoom, confirmItinerary }] = useItineraryContext();
  const alternates = useRoomAlternates(
    rooms,
    (room) => fetchAlternateRooms({ requestBody: toAlternateRoomsRequest(itineraryId, hotel, room) }),
    `${hotel.checkInDate} ${hotel.checkOutDate}`,
  );

  function changeRoom({ identifier, roomConfiguration }: Room, index: number) {
    navigation.navigate(SCREEN_STAY_HOTEL_ROOM_LIST, {
      title: `Room #${index + 1}`,
      alternates: alternates[index],
      selectedRoomIdentifier: identifier,
      displayCurrency,
      totalCost: 0,
      hideRoomPublishedCost: true,
      async onChangeApiCall(change) {
        // An earlier try may have exchanged the room, though its answer was lost.
        const held = findHeldHotel(await confirmItinerary().catch(() => undefined), hotel);
        // `change` is spread last, so its fields win over those set here. The identifier is the
        // one that the itinerary holds at this position. When the refresh fails, or another hotel
        // is held under this key, it falls back to the room that was shown.
        return updateRoom({
          hotelPlanningToolId: hotel.planningToolId,
          configKey: hotel.configKey,
          itineraryId,
          currentIdentifier: held?.roomsInHotel?.[index]?.identifier ?? identifier,
          offline: true,
          roomQuery: null,
          ...change,
        });
      },
      // Only the room at `index` is exchanged, in a new array. An option without a room
      // configuration takes over that of the room it replaces, because the guest text is made from
      // it.
      onSelect(option) {
        const picked = { ...option, roomConfiguration: option.roomConfiguration ?? roomConfiguration };
        onChange?.(rooms.map((room, position) => (position === index ? picked : room)));
      },
    });
  }

  return rooms.map((room, index) => (
    <RoomBlock
      key={index}
      room={room}
      index={index}
      roomCount={rooms.length}
      paxText={getPaxConfigText(room.roomConfiguration && [room.roomConfiguration])}
      alternateRoomCount={countAlternatives(alternates[index])}
      onChangeRoom={() => changeRoom(room, index)}
    />
  ));
}
