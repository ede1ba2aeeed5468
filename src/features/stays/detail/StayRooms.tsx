/*
 * Shows a block for each chosen room and opens the room list for the one to be changed. The choice
 * belongs to the page, so a pick made in that list also changes the total in the page's action
 * bar.
 */
import { countAlternatives } from '#/features/shared/hotels/rooms/groupRoomOptions';
import { RoomBlock } from '#/features/shared/hotels/rooms/RoomBlock';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { SCREEN_STAY_HOTEL_ROOM_LIST } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { Each } from '#/ui/common/errors/Each';
import { CONSTANT_hotelBigPlaceHolder } from '#/ui/tokens/images';

import type { RoomChoice } from './useRoomChoice';

interface StayRoomsProps {
  navigation: Navigation;
  choice: RoomChoice;
  displayCurrency: string;
}

export function StayRooms({ navigation, choice, displayCurrency }: StayRoomsProps) {
  const [{ isLoading, couponApplying }] = useOTAHotelContext();
  const { rooms, alternates } = choice;

  function changeRoom(index: number) {
    // The rooms as they are shown may be on their way to the booking.
    if (isLoading || couponApplying) return;
    // The index ties the room to its alternatives and its base price. If an itinerary costs 9000
    // and the current pick adds 500, the total is 9500 and the list receives 9000, so the old
    // difference is not counted twice.
    navigation.navigate(SCREEN_STAY_HOTEL_ROOM_LIST, {
      title: `Room #${index + 1}`,
      alternates: alternates[index],
      displayCurrency,
      selectedRoomIdentifier: rooms[index]?.identifier,
      totalCost: choice.totalBeforeChange(index),
      // The pick is dropped if the choice has been reset for other rooms or prices since this
      // render.
      onSelect: (room) => choice.pick(index, room),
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
          placeholder={CONSTANT_hotelBigPlaceHolder}
          alternateRoomCount={countAlternatives(alternates[index])}
          onChangeRoom={() => changeRoom(index)}
        />
      )}
    </Each>
  );
}
