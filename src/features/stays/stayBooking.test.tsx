/*
 * Follows a stay from the hotel's page through the review to the payment, with the sandbox
 * standing in for the back end. A test starts either from a saved itinerary, through `openStay` or
 * `openReview`, or from a hotel that is only found, through `openFoundHotel`. Failures are queued
 * with `nextAnswer` just before the step that should meet them, so that the retry after it
 * succeeds. The assertions compare the screen with what the back end has stored and count the
 * requests sent, since a repeated booking or payment would show there.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { applyOffer, removeOffer } from '#/features/shared/offers/requests';
import type { LoginPassThrough } from '#/foundation/navigation/LoginPassThrough';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { wait } from '#/foundation/utils/wait';
import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';
import { choosePeriod, fillLeadPassenger, stayDay } from '#tests/staySteps';

const couple = { adultCount: 2, childAges: [] };
const refusal = { status: 'ERROR', message: 'Not today' };
const SERVER_ERROR = 'Something went wrong with the server';
const NOT_CHANGED = 'We couldn’t change your stay. Please check its dates and travellers.';
const DETAILS = 'itinerary/:id/details';

/** Adds a stay of three nights from the 10th to the back end. */
function addStay(guests = [couple]) {
  // The stay is written straight into the sandbox, so no request for it appears among those that
  // the tests count.
  const { savedItineraries, people } = sandbox.world;
  savedItineraries.setCostingPolls(0);
  // A date without a time is parsed as midnight UTC, whatever the time zone of the machine.
  const checkIn = Date.parse(stayDay(10).format('YYYY-MM-DD'));
  const hotel = hotelBySlug('the-banyan-porch');
  return savedItineraries.addStay(people.lina, checkIn, { version: 'OTA', hotel, nights: 3, guests });
}

type Stay = ReturnType<typeof addStay>;

/**
 * Opens by the itinerary's id alone, so the days and the rooms come from the saved stay and not
 * from parameters.
 */
async function openStay({ itineraryId }: Stay) {
  await openRoute('StayHotelDetail', { as: 'lina', params: { itineraryId } });
  await screen.findByText('Guest reviews');
}

/**
 * The default is evaluated at each call, so every test gets a stay of its own. It is returned for
 * comparison with the back end later.
 */
async function openReview(stay = addStay()) {
  await openStay(stay);
  await press('Proceed to book');
  await screen.findByText('Proceed to payment');
  return stay;
}

/**
 * Gives the days and rooms along with the slug, so the page can search at once and asks no
 * questions. The rooms differ, the second having a child of five.
 */
const openFoundHotel = (as: 'lina' | 'guest' = 'lina') =>
  openRoute('StayHotelDetail', {
    as,
    params: {
      slug: 'the-banyan-porch',
      source: 'StayHotelList',
      costingConfig: {
        departureDate: stayDay(10).format('YYYY-MM-DD'),
        nights: 3,
        hotelGuestRoomConfigurations: [couple, { adultCount: 2, childAges: [5] }],
      },
    },
  });

async function changeRoom(button: string | RegExp) {
  await press(button);
  await press('Select option 1');
  await press('Confirm room');
}

/**
 * Stops before the last "Next", so that a test can still change the rooms or queue an answer
 * before anything is sent.
 */
async function changeDates(checkIn: number, checkOut: number) {
  await press('Edit trip details');
  await choosePeriod(checkIn, checkOut);
}

