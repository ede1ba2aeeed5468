/*
 * Tests the routes that change a saved itinerary, through a client that acts as one person in one
 * sandbox. A table of accepted changes checks the answer, the direction of the price and what was
 * saved; a table of refused ones checks that nothing moved. Two longer tests follow a change of
 * route and a series of changes to a resort's rooms. The sandbox is reset before each test, so no
 * case builds on the changes of another.
 */
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { createSandbox } from '#sandbox/createSandbox';
import { sandboxClient, totalOf } from '#tests/sandboxClient';

/**
 * The client below is bound to this one instance, which is why the tests reset it instead of
 * creating a new one.
 */
const sandbox = createSandbox();
const { ask, get, details, costedCopy } = sandboxClient(sandbox, sandbox.world.people.kabir);

beforeEach(() => sandbox.reset());

const EUROPE = 'kabir-saved-europe';
/**
 * `body` is spread last, so a test can aim at another itinerary by passing its own `itineraryId`,
 * as the resort test does. A refused request makes this promise reject.
 */
const change = (path: string, body: object, method = 'POST') =>
  get(method, path, { itineraryId: EUROPE, ...body });
/**
 * Wraps the expected fields in the nesting of a costing table, so that `toMatchObject` compares
 * one entry and ignores the rest. For example, `item('flightCostings', 'flight_1', f)` gives `{
 * flightCostings: { costingById: { flight_1: f } } }`.
 */
const item = (table: keyof ItineraryDetail, reference: string, fields: object) => ({
  [table]: { costingById: { [reference]: fields } },
});
const slot = (key: string, fields: object) => ({ iterSlotByKey: { [key]: fields } });

// A row holds the method, the path, the body, the part of the answer that must match, and the
// direction in which the total must move. The explicit tuple type lets bodies of different shapes
// share a table and limits the last column to its two words.
it.each<[string, string, object, object, 'more' | 'less']>([
  [
    'POST',
    'itinerary/hotel/updatehotel',
    { configKey: 'hotel_10_1', planningToolId: 1003, roomIdentifierList: ['hotel-des-lilas-view-saver'] },
    item('hotelCostings', 'hotel_10_1', {
      name: 'Hotel des Lilas',
      roomsInHotel: [{ roomTypeCode: 'view' }],
    }),
    'less',
  ],
  [
    'POST',
    'itinerary/hotel/updateroom',
    {
      configKey: 'hotel_10_1',
      hotelPlanningToolId: 1001,
      currentIdentifier: 'maison-rivoli-view-breakfast',
      newIdentifier: 'maison-rivoli-suite-breakfast',
    },
    item('hotelCostings', 'hotel_10_1', { roomsInHotel: [{ name: 'Family Suite' }] }),
    'more',
  ],
  [
    'POST',
    'itinerary/activity/add',
    { slotIdentifier: '10_1_3_slot2', newActivityId: 10003 },
    slot('10_1_3_slot2', { type: 'ACTIVITY', activitySlotDetail: { activityId: '10003' } }),
    'more',
  ],
  [
    'POST',
    'itinerary/activity/add',
    { slotIdentifier: '11_2_4_slot1', newActivityId: 11002 },
    slot('11_2_4_slot1', { type: 'ACTIVITY_WITH_TRANSFER' }),
    'more',
  ],
  [
    'POST',
    'itinerary/activity/replace',
    { slotIdentifier: '10_1_1_slot2', newActivityId: 10202 },
    slot('10_1_1_slot2', { activitySlotDetail: { activityId: '10202' } }),
    'more',
  ],
  [
    'POST',
    'itinerary/activity/remove',
    { slotIdentifier: '10_1_2_slot1' },
    slot('10_1_2_slot1', { type: 'LEISURE' }),
    'less',
  ],
  [
    'POST',
    'flight/updateflight',
    { configKey: 'flight_1', selectedFlightIdentifier: 'AW-718' },
    item('flightCostings', 'flight_1', { airlineCode: 'AW' }),
    'more',
  ],
  [
    'PUT',
    `train/${EUROPE}/train_11_2`,
    { configKey: 'train_11_2', identifier: 'train-10-11-2' },
    item('trainCostings', 'train_11_2', { departureTime: '06:04' }),
    'less',
  ],
  [
    'POST',
    'itinerary/changetransfer',
    { configKey: 'pickup_10_1' },
    {
      transferCostings: { costingById: { pickup_10_1: { type: 'SHARED' }, drop_12_3: { type: 'PRIVATE' } } },
    },
    'less',
  ],
  [
    'POST',
    'itinerary/transfer/modify',
    { prevCityKey: '10_1', nextCityKey: '11_2', newModes: ['CAR'] },
    { allTrainCostingRefs: [], ...item('transferCostings', 'car_11_2', { type: 'PRIVATE' }) },
    'more',
  ],
  [
    'POST',
    'itinerary/visa/modify',
    { visaKey: 'visa_5', include: false },
    { allVisaCostingRefs: ['visa_5'], ...item('visaCostings', 'visa_5', { required: false }) },
    'less',
  ],
  [
    'PUT',
    `insurance/${EUROPE}/insurance_1`,
    { planId: 'silver' },
    item('insuranceCosting', 'insurance_1', { required: true, plan: 'Silver travel insurance' }),
    'less',
  ],
  [
    'DELETE',
    `insurance/${EUROPE}/insurance_1`,
    {},
    item('insuranceCosting', 'insurance_1', { required: false }),
    'less',
  ],
])('%s %s changes the itinerary and its price for good', async (method, path, body, shown, price) => {
  // The total has to be read before the request, because the change alters the saved itinerary
  // itself.
  const before = totalOf(await details(EUROPE));
  const changed = await change(path, body, method);

  expect(changed).toMatchObject(shown);
  // Only the direction is compared, not the amount. An unchanged total has the sign 0 and fails
  // for both words.
  expect(Math.sign(totalOf(changed) - before)).toBe(price === 'more' ? 1 : -1);
  // A second read proves that the change was stored and not merely worked out for the reply.
  expect(await details(EUROPE)).toEqual(changed);
});

