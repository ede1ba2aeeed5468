/*
 * Sends requests straight to a sandbox app and checks that its answers about trips agree with one
 * another. Most tests run once per trip or per person, on rows read from the sandbox world while
 * the tests are being collected. They fetch the itinerary, checklist, vouchers and feed of a trip
 * as its owner and compare sums, references and times between them. App and world are shared by
 * all tests, so the test that changes data stands last and the others see the starting state.
 */
import * as routeNames from '#/foundation/constants/routeNames';
import type { YourTrips } from '#/stores/records/Booking';
import type { TripChecklist } from '#/stores/records/Checklist';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';
import type { Voucher, VoucherDocument } from '#/stores/records/Voucher';
import { createSandbox } from '#sandbox/createSandbox';
import { DAY_MS, MINUTE_MS } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';

const { app, world } = createSandbox();

/**
 * The body is left out for GET because a request of that kind may not carry one. The answer is
 * parsed as JSON, so papers and scans are fetched with `app.request` instead.
 */
const ask = async (user: Person, method: string, path: string, body?: unknown) => {
  const answer = await app.request(`http://localhost/api/${path}`, {
    method,
    headers: { Authorization: user.token, 'Content-Type': 'application/json' },
    body: method === 'GET' ? undefined : JSON.stringify(body ?? {}),
  });
  return { code: answer.status, reply: await answer.json() };
};

/**
 * Ignores the status code. A refusal carries a message instead of data, so a caller that takes
 * fields from the result fails right there.
 */
const dataOf = async <Data>(...request: Parameters<typeof ask>): Promise<Data> =>
  (await ask(...request)).reply.data;

/**
 * Built when the module loads, because `it.each` and `describe.each` need their rows before any
 * test runs. The property names matter: `$itineraryId` in the titles is filled from them.
 */
const trips = world.people.everybody.flatMap((owner) =>
  world.trips.of(owner).map(({ itineraryId }) => ({ owner, itineraryId })),
);

/** Everything that can be asked about a trip without changing it. */
const questions = (itineraryId: string): [method: string, path: string, body?: unknown][] => [
  ['POST', `mobile/itineraryDetails?itineraryId=${itineraryId}`],
  ['POST', `mobile/feeds?itineraryId=${itineraryId}`],
  ['GET', `mobile/${itineraryId}/checklist`],
  ['POST', 'mobile/voucher', { itineraryId }],
  ['GET', `mobile/${itineraryId}/passport/details`],
  ['GET', `mobile/footers?itineraryId=${itineraryId}`],
  ['GET', `mobile/visa/screen/info/home?itineraryId=${itineraryId}`],
  ['GET', `mobile/getCurrency?itineraryId=${itineraryId}`],
  ['GET', `mobile/getLanguageOfCity?itineraryId=${itineraryId}`],
  ['GET', `mobile/displayCheckList?itineraryId=${itineraryId}`],
  ['GET', `mobile/${itineraryId}/currencies`],
  ['GET', `mobile/forex/status?itineraryId=${itineraryId}`],
  ['GET', `feedback/userState?itineraryId=${itineraryId}`],
  ['GET', `feedback?itineraryId=${itineraryId}&type=VISA_OWNER`],
  ['GET', `itinerary/${itineraryId}/owners`],
  ['GET', `mobile/${itineraryId}/video-feeds`],
];

it.each(trips)('answers every question about $itineraryId, but only to its owner', async (trip) => {
  const { owner, itineraryId } = trip;
  // Falls back to the owner if nobody else has a trip; the refusal expected below would then fail,
  // so the world needs at least two owners with trips.
  const stranger = trips.find((other) => other.owner !== owner)?.owner ?? owner;
  for (const question of questions(itineraryId)) {
    // The path stands on both sides so that a failure names the question that caused it.
    expect([question[1], await ask(owner, ...question)]).toMatchObject([
      question[1],
      { code: 200, reply: { status: 'SUCCESS' } },
    ]);
    expect((await ask(stranger, ...question)).reply).toEqual({
      status: 'ERROR',
      message: 'There is no such trip',
    });
  }
});

const details = (owner: Person, itineraryId: string) =>
  dataOf<ItineraryDetail>(owner, 'POST', `mobile/itineraryDetails?itineraryId=${itineraryId}`);

/** Everything booked in the trip, under the reference by which the rest names it. */
const itemsOf = (trip: ItineraryDetail) => ({
  ...trip.flightCostings?.costingById,
  ...trip.hotelCostings?.costingById,
  ...trip.activityCostings?.costingById,
  ...trip.transferCostings?.costingById,
  ...trip.ferryCostings?.costingById,
  ...trip.trainCostings?.costingById,
  ...trip.rentalCarCostings?.costingById,
});

/** Every value under the given name, however deep it lies. */
const valuesOf = (name: string, value: unknown): unknown[] => {
  // `typeof null` is 'object', hence the second check. Undefined ends here too, so callers may
  // pass optional parts of a record as they are.
  if (typeof value !== 'object' || value === null) return [];
  // A match is collected and then searched as well. For 'amount', [{ amount: 5 }, { amount: {
  // amount: 2 } }] gives 5, { amount: 2 } and 2, in the order of the entries.
  return Object.entries(value).flatMap(([key, inner]) => [
    ...(key === name ? [inner] : []),
    ...valuesOf(name, inner),
  ]);
};

