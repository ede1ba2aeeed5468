/*
 * Tests payments from start to outcome against a whole sandbox: what gets booked, what is refused
 * and which amounts follow. Most steps call `world` directly, while `get`, `details` and
 * `costedCopy` go through the client, so that the stored state is compared with what the app would
 * receive. The sandbox is reset before each test because payments turn saved itineraries into
 * trips and move coins.
 */
import type { YourTrips } from '#/stores/records/Booking';
import type { VoucherDocument } from '#/stores/records/Voucher';
import { createSandbox } from '#sandbox/createSandbox';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { sandboxClient, totalOf } from '#tests/sandboxClient';

const sandbox = createSandbox();
const { world } = sandbox;
const { get, details, costedCopy } = sandboxClient(sandbox, world.people.kabir);

beforeEach(() => sandbox.reset());

const EUROPE = 'kabir-saved-europe';
/**
 * Read from the world at each call: transactions match their user by identity, so the tests must
 * pass the object that the world holds now.
 */
const kabir = () => world.people.kabir;
const start = (itineraryId: string, option: string) => world.transactions.start(kabir(), itineraryId, option);
/**
 * Starts a payment and settles it at once. Throws if `start` refuses it.
 */
const pay = (itineraryId: string, option: string) =>
  world.transactions.settle(start(itineraryId, option).transactionId, 'SUCCESS');
/**
 * Works only once the itinerary is booked, as it looks among the trips.
 */
const instalmentsOf = (itineraryId: string) =>
  world.trips.instalmentsOf(world.trips.one(kabir(), itineraryId));
/**
 * An unbooked itinerary can't be paid before it is known who travels, so tests that pay for a
 * fresh copy call this first.
 */
const nameLead = (itineraryId: string) =>
  world.savedItineraries.savePassengers(kabir(), itineraryId, [
    { leadPassengerDetail: { salutation: 'Ms', firstName: 'Zoya', lastNameAvailable: false } },
  ]);

it('books what was chosen under the same id, with amounts that agree everywhere', async () => {
  const itineraryId = await costedCopy('krabi-by-boat');
  await get('POST', 'itinerary/hotel/updatehotel', {
    itineraryId,
    configKey: 'hotel_31_1',
    planningToolId: 3104,
  });
  await get('POST', `coupon/loyalty/apply?itineraryId=${itineraryId}&redeemedAmount=800`);
  nameLead(itineraryId);
  const live = await get('POST', 'booking/liveprice', { itineraryId });
  const [first] = live.paymentSchedule?.paymentOptions ?? [];
  // Taken before the payment, as the lower bound for `paidAt` further down.
  const began = world.clock.now();

  const { amount, transactionId } = pay(itineraryId, first?.paymentOptionType ?? '');

  const poll = () => world.transactions.poll(kabir(), itineraryId);
  // A transaction answers PENDING once more after it has its outcome: the first poll uses that up,
  // the second tells the result.
  expect([poll(), poll()]).toEqual(['PENDING', 'SUCCESS']);
  expect(amount).toBe(first?.amount);
  expect(world.savedItineraries.find(kabir(), itineraryId)).toBeUndefined();
  expect((await get<YourTrips>('POST', 'mobile/yourtrips')).UNCOMPLETED).toContainEqual(
    expect.objectContaining({ itineraryId, totalCost: totalOf(live) }),
  );
  expect((await details(itineraryId)).paymentSchedule?.totalPending).toBe(totalOf(live) - amount);
  expect((await get<VoucherDocument>('POST', 'mobile/voucher', { itineraryId })).hotelVouchers).toMatchObject(
    [
      {
        booked: true,
        title: 'Andaman Cliff Villas, Krabi',
        rooms: [{ leadPassenger: { firstName: 'Zoya' } }],
      },
    ],
  );
  // All former coins went into the trip.
  const coins = Math.min(Math.round(totalOf(live) * 0.02), 1500);
  // Two percent of the total, at most 1500: a total of 60,000 earns 1200, and one of 100,000 would
  // earn 2000 but gets 1500.
  expect(await get('GET', `coupon/loyalty/projected/${itineraryId}`)).toMatchObject({
    internationalCreditsEarned: coins,
  });
  expect(world.coins.accountOf(kabir()).international).toBe(coins);

  const [paid, due] = instalmentsOf(itineraryId);
  expect(paid).toMatchObject({ amount, receipt: { transactionId } });
  expect(paid?.paidAt).toBeGreaterThanOrEqual(began);
  expect(due).toMatchObject({ paidAt: 0 });
  expect(await get('GET', `mobile/${itineraryId}/checklist`)).toMatchObject({
    data: {
      data: {
        completed: [{ pelmarPaymentInstallmentInfo: { amount, paymentTime: paid?.paidAt } }],
      },
    },
  });
});

