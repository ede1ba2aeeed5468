import type { Diff } from '#/stores/records/CostedItem';

/** What choosing the item adds to the total: negative when it is cheaper. */
export function getItemPriceDiff(diff?: Diff): number {
  if (!diff?.diffCost) return 0;
  return diff.diffChangeType === 'PRICEDECREASE' ? -diff.diffCost : diff.diffCost;
}
