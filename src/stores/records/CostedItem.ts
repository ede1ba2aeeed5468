/** Only "SUCCESS" counts as booked; for flights "BLOCKED" does, too. */
export type CostingStatus =
  | 'SUCCESS'
  | 'BLOCKED'
  | 'USER_REMOVED'
  | 'NOT_COSTED'
  | 'ERROR'
  | 'UNAVAILABLE'
  | 'SOLD_OUT'
  | 'ROOM_SOLD_OUT';

/** How a price compares with the one chosen before. */
export interface Diff {
  readonly diffChangeType: 'PRICEINCREASE' | 'PRICEDECREASE' | 'ELEMENTCHANGE' | 'NOTAPPLICABLE' | 'NONE';
  /** Never negative. */
  readonly diffCost: number;
}

/** What every costed item of an itinerary has, whatever it is. */
export interface CostedItem {
  /** The item's reference. Slots, vouchers and links name the item by it. */
  readonly configKey: string;
  readonly costingId: string;
  readonly status: CostingStatus;
  /** Such as "Paris to Rome". */
  readonly text: string;
  readonly title: string;
  /** Missing when the price is unchanged. */
  readonly diff?: Diff;
  /** 00:00 UTC of its day, which the next four spell out as 5, "Mar", "Tue", 2024. */
  readonly dateMillis: number;
  readonly day: number;
  readonly mon: string;
  readonly dayOfWeek: string;
  readonly year: number;
}

/** The items of one kind by their references. */
export interface Costings<Item> {
  readonly costingById: Readonly<Record<string, Item>>;
}
