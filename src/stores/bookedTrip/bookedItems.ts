/*
 * Turns the costings of a selected trip into lists of booked items, each joined with its voucher
 * and, where one can be opened, its ticket. Hotels, flights, transfers, trains, ferries and rental
 * cars share one factory, which is told where their data lies; activities, visas, passes and
 * insurance differ enough to have functions of their own. References give the order and pick the
 * costings, the voucher is looked up next, and the ticket is built from both. The functions keep
 * no state: trip and voucher store are passed in, and only the passenger count is read from the
 * store registry.
 */
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { readEach } from '#/stores/machinery/readEach';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { CostedItem, Costings, CostingStatus } from '#/stores/records/CostedItem';
import type {
  CostedInsurance,
  CostedPass,
  CostedVisa,
  CustomCosting,
  ItineraryDetail,
} from '#/stores/records/Itinerary';
import type * as Vouchers from '#/stores/records/Voucher';
import type { VoucherStore } from '#/stores/VoucherStore';

import {
  activityTicket,
  ferryTicket,
  flightTicket,
  hotelTicket,
  insuranceTicket,
  rentalCarTicket,
  trainTicket,
  transferTicket,
} from './tickets';
import type { TicketContent, TicketDetail } from './tickets';

/** An item with its voucher, which is empty until there is one. */
export type VoucherLineItem<Item, ItemVoucher extends Vouchers.Voucher = Vouchers.Voucher> = Item & {
  readonly voucher: Partial<ItemVoucher>;
  /** Only where a ticket can be opened. */
  readonly ticketDetail?: TicketDetail;
};

export type BookedCustomCosting = VoucherLineItem<CustomCosting, Vouchers.CostingVoucher>;
export type BookedInsurance = VoucherLineItem<CostedInsurance, Vouchers.CostingVoucher>;
/** What the catalogue knows of the activity, with its costed item apart. */
export type BookedActivity = VoucherLineItem<Partial<Activity>, Vouchers.ActivityVoucher> & {
  /**
   * Kept apart because the activity's own fields are spread into the same object, where equal
   * names would overwrite each other.
   */
  readonly costing: CostedActivity;
};

/** Where an itinerary has its items of one kind, and what belongs to them. */
interface Kind<Item, ItemVoucher> {
  refs: (trip: ItineraryDetail) => readonly string[] | undefined;
  costings: (trip: ItineraryDetail) => Costings<Item> | undefined;
  /** The entity of the custom costings that are listed with these items. */
  entity?: CustomCosting['entity'];
  /**
   * The statuses that count as booked; only 'SUCCESS' when left out.
   */
  bookedStatuses?: CostingStatus[];
  voucherOf: (item: Item, vouchers: VoucherStore) => Partial<ItemVoucher>;
  /**
   * May throw for an item with missing data: `toTicket` then leaves out the ticket and not the
   * item.
   */
  ticketOf: (item: Item, voucher: Partial<ItemVoucher>) => TicketContent;
}

/**
 * Makes the two readers for one kind of item. Calling it only stores the accessors; nothing is
 * read until `booked` or `one` gets a trip.
 */
function itemsOfKind<Item extends CostedItem, ItemVoucher extends Vouchers.Voucher>({
  refs,
  costings,
  entity,
  bookedStatuses = ['SUCCESS'],
  voucherOf,
  ticketOf,
}: Kind<Item, ItemVoucher>) {
  type LineItem = VoucherLineItem<Item, ItemVoucher>;

  const withVoucher = (item: Item, vouchers: VoucherStore): LineItem => {
    const voucher = voucherOf(item, vouchers);
    // The ticket is passed as a function, so that it is described only when the voucher has a
    // `ticketUrl`.
    return { ...item, voucher, ticketDetail: toTicket(voucher, () => ticketOf(item, voucher)) };
  };

  return {
    /** The booked items in their order, followed by those that an agent has added by hand. */
    booked: (trip: ItineraryDetail, vouchers: VoucherStore): (LineItem | BookedCustomCosting)[] => [
      ...readEach(
        listed(refs(trip), costings(trip)).filter(({ status }) => bookedStatuses.includes(status)),
        (item) => withVoucher(item, vouchers),
      ),
      ...customCostingsOf(trip, vouchers, entity),
    ],
    /** The item with this reference, booked or not; empty when there is none. */
    one:
      (reference: string) =>
      (trip: ItineraryDetail, vouchers: VoucherStore): Partial<LineItem> => {
        // Goes straight to the costings, past the references and the status filter that `booked`
        // applies.
        const item = costings(trip)?.costingById?.[reference];
        return item ? withVoucher(item, vouchers) : {};
      },
  };
}