/** Expects the review to show these days, and the total that the back end would charge. */
async function expectReviewOf(stay: Stay, checkIn: number, nights: number) {
  // Check-out is the check-in plus the nights: from the 15th for two nights gives the 15th and the
  // 17th.
  const [from, to] = [checkIn, checkIn + nights].map((day) => stayDay(day).format('DD MMM'));
  await screen.findByText('Proceed to payment');
  // Read from the back end at this moment, so the screen is held against what is really stored,
  // also after a change that went only halfway.
  const { itinerary, costingConfiguration } = sandbox.world.savedItineraries.detailsOf(stay);
  expect(screen.getByText(`Dates: ${from} - ${to}, ${nights} nights`)).toBeOnTheScreen();
  expect(screen.getByText(formatPrice(itinerary.totalCost ?? NaN))).toBeOnTheScreen();
  expect([costingConfiguration?.departureDate, itinerary.nights]).toEqual([
    stayDay(checkIn).format('DD/MMM/YYYY'),
    nights,
  ]);
}

describe('from the 10th for three nights to the 15th for two', () => {
  // The last column is the number of nights that the back end is left with. The edit changes the
  // nights and the costing changes the days. If the edit fails, the three nights remain; if the
  // costing fails after it, there are already two, but still from the 10th.
  test.each<[string, NextAnswer, number]>([
    ['itinerary/:id/edit', refusal, 3],
    ['itinerary/:id/edit', 'fail', 3],
    ['itinerary/:id/calculateCost', refusal, 2],
    ['itinerary/:id/calculateCost', 'fail', 2],
    ['itinerary/:id/checkCostingStatus', { status: 'SUCCESS', data: 'ERROR' }, 2],
  ])(
    'when %s answers %j, the review says so and shows what the back end has',
    async (path, answer, nights) => {
      const stay = await openReview();
      await changeDates(15, 17);
      // Queued only now, because opening the review may use the same paths.
      sandbox.nextAnswer(path, answer);
      await press('Next');

      await waitFor(() => expect(shownToasts).toEqual([NOT_CHANGED]));
      await expectReviewOf(stay, 10, nights);
    },
  );

  test('there is no way to the payment until the new price has been loaded', async () => {
    const stay = await openReview();
    await changeDates(15, 17);
    // The change itself succeeds here and only loading its result fails, so the price on the
    // screen would be out of date.
    sandbox.nextAnswer(DETAILS, 'fail');
    await press('Next');

    await screen.findByText('Try again');
    expect(screen.queryByText('Proceed to payment')).toBeNull();
    await press('Try again');
    await expectReviewOf(stay, 15, 2);
  });
});

test('a paid stay is not offered again to whoever goes back from its success', async () => {
  sandbox.world.settings.paymentGateway = 'PAGE';
  await openReview();
  await fillLeadPassenger(0, 'Lina');
  await press('Proceed to payment');
  // The payment page is a web view in the test, so its move to the success address is sent as an
  // event.
  fireEvent(
    await screen.findByLabelText('Payment page'),
    'urlChange',
    'https://shop.example/payment/success',
  );
  await screen.findByText('Booking is successful!');

  await goBack();
  await screen.findByText('We got your payment!');
  // One pattern covers the three buttons, so a single one that is still there fails the test.
  expect(screen.queryByText(/^(Proceed to payment|Edit|View all offers)$/)).toBeNull();
  // What is typed there now would reach nobody.
  expect(screen.queryByLabelText('Name')).toBeNull();
});

test('a payment that was left before its outcome was known is not made again', async () => {
  const { settings, transactions, people } = sandbox.world;
  settings.paymentGateway = 'PAGE';
  transactions.setWaitingPolls(0);
  const { itineraryId } = await openReview();
  await fillLeadPassenger(0, 'Lina');
  await press('Proceed to payment');
  // The error closes off the page before it has told the outcome, and the transaction is still
  // open at the back end.
  fireEvent(await screen.findByLabelText('Payment page'), 'error');
  await press('Go back');

  // Settled while the user is on the review, which has not heard of it. The next press has to find
  // the success instead of starting a second payment.
  transactions.settle(transactions.latest(people.lina, itineraryId)?.transactionId, 'SUCCESS');
  await press('Proceed to payment');
  await screen.findByText('We got your payment!');
  // One request in all, although the button was pressed twice.
  expect(bodiesSentTo('initiatepayment')).toHaveLength(1);
});

