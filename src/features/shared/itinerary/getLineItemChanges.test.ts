/*
 * Checks that an item lands in exactly one list of `getLineItemChanges`, and what the two flags
 * then say. Each case builds a record with a single costed item, described by its kind and the
 * fields that differ from a plain "SUCCESS".
 */
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { getLineItemChanges, isLineItemsChanged, isSoldOut } from './getLineItemChanges';

const TABLES = {
  hotel: ['allHotelCostingRefs', 'hotelCostings'],
  activity: ['allActivityCostingRefs', 'activityCostings'],
  transfer: ['allTransferCostingRefs', 'transferCostings'],
  train: ['allTrainCostingRefs', 'trainCostings'],
  visa: ['allVisaCostingRefs', 'visaCostings'],
} as const;

const diff = (diffChangeType: string, diffCost = 100) => ({ diff: { diffChangeType, diffCost } });

// A difference of 0 counts for a hotel but not for an activity. A transfer's "SOLD_OUT" is not
// looked at, and a changed visa sets neither flag.
it.each([
  ['hotel', { status: 'ROOM_SOLD_OUT', ...diff('PRICEINCREASE') }, 'soldOutHotels', true, false],
  ['hotel', diff('ELEMENTCHANGE', 0), 'changedHotels', false, true],
  ['hotel', { status: 'NOT_COSTED', ...diff('NONE') }, 'unChangedHotels', false, false],
  ['activity', diff('PRICEDECREASE', 0), 'unChangedActivities', false, false],
  ['activity', diff('PRICEDECREASE'), 'changedActivites', false, true],
  ['transfer', { status: 'SOLD_OUT' }, 'unChangedTransfers', false, false],
  ['train', { status: 'UNAVAILABLE' }, 'soldOutTrains', true, false],
  ['train', diff('PRICEINCREASE'), 'changedTransfers', false, true],
  ['visa', diff('PRICEINCREASE'), 'changedVisa', false, false],
] as const)('a %s with %j is in %s and nowhere else', (kind, item, list, soldOut, changed) => {
  const [refs, table] = TABLES[kind];
  // The reference "unknown" has no costing, so each case also checks that such a reference is left
  // out.
  const record = {
    [refs]: ['unknown', 'a'],
    [table]: { costingById: { a: { status: 'SUCCESS', ...item } } },
  };

  const changes = getLineItemChanges(record as Partial<ItineraryDetail>);

  // Repeats a list's name once for each item in it, so an item in two lists, or twice in one,
  // would make `filled` longer than one.
  const filled = Object.values(changes)
    .flatMap((group) => Object.entries<unknown[]>(group))
    .flatMap(([name, items]) => items.map(() => name));
  expect(filled).toEqual([list]);
  expect([isSoldOut(changes), isLineItemsChanged(changes)]).toEqual([soldOut, changed]);
});
