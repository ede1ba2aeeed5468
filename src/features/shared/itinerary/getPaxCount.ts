/*
 * Adds up adults and children over all rooms. Null or missing ages count as no children: 2 adults
 * with ages [5] plus 1 adult give a total of 4.
 */
import { readRecords } from '#/foundation/utils/readRecords';

/** A room's guests as the back end may send them. */
export interface PaxRoom {
  readonly adultCount: number;
  readonly childAges?: readonly number[] | null;
}

export function getPaxCount(guestRooms?: readonly PaxRoom[]) {
  const rooms = readRecords(guestRooms);
  const adultCount = rooms.reduce((sum, room) => sum + room.adultCount, 0);
  const childCount = rooms.reduce((sum, room) => sum + (room.childAges?.length ?? 0), 0);
  return { totalPaxCount: adultCount + childCount, adultCount, childCount, roomCount: rooms.length };
}
