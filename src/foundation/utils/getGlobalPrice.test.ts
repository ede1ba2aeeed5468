/*
 * Checks the two price formats with a language that is passed in, taken from the device or
 * unusable. The device's language comes from a store that `speak` replaces.
 */
import { standInStores } from '#tests/standInStores';

import { getGlobalPrice } from './getGlobalPrice';
import { getLocaleStringGlobal } from './getLocaleStringGlobal';

function speak(deviceLocaleCode: string) {
  standInStores({ deviceLocaleStore: { deviceLocaleCode } });
}

// Back to the empty code, which counts as en-IN, so that no test inherits the language of the one
// before.
afterEach(() => speak(''));

// 99.01 reads 100 because the amount is raised before it is formatted. XYZ has no sign, so the
// code itself takes its place.
test.each([
  [{ amount: 99.01 }, '₹ 100'],
  [{ amount: 123456 }, '₹ 1,23,456'],
  [{ amount: 10, currency: 'USD' }, '$ 10'],
  [{ amount: 1234567, currency: 'USD', languageCode: 'en-US' }, '$ 1,234,567'],
  [{ amount: 1500, currency: 'EUR', languageCode: 'de-DE' }, '€ 1.500'],
  [{ amount: 5, currency: 'XYZ' }, 'XYZ 5'],
  [{ amount: 10, currency: 'AED' }, '\u200Eد.إ\u200E 10'],
  [{ amount: NaN }, '₹ –'],
])('%p reads %p', (price, text) => {
  expect(getGlobalPrice(price)).toBe(text);
});

test('prices follow the language of the device', () => {
  speak('en-US');
  expect(getGlobalPrice({ amount: 123456 })).toBe('₹ 123,456');
  expect(getLocaleStringGlobal({ amount: 123456.5 })).toBe('₹123,456.50');
  speak('in');
  expect(getGlobalPrice({ amount: 123456 })).toBe('₹ 1,23,456');
});

test('a language or currency that is none still leaves the amount', () => {
  // The underscore makes this no valid language tag: `Intl.NumberFormat` throws, and en-IN steps
  // in.
  speak('en_IN');
  expect(getGlobalPrice({ amount: 123456 })).toBe('₹ 1,23,456');
  // Here the language falls back first; "rupees" still fails as a currency code, so the amount
  // ends up as a plain decimal.
  expect(getLocaleStringGlobal({ amount: 5, currency: 'rupees' })).toBe('5');
});

test('a price text in the local form takes number options and leaves alone what is no number', () => {
  expect(getLocaleStringGlobal({ amount: 1234.5, params: { maximumFractionDigits: 0 } })).toBe('₹1,235');
  expect(getLocaleStringGlobal({ amount: 'Free' })).toBe('Free');
  expect(getLocaleStringGlobal({ amount: undefined })).toBeUndefined();
});
