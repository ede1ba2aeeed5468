/*
 * Puts made-up trips and vouchers into the root store and reads them back through the registered
 * itineraries store, so that the booked items are tested together with the stores that supply
 * them. Small builders create the costed items, with ids that follow from the reference, and each
 * case overrides only what it is about. The cases cover order and filtering, the matching of
 * vouchers, the sorting of tickets, lookups by date and by stop, and records that cannot be read.
 */
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import type { CostedItem } from '#/stores/records/CostedItem';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { VoucherDocument } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { standInStores } from '#tests/standInStores';

/**
 * Friday, 5 January 2024, midnight UTC; months count from zero. Check-in times below are offsets
 * from it.
 */
const DAY = Date.UTC(2024, 0, 5);
const HOUR = 60 * 60 * 1000;

beforeAll(() => {
  // Fixes the passenger count at 2, which shows up in the text of the insurance ticket.
  standInStores({ ...rootStore, passportDetailsStore: { passengerCount: 2 } });
});

/** A booked item on 5 January 2024 whose ids all follow from its reference. */
const item = (configKey: string, about: object = {}): CostedItem => ({
  configKey,
  costingId: `cost-${configKey}`,
  status: 'SUCCESS',
  text: configKey,
  title: configKey,
  dateMillis: DAY,
  day: 5,
  mon: 'Jan',
  dayOfWeek: 'Fri',
  year: 2024,
  ...about,
});

/**
 * Keyed by `configKey`, which therefore doubles as the reference in the `all...Refs` lists.
 */
const costings = (...items: CostedItem[]) => ({
  costingById: Object.fromEntries(items.map((one) => [one.configKey, one])),
});

/**
 * Replaces the selected trip and its vouchers in the shared root store, so nothing is left over
 * from an earlier call. The two country names become the title of the insurance ticket.
 */
const select = (trip: object, vouchers: object = {}) => {
  const itinerary = { itineraryId: 'trip', countries: [{ name: 'France' }, { name: 'Italy' }] };
  rootStore.itineraries.selectedItinerary = { itinerary, ...trip } as unknown as ItineraryDetail;
  rootStore.voucherStore.selectedVoucher = vouchers as VoucherDocument;
  return storeRegistry.itineraries;
};

/**
 * `allTrips` holds the keys of `trips` in the order they are written, here outward before return.
 */
const flight = (trips: object) =>
  item('flight', { dbFlightId: 'db-1', airlineCode: 'AI', allTrips: Object.keys(trips), trips });

const onDay = (mon: string, day: number, dayOfWeek: string, year = 2024) => ({ mon, day, dayOfWeek, year });

it('lists what is booked, in the order of the references and with what was added by hand behind it', () => {
  // 'gone' has no costing and 'full' has failed, so both drop out. The costings are stored with
  // 'inn' first to show that the references decide the order. Of the custom ones, 'boat' is not
  // booked and 'cruise' has no entity, which leaves 'tent'.
  const { hotels, flights, trains } = select({
    allHotelCostingRefs: ['ritz', 'gone', 'full', 'inn'],
    hotelCostings: costings(item('inn'), item('ritz'), item('full', { status: 'ERROR' })),
    allFlightCostingRefs: ['held'],
    flightCostings: costings(item('held', { status: 'BLOCKED', allTrips: [], trips: {} })),
    allTrainCostingRefs: [],
    customCostings: [
      { _id: 'tent', entity: 'HOTELS', entityCosting: item('tent') },
      { _id: 'boat', entity: 'HOTELS', entityCosting: item('boat', { status: 'NOT_COSTED' }) },
      { _id: 'cruise', entityCosting: item('cruise') },
    ],
  });

  expect(hotels.map((hotel) => ('_id' in hotel ? hotel._id : hotel.configKey))).toEqual([
    'ritz',
    'inn',
    'tent',
  ]);
  // A blocked flight counts as booked, unlike a hotel that is not 'SUCCESS'.
  expect(flights).toHaveLength(1);
  expect(trains).toEqual([]);
});

it('finds the voucher of an item by either of its ids, and none for an item without an id', () => {
  // 'ritz' is matched by `hotelCostingId` and 'inn' by `identifier`. The voucher 'Nobody' has
  // neither id and must not be taken for the tent, whose id is undefined as well.
  const { hotels } = select(
    {
      allHotelCostingRefs: ['ritz', 'inn', 'tent'],
      hotelCostings: costings(
        item('ritz'),
        item('inn', { costingId: 'inn' }),
        item('tent', { costingId: undefined }),
      ),
    },
    {
      hotelVouchers: [
        { title: 'Nobody' },
        { hotelCostingId: 'cost-ritz', title: 'Ritz' },
        { identifier: 'inn', title: 'Inn' },
      ],
    },
  );

  expect(hotels.map(({ voucher }) => voucher.title)).toEqual(['Ritz', 'Inn', undefined]);
});

