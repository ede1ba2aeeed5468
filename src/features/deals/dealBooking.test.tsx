/*
 * Follows a deal from its page over costing and live price to the review, the guests and the
 * payment, with the app running against a sandbox server. Tests steer the server by queueing an
 * answer for the next request to a path, or by holding one back until they release it. They then
 * check the route, the toasts and the request bodies that were sent. Days are counted from the
 * sandbox's today, and the helpers at the top bring a test to the review. The last test opens the
 * same review for a stay instead of a deal.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import type { LoginPassThrough } from '#/foundation/navigation/LoginPassThrough';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { wait } from '#/foundation/utils/wait';
import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { toYmd } from '#sandbox/world/dates';
import { SOLD_OUT_DEAL_DAY } from '#sandbox/world/drafts/deals';
import { press, pressButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';
import { fillLeadPassenger } from '#tests/staySteps';

/**
 * The party that the deal is priced for, so a search with it passes the page's checks.
 */
const couple = { adultCount: 2, childAges: [] };
/**
 * An answer that arrives but says no, unlike "fail". Its message reaches the user only where a
 * test expects "Not today".
 */
const refusal = { status: 'ERROR', message: 'Not today' };
const UNLOCK = 'Pay only 30% to book';
const NOT_COSTED = 'Unable to update latest cost';
const NO_PRICE = 'Unable to fetch the information. Please try again.';
const SERVER_ERROR = 'Something went wrong with the server';

/**
 * Takes the date from the sandbox's clock, so that the app's dates and the server's agree.
 */
const day = (fromToday: number) => dayjs(toYmd(sandbox.world.clock.day(fromToday)));
const pickDay = (fromToday: number) => pressButton(day(fromToday).format('D MMMM YYYY'));

/**
 * The params that a search hands to the deal page. Tests of a mismatch change the rooms or add
 * `numberOfNights`.
 */
const searched = (fromToday: number, rooms: { adultCount: number; childAges: number[] }[] = [couple]) => ({
  tripData: {
    checkInDate: day(fromToday).format('YYYY-MM-DD'),
    passengerConfiguration: { hotelGuestRoomConfiguration: rooms },
  },
});

function openDeal(params: RouteParams['DealDetail'] = {}, as: 'lina' | 'guest' = 'lina') {
  sandbox.world.savedItineraries.setCostingPolls(0);
  // The given params come last, so a test can replace the default deal by passing its own `link`.
  return openRoute('DealDetail', { as, params: { link: 'weekend-at-cavelossim-bay', ...params } });
}

/**
 * Expects the review to offer the payment for this day, and the user to have one copy of the deal, for the
 * same day.
 */
async function expectReviewOf(fromToday: number) {
  await screen.findByText(new RegExp(`^Dates: ${day(fromToday).format('DD MMM')} - `));
  // The button is on the page while it is still disabled, so finding its text is not enough.
  await waitFor(() => expect(screen.getByText('Proceed to payment')).toBeEnabled());
  const { savedItineraries, people } = sandbox.world;
  const copies = savedItineraries.listFor(people.lina);
  // Comparing the whole list checks two things at once: a second copy would add an entry, and a
  // copy left at the old date would show another number.
  expect(copies.map(({ itineraryId }) => savedItineraries.one(people.lina, itineraryId).startsIn)).toEqual([
    fromToday,
  ]);
}

/**
 * No date is searched for here, and the deal then opens for three days ahead. Later tests mean
 * this date when they expect a review of 3.
 */
async function openReview() {
  await openDeal();
  await press(UNLOCK);
  await expectReviewOf(3);
}

/**
 * Returns without waiting for the outcome, so that tests can hold or spoil the answers to the new
 * date.
 */
async function saveDay(fromToday: number) {
  await press('Edit dates');
  await pickDay(fromToday);
  await press('Save');
}

