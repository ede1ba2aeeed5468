/*
 * Checks each pair in both directions, since the order of the arguments must not matter. The order
 * of keys doesn't count but that of a list does, and a key that holds undefined differs from a
 * missing one.
 */
import { isDeepEqual } from './isDeepEqual';

const day = (text: string) => new Date(text);

test.each([
  [{ a: 1, b: [{ c: null }] }, { b: [{ c: null }], a: 1 }, true],
  [[1, 2], [2, 1], false],
  [[1, 2], [1, 2, 3], false],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, { a: 1, b: undefined }, false],
  [{ 0: 'a' }, ['a'], false],
  [{}, null, false],
  [1, '1', false],
  [NaN, NaN, true],
  [day('2026-01-05'), day('2026-01-05'), true],
  [day('2026-01-05'), day('2026-01-06'), false],
  [day('2026-01-05'), {}, false],
])('%j and %j', (one, other, isEqual) => {
  expect(isDeepEqual(one, other)).toBe(isEqual);
  expect(isDeepEqual(other, one)).toBe(isEqual);
});
