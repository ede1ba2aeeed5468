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

const countAdults = (rooms: Rooms) => rooms.reduce((sum, { adultCount }) => sum + adultCount, 0);
const countChildren = (rooms: Rooms) => rooms.flatMap(({ childAges }) => childAges).length;
export const countPeople = (rooms: Rooms) => countAdults(rooms) + countChildren(rooms);

/** Such as "2 rooms - 3 adults - 1 child" */
export function describeGuestRooms(rooms: Rooms): string {
  if (rooms.length === 0) return '';
  const children = countChildren(rooms);
  return [
    countOf(rooms.length, 'room'),
    `- ${countOf(countAdults(rooms), 'adult')}`,
    children > 0 ? `- ${countOf(children, 'child', 'children')}` : '',
  ].join(' ');
}
