/*
 * Checks the price badge for a rise, a fall and no difference, and for records that carry no
 * difference at all.
 */
import type { Activity, TourGrade } from '#/stores/records/Activity';

import { describeActivityPrice } from './describeActivity';

// The last two rows differ in cost alone: without a difference, a cost of 0 counts as the same
// price and 9000 doesn't.
test.each<[Partial<TourGrade>, object]>([
  [
    { cost: 9000, diff: { diffChangeType: 'PRICEINCREASE', diffCost: 400 } },
    { priceDiff: true, priceIncreasedBy: '₹400' },
  ],
  [
    { cost: 0, diff: { diffChangeType: 'PRICEDECREASE', diffCost: 250 } },
    { priceDiff: true, priceDecreasedBy: '₹250' },
  ],
  [{ cost: 9000, diff: { diffChangeType: 'NONE', diffCost: 0 } }, { samePrice: true }],
  [{ cost: 0 }, { samePrice: true }],
  [{ cost: 9000 }, { samePrice: false }],
])('the badge of %j', (selectedTourGrade, badge) => {
  expect(describeActivityPrice({ selectedTourGrade } as Activity, 'INR')).toEqual(badge);
});
