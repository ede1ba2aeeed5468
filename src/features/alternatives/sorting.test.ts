/*
 * Checks `sortByPriceDiff` in both directions against one set of prices, each named by a letter.
 */
import type { Diff } from '#/stores/records/CostedItem';

import { sortByPriceDiff } from './sorting';

const by = (diffChangeType: Diff['diffChangeType'], diffCost: number) => ({
  diff: { diffChangeType, diffCost },
});
const prices: Record<string, { cost?: number; diff?: Diff }> = {
  G: by('PRICEINCREASE', 300),
  A: { cost: 900 },
  D: by('PRICEDECREASE', 50),
  E: by('NONE', 0),
  X: by('ELEMENTCHANGE', 700),
  B: { cost: 500 },
  C: by('PRICEDECREASE', 200),
  F: by('PRICEINCREASE', 100),
  H: by('PRICEDECREASE', 50),
};

// Ascending, B (500) and A (900) lead, then come C (-200), D and H (-50 each), E and X (0 each), F
// (100) and G (300).
test.each([
  ['asc', 'BACDHEXFG'],
  ['desc', 'ABGFEXDHC'],
] as const)(
  'by price, %s: the uncompared lead, equals keep their order and nothing is lost',
  (direction, order) => {
    expect(sortByPriceDiff(Object.keys(prices), (name) => prices[name], direction).join('')).toBe(order);
  },
);