export const hotels = itemsOfKind({
  refs: (trip) => trip.allHotelCostingRefs,
  costings: (trip) => trip.hotelCostings,
  entity: 'HOTELS',
  voucherOf: ({ costingId }, vouchers) => vouchers.getHotelVoucherById(costingId),
  ticketOf: hotelTicket,
});

export const flights = itemsOfKind({
  refs: (trip) => trip.allFlightCostingRefs,
  costings: (trip) => trip.flightCostings,
  entity: 'FLIGHTS',
  bookedStatuses: ['SUCCESS', 'BLOCKED'],
  // Flights are matched by `dbFlightId` and not by `costingId`, with the reference as a second
  // key.
  voucherOf: ({ dbFlightId, configKey }, vouchers) => vouchers.getFlightVoucherById(dbFlightId, configKey),
  ticketOf: flightTicket,
});

export const transfers = itemsOfKind({
  refs: (trip) => trip.allTransferCostingRefs,
  costings: (trip) => trip.transferCostings,
  entity: 'TRANSFERS',
  voucherOf: ({ costingId, configKey }, vouchers) => vouchers.getTransferVoucherById(costingId, configKey),
  ticketOf: transferTicket,
});

/**
 * Without an `entity`, no custom costings are listed behind the trains.
 */
export const trains = itemsOfKind({
  refs: (trip) => trip.allTrainCostingRefs,
  costings: (trip) => trip.trainCostings,
  voucherOf: ({ costingId, configKey }, vouchers) => vouchers.getTrainVoucherById(costingId, configKey),
  ticketOf: trainTicket,
});

export const ferries = itemsOfKind({
  refs: (trip) => trip.allFerryCostingRefs,
  costings: (trip) => trip.ferryCostings,
  entity: 'FERRY',
  voucherOf: ({ costingId, configKey }, vouchers) => vouchers.getFerryVoucherById(costingId, configKey),
  ticketOf: ferryTicket,
});

export const rentalCars = itemsOfKind({
  refs: (trip) => trip.allRentalCostingRefs,
  costings: (trip) => trip.rentalCarCostings,
  entity: 'RENTALCAR',
  // `||` and not `??`, so that an empty `rcCostingId` gives way to `dbRef` too: '' and 'r1' look
  // up 'r1'.
  voucherOf: ({ rcCostingId, dbRef = '' }, vouchers) =>
    vouchers.getRentalCarVoucherById(rcCostingId || dbRef),
  ticketOf: rentalCarTicket,
});

/** Two places along the route, by their order. */
export interface Drive {
  fromCityOrder: number;
  toCityOrder: number;
}

