/*
 * Checks the lists of alternatives against what happens when an entry is chosen. The central test
 * fetches a list, sends the request that picks each entry and compares the change in the
 * itinerary's total with the difference the list announced. The other tests cover the size of the
 * hotel list, the flight filters, the paging of trains and the cities on offer. They all share one
 * sandbox, which is reset before each test, and ask as the same person.
 */
import type { Activity } from '#/stores/records/Activity';
import type { Diff } from '#/stores/records/CostedItem';
import type { Flight } from '#/stores/records/Flight';
import type { CostedHotel, Room } from '#/stores/records/Hotel';
import type { CostedTrain } from '#/stores/records/Transfer';
import { createSandbox } from '#sandbox/createSandbox';
import { sandboxClient, totalOf } from '#tests/sandboxClient';

const sandbox = createSandbox();
const { ask, get, details, costedCopy } = sandboxClient(sandbox, sandbox.world.people.kabir);

beforeEach(() => sandbox.reset());

const itineraryId = 'kabir-saved-grand-tour';
/**
 * The body is spread last, so a test can name another itinerary by passing its own itineraryId, as
 * the sold-out check does.
 */
const post = <Data>(path: string, body: object) => get<Data>('POST', path, { itineraryId, ...body });

const hotels = async (body: object) =>
  (await post<{ hotelCostingVOList: CostedHotel[] }>('hotel/alternates', body)).hotelCostingVOList;

/**
 * Each entry holds its flight in a list of one. Unpacking it and putting the diff beside the
 * flight's own fields lets the tests read both from one object.
 */
const flights = async (flightFiltersRequest = {}) => {
  const { comboFlightCostings } = await post<{
    comboFlightCostings: { flightCostingsList: [Flight]; diff: Diff }[];
  }>('flight/alternateflights', { costingId: 'cost-flight_1', flightFiltersRequest });
  return comboFlightCostings.map(({ flightCostingsList: [flight], diff }) => ({ ...flight, diff }));
};

/**
 * Without a query the route reads all four paging flags as false, because it compares each with
 * 'true'.
 */
const trains = (query = '') =>
  get<{ alternates: CostedTrain[]; earlier: boolean; later: boolean }>(
    'GET',
    `train/alternates/${itineraryId}/train_11_2?${query}`,
  );

/**
 * A price difference as listed, followed by the request that chooses that entry. The test adds the
 * itineraryId to the body.
 */
type Choice = [diff: Diff | undefined, method: string, path: string, body: object];

/**
 * The keys become the names of the tests. Each function runs inside its test, after the reset, and
 * a new kind of alternative needs just an entry here.
 */
const choices: Record<string, () => Promise<Choice[]>> = {
  hotel: async () =>
    (await hotels({ configKey: 'hotel_10_1' })).map(({ diff, configKey, planningToolId, roomsInHotel }) => [
      diff,
      'POST',
      'itinerary/hotel/updatehotel',
      { configKey, planningToolId, roomIdentifierList: roomsInHotel.map(({ identifier }) => identifier) },
    ]),

  // The room now booked is named twice: as `identifier` when asking for the list and as
  // `currentIdentifier` when replacing it. Both have to be the same room for the differences to
  // match.
  room: async () => {
    const currentIdentifier = 'maison-rivoli-classic-breakfast';
    const { roomCostingVOList } = await post<{ roomCostingVOList: Room[] }>('hotel/alternaterooms', {
      hotelCostingKey: 'hotel_10_1',
      planningToolId: 1001,
      identifier: currentIdentifier,
      hotelGuestRoomConfiguration: { adultCount: 2 },
    });
    return roomCostingVOList.map(({ diff, identifier }) => [
      diff,
      'POST',
      'itinerary/hotel/updateroom',
      { configKey: 'hotel_10_1', hotelPlanningToolId: 1001, currentIdentifier, newIdentifier: identifier },
    ]);
  },

  // The difference sits on the selected tour grade, which may be absent. An activity without one
  // yields undefined and fails the comparison with the real change.
  activity: async () =>
    (await post<Activity[]>('activity/alternates', { dayNum: 2, currentActivityId: '10001' })).map(
      (activity) => [
        activity.selectedTourGrade?.diff,
        'POST',
        'itinerary/activity/replace',
        { slotIdentifier: '10_1_2_slot1', newActivityId: activity.planningToolId },
      ],
    ),

  flight: async () =>
    (await flights()).map(({ diff, identifier }) => [
      diff,
      'POST',
      'flight/updateflight',
      { configKey: 'flight_1', selectedFlightIdentifier: identifier },
    ]),

  train: async () =>
    (await trains()).alternates.map(({ diff, trainId, configKey }) => [
      diff,
      'PUT',
      `train/${itineraryId}/${configKey}`,
      { configKey, identifier: trainId },
    ]),
};