test('another room brings another form, keeps what was typed, and needs no change of nights', async () => {
  const stay = await openReview();
  await fillLeadPassenger(0, 'Lina');
  // The 11th to the 14th is three nights again, so only the days and the rooms change and no edit
  // is needed.
  await changeDates(11, 14);
  await press('Add Room');
  await press('Next');
  await screen.findByText(/^Room 2: /);
  await expectReviewOf(stay, 11, 3);
  expect(bodiesSentTo('/edit')).toEqual([]);

  await press('Proceed to payment');
  // The form of the second room is still empty, which holds the request back.
  expect(bodiesSentTo('savepassengers')).toEqual([]);

  await fillLeadPassenger(1, 'Omar');
  await press('Proceed to payment');
  await screen.findByText(/^Pay INR/);
  // The day and month are fixed by what `fillLeadPassenger` types, while the year may be any.
  const lead = (firstName: string) => ({
    leadPassengerDetail: { firstName, salutation: 'Ms', birthDay: expect.stringMatching(/^05\/Mar\/\d{4}$/) },
  });
  // Both rooms go in one request, in the order of the rooms. "Lina" was typed before the second
  // room existed.
  expect(bodiesSentTo('savepassengers')).toMatchObject([
    { roomPassengersDetailsList: [lead('Lina'), lead('Omar')] },
  ]);
});

test('whoever sleeps in the second room is still named there once the first is deleted', async () => {
  await openReview(addStay([couple, couple]));
  await fillLeadPassenger(1, 'Omar');
  // A function, because the fields have to be read anew after each change.
  const names = () => screen.getAllByLabelText('Name').map(({ props }) => props.value);
  const deleteFirstRoom = async () => {
    await changeDates(10, 13);
    await press('Delete room 1', 'Next');
  };

  // The first attempt is refused, so both forms have to stay as they were, the empty one included.
  sandbox.nextAnswer('itinerary/:id/calculateCost', refusal);
  await deleteFirstRoom();
  await waitFor(() => expect(shownToasts).toEqual([NOT_CHANGED]));
  await screen.findByText('Proceed to payment');
  expect(names()).toEqual(['', 'Omar']);

  await deleteFirstRoom();
  // Now the name moves up with its room. Removing the form by its position instead would leave the
  // empty one.
  await waitFor(() => expect(names()).toEqual(['Omar']));
  // `getByLabelText` throws when nothing matches, so this line is an assertion too: the date of
  // birth has moved along with the name.
  screen.getByLabelText(/^Date of birth.*, 05\/03/);
});

test('going back asks before it drops the guests, until they are saved', async () => {
  sandbox.world.settings.paymentGateway = 'PAGE';
  await openReview(addStay([couple, couple]));
  // The index picks the second room, so the question has to consider more than the first form.
  const typeSecond = (name: string) => fireEvent.changeText(screen.getAllByLabelText('Name')[1]!, name);
  typeSecond('Omar');
  await press('Back');
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Sure you want to go back?' }]));
  // With the name deleted there is nothing to lose, and the second "Back" leaves without asking.
  typeSecond('');
  await press('Back');
  expect(currentRoute().name).toBe('OTAHotel');

  await press('Proceed to book');
  await fillLeadPassenger(0, 'Lina');
  await fillLeadPassenger(1, 'Omar');
  await press('Proceed to payment');
  await screen.findByLabelText('Payment page');
  // Reaching the payment page means that the passengers were saved, so the names in the form no
  // longer hold the user back.
  await goBack();
  await press('Back');
  expect(currentRoute().name).toBe('OTAHotel');
});