/** The car that is driven there: of those picked up by then, the last. */
export function carFor<Car extends object>(cars: readonly Car[], drive: Drive) {
  const [last] = cars
    .map((car) => {
      const key = 'configKey' in car ? String(car.configKey) : '';
      // 'CAR#1_CAR#2' splits into CAR, 1, CAR, 2, of which the second and fourth are the stops:
      // from 1, to 2. A key of another shape leaves NaN, which fails both comparisons in the
      // filter, so that car is never chosen and never upsets the sort.
      const [, from = NaN, , to = NaN] = key.split(/[#_]/).map(Number);
      return { car, from, to };
    })
    .filter(({ from, to }) => from <= drive.fromCityOrder && to <= drive.toCityOrder)
    .sort((a, b) => b.from - a.from);
  // Undefined when no car qualifies, for instance for a drive that starts before the first pickup.
  return last?.car;
}

export function activitiesOf(
  trip: ItineraryDetail,
  vouchers: VoucherStore,
): (BookedActivity | BookedCustomCosting)[] {
  return [...bookedActivitiesOf(trip, vouchers), ...customCostingsOf(trip, vouchers, 'ACTIVITIES')];
}

/** The booked activity whose costed item has this reference, or this id of its own. */
export const activityOf =
  (id: string) =>
  (trip: ItineraryDetail, vouchers: VoucherStore): Partial<BookedActivity> => {
    const hasId = ({ costing }: BookedActivity) =>
      costing.configKey === id || costing.activityCostingId === id;
    // An empty id finds nothing, even if a costing had an empty reference. Only booked activities
    // are searched, whereas `one` also finds items that are not booked.
    return (id && bookedActivitiesOf(trip, vouchers).find(hasId)) || {};
  };

function bookedActivitiesOf(trip: ItineraryDetail, vouchers: VoucherStore): BookedActivity[] {
  const booked = listed(trip.allActivityCostingRefs, trip.activityCostings).filter(isBooked);
  return readEach(booked, (costing) => {
    // An activity that the catalogue lacks is still listed, with just its costing and voucher.
    const activity: Partial<Activity> = trip.activityById?.[costing.activityId] ?? {};
    const voucher = vouchers.getActivityVoucherById(costing.activityCostingId);
    const ticketDetail = toTicket(voucher, () => activityTicket(activity, costing, voucher));
    return { ...activity, costing, voucher, ticketDetail };
  });
}

export function visasOf(trip: ItineraryDetail, vouchers: VoucherStore): (CostedVisa | BookedCustomCosting)[] {
  // Custom visas are recognised by their subcategory and not by `entity`, and are listed whatever
  // their status.
  const isVisa = ({ subCategory }: CustomCosting) => subCategory === 'VISABOOKING';
  return [
    ...listed(trip.allVisaCostingRefs, trip.visaCostings),
    ...readEach(trip.customCostings?.filter(Boolean).filter(isVisa), (costing) =>
      withCustomVoucher(costing, vouchers),
    ),
  ];
}

/**
 * Passes are listed whatever their status and without a voucher.
 */
export function passesOf(trip: ItineraryDetail): CostedPass[] {
  return listed(trip.allPassCostingRefs, trip.passCostings);
}

export function insuranceOf(
  { itinerary, insuranceCosting }: ItineraryDetail,
  vouchers: VoucherStore,
): BookedInsurance | undefined {
  // There is no list of references here: the first costing is taken, whatever its status, and
  // others are ignored.
  const insurance = Object.values(insuranceCosting?.costingById ?? {})[0];
  if (!insurance) return undefined;
  const { passengerCount } = storeRegistry.passportDetailsStore;
  const voucher = vouchers.getInsuranceVoucherById(insurance.costingId);
  const countries = itinerary.countries.map(({ name }) => name);
  // Gives a ticket such as 'Gold for 2 persons', titled with the countries of the trip.
  const ticketDetail = toTicket(voucher, () => insuranceTicket(insurance.plan, countries, passengerCount));
  return { ...insurance, voucher, ticketDetail };
}

/** The tickets of some items, the earliest first. */
export function sortedTicketsOf(items: readonly { ticketDetail?: TicketDetail }[]): TicketDetail[] {
  // `dateInMs` wins even when it is 0. A ticket with neither time counts as 0 and so comes before
  // the dated ones.
  const timeOf = ({ dateInMs, dateToSort = 0 }: TicketDetail) => dateInMs ?? dateToSort;
  // The default of an empty list makes `flatMap` drop items without a ticket. It also yields a new
  // array, so sorting in place leaves the items' order alone.
  return items.flatMap(({ ticketDetail = [] }) => ticketDetail).sort((a, b) => timeOf(a) - timeOf(b));
}

const isBooked = ({ status }: CostedItem) => status === 'SUCCESS';

function listed<Item>(refs: readonly string[] = [], costings: Costings<Item> | undefined): Item[] {
  // References decide both order and membership: a costing that none of them names is not listed.
  // A reference without a costing, or with null for one, is skipped.
  return refs
    .map((reference) => costings?.costingById?.[reference])
    .filter((item): item is Item => typeof item === 'object' && item !== null);
}

function customCostingsOf(
  { customCostings = [] }: ItineraryDetail,
  vouchers: VoucherStore,
  entity: CustomCosting['entity'],
): BookedCustomCosting[] {
  // Without this, costings that have no entity themselves would match a kind that names none, such
  // as trains.
  if (!entity) return [];
  // `costing?.` passes over empty records, and a costing without an `entityCosting` has no status
  // to check and is left out.
  const ofKind = customCostings.filter(
    (costing) => costing?.entity === entity && costing.entityCosting && isBooked(costing.entityCosting),
  );
  return readEach(ofKind, (costing) => withCustomVoucher(costing, vouchers));
}

function withCustomVoucher(costing: CustomCosting, vouchers: VoucherStore): BookedCustomCosting {
  // Looked up by the costing's own `_id`. No `ticketDetail` is set, so these items add nothing to
  // the sorted tickets.
  return { ...costing, voucher: vouchers.getCoustomCostingVoucherById(costing._id) };
}

/**
 * Runs `describe` through `readEach` as a list of one, so that a description that throws gives an
 * empty list, and its first entry is undefined.
 */
function toTicket(
  { ticketUrl }: Partial<Vouchers.Voucher>,
  describe: () => TicketContent,
): TicketDetail | undefined {
  // An item that says too little of itself has no ticket to list, but its voucher can still be seen.
  return ticketUrl ? readEach([describe], (content) => ({ ...content(), ticketUrl }))[0] : undefined;
}
