import type { CostedItem, Costings, Diff } from '#/stores/records/CostedItem';
import { spellOutDay } from '#sandbox/world/dates';

/** An item with its share of the trip's price, in rupees. */
export interface Priced<Item extends CostedItem = CostedItem> {
  item: Item;
  cost: number;
}

export const costedItem = (configKey: string, text: string, time: number): CostedItem => ({
  configKey,
  costingId: `cost-${configKey}`,
  status: 'SUCCESS',
  text,
  title: text,
  ...spellOutDay(time),
});

/** The difference in price of something that costs `change` rupees more, or less if negative. */
export function toDiff(change: number): Diff {
  if (!change) return { diffChangeType: 'NONE', diffCost: 0 };
  return { diffChangeType: change > 0 ? 'PRICEINCREASE' : 'PRICEDECREASE', diffCost: Math.abs(change) };
}

/** The two halves in which itineraries list their items: references in order, and the items by reference. */
export const toTable = <Item extends CostedItem>(priced: readonly Priced<Item>[]) => ({
  references: priced.map(({ item }) => item.configKey),
  costings: {
    costingById: Object.fromEntries(priced.map(({ item }) => [item.configKey, item])),
  } satisfies Costings<Item>,
});
