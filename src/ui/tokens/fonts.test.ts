/*
 * Checks that a missing or zero line height falls back to the font size.
 */
import { CONSTANT_fontCustom, CONSTANT_primaryRegular } from './fonts';

test.each([
  [undefined, 18],
  [0, 18],
  [22, 22],
])('a text of size 18 with line height %s is %i high', (lineHeight, height) => {
  expect(CONSTANT_fontCustom(CONSTANT_primaryRegular, 18, lineHeight).lineHeight).toBe(height);
});
