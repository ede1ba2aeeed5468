/*
 * Plays the resort pages against the sandbox back end, from opening a resort or a saved stay up to
 * the step before booking. A test puts a stay into the sandbox world or queues an answer, presses
 * controls by their labels, and then checks the page, the toasts, the route or the request bodies.
 * An answer has to be queued before the step that sends its request. Many tests end in
 * `expectPageOf`, which reads the stay from the back end again, so that the expected total comes
 * from there and not from a number in the test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { LoginPassThrough } from '#/foundation/navigation/LoginPassThrough';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { formatPrice } from '#/foundation/utils/formatPrice';
import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';
import { choosePeriod, stayDay } from '#tests/staySteps';

/**
 * Serves both as the guests that are searched for and as the `passengerConfiguration` expected in
 * the request.
 */
const couple = { adultCount: 2, childAges: [] };
/**
 * An answer that arrives but says no. The page must treat it differently from 'fail': a refused
 * itinerary means "unavailable", a failed request only means that the price could not be loaded.
 */
const refusal = { status: 'ERROR', message: 'Not today' };
const UNAVAILABLE = 'This resort is unavailable for the selected dates';
const CREATE = 'itinerary/islandResort/mle/:resortCode';
const DETAILS = 'itinerary/:id/details';

/**
 * The date format of requests and route params. The costing configuration in the itinerary's
 * details uses another one, such as "05/Mar/2024".
 */
const ymd = (day: number) => stayDay(day).format('YYYY-MM-DD');

/** Adds a stay of three nights from the 10th to the back end. */
function addStay(guests = [couple]) {
  const { savedItineraries, people } = sandbox.world;
  savedItineraries.setCostingPolls(0);
  const wishes = { version: 'SPEEDBOAT', hotel: hotelBySlug('coral-veli'), nights: 3, guests } as const;
  // `Date.parse` reads a date without a time as midnight UTC, whatever the time zone of the
  // machine.
  return savedItineraries.addStay(people.lina, Date.parse(ymd(10)), wishes);
}

type Stay = ReturnType<typeof addStay>;

/**
 * Reads the back end's details at the moment of the call, so a call after a change gives the new
 * total and one before it the old.
 */
const detailsOf = (stay: Stay) => sandbox.world.savedItineraries.detailsOf(stay);

/**
 * Waits for the resort's name, so that callers can press controls straight away. Without an
 * argument, each call adds a new stay; the stay is returned for `expectPageOf`.
 */
async function openStay(stay = addStay()) {
  await openRoute('MaldivesDetailScreen', { as: 'lina', params: { itineraryId: stay.itineraryId } });
  await screen.findByText('Coral Veli Island');
  return stay;
}

/**
 * Opens the page as a hotel list would, with a searched stay from the 10th to the 13th. Costing
 * therefore starts without a press on "Check Availability".
 */
const openFoundResort = (as: 'lina' | 'guest' = 'lina') =>
  openRoute('MaldivesDetailScreen', {
    as,
    params: {
      slug: 'coral-veli',
      source: 'StayHotelList',
      costingConfig: { checkInDate: ymd(10), checkOutDate: ymd(13), hotelGuestRoomConfigurations: [couple] },
    },
  });

/**
 * Expects the page to show the nights and the total that the back end would charge, and to book these days.
 */
async function expectPageOf(stay: Stay, checkIn: number, nights: number) {
  // The button appears only with a loaded price, so this wait has to come before the lookups
  // below, which don't wait.
  await screen.findByText('Proceed to book');
  const { itinerary, costingConfiguration } = detailsOf(stay);
  expect(costingConfiguration?.departureDate).toBe(stayDay(checkIn).format('DD/MMM/YYYY'));
  expect(screen.getByText(new RegExp(`pax - ${nights} nights`))).toBeOnTheScreen();
  expect(screen.getByText(formatPrice(itinerary.totalCost ?? NaN))).toBeOnTheScreen();
  await press('Proceed to book');
  // The trip ends on the check-in day plus the nights: the 10th and 3 nights give the 13th.
  expect(currentRoute()).toMatchObject({
    name: 'BeforeYouBookInfo',
    params: { tripEndDate: ymd(checkIn + nights) },
  });
}

