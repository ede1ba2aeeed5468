/*
 * Checks that airline codes are trimmed and that an empty or missing one gives the placeholder.
 */
import { envConfig } from '#/foundation/config/envConfig';

import { CONSTANT_getAirlineIcon } from './images';

test.each([
  [' 6E ', '6E.png'],
  ['', 'placeholder.png'],
  [undefined, 'placeholder.png'],
])('the logo of airline "%s" is %s', (code, file) => {
  expect(CONSTANT_getAirlineIcon(code)).toBe(envConfig.airlineCdn + file);
});