// Requests that must be refused, among them a room called `attic`, a transfer from the first stop
// straight to the third, and a stay of 0 nights.
it.each([
  ['itinerary/hotel/updatehotel', { configKey: 'hotel_10_1', planningToolId: 1201 }],
  [
    'itinerary/hotel/updatehotel',
    { configKey: 'hotel_10_1', planningToolId: 1003, roomIdentifierList: ['attic'] },
  ],
  ['itinerary/activity/replace', { slotIdentifier: '10_1_2_slot1', newActivityId: 10002 }],
  ['itinerary/activity/replace', { slotIdentifier: '10_1_2_slot1', newActivityId: 20001 }],
  ['itinerary/transfer/modify', { prevCityKey: '10_1', nextCityKey: '12_3', newModes: ['CAR'] }],
  [`itinerary/${EUROPE}/edit`, { cities: [10, 11], nights: [2, 0] }],
])('leaves nothing behind when %s is refused for %j', async (path, body) => {
  const before = await details(EUROPE);
  // `ask` is used here because it hands back the refusal's message, where `change` would reject.
  expect((await ask('POST', path, { itineraryId: EUROPE, ...body })).message).toEqual(expect.any(String));
  // Comparing the whole itinerary also catches a change that was begun before the refusal.
  expect(await details(EUROPE)).toEqual(before);
});

it('keeps hotels and the visa through a change of the route, and finds ways between new neighbours', async () => {
  const changed = await change(`itinerary/${EUROPE}/edit`, { cities: [12, 10, 20], nights: [1, 5, 2] });

  // A city key joins the city's id to its position in the route, so cities 12, 10 and 20 become
  // `12_1`, `10_2` and `20_3`. The nights add up as 1 + 5 + 2 = 8.
  expect(changed.itinerary).toMatchObject({ allCityKeys: ['12_1', '10_2', '20_3'], nights: 8 });
  // City 10 moves from first to second place, so its hotel must be found under `hotel_10_2`
  // instead of `hotel_10_1`, now with the 5 nights of the new route.
  expect(changed).toMatchObject({
    ...item('hotelCostings', 'hotel_10_2', { name: 'Maison Rivoli', numberOfNights: 5 }),
    visaCostings: { costingById: { visa_6: { required: true }, visa_2: { required: false } } },
    allTrainCostingRefs: ['train_10_2'],
    allFlightCostingRefs: ['flight_1', 'flight_20_3'],
    allRentalCostingRefs: [],
    allPassCostingRefs: [],
    customCostings: [{ _id: 'photo-walk' }, { _id: 'visa-appointment' }],
  });
});

it('changes meals and transfers of a resort room by room, for nine nights at most', async () => {
  const room = { adultCount: 2, childAges: [] };
  const itineraryId = await costedCopy('island-days', 45, { hotelGuestRoomConfigurations: [room, room] });
  const seaplane = [['SEAPLANE'], ['SEAPLANE']];
  // `roomIndex` counts from zero, so this gives the seaplane to the second room only.
  await change('hotel/addOns', {
    itineraryId,
    hotelCostingKey: 'hotel_49_1',
    roomIndex: 1,
    selectedAddOns: [{ transferOptions: seaplane }],
  });
  const changeSecondRoom = (from: string, to: string) =>
    change('itinerary/hotel/updateroom', {
      itineraryId,
      configKey: 'hotel_49_1',
      hotelPlanningToolId: 4901,
      currentIdentifier: `coral-veli-${from}-breakfast@1`,
      newIdentifier: `coral-veli-${to}-breakfast@1`,
      selectedMealCode: 'AI',
    });
  // After the first change both rooms are alike, and the second change must still find the right one.
  await changeSecondRoom('beach', 'water');
  const changed = await changeSecondRoom('water', 'pool');

  // The first room must keep its type, meal and speedboat, and the second must still have its
  // seaplane after two changes of room.
  expect(changed.hotelCostings?.costingById.hotel_49_1?.roomsInHotel).toMatchObject([
    { roomTypeCode: 'water', mealCode: 'HB', transferOptions: [['SPEEDBOAT'], ['SPEEDBOAT']] },
    { roomTypeCode: 'pool', mealCode: 'AI', transferOptions: seaplane },
  ]);
  // Ten nights is one more than the limit, so this checks the boundary from above.
  await expect(
    change(`itinerary/${itineraryId}/edit`, { itineraryId, cities: [49], nights: [10] }),
  ).rejects.toThrow('9 nights');
});
