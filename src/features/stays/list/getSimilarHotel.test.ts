/*
 * Checks which neighbours getSimilarHotel picks, using plain positions as cards so that each
 * expected result reads as a list of indexes.
 */
import { getSimilarHotel } from './getSimilarHotel';

test.each([
  [20, 0, '1 2 3 4 5 6 7 8'],
  [20, 3, '0 1 2 4 5 6 7 8'],
  [20, 6, '0 1 2 3 4 5 7 8'],
  [20, 12, '4 5 6 7 8 9 10 11'],
  [8, 2, '0 1 3 4 5 6 7'],
  [8, 5, '6 7'],
  [8, 7, ''],
  [10, 8, '1 2 3 4 5 6 7 9'],
  [0, 0, ''],
])('of %d hotels, the one at %d has the neighbours "%s"', (length, index, neighbours) => {
  const positions = Array.from({ length }, (_, position) => position);
  expect(getSimilarHotel(positions, index).join(' ')).toBe(neighbours);
});