describe('the page', () => {
  // The third answer succeeds but holds no deal, and must end like the other two.
  test.each<NextAnswer>([refusal, 'fail', { status: 'SUCCESS', data: {} }])(
    'says so and goes back when the deal meets the answer %j',
    async (answer) => {
      sandbox.nextAnswer('packages', answer);
      await openDeal();
      await waitFor(() => expect(currentRoute().name).toBe('Splash'));
      expect(shownToasts).toEqual([SERVER_ERROR]);
    },
  );

  test('of an expired deal offers nothing', async () => {
    await openDeal({ link: 'monsoon-in-anjuna' });
    expect(await screen.findByText('Deal Expired')).toBeDisabled();
    expect(screen.getByText('Sorry, this deal has expired')).toBeOnTheScreen();
  });

  test('of a deal that is paid at once has no note about the rest', async () => {
    await openDeal({ link: 'a-room-on-the-river' });
    await press('Unlock deal');
    await screen.findByText('Proceed to payment');
    expect(screen.queryByText(/Remaining amount|Initial amount/)).toBeNull();
  });

  // Each search differs from the deal in one point: 3 nights instead of 2, a child of 5, or a
  // second room.
  test.each<[string, () => RouteParams['DealDetail'], string]>([
    [
      'nights',
      () => ({ ...searched(10), numberOfNights: 3 }),
      'This exclusive deal price is for 2 nights only.',
    ],
    [
      'children',
      () => searched(10, [{ adultCount: 2, childAges: [5] }]),
      'This exclusive deal price is for 2 adults only.',
    ],
    ['rooms', () => searched(10, [couple, couple]), 'This exclusive deal price is for 2 adults only.'],
  ])('requests no costing for a search with other %s', async (_, toParams, message) => {
    await openDeal(toParams());
    await press(UNLOCK);
    expect(await screen.findByText(message)).toBeVisible();
    expect(bodiesSentTo('assignUser')).toEqual([]);
  });

  // Day 4 is not on offer and day 10 is, so the review must follow the day picked and not the one
  // searched for.
  test('keeps the date that was searched for, and asks for another when that is not on offer', async () => {
    await openDeal(searched(4));
    await press(UNLOCK);
    await press('Choose a different date');
    await pickDay(10);
    await expectReviewOf(10);
  });

  test('offers the calendar when the date is sold out', async () => {
    await openDeal(searched(SOLD_OUT_DEAL_DAY));
    await press(UNLOCK);
    await screen.findByText(/^Sorry, the deals are sold out for /);
    await press('Choose a different date');
    await pickDay(10);
    await expectReviewOf(10);
  });

  // The three steps of costing, each failing once. The last answers with success, but its data
  // says that the costing itself went wrong.
  test.each<[string, NextAnswer]>([
    ['itinerary/campaign/:id/assignUser', refusal],
    ['itinerary/:id/calculateCost', 'fail'],
    ['itinerary/:id/checkCostingStatus', { status: 'SUCCESS', data: 'ERROR' }],
  ])('asks for no live price when %s answers %j, and can be tried again', async (path, answer) => {
    await openDeal();
    sandbox.nextAnswer(path, answer);
    await press(UNLOCK);
    await waitFor(() => expect(shownToasts).toEqual([NOT_COSTED]));
    expect(bodiesSentTo('liveprice')).toEqual([]);

    // The queued answer was used up by the first try, so the same button now gets through.
    await press(UNLOCK);
    await expectReviewOf(3);
  });

  test.each<NextAnswer>([refusal, 'fail'])(
    'does not proceed when the live price answers %j',
    async (answer) => {
      await openDeal();
      sandbox.nextAnswer('booking/liveprice', answer);
      await press(UNLOCK);
      await screen.findByText(NO_PRICE);

      await press('Try again');
      await expectReviewOf(3);
      // One request was refused and one followed "Try again".
      expect(bodiesSentTo('liveprice')).toHaveLength(2);
    },
  );

  test('of one deal doesn’t lead on to its review once another deal is open', async () => {
    await openDeal();
    const answer = sandbox.holdAnswer('booking/liveprice');
    await press(UNLOCK);
    // The request has to be under way before the page is left, or there would be no late answer to
    // ignore.
    await waitFor(() => expect(bodiesSentTo('liveprice')).toHaveLength(1));

    await goTo('DealDetail', { link: 'a-room-on-the-river' });
    await screen.findByText('Unlock deal');
    answer();
    // That nothing happens can't be waited for, so a wrong navigation gets 100 ms to show itself.
    await act(() => wait(100));
    expect(currentRoute().name).toBe('DealDetail');
  });

  test('has a guest sign in before anything is costed', async () => {
    await openDeal({}, 'guest');
    await press(UNLOCK);
    await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
    expect(bodiesSentTo('assignUser')).toEqual([]);

    // Stands in for the login form: the token is registered first, then the callback that the
    // login screen was given runs, and the screen closes. The review must follow without a second
    // press on the deal's button.
    await registerTokenV2(sandbox.world.people.lina.token);
    const { passThrough } = currentRoute().params as { passThrough: LoginPassThrough };
    await act(async () => {
      passThrough.callback?.();
      await goBack();
    });
    await expectReviewOf(3);
  });
});

