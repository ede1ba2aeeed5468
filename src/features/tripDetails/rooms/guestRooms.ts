import { getPaxCount } from '#/features/shared/itinerary/getPaxCount';
import { countOf } from '#/foundation/utils/countOf';
import { readRecords } from '#/foundation/utils/readRecords';
import type { GuestRoom } from '#/stores/records/Hotel';

type Rooms = readonly GuestRoom[];

/** The rooms in a route's parameter, which a link may have filled with anything. */
export const readRooms = (rooms: Rooms | undefined): Rooms =>
  readRecords(rooms).map(({ adultCount, childAges }) => ({
    adultCount: Number(adultCount) || 1,
    childAges: Array.isArray(childAges) ? childAges : [],
  }));

export const countPeople = (rooms: Rooms) => getPaxCount(rooms).totalPaxCount;

/** A text such as "2 rooms - 3 adults - 1 child". */
export function describeGuestRooms(rooms: Rooms): string {
  if (rooms.length === 0) return '';
  const { adultCount, childCount } = getPaxCount(rooms);
  return [
    countOf(rooms.length, 'room'),
    `- ${countOf(adultCount, 'adult')}`,
    childCount > 0 ? `- ${countOf(childCount, 'child', 'children')}` : '',
  ].join(' ');
}
