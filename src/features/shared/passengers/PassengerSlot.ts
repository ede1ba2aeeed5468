import type { PaxRoom } from '#/features/shared/itinerary/getPaxCount';

import type { PassengerPlace } from './PassengerFormProps';
import type { PassengerType } from './PassengerRecord';

/** The place of one passenger in a room. */
export interface PassengerSlot extends PassengerPlace {
  /** A key such as "adult_0_1". */
  key: string;
  type: PassengerType;
  /** Adults and children are counted apart, from 1. */
  number: number;
  /** The ages of all children in the room. */
  childAges: readonly number[];
}

/** Lists the room's adults first, then its children. */
export function listSlots(room: PaxRoom, roomIndex: number): PassengerSlot[] {
  const { adultCount } = room;
  const childAges = room.childAges ?? [];
  return Array.from({ length: adultCount + childAges.length }, (_, passengerIndex) => {
    const type = passengerIndex < adultCount ? 'adult' : 'child';
    const number = passengerIndex + 1 - (type === 'child' ? adultCount : 0);
    return {
      key: `${type}_${roomIndex}_${passengerIndex}`,
      type,
      number,
      roomIndex,
      passengerIndex,
      childAges,
    };
  });
}
