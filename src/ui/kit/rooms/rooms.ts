import { countOf } from '#/foundation/utils/countOf';

export interface AgeOption {
  /** The age in whole years. 0 is less than one. */
  key: number;
  name: string;
}

export interface PaxRoom {
  adult: number;
  child: number;
  /** The age of each child. It is missing until it is chosen. */
  childAge: readonly (AgeOption | undefined)[];
  /** Kept while the rooms are edited, so that a caller can tell which room has become which. A new one has none. */
  formerPlace?: number;
}

type Rooms = readonly PaxRoom[];

const MOST_ROOMS = 6;
export const MOST_IN_ROOM = 6;
export const MOST_IN_TRIP = 9;

const firstRoom: PaxRoom = { adult: 2, child: 0, childAge: [] };
export const firstRooms: Rooms = [firstRoom];

export const childAges: readonly AgeOption[] = Array.from({ length: 15 }, (_, key) => ({
  key,
  name: key === 0 ? '<1 yr' : `${key} yr`,
}));

/** Each change gives a new list, or the very same one when it isn't allowed. */
export function addRoom(rooms: Rooms): Rooms {
  return rooms.length < MOST_ROOMS ? [...rooms, firstRoom] : rooms;
}

export function deleteRoom(rooms: Rooms, place: number): Rooms {
  return rooms.length > 1 ? rooms.filter((_, index) => index !== place) : rooms;
}

export function updateRoom(rooms: Rooms, place: number, change: Partial<PaxRoom>): Rooms {
  return rooms.map((room, index) => (index === place ? { ...room, ...change } : room));
}

const countRoom = ({ adult, child }: PaxRoom) => adult + child;
const countTrip = (rooms: Rooms) => rooms.reduce((count, room) => count + countRoom(room), 0);

export const isRoomFull = (room: PaxRoom) => countRoom(room) >= MOST_IN_ROOM;
export const isTripFull = (rooms: Rooms) => countTrip(rooms) >= MOST_IN_TRIP;

/** How a room may change by one person. In no room are there more children than adults. */
export function findPossibleChanges(room: PaxRoom, rooms: Rooms) {
  const hasSpace = !isRoomFull(room) && !isTripFull(rooms);
  return {
    canAddAdult: hasSpace,
    canRemoveAdult: room.adult > Math.max(1, room.child),
    canAddChild: hasSpace && room.child < room.adult,
    canRemoveChild: room.child > 0,
  };
}

export function isAgeMissing(room: PaxRoom): boolean {
  return Array.from({ length: room.child }, (_, index) => room.childAge[index]).some((age) => !age);
}

const countAdults = (adults: number) => countOf(adults, 'adult');
const countChildren = (children: number) => countOf(children, 'child', 'children');

/** Such as "2 adults, 1 child" */
export function describeRoom({ adult, child }: PaxRoom): string {
  return child > 0 ? `${countAdults(adult)}, ${countChildren(child)}` : countAdults(adult);
}

/** Such as "2 Rooms,4 adults,2 children". Without children it ends in a blank. */
export function describeRooms(rooms: Rooms): string {
  const children = rooms.reduce((sum, { child }) => sum + child, 0);
  const adults = countTrip(rooms) - children;
  const end = children > 0 ? `,${countChildren(children)}` : ' ';
  return `${countOf(rooms.length, 'Room')},${countAdults(adults)}${end}`;
}
