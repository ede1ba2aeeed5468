/*
 * Checks both rupee formats on the same values: a number gets Indian grouping and two decimals, a
 * text stays as written, and the form without symbol cuts decimals, so 99.5 gives "99".
 */
import { formatRupees } from './formatRupees';
import { formatRupeesWithoutSymbol } from './formatRupeesWithoutSymbol';

test.each([
  [123456.5, '₹ 1,23,456.50', '1,23,456'],
  [1000, '₹ 1,000.00', '1,000'],
  [99.5, '₹ 99.50', '99'],
  [-2500, '₹ -2,500.00', '-2,500'],
  ['12', '₹ 12', '12'],
  ['99.5', '₹ 99.5', '99'],
  ['On request', '₹ On request', 'On request'],
])('%p reads %p, and %p without its symbol', (value, text, withoutSymbol) => {
  expect(formatRupees(value)).toBe(text);
  expect(formatRupeesWithoutSymbol(value)).toBe(withoutSymbol);
});