/**
 * The checklist lies three `data` deep: `dataOf` takes off the first, and the other two are taken
 * off here.
 */
const checklistOf = async (owner: Person, itineraryId: string) =>
  (await dataOf<{ data: { data: TripChecklist } }>(owner, 'GET', `mobile/${itineraryId}/checklist`)).data
    .data;

describe.each(trips)('$itineraryId', ({ owner, itineraryId }) => {
  it('is paid in parts that add up to its price, and asks for nothing once it is cancelled', async () => {
    const { itinerary, paymentSchedule } = await details(owner, itineraryId);
    const { pending, completed } = await checklistOf(owner, itineraryId);
    // An empty list adds up to 0, which is what a trip with nothing paid or nothing pending needs.
    const sum = (amounts: unknown[]) => amounts.reduce((total: number, amount) => total + Number(amount), 0);
    const paid = sum(valuesOf('amount', completed));

    // With 40 paid and 60 pending the price must be exactly 100. A cancelled trip may have no
    // pending entry of any kind, which makes the next check demand a `totalPending` of 0.
    if (itinerary.cancelled) expect(pending).toEqual([]);
    else expect(sum(valuesOf('amount', pending)) + paid).toBe(itinerary.totalCost);
    expect(sum(valuesOf('amount', pending))).toBe(paymentSchedule?.totalPending);
    // Amounts in the schedule count whether paid or open. `totalPending` has another name, so it
    // is not counted among them.
    expect(sum(valuesOf('amount', paymentSchedule))).toBe(paid + (paymentSchedule?.totalPending ?? 0));
  });

  it('names only what exists', async () => {
    const trip = await details(owner, itineraryId);
    const items = itemsOf(trip);
    const vouchers = await dataOf<VoucherDocument>(owner, 'POST', 'mobile/voucher', { itineraryId });
    const feed = await dataOf<TripFeedWidget[]>(owner, 'POST', `mobile/feeds?itineraryId=${itineraryId}`);

    // `transferCostingIdenfier` is spelled as in the records. Spelled otherwise it would find
    // nothing, and the check would pass without testing anything.
    const references = [
      ...valuesOf('flightCostingKey', trip),
      ...valuesOf('activityCostingIdentifier', trip),
      ...valuesOf('transferCostingIdenfier', trip),
      ...valuesOf('costingIdentifier', feed),
    ];
    // Comparing the leftovers with an empty list, rather than testing a flag, prints the broken
    // references when this fails.
    expect(references.filter((reference) => !items[String(reference)])).toEqual([]);
    expect(
      valuesOf('activityId', trip.activityCostings).filter((id) => !trip.activityById?.[String(id)]),
    ).toEqual([]);

    // A link is the name of a screen or a web address. The two names added here are not taken from
    // `routeNames`.
    const screens = new Set<unknown>([...Object.values(routeNames), 'InfoCardModal', 'ReferNow']);
    expect(
      valuesOf('link', feed).filter((link) => !screens.has(link) && !/^https?:/.test(String(link))),
    ).toEqual([]);

    // Keeps just the lists of the document, whatever kind of voucher they hold.
    const entries = Object.values(vouchers).filter(Array.isArray).flat() as Voucher[];
    const isKnown = ({ identifier }: Voucher) =>
      identifier in items || trip.customCostings?.some(({ _id }) => _id === identifier);
    expect(entries.filter((voucher) => !isKnown(voucher))).toEqual([]);
    // The check above finds vouchers without an item; the count finds items without a voucher.
    expect(entries.length).toBe(Object.keys(items).length + (trip.customCostings?.length ?? 0));
  });

  it('has nobody fly while an activity is on, nor do two at a time', async () => {
    const { flightCostings } = await details(owner, itineraryId);
    const { activityVouchers = [] } = await dataOf<VoucherDocument>(owner, 'POST', 'mobile/voucher', {
      itineraryId,
    });
    // One way lasts from the departure of its first route to the arrival of its last, so a
    // stopover counts as flying. The Z reads clock times as UTC, whatever the time zone of the
    // machine.
    const flights = Object.values(flightCostings?.costingById ?? {}).flatMap(({ trips: ways }) =>
      Object.values(ways).map(({ routes }) => [
        Date.parse(`${routes[0]?.departureDate}T${routes[0]?.departureTime}Z`),
        Date.parse(`${routes.at(-1)?.arrivalDate}T${routes.at(-1)?.arrivalTime}Z`),
      ]),
    );
    const activities = activityVouchers.map(({ activityTime = 0, duration = 0 }) => [
      activityTime,
      activityTime + duration * MINUTE_MS,
    ]);
    // Sorted by start and flattened, the times rise only if nothing overlaps: [1, 3] and [2, 4]
    // give 1, 3, 2, 4 and fail, while [1, 3] and [3, 4] may touch.
    const times = [...flights, ...activities].sort(([a = 0], [b = 0]) => a - b).flat();
    expect(times).toEqual(times.toSorted((a, b) => a - b));
  });
});