test('going back from the review asks only about what wasn’t filled in from the profile', async () => {
  await openReview();
  // Nothing has been typed yet, so this first way back must raise no question.
  await press('Back');
  expect(currentRoute().name).toBe('DealDetail');

  await press('Proceed');
  await expectReviewOf(3);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Lina B');
  await press('Back');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Sure you want to go back?' }]));
  expect(currentRoute().name).toBe('StayHotelReviewBooking');

  // Whoever goes back while the guests are sent wants no payment, and hears no question under the checkout.
  await fillLeadPassenger(0, 'Lina B');
  const answer = sandbox.holdAnswer('booking/savepassengers');
  await press('Proceed to payment');
  await waitFor(() => expect(bodiesSentTo('savepassengers')).toHaveLength(1));
  await press('Back');
  expect(currentRoute().name).toBe('DealDetail');
  answer();
  await act(() => wait(100));
  // Saving the guests would normally lead on to the payment, so the late answer must not start
  // one.
  expect(bodiesSentTo('initiatepayment')).toEqual([]);
});

describe('another date on the review', () => {
  test('keeps what was typed, and is also the one that the page proceeds with', async () => {
    await openReview();
    await fillLeadPassenger(0, 'Lina B');
    await saveDay(10);
    await expectReviewOf(10);
    expect(screen.getByDisplayValue('Lina B')).toBeOnTheScreen();

    await goBack();
    await press('Proceed');
    await expectReviewOf(10);
    // One costing for day 3 and one for day 10. Proceeding again from the page adds none, as the
    // copy already has its price.
    expect(bodiesSentTo('calculateCost')).toHaveLength(2);
  });

  test('counts also when it is saved while the one before is still checked', async () => {
    await openReview();
    const answer = sandbox.holdAnswer('booking/liveprice');
    await saveDay(10);
    await waitFor(() => expect(bodiesSentTo('liveprice')).toHaveLength(2));
    // Day 13 is picked while the answer for day 10 is held back. The button reads "Checking
    // availability.." in that time and must still take the press.
    await pickDay(13);
    await press('Checking availability..');
    answer();
    await expectReviewOf(13);
  });

  test('that was checked beneath another page is shown once that has closed', async () => {
    await openReview();
    const answer = sandbox.holdAnswer('booking/liveprice');
    await saveDay(10);
    await goTo('FAQ');
    await act(async () => answer());
    // The calendar has to close while the other page is still on top, which shows that the check
    // ended there.
    await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
    await goBack();
    await expectReviewOf(10);
  });

  test.each<[string, NextAnswer]>([
    ['itinerary/:id/calculateCost', refusal],
    ['booking/liveprice', refusal],
    ['booking/liveprice', 'fail'],
  ])('is given up when %s answers %j: the shown one is costed again', async (path, answer) => {
    await openReview();
    sandbox.nextAnswer(path, answer);
    await saveDay(10);
    if (path.includes('liveprice')) await screen.findByText(NO_PRICE);
    else await waitFor(() => expect(shownToasts).toEqual([NOT_COSTED]));

    await press('Close');
    await expectReviewOf(3);
    // Day 3 on opening, day 10 in vain, and day 3 again after closing.
    expect(bodiesSentTo('calculateCost')).toHaveLength(3);
  });

  test('that is sold out bars the payment, also by way of the page, until the shown one is costed', async () => {
    await openReview();
    await saveDay(SOLD_OUT_DEAL_DAY);
    await screen.findByText(/^Sorry, the deals are sold out for /);
    // Queued only now, so that it meets the new costing of day 3 that closing the calendar starts.
    sandbox.nextAnswer('itinerary/:id/calculateCost', 'fail');
    await press('Close');
    await screen.findByText('Try again');
    expect(screen.getByText('Proceed to payment')).toBeDisabled();

    await goBack();
    // The page is back to its first label instead of "Proceed", since no costed copy is left to go
    // on with.
    await press(UNLOCK);
    await expectReviewOf(3);
  });
});

