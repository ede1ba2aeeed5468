/*
 * Checks which addresses pass: a quoted name with a blank and a bracketed IP address do; doubled
 * or leading dots, a trailing blank and a one-letter ending don't.
 */
import { isValidEmail } from './isValidEmail';

it.each([
  ['meera.nair+trip@mail.example.com', true],
  ['"meera nair"@example.com', true],
  ['meera@[192.168.0.1]', true],
  ['meera..nair@example.com', false],
  ['.meera@example.com', false],
  ['meera nair@example.com', false],
  ['meera@example.c', false],
  ['meera@example.com ', false],
  ['meera@example', false],
])('%s: %s', (address, isValid) => {
  expect(isValidEmail(address)).toBe(isValid);
});
