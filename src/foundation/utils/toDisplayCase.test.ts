/*
 * Checks that only a text wholly in capitals is lowered first, so "USB" survives in a mixed
 * sentence while "CAR" becomes "Car".
 */
import { toDisplayCase } from './toDisplayCase';

test.each([
  ['CAR', 'Car'],
  ['AIRPORT_TRANSFER', 'Airport Transfer'],
  ['private transfer (seat in coach)', 'Private Transfer (Seat In Coach)'],
  ["Don't forget the USB cable", "Don't Forget The USB Cable"],
  ['', ''],
])('%j as a heading', (text, heading) => {
  expect(toDisplayCase(text)).toBe(heading);
});