// The last column counts the payments begun. The passengers are saved first, so a failure there
// leaves it at 0, while a failure of the payment itself comes after its one request. Only a
// refused payment shows the back end's own message.
test.each<[string, NextAnswer, string, number]>([
  ['booking/savepassengers', refusal, SERVER_ERROR, 0],
  ['booking/savepassengers', 'fail', SERVER_ERROR, 0],
  ['payment/initiatepayment', refusal, refusal.message, 1],
  ['payment/initiatepayment', 'fail', SERVER_ERROR, 1],
])('when %s answers %j, nothing is paid and the form stays', async (path, answer, toast, payments) => {
  await openReview();
  await fillLeadPassenger(0, 'Lina');
  sandbox.nextAnswer(path, answer);
  await press('Proceed to payment');

  await waitFor(() => expect(shownToasts).toEqual([toast]));
  // The button has to be usable again after the failure, with the form still filled in.
  expect(await screen.findByText('Proceed to payment')).toBeEnabled();
  expect(screen.getByDisplayValue('Lina')).toBeOnTheScreen();
  expect(bodiesSentTo('initiatepayment')).toHaveLength(payments);
});

test.each<NextAnswer>([refusal, 'fail'])(
  'two rooms alike of which one was changed are sent, and after the answer %j there is no review',
  async (answer) => {
    const stay = addStay([couple, couple]);
    await openStay(stay);
    // The rooms are equal at first, so only their position tells which one was changed.
    await changeRoom('Change room #2');
    await screen.findByText('₹47,880');

    sandbox.nextAnswer('itinerary/hotel/updatehotel', answer);
    await press('Proceed to book');
    // This is the message of `bookRooms`, whose rejection also keeps the review from opening.
    await waitFor(() => expect(shownToasts).toEqual(['Room update failed']));
    expect(currentRoute().name).toBe('OTAHotel');

    await press('Proceed to book');
    await expectReviewOf(stay, 10, 3);
    expect(screen.getByText('₹47,880')).toBeOnTheScreen();

    await goBack();
    await press('Proceed to book');
    await screen.findByText('Proceed to payment');
    // Three presses but two updates: the failed one and its retry. At the third press the rooms
    // already match those of the itinerary, so `bookRooms` sends nothing.
    expect(bodiesSentTo('updatehotel')).toHaveLength(2);
  },
);

test('“Proceed to book” leads on once what was opened above the hotel has closed', async () => {
  await openFoundHotel();
  // Returns a function that releases the answer, which lets the test open another screen while the
  // request is still under way.
  const answer = sandbox.holdAnswer('ota/hotel/itinerary');
  await press('Proceed to book');
  await waitFor(() => expect(bodiesSentTo('ota/hotel/itinerary')).toHaveLength(1));

  await goTo('FAQ');
  answer();
  // Gives a wrong navigation the time to happen before its absence is checked.
  await act(() => wait(100));
  expect(currentRoute().name).toBe('FAQ');

  // The review was held back and not dropped: it opens without another press once the hotel's page
  // is in front again.
  await goBack();
  await screen.findByText('Proceed to payment');
});

test.each<NextAnswer>([refusal, 'fail'])(
  'a found hotel is booked with the chosen rooms, also after the answer %j',
  async (answer) => {
    await openFoundHotel();
    await changeRoom('Change room #2');
    await screen.findByText('₹53,550');

    sandbox.nextAnswer('ota/hotel/itinerary', answer);
    await press('Proceed to book');
    await waitFor(() => expect(shownToasts).toEqual([SERVER_ERROR]));
    await press('Proceed to book');

    await screen.findByText('2 rooms - 3 nights');
    expect(screen.getByText('₹53,550')).toBeOnTheScreen();
    // Index 1 is the retry. The total above shows that the room chosen before the failure was kept
    // for it.
    expect(bodiesSentTo('ota/hotel/itinerary')[1]).toMatchObject({ leadSource: { prodType: 'app_hotels' } });
  },
);

// These are the two requests that `findHotel` makes in turn for a slug: the lookup and then the
// search. Whichever fails, the whole action is repeated.
test.each(['hotel/details/slug/:slug', 'ota/hotel/search/v2'])(
  'when %s fails, it can be tried again',
  async (path) => {
    sandbox.nextAnswer(path, 'fail');
    await openFoundHotel();
    await press('Try again');
    expect(await screen.findByText('Proceed to book')).toBeEnabled();
  },
);