test('a shared resort is costed only once a stay has been chosen', async () => {
  await openRoute('MaldivesDetailScreen', { as: 'lina', params: { slug: 'coral-veli' } });
  await press('Check Availability');
  // The press only opens the choice of a stay; there are no dates yet that could be costed.
  expect(bodiesSentTo('mle/coral-veli')).toEqual([]);

  await choosePeriod(10, 14);
  await press('Next');
  await screen.findByText('Transfer for Room #1');
  // The 10th to the 14th makes 4 nights. The match also compares the array's length, so a second
  // costing request would fail the test.
  expect(bodiesSentTo('mle/coral-veli')).toMatchObject([
    { departureDate: ymd(10), nights: 4, passengerConfiguration: [couple], onwardArrivalAirportCode: 'MLE' },
  ]);
});

test('a guest who does not sign in sees the page, and gets the price after signing in', async () => {
  await openFoundResort('guest');
  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  await goBack();
  await press('Check Availability');
  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  // Neither opening the page nor asking for availability may cost the stay while nobody is signed
  // in.
  expect(bodiesSentTo('mle/coral-veli')).toEqual([]);

  // Stands in for the login screen: the token must be registered first, because the callback then
  // carries on with the costing that needs a session.
  await registerTokenV2(sandbox.world.people.lina.token);
  await act(async () =>
    (currentRoute().params as { passThrough: LoginPassThrough }).passThrough.callback?.(),
  );
  expect(await screen.findByText('Proceed to book')).toBeEnabled();
});

test('a resort that fails to load can be tried again', async () => {
  // The queued failure is used up by the first request, so "Try again" meets the normal answer.
  sandbox.nextAnswer('hotel/:slug', 'fail');
  await openFoundResort();
  await press('Try again');
  expect(await screen.findByText('Proceed to book')).toBeEnabled();
});

// The second row succeeds without the id of an itinerary. Both answers must count as a refusal.
test.each<[string, NextAnswer]>([
  [CREATE, refusal],
  [CREATE, { status: 'SUCCESS' }],
])('when the first %s answers %j, other dates can be chosen', async (path, answer) => {
  sandbox.nextAnswer(path, answer);
  await openFoundResort();
  await screen.findByText('3 nights in Coral Veli Island');
  expect(shownToasts).toEqual([UNAVAILABLE]);

  await press('Change dates');
  await choosePeriod(15, 17);
  await press('Next');
  await screen.findByText(/pax - 2 nights/);
  // Choosing another stay clears the error flags, so the message must not outlive the refused
  // dates.
  expect(screen.queryByText(UNAVAILABLE)).toBeNull();
});

// The second row fails after the itinerary has been made. Loading its details belongs to the same
// action, so both rows must end in the same message and without a toast.
test.each([CREATE, DETAILS])(
  'when the first %s fails, the resort is not called unavailable',
  async (path) => {
    sandbox.nextAnswer(path, 'fail');
    await openFoundResort();
    await screen.findByText(/^We couldn’t load the price/);
    expect(screen.queryByText(UNAVAILABLE)).toBeNull();
    expect(shownToasts).toEqual([]);
    expect(screen.getByText('Change dates')).toBeEnabled();

    await press('Try again');
    await screen.findByText(/pax - 3 nights/);
  },
);