it.each(world.people.everybody)('sends $name on one trip after the other', async (owner) => {
  const { UNCOMPLETED, COMPLETED } = await dataOf<Required<YourTrips>>(owner, 'POST', 'mobile/yourtrips');
  // Completed trips come latest first and are turned round; the uncompleted ones already run
  // forward. Each trip gives its start and end, so an overlap breaks the rising order, but leaving
  // on the day of return does not.
  const days = [...COMPLETED.toReversed(), ...UNCOMPLETED].flatMap(
    ({ departureDateMillis = 0, nights = 0 }) => [departureDateMillis, departureDateMillis + nights * DAY_MS],
  );
  expect(days).toEqual(days.toSorted((a, b) => a - b));
});

it('asks for flights only where somebody waits at the airport', async () => {
  const { meera, isha, tara } = world.people;
  const asksForFlights = async (owner: Person, itineraryId: string) => {
    // Looks at pending entries alone, so a completed one counts as not asked for.
    const names = (await checklistOf(owner, itineraryId)).pending.map(({ name }) => name);
    return [names.includes('Flight tickets'), names.includes('Check in online')];
  };
  expect(await asksForFlights(isha, 'isha-dubai')).toEqual([false, false]);
  expect(await asksForFlights(meera, 'meera-goa')).toEqual([false, false]);
  expect(await asksForFlights(tara, 'tara-maldives')).toEqual([true, true]);
});

it('has the way to an island among its days and vouchers', async () => {
  const { tara } = world.people;
  const { iterSlotByKey } = await details(tara, 'tara-maldives');
  const { ferryVouchers } = await dataOf<VoucherDocument>(tara, 'POST', 'mobile/voucher', {
    itineraryId: 'tara-maldives',
  });
  const identifiers = ferryVouchers?.map(({ identifier }) => identifier);
  expect(identifiers).toHaveLength(2);
  // The order counts as well: the way there comes before the way back in both lists.
  expect(valuesOf('transferCostingIdenfier', iterSlotByKey)).toEqual(identifiers);
});

it('opens the paper of a voucher, but no other address', async () => {
  const { meera } = world.people;
  const { ticketUrl = '' } =
    (await dataOf<VoucherDocument>(meera, 'POST', 'mobile/voucher', { itineraryId: 'meera-europe' }))
      .flightVouchers?.[0] ?? {};
  // Sent without a token: the address alone opens the paper.
  const paper = await app.request(ticketUrl);
  expect(
    Buffer.from(await paper.arrayBuffer())
      .subarray(0, 5)
      .toString(),
  ).toBe('%PDF-');
  expect((await app.request(ticketUrl.replace(/files\/\w+/, 'files/GUESSED'))).status).toBe(404);
});

it('shows every change to whoever reads it later', async () => {
  const { meera } = world.people;
  const trip = 'meera-bangkok';
  // As text, the order of the keys shows where an entry stands: between "pending" and "completed"
  // it is open, after "completed" it is done.
  const checklist = async () => JSON.stringify(await dataOf(meera, 'GET', `mobile/${trip}/checklist`));
  expect(await checklist()).toMatch(/"pending":.*Passport of Ishaan.*"completed"/);

  const form = new FormData();
  form.append('file', new File(['scan'], 'imagePassportfrontjpeg', { type: 'image/jpeg' }));
  // `ask` would turn the form into JSON. Here the content type is left unset, so that the request
  // adds it with the boundary of the form.
  const upload = await app.request('http://localhost/api/assets/v1/meera/ishaan', {
    method: 'POST',
    headers: { Authorization: meera.token },
    body: form,
  });
  const { data: urlKey } = await upload.json();
  const passport = { type: 'PASSPORT', subType: 'FRONT', urlKey };
  const passengerDocuments = { ishaan: [passport] };
  // Ties the uploaded scan to the passenger by its key; the checklist is expected to follow from
  // this.
  await ask(meera, 'PUT', 'booking/passenger-documents', { itineraryId: trip, passengerDocuments });
  expect(await checklist()).toMatch(/"completed":.*Passport of Ishaan/);
  const address = await dataOf<string>(meera, 'GET', `assets/url?key=${encodeURIComponent(urlKey)}`);
  expect(await (await app.request(address)).text()).toBe('scan');

  // The itinerary id and the key of the costed visa, joined by a hyphen, as `visasOf` builds it.
  // This visa belongs to another trip than the one above.
  const visaId = 'meera-alps-visa_4';
  await ask(meera, 'POST', 'mobile/visa/decisions', { visaId, visaStatus: 'APPROVED' });
  expect(await dataOf(meera, 'POST', `mobile/visa/${visaId}`)).toMatchObject({ visaStage: 'GRANTED' });

  await ask(meera, 'POST', `feedback?itineraryId=${trip}`, { rating: 5, feedbackType: 'SALES_OWNER' });
  expect(await dataOf(meera, 'GET', `feedback/userState?itineraryId=${trip}`)).toMatchObject({
    feedbacks: [{ feedbackType: 'SALES_OWNER' }],
  });
});
