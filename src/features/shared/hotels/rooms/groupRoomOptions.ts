import { readRecords } from '#/foundation/utils/readRecords';

import { getRoomFacts } from './describeRoom';
import type { RoomOption, RoomOptions, RoomTypeCard } from './RoomOptions';

/** The current room and its alternatives by type of room: the current type first, then the cheapest. */
export function groupRoomOptions(roomOptions?: RoomOptions): RoomTypeCard[] {
  const { currentRoomCostingVO: current, roomCostingVOList } = roomOptions ?? {};
  const alternatives = readRecords(roomCostingVOList).filter(
    (room, index, all) => all.findIndex(({ identifier }) => identifier === room.identifier) === index,
  );
  const rooms = [...(current ? [current] : []), ...alternatives];
  rooms.sort((a, b) => (a.ourCost ?? 0) - (b.ourCost ?? 0));

  const types = new Map<string | undefined, RoomOption[]>();
  if (current && rooms.some((room) => room.roomDescription === current.roomTypeCode)) {
    types.set(current.roomTypeCode, []);
  }
  for (const room of rooms)
    types.set(room.roomDescription, [...(types.get(room.roomDescription) ?? []), room]);

  return [...types.values()].map((rawRoomsData) => {
    const first = rawRoomsData[0]!;
    return {
      roomName: first.name,
      images: first.roomImages,
      defaultAminities: getRoomFacts(first, first.quotedRoomOccupancy),
      aminities: first.amenitiesList,
      rawRoomsData,
    };
  });
}

/** The number of rooms to choose from, without the current one, which is among the options. */
export function countAlternatives(roomTypes: readonly RoomTypeCard[] = []): number {
  return Math.max(0, roomTypes.flatMap(({ rawRoomsData }) => rawRoomsData).length - 1);
}
