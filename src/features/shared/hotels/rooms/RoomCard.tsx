import { PropertyDetailsCard, type PropertyDetailsCardProps } from '#/ui/kit/PropertyDetailsCard';
import { CONSTANT_roomsLargePlaceHolder } from '#/ui/tokens/images';

import { getRoomFacts, getRoomInclusions } from './describeRoom';
import type { RoomOption } from './RoomOptions';

export interface RoomCardProps extends PropertyDetailsCardProps {
  room: RoomOption;
  sleeps?: number;
  /** Shown when the room has no pictures. */
  placeholder?: string;
}

/** A room of the stay with what it includes. Other props override the card's. */
export function RoomCard({
  room,
  sleeps = room.maxRoomOccupancy || room.quotedRoomOccupancy,
  placeholder = CONSTANT_roomsLargePlaceHolder,
  ...props
}: RoomCardProps) {
  return (
    <PropertyDetailsCard
      roomName={room.name}
      images={room.roomImages?.length ? room.roomImages.slice(0, 5) : [placeholder]}
      imageProps={{ height: 160 }}
      defaultAminities={getRoomFacts(room, sleeps)}
      aminities={room.amenitiesList?.filter(Boolean)}
      {...getRoomInclusions(room)}
      {...props}
    />
  );
}
