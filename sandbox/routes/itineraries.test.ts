/*
 * Follows an itinerary through the sandbox's own API, from opening a package to copying it,
 * costing it, asking for the live price and applying a coupon. One sandbox serves all tests and is
 * reset before each, so a test has to make the copies it needs. Days are counted from the world's
 * clock, which keeps the expected dates independent of the day on which the tests run.
 */
import type { CampaignPackage, ItineraryAlerts, ItineraryDetail } from '#/stores/records/Itinerary';
import { createSandbox } from '#sandbox/createSandbox';
import { DAY_MS, toDmy } from '#sandbox/world/dates';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';
import { packages, toCard } from '#sandbox/world/packages/packages';
import { sandboxClient, totalOf } from '#tests/sandboxClient';

const sandbox = createSandbox();
/**
 * Taken once and used through every reset, so the tests need a reset to renew this same object.
 */
const { world } = sandbox;
const { ask, get, details, cost, copy, costedCopy } = sandboxClient(sandbox, world.people.kabir);

beforeEach(() => sandbox.reset());

const open = (slug: string) => get<CampaignPackage>('POST', 'packages', { key: slug });
const livePrice = (itineraryId: string) => get('POST', 'booking/liveprice', { itineraryId });
/**
 * Gives undefined if the itinerary has no hotel costings or none under the reference, so a missing
 * hotel fails the comparison instead of throwing.
 */
const hotelOf = ({ hotelCostings }: ItineraryDetail, reference: string) =>
  hotelCostings?.costingById[reference];

it.each(packages)('opens $slug at the price on its card, with a schedule that adds up', async (one) => {
  const { campaignItinerary } = await open(one.slug);
  const price = toCard(one, world.clock).itineraryCost;
  const amounts = campaignItinerary.paymentSchedule?.paymentOptions.map(({ amount }) => amount);

  expect(campaignItinerary.itinerary).toMatchObject({ itineraryId: '', totalCost: price });
  expect(amounts?.reduce((sum, amount) => sum + amount)).toBe(price);
  // A trip has one day more than it has nights: 6 nights make 7 days.
  expect(Object.keys(campaignItinerary.iterDayByKey)).toHaveLength(campaignItinerary.itinerary.nights + 1);
});

it('costs a copy for the day, airport and guests asked for, and leaves the package alone', async () => {
  // Held against a second opening at the end, to show that costing a copy changes nothing in the
  // package it came from.
  const before = await open('paris-for-two');
  const id = await copy('paris-for-two');
  expect((await details(id)).itinerary).toMatchObject({ costed: false, staleCost: true });

  const rooms = [
    { adultCount: 2, childAges: [5] },
    { adultCount: 1, childAges: [] },
  ];
  const said = await cost(id, 60, { departureAirport: 'DEL', hotelGuestRoomConfigurations: rooms });
  const costed = await details(id);

  // The costing is polled until it ends, so these are all its answers in order, not just the last.
  expect(said).toEqual(['RUNNING', 'RUNNING', 'COMPLETE']);
  expect(costed.itinerary).toMatchObject({ itineraryId: id, costed: true, staleCost: false });
  expect(costed.flightCostings?.costingById.flight_1?.allTrips).toEqual(['DEL_CDG', 'CDG_DEL']);
  expect(hotelOf(costed, 'hotel_10_1')).toMatchObject({
    checkInDate: toDmy(world.clock.day(60)),
    roomsInHotel: rooms.map((roomConfiguration) => ({ roomConfiguration })),
  });
  expect(await open('paris-for-two')).toEqual(before);

  // With `$$$` as the airport the trip is costed without flights. The costing after it names no
  // airport, and the flight is back, so the choice doesn't stick.
  await cost(id, 60, { departureAirport: '$$$' });
  expect((await details(id)).allFlightCostingRefs).toEqual([]);
  await cost(id);
  expect((await details(id)).allFlightCostingRefs).toEqual(['flight_1']);
});

it('lets a price go stale after a day, until it is costed again', async () => {
  const id = await costedCopy('paris-for-two');
  // One millisecond past a full day. The price stays marked as costed and only turns stale.
  world.clock.set(world.clock.now() + DAY_MS + 1);
  expect((await details(id)).itinerary).toMatchObject({ costed: true, staleCost: true });
  await cost(id);
  expect((await details(id)).itinerary.staleCost).toBe(false);
});

it('takes nothing over from a costing that fails', async () => {
  const id = await copy('first-snow-in-lucerne');
  const before = await details(id);
  expect((await cost(id, 90)).at(-1)).toBe('ERROR');
  expect(await details(id)).toEqual(before);
  // The same request succeeds the second time, so the failure comes once and a retry is enough.
  expect((await cost(id, 90)).at(-1)).toBe('COMPLETE');
});

it('finds items sold out in a costing', async () => {
  const costed = await details(await costedCopy('towers-and-temples'));
  expect(hotelOf(costed, 'hotel_30_2')?.status).toBe('SOLD_OUT');
  expect(costed.activityCostings?.costingById.activity_2_20001?.status).toBe('SOLD_OUT');
});