test('a hotel without rates on those days is shown, but sold out', async () => {
  // A successful answer with an empty list is no failure. The hotel from the lookup stays in the
  // state without a search identifier, so it is shown but cannot be booked.
  sandbox.nextAnswer('ota/hotel/search/v2', {
    status: 'SUCCESS',
    data: { hotels: { hotelCostingVOList: [] } },
  });
  await openFoundHotel();

  expect(await screen.findByRole('button', { name: 'Sold out' })).toBeDisabled();
  expect(screen.getByText('The Banyan Porch')).toBeOnTheScreen();
});

test('a saved stay whose hotel is sold out offers no rooms and no payment', async () => {
  const stay = addStay();
  stay.plan.statuses = { hotel_100_1: 'SOLD_OUT' };
  await openStay(stay);

  expect(screen.getByText('3 nights in Mumbai')).toBeOnTheScreen();
  // Other rooms are not even asked for when the hotel is sold out.
  expect(bodiesSentTo('alternaterooms')).toEqual([]);
});

test('an old price has to be renewed before booking', async () => {
  const stay = addStay();
  // Has to come before the page opens, which then shows the old price from the start.
  sandbox.world.savedItineraries.goStale(stay);
  await openStay(stay);
  expect(screen.queryByText('Proceed to book')).toBeNull();

  await press('View latest price');
  await choosePeriod(15, 17);
  await press('Next');
  expect(await screen.findByText('Proceed to book')).toBeEnabled();
  // The price of the new days, which shows that the renewal has replaced the old one.
  expect(screen.getByText('₹16,800')).toBeOnTheScreen();
});

test('a price that grows old on the review has to be renewed there', async () => {
  const stay = await openReview();
  // The price grows old while the review is already open, so the screen learns of it only through
  // the next change.
  sandbox.world.savedItineraries.goStale(stay);
  await changeDates(15, 18);
  // The refused costing leaves the price old, and the review has to offer the renewal itself.
  sandbox.nextAnswer('itinerary/:id/calculateCost', refusal);
  await press('Next');

  await press('View latest price');
  await choosePeriod(15, 18);
  await press('Next');
  await expectReviewOf(stay, 15, 3);
});

test('a guest signs in and goes on to the review', async () => {
  await openFoundHotel('guest');
  await press('Proceed to book');
  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  // The sign-in comes before the itinerary is made, so a guest leaves none behind.
  expect(bodiesSentTo('ota/hotel/itinerary')).toEqual([]);

  // Stands in for the steps of the login screen: the token is registered directly, and then the
  // callback from its parameters is called, which takes the booking up again.
  await registerTokenV2(sandbox.world.people.lina.token);
  await act(async () =>
    (currentRoute().params as { passThrough: LoginPassThrough }).passThrough.callback?.(),
  );
  await screen.findByText('Proceed to payment');
  expect(currentRoute().name).toBe('StayHotelReviewBooking');
});

test('a user without an e-mail address verifies one first', async () => {
  sandbox.world.people.lina.email = '';
  await openFoundHotel();
  await press('Proceed to book');

  // An incomplete address, so the first press must not ask for a code.
  fireEvent.changeText(await screen.findByPlaceholderText('Email ID'), 'lina@');
  await press('Verify Email Address');
  fireEvent.changeText(screen.getByPlaceholderText('Email ID'), 'lina@example.org');
  await press('Verify Email Address');
  fireEvent.changeText(await screen.findByLabelText(/one-time|code|OTP/i), ONE_TIME_PASSWORD);
  // Only the check of the code fails, and the same code can be sent again.
  sandbox.nextAnswer('user/update/verifyotp', 'fail');
  await press('Verify Email Address');
  await waitFor(() => expect(shownToasts).toContain('Something went wrong'));
  await press('Verify Email Address');
  await waitFor(() => expect(screen.queryByText('Verify your email address')).not.toBeOnTheScreen());
  // One request for a code covers all four presses: the incomplete address sends none, and neither
  // do the two checks of the code.
  expect(bodiesSentTo('otpRequest')).toHaveLength(1);
  // Verifying the address does not book by itself; the user presses the button again.
  expect(bodiesSentTo('ota/hotel/itinerary')).toEqual([]);

  await press('Proceed to book');
  expect(await screen.findByText('Proceed to payment')).toBeOnTheScreen();
});

