/*
 * Sorts the costed items of an itinerary by availability and price difference, and answers summary
 * questions about the result. For each kind, `getCostedItems` resolves the references in order and
 * `split` divides them. Where a kind can be sold out, that test comes first, so a sold-out item is
 * never listed as changed too. The flags at the end read only the finished lists, not the record.
 */
import type { CostedItem, CostingStatus } from '#/stores/records/CostedItem';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { getCostedItems } from './getCostedItems';

type Priced = Partial<ItineraryDetail>;

/**
 * Other statuses, such as "NOT_COSTED", don't make an item sold out; its `diff` then decides where
 * it goes.
 */
const SOLD_OUT: readonly CostingStatus[] = ['UNAVAILABLE', 'ERROR', 'SOLD_OUT', 'ROOM_SOLD_OUT'];

const isGone = ({ status }: CostedItem) => SOLD_OUT.includes(status);
/**
 * An item without a `diff` counts as unchanged.
 */
const hasDiff = ({ diff }: CostedItem) => !!diff && diff.diffChangeType !== 'NONE';
/**
 * Stricter than `hasDiff`: a "PRICEDECREASE" with a `diffCost` of 0 is no new price. A missing
 * `diffCost` is not 0, so it still counts as one.
 */
const hasNewPrice = (item: CostedItem) => hasDiff(item) && item.diff?.diffCost !== 0;

/**
 * Returns the items that pass, then the rest, both in their original order. The test runs twice
 * for each item, so it must give the same answer both times.
 */
const split = <Item>(items: Item[], test: (item: Item) => boolean): [Item[], Item[]] => [
  items.filter(test),
  items.filter((item) => !test(item)),
];

export function getHotelsChanges({ allHotelCostingRefs, hotelCostings }: Priced) {
  const [soldOutHotels, others] = split(getCostedItems(allHotelCostingRefs, hotelCostings), isGone);
  const [changedHotels, unChangedHotels] = split(others, hasDiff);
  return { soldOutHotels, unChangedHotels, changedHotels };
}

export function getFlightChanges({ allFlightCostingRefs, flightCostings }: Priced) {
  const [soldOutFlights, others] = split(getCostedItems(allFlightCostingRefs, flightCostings), isGone);
  const [changedFlights, unChangedFlights] = split(others, hasDiff);
  return { soldOutFlights, unChangedFlights, changedFlights };
}

/**
 * Unlike the other kinds, activities count as changed only when the cost differs, so a change of 0
 * leaves them unchanged.
 */
export function getActivityChanges({ allActivityCostingRefs, activityCostings, activityById }: Priced) {
  const [gone, others] = split(getCostedItems(allActivityCostingRefs, activityCostings), isGone);
  const [changedActivites, unChangedActivities] = split(others, hasNewPrice);
  // Sold-out activities are copied to take the title from `activityById`, falling back on the
  // costing's own. The other two lists hold the record's own objects.
  const soldOutActivities = gone.map((item) => ({
    ...item,
    title: activityById?.[item.activityId]?.title ?? item.title,
  }));
  return { soldOutActivities, unChangedActivities, changedActivites };
}

/** Lists transfers first, then trains, then ferries. Only trains can be sold out. */
export function getTransferChanges(record: Priced) {
  // Trains that are gone are taken out before the kinds are joined, so they can't turn up among
  // the changed transfers.
  const [soldOutTrains, trains] = split(
    getCostedItems(record.allTrainCostingRefs, record.trainCostings),
    isGone,
  );
  const transfers = getCostedItems(record.allTransferCostingRefs, record.transferCostings);
  const ferries = getCostedItems(record.allFerryCostingRefs, record.ferryCostings);
  const [changedTransfers, unChangedTransfers] = split([...transfers, ...trains, ...ferries], hasDiff);
  return { unChangedTransfers, changedTransfers, soldOutTrains };
}

/**
 * Status is not looked at for insurance, visas and passes: an "ERROR" without a `diff` is listed
 * as unchanged.
 */
export function getInsuranceChanges({ allInsuranceCostingRefs, insuranceCosting }: Priced) {
  const items = getCostedItems(allInsuranceCostingRefs, insuranceCosting);
  const [changedInsurance, unChangedInsurance] = split(items, hasDiff);
  return { unChangedInsurance, changedInsurance };
}

export function getVisaChanges({ allVisaCostingRefs, visaCostings }: Priced) {
  const [changedVisa, unChangedVisa] = split(getCostedItems(allVisaCostingRefs, visaCostings), hasDiff);
  return { unChangedVisa, changedVisa };
}

export function getPassChanges({ allPassCostingRefs, passCostings }: Priced) {
  const [changedPass, unChangedPass] = split(getCostedItems(allPassCostingRefs, passCostings), hasDiff);
  return { unChangedPass, changedPass };
}

/** Sorts the items by what the live pricing has found: sold out, changed or unchanged. */
export function getLineItemChanges(record: Priced) {
  return {
    hotels: getHotelsChanges(record),
    flights: getFlightChanges(record),
    activities: getActivityChanges(record),
    transfers: getTransferChanges(record),
    insurance: getInsuranceChanges(record),
    visa: getVisaChanges(record),
    pass: getPassChanges(record),
  };
}

/**
 * Derived from the function, so renaming a list there shows up as a type error in the flags below.
 */
export type LineItemChanges = ReturnType<typeof getLineItemChanges>;

const hasAny = (...lists: unknown[][]) => lists.some((list) => list.length > 0);

/**
 * Independent of `isLineItemsChanged`: with one hotel sold out and another changed, both are true.
 */
export const isSoldOut = ({ hotels, flights, activities, transfers }: LineItemChanges) =>
  hasAny(hotels.soldOutHotels, flights.soldOutFlights, activities.soldOutActivities, transfers.soldOutTrains);

/** Whether any item has changed. Visas and passes don't count, nor do they in `isLineItemsUnchanged`. */
export const isLineItemsChanged = ({ hotels, flights, activities, transfers, insurance }: LineItemChanges) =>
  hasAny(
    hotels.changedHotels,
    activities.changedActivites,
    flights.changedFlights,
    transfers.changedTransfers,
    insurance.changedInsurance,
  );

/** Whether any item is unchanged, not whether all are. */
export const isLineItemsUnchanged = ({
  hotels,
  flights,
  activities,
  transfers,
  insurance,
}: LineItemChanges) =>
  hasAny(
    flights.unChangedFlights,
    hotels.unChangedHotels,
    activities.unChangedActivities,
    transfers.unChangedTransfers,
    insurance.unChangedInsurance,
  );
