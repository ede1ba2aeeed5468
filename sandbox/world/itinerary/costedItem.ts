import type { CostedItem, Costings, CostingStatus } from '#/stores/records/CostedItem';
import { spellOutDay } from '#sandbox/world/dates';

/** An item with its share of the trip's price, in rupees. */
export interface Priced<Item extends CostedItem = CostedItem> {
  item: Item;
  cost: number;
}

export const costedItem = (
  configKey: string,
  text: string,
  time: number,
  status: CostingStatus = 'SUCCESS',
): CostedItem => ({
  configKey,
  costingId: `cost-${configKey}`,
  status,
  text,
  title: text,
  ...spellOutDay(time),
});

/** The two halves in which itineraries list their items: references in order, and the items by reference. */
export const toTable = <Item extends CostedItem>(priced: readonly Priced<Item>[]) => ({
  references: priced.map(({ item }) => item.configKey),
  costings: {
    costingById: Object.fromEntries(priced.map(({ item }) => [item.configKey, item])),
  } satisfies Costings<Item>,
});