it('sorts the tickets of all items by their time', () => {
  const ticketUrl = 'https://example.com/ticket.pdf';
  // Each kind finds its voucher by another id: the flight by `dbFlightId`, the activity by
  // `activityCostingId`, and the car by `dbRef` because its `rcCostingId` is empty. The activity
  // 'unticketed' has a voucher without a `ticketUrl` and so adds no ticket.
  const { tickets } = select(
    {
      allHotelCostingRefs: ['hotel'],
      hotelCostings: costings(item('hotel', { name: 'Ritz', checkInTs: DAY + 14 * HOUR })),
      allActivityCostingRefs: ['activity', 'unticketed'],
      activityCostings: costings(
        item('activity', { activityId: '7', activityCostingId: 'a1' }),
        item('unticketed', { activityId: '7', activityCostingId: 'a2' }),
      ),
      activityById: { 7: { title: 'Louvre' } },
      allFlightCostingRefs: ['flight'],
      flightCostings: costings(flight({ out: onDay('Jan', 4, 'Thu'), back: onDay('Jan', 12, 'Fri') })),
      allTrainCostingRefs: ['train'],
      trainCostings: costings(item('train')),
      allRentalCostingRefs: ['car'],
      rentalCarCostings: costings(
        item('car', { rcCostingId: '', dbRef: 'r1', pickup: 'Rome', drop: 'Pisa', pDateMillis: DAY }),
      ),
      insuranceCosting: costings(item('insurance', { plan: 'Gold', required: true })),
    },
    {
      hotelVouchers: [{ hotelCostingId: 'cost-hotel', ticketUrl }],
      activityVouchers: [{ activityCostingId: 'a1', pickupTime: 0, ticketUrl }, { activityCostingId: 'a2' }],
      flightVouchers: [{ flightCostingId: 'db-1', ticketUrl }],
      trainVouchers: [
        { identifier: 'cost-train', from: 'Rome', to: 'Florence', pickupTime: DAY + HOUR, ticketUrl },
      ],
      rentalCarVouchers: [{ rcCostingId: 'r1', pickupTime: 1, ticketUrl }],
      insuranceVoucher: { costingId: 'cost-insurance', ticketUrl },
    },
  );

  // Shows the first of time, date text and insurance text that a ticket has. Insurance has no time
  // and sorts first, and the car follows with its pickup time of 1. The flight has only a text,
  // yet it stands before the activity of 5 January because it leaves on the 4th. A pickup time of
  // 0 counts as none, so the activity falls back to its own day.
  expect(
    tickets.map(({ title, dateInMs, dateString, insurance }) => [title, dateInMs ?? dateString ?? insurance]),
  ).toEqual([
    ['France, Italy', 'Gold for 2 persons'],
    ['Rome to Pisa', 1],
    ['flight', 'Jan 4, Thu/ Jan 12, Fri'],
    ['Louvre', DAY],
    ['Rome to Florence', DAY + HOUR],
    ['Ritz', DAY + 14 * HOUR],
  ]);
});

// Dates are written day, month, year. The first hotel starts on the 5th and the second on the 8th,
// both at 14:00, and the check-in day already belongs to the new hotel. Before the first check-in
// there is none; long after the last, the last one still holds.
it.each([
  ['04012024', undefined],
  ['05012024', 'ritz'],
  ['07012024', 'ritz'],
  ['08012024', 'savoy'],
  ['01022024', 'savoy'],
])('on %s the hotel is %s', (date, configKey) => {
  const hotelCostings = costings(
    item('ritz', { checkInTs: DAY + 14 * HOUR }),
    item('savoy', { checkInTs: DAY + (3 * 24 + 14) * HOUR }),
  );
  expect(select({ hotelCostings }, {}).getHotelByDate(date).configKey).toBe(configKey);
});

it('loses only the records that cannot be read', () => {
  // The two functions are taken off the store and called on their own, so they must work without
  // `this`. The null entries stand among costings, custom costings and vouchers alike.
  const { hotels, flights, getCustomCostingsById, getHotelByDate } = select(
    {
      allHotelCostingRefs: ['gone', 'ritz'],
      hotelCostings: { costingById: { gone: null, ritz: item('ritz', { checkInTs: DAY + 14 * HOUR }) } },
      allFlightCostingRefs: ['flight'],
      // Without its trips the flight has no days, and so no ticket to list.
      flightCostings: costings(item('flight', { dbFlightId: 'db-1' })),
      customCostings: [null, { _id: 'tent' }],
    },
    {
      hotelVouchers: [null, { identifier: 'cost-ritz', title: 'Ritz' }],
      flightVouchers: [{ flightCostingId: 'db-1', title: 'There and back', ticketUrl: 'ticket.pdf' }],
    },
  );

  expect(hotels.map(({ voucher }) => voucher.title)).toEqual(['Ritz']);
  // The flight keeps its voucher although its ticket could not be described.
  expect(flights.map(({ voucher }) => voucher.title)).toEqual(['There and back']);
  expect(getCustomCostingsById('tent')).toEqual({ _id: 'tent' });
  expect(getHotelByDate('05012024').configKey).toBe('ritz');
});

// The first car covers stops 1 to 2 and the second 3 to 4. From 2 to 3 no later car has been
// picked up, so the first is still in use; from 3 to 4 both qualify and the later one wins. Before
// stop 1 there is no car.
it.each([
  [1, 2, 'CAR#1_CAR#2'],
  [2, 3, 'CAR#1_CAR#2'],
  [3, 4, 'CAR#3_CAR#4'],
  [0, 1, undefined],
])('from stop %s to stop %s the car is %s', (fromCityOrder, toCityOrder, configKey) => {
  const keys = ['CAR#1_CAR#2', 'CAR#3_CAR#4'];
  const trip = { allRentalCostingRefs: keys, rentalCarCostings: costings(...keys.map((key) => item(key))) };
  expect(select(trip, {}).getRentalCarByCityOrder({ fromCityOrder, toCityOrder })).toEqual(
    configKey ? expect.objectContaining({ configKey }) : {},
  );
});
