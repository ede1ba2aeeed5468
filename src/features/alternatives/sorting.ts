import type { Diff } from '#/stores/records/CostedItem';

export type SortDirection = 'asc' | 'desc';

/** Two options, whose values are the key and a direction: "sortPrice__asc". */
export const sortOptionsFor = (name: string, key: string) => [
  { label: `${name} : `, subLabel: 'Low to High', value: `${key}__asc` },
  { label: `${name} : `, subLabel: 'High to Low', value: `${key}__desc` },
];

export function readSortOption(value: string): { key: string; direction: SortDirection } {
  const [key = '', direction] = value.split('__');
  return { key, direction: direction === 'desc' ? 'desc' : 'asc' };
}

/** Items with equal values keep their order. A missing value counts as 0. */
export function sortBy<Item>(
  items: readonly Item[],
  valueOf: (item: Item) => number | undefined,
  direction: SortDirection,
): Item[] {
  const sign = direction === 'asc' ? 1 : -1;
  return [...items].sort((a, b) => sign * ((valueOf(a) || 0) - (valueOf(b) || 0)));
}

function addedBy(diff: Diff | undefined): number {
  if (diff?.diffChangeType === 'PRICEINCREASE') return diff.diffCost;
  return diff?.diffChangeType === 'PRICEDECREASE' ? -diff.diffCost : 0;
}

/** Items that come without a difference stand first, by their cost. The others follow by what they would add. */
export function sortByPriceDiff<Item>(
  items: readonly Item[],
  priceOf: (item: Item) => { cost?: number; diff?: Diff } | undefined,
  direction: SortDirection,
): Item[] {
  const uncompared = items.filter((item) => !priceOf(item)?.diff);
  const compared = items.filter((item) => priceOf(item)?.diff);
  return [
    ...sortBy(uncompared, (item) => Number(priceOf(item)?.cost), direction),
    ...sortBy(compared, (item) => addedBy(priceOf(item)?.diff), direction),
  ];
}
