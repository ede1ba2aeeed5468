/*
 * Shows a game hotel with its chosen room and lets the player swap the room, add the hotel to the
 * itinerary or go and pick another. The hotel and its score tables arrive as route parameters. The
 * room choice lives in local state, is changed through a callback handed to the room list, and
 * reaches the store only when the hotel is added.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';

import { ItineraryGameFindCard } from '#/features/itineraryGame/kangaroo/ItineraryGameFindCard';
import { scoreRooms } from '#/features/itineraryGame/scores';
import { namedAmenities } from '#/features/shared/hotels/AmenitiesSection';
import { HotelDetails } from '#/features/shared/hotels/page/HotelDetails';
import { RoomBlock } from '#/features/shared/hotels/rooms/RoomBlock';
import {
  SCREEN_GAME_ITINERARY,
  SCREEN_GAME_ITINERARY_HOTEL_LISTING,
  SCREEN_GAME_ITINERARY_ROOM_LIST,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Room } from '#/stores/records/Hotel';
import { rootStore } from '#/stores/rootStore';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_hotelLargePlaceHolder } from '#/ui/tokens/images';

/** The hotel chosen for a city, or one that could be chosen. */
export function ItineraryGameHotelDetailScreen({
  navigation,
  route,
}: ScreenProps<'ItineraryGameHotelDetail'>) {
  const { hotelData, cityId, isAlternateFlow, hotelRoomScore, defaultHotelScore } = route.params;
  // The complete list of rooms on offer, kept apart from the chosen ones so that the room list can
  // show them all.
  const rooms = readRecords(hotelData.roomsInHotel);
  // The first room is the default. A hotel without rooms starts with an empty choice, and then no
  // room block is drawn.
  const [chosen, setChosen] = useState(rooms.slice(0, 1));

  const backToItinerary = () => navigation.navigate(SCREEN_GAME_ITINERARY);

  const changeRoom = (selectedRoom: Room, index: number) =>
    navigation.navigate(SCREEN_GAME_ITINERARY_ROOM_LIST, {
      rooms,
      title: `Room #${index + 1}`,
      selectedRoom,
      // Replaces only the room at the given position and keeps the others in order: with A chosen
      // at index 0 and B picked, the choice becomes B.
      onSelect: (picked) => setChosen(chosen.map((room, position) => (position === index ? picked : room))),
    });

  // Offered only in the alternate flow. The score is worked out from the rooms chosen at this
  // moment, not from the hotel's full list.
  function add() {
    const game = rootStore.itineraryGameStore;
    const score = scoreRooms(chosen, hotelRoomScore, defaultHotelScore);
    // One action groups both updates, so observers do not react to a new score with the old hotel
    // still in place. The spread keeps the scores of the other cities.
    runInAction(() => {
      game.updateScore('hotels', { ...game.score.hotels, [cityId]: score });
      game.updateItineraryDetails({
        cityId,
        key: 'hotel',
        selectedValue: { ...hotelData, roomsInHotel: chosen },
      });
    });
    // Comes after the store update, so the itinerary already holds the new hotel when it is shown.
    backToItinerary();
  }

  // With four rooms on offer and one chosen, the block is told of three alternatives.
  return (
    <Screen
      backgroundColor="screenBgColor"
      footer={
        <TwoButtonBar
          secondary={{ text: 'Back to itinerary', onPress: backToItinerary }}
          primary={
            isAlternateFlow
              ? { text: 'Add to itinerary', onPress: add }
              : {
                  text: 'Change hotel',
                  onPress: () => navigation.navigate(SCREEN_GAME_ITINERARY_HOTEL_LISTING, { cityId }),
                }
          }
        />
      }
    >
      <HotelDetails
        hotel={hotelData}
        images={hotelData.otherImages?.slice(0, 8)}
        amenities={namedAmenities(hotelData.amenitiesList)}
        rooms={chosen.map((room, index) => (
          <RoomBlock
            key={index}
            room={room}
            index={index}
            roomCount={chosen.length}
            placeholder={CONSTANT_hotelLargePlaceHolder}
            alternateRoomCount={rooms.length - chosen.length}
            onChangeRoom={() => changeRoom(room, index)}
          />
        ))}
      >
        <ItineraryGameFindCard />
      </HotelDetails>
    </Screen>
  );
}