it('tells the changes of a live price once, and keeps them through a coupon', async () => {
  const id = await costedCopy('krabi-by-boat');
  const costed = totalOf(await details(id));
  // The first reply is thrown away on purpose. If the changes were added on each call, the second
  // would be 4400 above the costed price instead of 2200.
  await livePrice(id);
  const live = await livePrice(id);

  // The flight rises by 3400 and the hotel falls by 1200, which leaves 2200.
  expect(totalOf(live)).toBe(costed + 2200);
  expect(live.flightCostings?.costingById.flight_1?.diff).toEqual({
    diffChangeType: 'PRICEINCREASE',
    diffCost: 3400,
  });
  expect(hotelOf(live, 'hotel_31_1')?.diff).toEqual({ diffChangeType: 'PRICEDECREASE', diffCost: 1200 });
  // The coupon takes 5000 off the live price, so the total ends 2800 below the costed one. The
  // reported difference stays at 2200, because the coupon isn't counted as a change of price.
  expect(await get('POST', `coupon/apply/HOLIDAY5000?itineraryId=${id}`)).toMatchObject({
    totalDiff: { totalDiff: 2200, changeType: 'INCREASED' },
    paymentSchedule: { itineraryTotalCost: costed + 2200 - 5000 },
  });
});

it('has a hotel sold out at the live price, until another is taken', async () => {
  const itineraryId = await costedCopy('week-in-rome');
  expect(hotelOf(await livePrice(itineraryId), 'hotel_12_1')?.status).toBe('SOLD_OUT');
  // Puts another hotel in the same slot, which is why the reference `hotel_12_1` still finds it
  // below.
  await get('POST', 'itinerary/hotel/updatehotel', {
    itineraryId,
    configKey: 'hotel_12_1',
    planningToolId: 1201,
  });
  expect(hotelOf(await livePrice(itineraryId), 'hotel_12_1')?.status).toBe('SUCCESS');
});

it('sells a deal on its own days only, the second of them sold out, and not once it has expired', async () => {
  const id = await copy('weekend-at-cavelossim-bay');
  // Turns the deal's dates into distances from the clock's today, the form in which `cost` takes a
  // day.
  const days = (await details(id)).itinerary.dealInfo?.availableDates.map(
    (day) => (Date.parse(day) - world.clock.day()) / DAY_MS,
  );
  // Costs the same copy again for each day, so every status belongs to the costing just made.
  const statusOn = async (day?: number) => {
    await cost(id, day, { departureAirport: '$$$' });
    return hotelOf(await livePrice(id), 'hotel_40_1')?.status;
  };

  expect(await statusOn(days?.[1])).toBe('SOLD_OUT');
  expect(await statusOn(days?.[0])).toBe('SUCCESS');
  // Day 4 isn't one of the deal's days, so the promise is refused and no status comes back.
  await expect(statusOn(4)).rejects.toThrow('not for this day');
  await expect(costedCopy('monsoon-in-anjuna', 3)).rejects.toThrow('expired');
});

it('costs a trip to Dubai by itself, with the chosen attractions', async () => {
  // This one request both creates the itinerary and starts its costing, so the test only polls and
  // never calls `cost`.
  const { itineraryId } = await get<{ itineraryId: string }>('POST', 'itinerary/dubai', {
    creationData: { attractionIds: [20002, 20004], minDays: 3, maxDays: 5 },
    costingData: {
      costingConfig: {
        departureDate: toDmy(world.clock.day(20)),
        hotelGuestRoomConfigurations: [{ adultCount: 1 }],
      },
    },
  });
  const poll = () => get<string>('GET', `itinerary/${itineraryId}/checkCostingStatus`);
  // The awaits in the array run one after another, so the three polls are made in order.
  expect([await poll(), await poll(), await poll()]).toEqual(['RUNNING', 'RUNNING', 'COMPLETE']);
  // Keys that look like whole numbers are listed in ascending order, whatever order they were
  // added in.
  expect(Object.keys((await details(itineraryId)).activityById ?? {})).toEqual(['20002', '20004']);
});

it('has alerts of every group for the trip that has everything', async () => {
  const { alertMessages } = await get<{ alertMessages: ItineraryAlerts }>('GET', 'alerts/kabir-saved-europe');
  // The comparison covers the order of the groups as well as their names.
  expect(Object.keys(alertMessages)).toEqual([
    'ITINERARY',
    'FLIGHT',
    'HOTEL',
    'ACTIVITY',
    'TRAIN',
    'RENTAL_CAR',
  ]);
});

it.each([
  ['GET', 'itinerary/meera-saved-paris/details'],
  ['GET', 'itinerary/meera-saved-paris/owners'],
  ['GET', 'alerts/meera-saved-paris'],
  ['POST', 'booking/liveprice'],
  ['DELETE', 'insurance/meera-saved-paris/insurance_1'],
])('answers %s %s only to the owner', async (method, path) => {
  // The live price has no ID in its address and reads it from here. The other requests are sent
  // the same body, so that one test fits them all.
  const body = { itineraryId: 'meera-saved-paris' };
  // The owner asks first, which proves that the request itself works. The error on the next line
  // must then come from who is asking.
  expect((await sandboxClient(sandbox, world.people.meera).ask(method, path, body)).status).toBe('SUCCESS');
  expect((await ask(method, path, body)).status).toBe('ERROR');
});

it('keeps what a guest has begun through the sign-in', async () => {
  const guest = sandboxClient(sandbox, world.people.addGuest());
  const itineraryId = await guest.costedCopy('paris-for-two');
  const phone = { countryPhoneCode: '+91', mobileNumber: world.people.kabir.mobileNumber };
  const sent = await guest.get<object>('POST', 'user/otplogin', phone);
  await guest.ask('POST', 'user/verifyotplogin', { ...sent, otp: ONE_TIME_PASSWORD });

  // The default client belongs to the user whose number the guest signed in with, so finding the
  // trip here shows that it has changed hands. The guest's own client must no longer reach it.
  expect((await details(itineraryId)).itinerary.costed).toBe(true);
  await expect(guest.details(itineraryId)).rejects.toThrow();
});