describe('from the 10th for three nights to the 15th for two', () => {
  async function changeDates(path: string, answer: NextAnswer) {
    const stay = await openStay();
    await press(/pax - 3 nights/);
    await choosePeriod(15, 17);
    // Queued just before "Next", the press that sends the change, so that no earlier request uses
    // it up.
    sandbox.nextAnswer(path, answer);
    await press('Next');
    return stay;
  }

  // The last column is the number of nights that the back end is left with. A failed edit keeps 3;
  // when the edit has passed and only the costing fails, it already has 2, still starting on the
  // 10th.
  test.each<[string, NextAnswer, number]>([
    ['itinerary/:id/edit', refusal, 3],
    ['itinerary/:id/edit', 'fail', 3],
    ['itinerary/:id/calculateCost', refusal, 2],
    ['itinerary/:id/checkCostingStatus', { status: 'SUCCESS', data: 'ERROR' }, 2],
  ])('when %s answers %j, the page says so and shows what the back end has', async (path, answer, nights) => {
    const stay = await changeDates(path, answer);
    await waitFor(() => expect(shownToasts).toEqual([expect.stringContaining('couldn’t change your stay')]));
    await expectPageOf(stay, 10, nights);
  });

  test('there is no way to the booking until the new price has been loaded', async () => {
    const stay = await changeDates(DETAILS, 'fail');
    await screen.findByText('Try again');
    // The change itself has gone through here and only the reload failed, so booking now would go
    // by a price that no longer holds.
    expect(screen.queryByText('Proceed to book')).toBeNull();
    await press('Try again');
    await expectPageOf(stay, 15, 2);
  });
});

test.each<NextAnswer>([refusal, 'fail'])(
  'a room that meets the answer %j is not shown as chosen',
  async (answer) => {
    const stay = await openStay(addStay([couple, couple]));
    await press('Change room #1');
    await press('Select option 1');
    sandbox.nextAnswer('itinerary/hotel/updateroom', answer);
    await press('Confirm room');
    await press('Confirm');
    await waitFor(() => expect(shownToasts).toEqual(['Room update failed']));
    await screen.findByText('Confirm room');

    await goBack();
    // "Non Refundable" marks the alternative room, so its absence shows that the page kept the old
    // one.
    expect(screen.queryByText('Non Refundable')).toBeNull();
    await expectPageOf(stay, 10, 3);
  },
);

test.each([
  ['room', 'itinerary/hotel/updateroom', ['Change room #1', 'Select option 1', 'Confirm room', 'Confirm']],
  ['transfer', 'hotel/addOns', ['Change Transfers', 'Select transfer combo 2']],
])('a %s that was sent beneath another page is chosen once that has closed', async (_, path, steps) => {
  await openStay(addStay([couple, couple]));
  // Keeps the request open until `answer` is called, which leaves time to open another page on
  // top.
  const answer = sandbox.holdAnswer(path);
  await press(...steps);
  await goTo('FAQ');
  await act(async () => answer());
  // Going back as soon as the answer arrives would close the FAQ instead of the page that sent the
  // request.
  expect(currentRoute().name).toBe('FAQ');

  await goBack();
  await screen.findByText('Proceed to book');
});

test('of two rooms alike, the second can still be changed after the first', async () => {
  const stay = await openStay(addStay([couple, couple]));
  await press('Change room #1');
  await press('Select option 1');
  await press('Confirm room');
  await press('Confirm');

  expect(await screen.findByText('Change room #2')).toBeOnTheScreen();
  // The alternatives of the room that nobody touched still hold.
  await waitFor(() => expect(bodiesSentTo('alternaterooms')).toHaveLength(3));
  // Exactly one room may change, although both have the same guests and started out alike.
  expect(screen.getAllByText('Non Refundable')).toHaveLength(1);
  await expectPageOf(stay, 10, 3);
});

test.each<NextAnswer>([refusal, 'fail'])(
  'the second room gets another transfer at the promised total, also after the answer %j',
  async (answer) => {
    const stay = await openStay(addStay([couple, couple]));
    // Read before the change: the old total plus the 43,000 by which the other transfer costs
    // more.
    const promised = formatPrice((detailsOf(stay).itinerary.totalCost ?? NaN) + 43_000);
    // Both rooms have a button with this label, so the second is picked by its position.
    fireEvent.press((await screen.findAllByText('Change Transfers'))[1]!);
    await screen.findByText('Higher by ₹43,000');
    expect(screen.getByText(promised)).toBeOnTheScreen();

    sandbox.nextAnswer('hotel/addOns', answer);
    await press('Select transfer combo 2');
    await waitFor(() => expect(shownToasts).toEqual(['Something went wrong with the server']));
    // After a failure the screen stays open, which is what makes the second attempt below
    // possible.
    expect(currentRoute().name).toBe('MaldivesTransferChange');

    await press('Select transfer combo 2');
    await screen.findByText('Proceed to book');
    expect(screen.getByText(promised)).toBeOnTheScreen();
    // The first room must keep its speedboat. This would fail if the change were sent with the
    // wrong room index.
    expect(screen.getAllByText(/^Onward transfer/).map(({ props }) => props.children)).toEqual([
      'Onward transfer : Speedboat',
      'Onward transfer : Seaplane',
    ]);
  },
);