// The number is how many payments were begun: none when the guests were not saved, and one when
// the payment itself was refused. Only that refusal shows the server's own message.
test.each<[string, NextAnswer, string, number]>([
  ['booking/savepassengers', refusal, SERVER_ERROR, 0],
  ['booking/savepassengers', 'fail', SERVER_ERROR, 0],
  ['payment/initiatepayment', refusal, refusal.message, 1],
  ['payment/initiatepayment', 'fail', SERVER_ERROR, 1],
])('when %s answers %j, nothing is paid and the form stays', async (path, answer, toast, payments) => {
  await openReview();
  await fillLeadPassenger(0, 'Lina B');
  sandbox.nextAnswer(path, answer);
  await press('Proceed to payment');
  await waitFor(() => expect(shownToasts).toEqual([toast]));
  expect(await screen.findByText('Proceed to payment')).toBeEnabled();
  expect(screen.getByDisplayValue('Lina B')).toBeOnTheScreen();
  expect(bodiesSentTo('initiatepayment')).toHaveLength(payments);
});

test('a payment that the bank declines leads back to the review and its form', async () => {
  await openReview();
  await fillLeadPassenger(0, 'Lina B');
  await press('Proceed to payment');
  await press('Let the bank decline');
  await screen.findByText('Booking was unsuccessful!');

  // Nothing is pressed here: the page of the failed booking leads back by itself.
  await waitFor(() => expect(currentRoute().name).toBe('StayHotelReviewBooking'));
  expect(screen.getByText('Proceed to payment')).toBeEnabled();
  expect(screen.getByDisplayValue('Lina B')).toBeOnTheScreen();
});

test.each<[string, number]>([
  ['at once', 0],
  ['after a while', 1],
])(
  'money taken before the checkout was closed is shown as paid, if the bank says so %s',
  async (_, polls) => {
    const { transactions, people, savedItineraries } = sandbox.world;
    transactions.setWaitingPolls(polls);
    await openReview();
    const [deal] = savedItineraries.listFor(people.lina);
    await fillLeadPassenger(0, 'Lina B');
    await press('Proceed to payment');
    await screen.findByText('Close checkout');
    // The bank settles while the checkout is still open, so the app learns of it only by asking
    // after the close.
    transactions.settle(transactions.latest(people.lina, deal?.itineraryId)?.transactionId, 'SUCCESS');
    await press('Close checkout');

    // With one waiting poll the first question finds the payment undecided, and a second has to be
    // asked by hand.
    if (polls) await press('Try again');
    await screen.findByText('We got your payment!');
  },
);

test('an incomplete form is not sent, and the traveller is told why', async () => {
  await openReview();
  // The button stays enabled on an incomplete form, as the press is what brings up the
  // explanation.
  await press('Proceed to payment');
  expect(shownToasts).toEqual(['Please complete the guest details']);
  expect(bodiesSentTo('savepassengers')).toEqual([]);
});

test('the review of a stay has a form for each room and the terms, and is edited in the search', async () => {
  const { savedItineraries, people, clock } = sandbox.world;
  const guests = [couple, couple];
  // Two rooms for two adults each, so that the review has to show a second form.
  const wishes = { version: 'OTA', hotel: hotelBySlug('seawall-inn'), nights: 2, guests } as const;
  const itineraryDetail = savedItineraries.detailsOf(
    savedItineraries.addStay(people.lina, clock.day(20), wishes),
  );
  await openRoute('StayHotelReviewBooking', {
    as: 'lina',
    params: { itineraryDetail, hotelSearchRequest: searched(20, guests).tripData },
  });

  await screen.findByText(/^Room 2: 2 adults/);
  expect(screen.getByText('Terms & Conditions,')).toBeOnTheScreen();
  // The policy belongs to deals; a stay shows its terms instead.
  expect(screen.queryByText('Cancellation policy')).toBeNull();
  await press('Edit travellers');
  expect(await screen.findByText('Select destination city')).toBeOnTheScreen();
});
