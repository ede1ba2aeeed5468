/*
 * Guards the merging of the constant tables into `mergedConstants`: first that no key is lost to
 * another table, then that three entries keep values which differ from the exports they resemble.
 */
import { envConfig } from '#/foundation/config/envConfig';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { appConstants } from '#/foundation/constants/appConstants';
import { deviceErrorTexts } from '#/foundation/constants/deviceErrorTexts';
import { apiEndpoints } from '#/foundation/constants/endpoints';
import { CONSTANT_paymentText, CONSTANT_starterScreenText, uiTexts } from '#/foundation/constants/uiTexts';

import { legacyPalette } from './colors';
import { fontConstants } from './fonts';
import { imageConstants } from './imageConstants';
import { CONSTANT_headerHeight, layoutConstants } from './layout';
import { mergedConstants } from './mergedConstants';

test('no two tables share a key', () => {
  const keys = [
    apiEndpoints,
    legacyPalette,
    fontConstants,
    imageConstants,
    envConfig,
    analyticsEvents,
    layoutConstants,
    uiTexts,
    deviceErrorTexts,
    appConstants,
  ].flatMap(Object.keys);
  // `indexOf` gives a key's first position, so only repeats remain: `a, b, a` leaves `a`, and a
  // failure names the culprits.
  expect(keys.filter((key, position) => keys.indexOf(key) !== position)).toEqual([]);
  // Also fails if a table with keys of its own is merged but not listed above.
  expect(Object.keys(mergedConstants)).toHaveLength(keys.length);
});

test('three entries differ from the constants of their name', () => {
  // These are the values off iOS; there the pair would be 86 and 56.
  expect([CONSTANT_headerHeight, mergedConstants.headerHeight]).toEqual([56, 36]);
  expect([CONSTANT_paymentText.successTitle, mergedConstants.paymentText.successTitle]).toEqual([
    'Yeh! Payment successful',
    'Booking is successful!',
  ]);
  expect([CONSTANT_starterScreenText.mainButton, mergedConstants.starterScreenText.mainButton]).toEqual([
    'Find your bookings',
    'Or, find your booking',
  ]);
});