it.each(Object.entries(choices))('changes the price by what the list said, for every %s', async (_, list) => {
  // Read once, before any change. It stays a valid base for the whole loop because of the reset in
  // each round.
  const before = totalOf(await details(itineraryId));
  const changes: number[] = [];
  for (const [diff, method, path, body] of await list()) {
    // Undoes the previous choice. Otherwise the changes would add up, while the list states each
    // difference from the original itinerary.
    sandbox.reset();
    const change = totalOf(await get(method, path, { itineraryId, ...body })) - before;
    // diffCost carries no sign, and the type tells the direction: a cost of 500 with PRICEDECREASE
    // has to lower the total by 500, so -500 is expected.
    expect(change).toBe(diff?.diffChangeType === 'PRICEDECREASE' ? -diff.diffCost : diff?.diffCost);
    changes.push(change);
  }
  // Asks for at least one cheaper and one dearer entry. An empty list fails too, as Math.min() of
  // nothing is Infinity.
  expect(Math.min(...changes)).toBeLessThan(0);
  expect(Math.max(...changes)).toBeGreaterThan(0);
});

it('has 300 different hotels in Bangkok, and does not offer the one that is sold out', async () => {
  const all = await hotels({ configKey: 'hotel_30_5' });
  // Counting distinct ids keeps repeated hotels from making up the number.
  expect(new Set(all.map(({ planningToolId }) => planningToolId)).size).toBe(300);
  expect(new Set(all.map(({ identifier }) => identifier)).size).toBe(300);
  expect(
    await hotels({ itineraryId: await costedCopy('towers-and-temples'), configKey: 'hotel_30_2' }),
  ).toHaveLength(299);
});

it.each([
  [{ includeNonStop: false, includeOneStop: true }, ['GC-505', 'GC-541']],
  [{ airlineCodesToBeIncluded: ['SF'] }, ['SF-230', 'SF-266']],
  [{ onwardDepartureTimes: [{ flightStartTime: '1080', flightEndTime: '1440' }] }, ['SF-266', 'GC-541']],
  [{ returnDepartureTimes: [{ flightStartTime: '360', flightEndTime: '719' }] }, ['MN-145', 'GC-541']],
])('narrows flights by %j', async (filters, lines) => {
  // The expected order counts as well, not just which flights remain.
  expect((await flights(filters)).map(({ identifier }) => identifier)).toEqual(lines);
});

it('pages through the trains of the day and back', async () => {
  const first = await trains('earlier=false&later=false&earlieravailable=true&lateravailable=true');
  expect(await trains('later=true&earlieravailable=true&lateravailable=true')).toMatchObject({
    alternates: [{ departureTime: '19:34' }, { departureTime: '22:19' }],
    earlier: true,
    later: false,
  });
  // Sends back the flags that the second page returned, earlier true and later false, and must
  // arrive at the first page again, flags included.
  expect(await trains('earlier=true&earlieravailable=true&lateravailable=false')).toEqual(first);
});

it('offers only cities that the route can take', async () => {
  const options: { cityId: number; canAdd: boolean }[] = await ask('POST', 'city/options/add', {
    citiesInItinerary: [10],
    previousCityId: 10,
    nextCityId: 0,
    region: 'eur',
  });
  // The city already in the itinerary goes in front, followed by the ones that can be added. The
  // same six are then sent as a real edit, with 2 nights each.
  const cities = [10, ...options.filter(({ canAdd }) => canAdd).map(({ cityId }) => cityId)];
  expect(cities).toEqual([10, 11, 12, 20, 30, 31]);
  await post(`itinerary/${itineraryId}/edit`, { cities, nights: cities.map(() => 2) });
});
