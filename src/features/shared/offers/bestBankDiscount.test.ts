/*
 * Checks `bestBankDiscount` against one total, 1000, with ranges that touch it, miss it or compete
 * with a fixed amount.
 */
import { bestBankDiscount } from './bestBankDiscount';
import type { BankOffer, OfferMapping } from './Offer';

const range = (min: number, max: number, discount: number): OfferMapping => ({
  offerChoice: 'RANGE',
  priceRange: { min, max },
  discount,
});
const fixed = (discount: number): OfferMapping => ({ offerChoice: 'FIXED', discount });

// Each row holds one list of mappings per offer. In the fourth, 999 loses because its range ends
// at 10, so 120 beats the fixed 90.
it.each([
  ['a range includes its lower end', [[fixed(90), range(1000, 2000, 50)]], 50],
  ['and its upper end', [[range(500, 1000, 50)]], 50],
  ['the fixed amount counts outside of all ranges', [[range(1001, 2000, 500), fixed(90)]], 90],
  ['the best offer wins', [[fixed(90)], [range(0, 5000, 120)], [range(0, 10, 999)]], 120],
  ['an offer without mappings gives nothing', [undefined], 0],
])('for a total of 1000 %s', (_, mappings, discount) => {
  const offers = mappings.map((offerMappings) => ({ offerMappings }) as unknown as BankOffer);
  expect(bestBankDiscount(offers, 1000)).toBe(discount);
});