test('only rooms with transfers have a block for them, and its button counts no other add-ons', async () => {
  const stay = addStay([couple, couple]);
  // Works on a copy, so that only the queued answer differs and not a record that the sandbox may
  // hold.
  const data = structuredClone(detailsOf(stay));
  const [first, second] = Object.values(data.hotelCostings?.costingById ?? {})[0]?.roomsInHotel ?? [];
  const spa = { category: 'SPA', selected: false, publishedAddOnCost: 900 };
  Object.assign(first!, { transferOptions: undefined });
  Object.assign(second!, { hotelAddOns: [...(second?.hotelAddOns ?? []), spa] });
  sandbox.nextAnswer(DETAILS, { status: 'SUCCESS', data });
  await openStay(stay);

  expect(screen.queryByText('Transfer for Room #1')).toBeNull();
  // The second room has three transfers, one of them selected, which leaves 2. Counting the
  // unselected spa as well would give 3.
  await press('+2 options');
  // The index is 1 although this is the only block on the page, because rooms without transfers
  // still count.
  expect(currentRoute().params).toMatchObject({ roomIndex: 1, transfers: { length: 3 } });
});

test('a sold-out resort cannot be booked', async () => {
  const stay = addStay();
  stay.plan.statuses = { hotel_49_1: 'SOLD_OUT' };
  await openStay(stay);

  expect(screen.getByText(UNAVAILABLE)).toBeOnTheScreen();
  expect(screen.getByText('Proceed to book')).toBeDisabled();
});

test('an old price has to be renewed before booking', async () => {
  const stay = addStay();
  sandbox.world.savedItineraries.goStale(stay);
  await openStay(stay);
  await press('View latest Price');
  await choosePeriod(15, 18);
  await press('Next');

  await expectPageOf(stay, 15, 3);
  // The new stay has three nights like the old one and differs only in its dates, for which no
  // edit is sent.
  expect(bodiesSentTo('/edit')).toEqual([]);
});

test('a price that has changed during the booking is shown on the way back', async () => {
  const stay = await openStay();
  await press('Proceed to book');
  // Changed while the next page is open, so only a reload on the way back can bring the new price.
  stay.plan.priceChanges = { hotel_49_1: 900 };
  await goBack();
  expect(await screen.findByText(formatPrice(detailsOf(stay).itinerary.totalCost ?? NaN))).toBeOnTheScreen();
});

test('a link to another resort leaves nothing of this one', async () => {
  await openStay();
  await goTo('MaldivesDetailScreen', { slug: 'dhoni-lagoon' });
  await screen.findByText('Dhoni Lagoon Resort');
  // Seeing this button again shows that the itinerary of the first resort is gone, not just its
  // name.
  expect(screen.getByText('Check Availability')).toBeOnTheScreen();

  await goTo('MaldivesDetailScreen', { slug: 'moonlight-baa' });
  await screen.findByText('Moonlight Baa');
});

test('a resort without a timetable names its transfer among the inclusions', async () => {
  await openRoute('MaldivesDetailScreen', { as: 'lina', params: { slug: 'sandbar-kaafu' } });
  await press('Check Availability');
  await choosePeriod(10, 13);
  await press('Next');

  expect(await screen.findByText('Transfer - Speedboat')).toBeOnTheScreen();
  expect(
    screen.getByText(/^Take the speedboat to reach Sandbar Kaafu in style within \d+ mins/),
  ).toBeOnTheScreen();
  expect(screen.queryByText('Transfer for Room #1')).toBeNull();
});
