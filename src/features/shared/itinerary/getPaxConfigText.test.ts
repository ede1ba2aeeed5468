/*
 * Runs the text builder over a table of rooms, options and expected texts. Each non-empty text
 * includes the closing blank, so a builder that trimmed its result would fail here.
 */
import { getPaxConfigText } from './getPaxConfigText';

const room = (adultCount: number, childAges?: number[] | null) => ({ adultCount, childAges });

it.each([
  [[room(2, [5])], { withRooms: true }, '2 Adults, 1 kid - 1 room '],
  [[room(1, [0]), room(2, [3])], {}, '3 Adults, 2 kids '],
  [[room(1, null)], {}, '1 Adult '],
  [[room(1), room(1, [4])], { withRooms: true, compact: true }, '3 pax - 2 room '],
  [[room(0, [7])], { compact: true }, ''],
  [undefined, {}, ''],
])('%j with %j reads "%s"', (rooms, options, text) => {
  expect(getPaxConfigText(rooms, options)).toBe(text);
});
