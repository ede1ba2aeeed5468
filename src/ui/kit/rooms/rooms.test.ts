/*
 * Checks the rules for rooms: which changes a room allows, how many rooms there can be, when an
 * age counts as missing, and the exact wording of the descriptions. The functions work on plain
 * values, so nothing is drawn or mocked.
 */
import {
  addRoom,
  deleteRoom,
  describeRoom,
  describeRooms,
  findPossibleChanges,
  firstRooms,
  isAgeMissing,
  childAges,
  type PaxRoom,
} from './rooms';

/**
 * The ages stay empty, as the tests that use this look only at numbers of people.
 */
const room = (adult: number, child = 0): PaxRoom => ({ adult, child, childAge: [] });

// A row holds a name, the trip and the changes expected for its first room. With one place left, 2
// + 6 makes 8 of 9, so that room can still grow.
it.each<[string, PaxRoom[], string]>([
  ['two adults', [room(2)], '+adult -adult +child'],
  ['a single adult', [room(1)], '+adult +child'],
  ['a child for each adult', [room(2, 2)], '+adult -child'],
  ['a full room', [room(3, 3)], '-child'],
  ['a full room of adults', [room(6)], '-adult'],
  ['a trip with one place left', [room(2), room(6)], '+adult -adult +child'],
  ['a full trip', [room(2, 1), room(6)], '-adult -child'],
])('lets %s change by %s', (_, rooms, expected) => {
  const { canAddAdult, canRemoveAdult, canAddChild, canRemoveChild } = findPossibleChanges(rooms[0]!, rooms);
  const names = [
    canAddAdult && '+adult',
    canRemoveAdult && '-adult',
    canAddChild && '+child',
    canRemoveChild && '-child',
  ];
  // Changes that aren't allowed are false and drop out, and the others keep the order of `names`,
  // which the expected text must follow.
  expect(names.filter(Boolean).join(' ')).toBe(expected);
});

it('keeps between one and six rooms', () => {
  let rooms = firstRooms;
  // Eight additions to the one first room would make 9, so the limit of 6 is passed on the way.
  for (let count = 0; count < 8; count++) rooms = addRoom(rooms);
  expect(rooms).toHaveLength(6);
  // toBe compares identity: a refused change must give back the very same list, not a copy.
  expect(addRoom(rooms)).toBe(rooms);
  expect(deleteRoom(firstRooms, 0)).toBe(firstRooms);
});

it('finds a missing age of any child, and ignores those of children that were removed', () => {
  // The keys of childAges equal their indexes, so this is the option for 4 years.
  const four = childAges[4];
  expect(isAgeMissing({ adult: 2, child: 2, childAge: [undefined, four] })).toBe(true);
  expect(isAgeMissing({ adult: 2, child: 2, childAge: [four] })).toBe(true);
  expect(isAgeMissing({ adult: 2, child: 1, childAge: [four, undefined] })).toBe(false);
});

it('describes rooms in the words of the travel agency', () => {
  expect(describeRoom(room(2, 1))).toBe('2 adults, 1 child');
  expect(describeRooms(firstRooms)).toBe('1 Room,2 adults ');
  expect(describeRooms([room(3, 2), room(1)])).toBe('2 Rooms,4 adults,2 children');
});
