import { useState } from 'react';

import { isHotelSoldOut } from '#/features/shared/hotels/booking/HotelBookingState';
import { fetchAlternateRooms, toAlternateRoomsRequest } from '#/features/shared/hotels/requests';
import { getItemPriceDiff } from '#/features/shared/hotels/rooms/getItemPriceDiff';
import type { RoomOption } from '#/features/shared/hotels/rooms/RoomOptions';
import { useRoomAlternates } from '#/features/shared/hotels/rooms/useRoomAlternates';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { getAlternateRooms } from '#/features/stays/requests';
import type { StayState } from '#/features/stays/state/StayState';
import { readRecords } from '#/foundation/utils/readRecords';
import type { Room } from '#/stores/records/Hotel';

/** The rooms that the user has picked, which the back end hears of when they proceed, and what these cost. */
export function useRoomChoice({ itineraryDetail, hotelData, searchIdentifier, costingConfig }: StayState) {
  const header = itineraryDetail?.itinerary;
  const costedHotel = getHotelData(itineraryDetail);
  const hotelRooms = isHotelSoldOut(itineraryDetail)
    ? []
    : readRecords((costedHotel ?? hotelData)?.roomsInHotel);

  // The user's picks and the alternatives hold for these rooms at these prices: they are kept after a coupon,
  // but not after a re-costing.
  const key = JSON.stringify([
    header?.itineraryId,
    header?.netCost,
    costingConfig,
    hotelRooms.map(({ identifier }) => identifier),
  ]);
  const fresh = { key, offered: hotelRooms, rooms: hotelRooms };
  const [stored, setChoice] = useState(fresh);
  const choice = stored.key === key ? stored : fresh;
  if (choice !== stored) setChoice(choice);
  const { offered, rooms } = choice;

  const fetchOptions = (room: Room) => {
    if (header && costedHotel) {
      return fetchAlternateRooms({
        requestBody: toAlternateRoomsRequest(header.itineraryId, costedHotel, room),
      });
    }
    const { identifier = '', sourceProvider = '', entityType: entity = 'HOTELS' } = hotelData ?? {};
    return getAlternateRooms({
      entity,
      searchIdentifier,
      identifier,
      sourceProvider,
      subIdentifiers: [room.identifier],
    });
  };
  const alternates = useRoomAlternates(offered, fetchOptions, choice.key);

  /** What a room adds to the total. The net cost of an itinerary already includes its own rooms. */
  const costOf = (room: Room, index: number) => {
    if (!header) return room.publishedCost ?? 0;
    return room.identifier === offered[index]?.identifier ? 0 : getItemPriceDiff(room.diff);
  };
  const total = rooms.reduce((sum, room, index) => sum + costOf(room, index), Number(header?.netCost ?? 0));

  return {
    rooms,
    alternates,
    total,
    /** The total to which the price difference of an alternative for this room is added. */
    totalBeforeChange: (index: number) => total - (header && rooms[index] ? costOf(rooms[index], index) : 0),

    pick(index: number, picked: RoomOption) {
      setChoice((current) => ({
        ...current,
        rooms: current.rooms.map((room, place) =>
          place === index && current.key === key
            ? { ...picked, roomConfiguration: room.roomConfiguration }
            : room,
        ),
      }));
    },
  };
}

export type RoomChoice = ReturnType<typeof useRoomChoice>;
