import { useNavigation } from '@react-navigation/native';

import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { fetchAlternateRooms, toAlternateRoomsRequest } from '#/features/shared/hotels/requests';
import { getMealType } from '#/features/shared/hotels/rooms/describeRoom';
import { countAlternatives } from '#/features/shared/hotels/rooms/groupRoomOptions';
import { RoomBlock } from '#/features/shared/hotels/rooms/RoomBlock';
import { useRoomAlternates } from '#/features/shared/hotels/rooms/useRoomAlternates';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { SCREEN_STAY_HOTEL_ROOM_LIST } from '#/foundation/constants/routeNames';
import type { CostedHotel, Room } from '#/stores/records/Hotel';
import type { ItineraryHeader } from '#/stores/records/Itinerary';
import { Each } from '#/ui/common/errors/Each';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';

interface ResortRoomsProps {
  itinerary: ItineraryHeader;
  hotel: CostedHotel;
  rooms: readonly Room[];
}

/**
 * The rooms of the itinerary. When the user picks another, it is shown only once the back end has taken it.
 */
export function ResortRooms({ itinerary: { itineraryId, totalCost }, hotel, rooms }: ResortRoomsProps) {
  const navigation = useNavigation();
  const [{ costingConfig, displayCurrency, isLoading, couponApplying }, { updateRoom }] =
    useMaldivesContext();

  // Compared by content, so that the alternative rooms are kept when a coupon changes the price.
  const [offered] = useStateFromProp(rooms);
  const alternates = useRoomAlternates(
    offered,
    (room) =>
      fetchAlternateRooms({
        isSpeedBoat: true,
        requestBody: {
          ...toAlternateRoomsRequest(itineraryId, hotel, room),
          hotelGuestRoomConfigurations: costingConfig.hotelGuestRoomConfigurations,
        },
      }),
    JSON.stringify([costingConfig, hotel.checkInDate, hotel.checkOutDate]),
  );

  function changeRoom({ identifier, transferOptions }: Room, index: number) {
    if (isLoading || couponApplying) return;
    navigation.navigate(SCREEN_STAY_HOTEL_ROOM_LIST, {
      title: `Room #${index + 1}`,
      alternates: alternates[index],
      selectedRoomIdentifier: identifier,
      totalCost: Number(totalCost),
      displayCurrency,
      hideRoomPublishedCost: true,
      showTransferChangeAlert: Boolean(transferOptions),
      onChangeApiCall: (choice) =>
        updateRoom({
          hotelPlanningToolId: hotel.planningToolId,
          configKey: hotel.configKey,
          itineraryId,
          currentIdentifier: identifier,
          offline: true,
          roomQuery: null,
          ...choice,
        }),
    });
  }

  return (
    <Each of={rooms}>
      {(room, index) => (
        <RoomBlock
          room={room}
          index={index}
          roomCount={rooms.length}
          paxText={room.roomConfiguration && getPaxConfigText([room.roomConfiguration])}
          sleeps={room.quotedRoomOccupancy}
          mealType={getMealType(room.mealCode)}
          alternateRoomCount={countAlternatives(alternates[index])}
          onChangeRoom={() => changeRoom(room, index)}
        />
      )}
    </Each>
  );
}