it.each(['FAILURE', 'CANCEL'] as const)('books nothing after %s, whatever comes later', (outcome) => {
  const { transactionId } = start(EUROPE, 'INSTALMENT_1');
  world.transactions.settle(transactionId, outcome);
  // The first outcome stays, so a late success is answered with the old one and the draft remains
  // unbooked.
  expect(world.transactions.settle(transactionId, 'SUCCESS').outcome).toBe(outcome);
  expect(world.savedItineraries.find(kabir(), EUROPE)).toBeDefined();
});

it('takes one instalment once, and books what the payment began with', async () => {
  const total = totalOf(await details(EUROPE));
  // Both start before the visa is taken out, so each holds its own copy of the draft with the visa
  // still in it.
  const both = [start(EUROPE, 'INSTALMENT_1'), start(EUROPE, 'INSTALMENT_1')];
  await get('POST', 'itinerary/visa/modify', { itineraryId: EUROPE, visaKey: 'visa_5', include: false });

  const outcomes = both.map(
    ({ transactionId }) => world.transactions.settle(transactionId, 'SUCCESS').outcome,
  );
  // The first success books the itinerary. The second then finds it booked already and turns into
  // a failure, though SUCCESS was reported for it.
  expect(outcomes).toEqual(['SUCCESS', 'FAILURE']);
  // The total is the one from before the change, which shows that the copy was booked and not the
  // edited draft.
  expect(totalOf(await details(EUROPE))).toBe(total);

  pay(EUROPE, 'INSTALMENT_2');
  expect(instalmentsOf(EUROPE).map(({ paidAt }) => paidAt > 0)).toEqual([true, true, false]);
});

it('thanks for a friend who joins, and once more when they book', () => {
  const meerasCoins = () => world.coins.balanceOf(world.people.meera).internationalLoyaltyBalance;
  const before = meerasCoins();
  world.coins.creditReferral('meera', kabir());
  expect(meerasCoins()).toBe(before + 50);
  pay(EUROPE, 'INSTALMENT_1');
  pay(EUROPE, 'INSTALMENT_2');
  // 50 for joining and 500 for the booking. The second instalment adds nothing, as only a payment
  // that books a draft credits coins.
  expect(meerasCoins()).toBe(before + 550);
});

it('takes everything at once only after the instalments were merged', async () => {
  const total = totalOf(await details(EUROPE));
  expect(() => start(EUROPE, 'CUSTOM')).toThrow('not due');
  // The value must equal the open total, or the merge itself is refused.
  world.transactions.merge(kabir(), EUROPE, total);
  pay(EUROPE, 'CUSTOM');
  // Paying all at once replaces the trip's instalments with a single one of 100 percent, so
  // nothing is left for the "FULL" that follows.
  expect(instalmentsOf(EUROPE)).toMatchObject([{ amount: total, receipt: expect.anything() }]);
  expect(() => start(EUROPE, 'FULL')).toThrow('not due');
});

it('charges a deal its share for "FULL", and a stay everything', async () => {
  const deal = await costedCopy('weekend-at-cavelossim-bay', 10, { departureAirport: '$$$' });
  const stay = world.savedItineraries.addStay(kabir(), world.clock.day(50), {
    version: 'OTA',
    hotel: hotelBySlug('deira-court'),
    nights: 2,
    guests: [{ adultCount: 2, childAges: [] }],
  }).itineraryId;
  [deal, stay].forEach(nameLead);

  // `pay` runs before `details` is read, so the amount is compared with the total of the booked
  // trip. The deal's first share is 30 percent.
  expect(pay(deal, 'FULL').amount).toBe(Math.round(totalOf(await details(deal)) * 0.3));
  expect(instalmentsOf(deal)[1]).toMatchObject({ dueAt: world.clock.noon(8), paidAt: 0 });
  expect(pay(stay, 'FULL').amount).toBe(totalOf(await details(stay)));
});

// The checks run in this order: price, sold-out items, travellers. The stale itinerary thus needs
// no lead passenger, and the nameless one must pass the first two to reach the last.
it('starts no payment for a stale price, a sold-out hotel or nobody', async () => {
  const soldOut = await costedCopy('towers-and-temples');
  const nameless = await costedCopy('paris-for-two');
  nameLead(soldOut);
  expect(() => start('kabir-saved-stale', 'FULL')).toThrow('out of date');
  expect(() => start(soldOut, 'FULL')).toThrow('sold out');
  expect(() => start(nameless, 'FULL')).toThrow('who travels');
});
