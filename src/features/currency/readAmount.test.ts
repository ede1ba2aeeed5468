/*
 * Types each text over a 7. "-7" gives 7 because no number starts it, so the earlier amount stays.
 */
import { readAmount } from './readAmount';

test.each([
  ['', '0'],
  ['025', '25'],
  ['00', '0'],
  ['0.', '0.'],
  ['.5', '0.5'],
  ['2.50', '2.50'],
  ['2.5.', '2.5'],
  ['12,', '12'],
  ['1,25,000.50', '125000.50'],
  ['-7', '7'],
])('"%s" typed over 7 gives %s', (text, amount) => {
  expect(readAmount(text, '7')).toBe(amount);
});