test.each<NextAnswer>([refusal, 'fail'])(
  'a typed code is not called invalid when the itinerary meets the answer %j',
  async (answer) => {
    await openFoundHotel();
    await press('View all offers');
    // The offer needs an itinerary first, and it is this step that fails. `applyOffer` turns the
    // failure into a plain `Error`, so it is not mistaken for a refusal of the code. Exactly one
    // toast is expected.
    sandbox.nextAnswer('ota/hotel/itinerary', answer);
    const field = await screen.findByPlaceholderText('Enter coupon code');
    fireEvent.changeText(field, 'HOLIDAY5000');
    fireEvent(field, 'submitEditing');

    await waitFor(() => expect(shownToasts).toEqual([expect.stringMatching(/^Unable to apply coupon/)]));
  },
);

describe('a coupon', () => {
  async function openWithCoupon() {
    const stay = addStay();
    // The offer is applied before any screen opens, so the token has to be registered by hand for
    // this request.
    await registerTokenV2(sandbox.world.people.lina.token);
    await applyOffer({ coupon: 'HOLIDAY5000', itineraryId: stay.itineraryId });
    await openReview(stay);
    return stay;
  }

  test('is in the review’s total, and the hotel’s page says that its price is without it', async () => {
    await openWithCoupon();
    await goBack();
    // A text is matched as a whole, so "before taxes" below cannot be satisfied by this longer
    // one.
    await screen.findByText('before taxes and savings');
    await press('Remove');
    await screen.findByText('before taxes');
  });

  test('that the back end refuses is not passed over in silence', async () => {
    await openWithCoupon();
    sandbox.nextAnswer('coupon/remove/:id', refusal);
    await press('Remove');
    await waitFor(() => expect(shownToasts).toEqual(['Unable to remove coupon']));

    // The refusal was used up by the first press, so this one removes the coupon and makes room
    // for applying another.
    await press('Remove');
    await press('View all offers');
    sandbox.nextAnswer('coupon/apply/:code', refusal);
    await userEvent.press((await screen.findAllByText('Apply'))[0]!);
    await waitFor(() => expect(shownToasts).toContain('Unable to apply coupon'));
  });

  test('whose removal was carried out but never answered leaves the price on the screen too', async () => {
    const stay = await openWithCoupon();
    // Removed at the back end without the screen knowing, which is the state that a lost answer
    // leaves behind.
    await removeOffer({ itineraryId: stay.itineraryId });
    sandbox.nextAnswer('coupon/remove/:id', 'fail');
    await press('Remove');

    // Although the request failed, the screen has to follow the back end: the coupon disappears
    // and the total is the one without it.
    await waitFor(() => expect(screen.queryByText('Coupon')).not.toBeOnTheScreen());
    await expectReviewOf(stay, 10, 3);
  });

  test('stays once the payment is being started', async () => {
    await openWithCoupon();
    await fillLeadPassenger(0, 'Lina');
    // Never answered, so the payment is still being started when "Remove" is pressed. A changed
    // price at this moment would differ from the one being paid.
    sandbox.nextAnswer('payment/initiatepayment', 'hang');
    await press('Proceed to payment');
    await press('Remove');

    expect(sandbox.requests.filter(({ path }) => path.includes('coupon/remove'))).toEqual([]);
  });
});
