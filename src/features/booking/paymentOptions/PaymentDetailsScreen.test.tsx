/*
 * Payments are played from the options screen to the result screen and back, against a sandbox
 * that acts as both back end and bank. A test opens the options, starts a payment in the checkout
 * or on the payment page, and then lets something happen: a press, a change of URL, a settled
 * transaction or a queued bad answer. It checks the title shown, and often how many requests were
 * sent, because a second payment or endless polling would show up there. The last tests open the
 * success screen directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import type { PaymentOutcome } from '#sandbox/world/payments/createTransactions';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

// The app asks for the payment's status every five seconds, and the tests move the clock on.
jest.useFakeTimers({ advanceTimers: true });

const itineraryId = 'meera-saved-paris';
const SUCCESS = 'Booking is successful!';
const FAILURE = 'Booking was unsuccessful!';
const OPTIONS = 'ItineraryPaymentDetails';

const meera = () => sandbox.world.people.meera;
/**
 * Undefined until a payment has been initiated, so tests that settle it start the payment first.
 */
const transaction = () => sandbox.world.transactions.latest(meera(), itineraryId);
const bookedTrip = () => sandbox.world.trips.of(meera()).find((trip) => trip.itineraryId === itineraryId);
/**
 * Moves the fake clock on inside act, so that timers, the promises they release and the resulting
 * renders are done before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The gateway is set in the sandbox before the route opens, and the wait for the total cost makes
 * sure that the first live price has arrived.
 */
async function openOptions(gateway: 'RAZORPAY_V2' | 'PAGE' = 'RAZORPAY_V2') {
  sandbox.world.settings.paymentGateway = gateway;
  sandbox.world.transactions.setWaitingPolls(0);
  await openRoute('ItineraryBookingScreen', { as: 'meera', params: { itineraryId } });
  await press('Proceed to book');
  await screen.findByText('TOTAL COST');
}

/**
 * Without a gateway the default of openOptions applies and the native checkout is awaited; with
 * 'PAGE' it is the payment page.
 */
async function startPayment(gateway?: 'PAGE', share = '50% payment') {
  await openOptions(gateway);
  await press(share);
  await press('Proceed to payment');
  await (gateway ? screen.findByLabelText('Payment page') : screen.findByText('Close checkout'));
}

const pay = () => press(/^Pay INR/);
/**
 * Changes the transaction on the sandbox's side and touches no screen, so the app can learn of it
 * only by asking.
 */
const settle = (outcome: PaymentOutcome) =>
  sandbox.world.transactions.settle(transaction()?.transactionId, outcome);
/**
 * Pretends that the payment page has moved to another URL. The bank's side stays as it is, so a
 * visit to the URL of success does not by itself settle the transaction.
 */
const visit = (path: string) =>
  act(async () =>
    fireEvent(screen.getByLabelText('Payment page'), 'urlChange', `https://shop.example/${path}`),
  );
/**
 * Queues the answers for a path in the order given, one for each request to come.
 */
const order = (path: string, ...answers: NextAnswer[]) =>
  answers.forEach((answer) => sandbox.nextAnswer(path, answer));
const VERIFY = 'payment/verify/razorpay_v2/:itineraryId/:transactionId';

/** Lets time pass until one of the result screens shows, and gives its title. */
async function result() {
  // The pattern fits both titles, so a wrong outcome fails the comparison at once instead of
  // running into the timeout. With a status request every five seconds, 120 seconds leave room for
  // about 24 of them, enough to get past a few failed answers.
  const title = await screen.findByText(/^Booking (is|was) /, {}, { timeout: 120_000, interval: 250 });
  return title.props.children;
}

describe('the ways a payment can end', () => {
  // Each row holds the test's name, the gateway, what happens and the expected title. In the comma
  // expressions the answers are queued, or the transaction settled, before the press, since the
  // press sends the requests they are meant for. The two rows with a lost network differ in one
  // thing, whether the bank has been paid, and that alone turns the result.
  const ways: [string, 'PAGE' | undefined, () => unknown, string][] = [
    ['paid in the checkout', undefined, pay, SUCCESS],
    ['declined in the checkout', undefined, () => press('Let the bank decline'), FAILURE],
    ['paid, but the verification fails', undefined, () => (order(VERIFY, 'fail', 'fail'), pay()), SUCCESS],
    [
      'paid, but the status is out of reach for a while',
      undefined,
      () => (order('payment/status', 'fail', 'malformed', { status: '' }, 'hang'), pay()),
      SUCCESS,
    ],
    [
      'the network is lost before the bank hears of it',
      undefined,
      () => (order('checkout/accept', 'fail'), order(VERIFY, 'fail'), pay()),
      FAILURE,
    ],
    [
      'the network is lost after the bank has paid',
      undefined,
      () => (settle('SUCCESS'), order('checkout/accept', 'fail'), pay()),
      SUCCESS,
    ],
    [
      'the page reaches the URL of success',
      'PAGE',
      () => (settle('SUCCESS'), visit('payment/success')),
      SUCCESS,
    ],
    ['the page reaches the URL of failure', 'PAGE', () => visit('payment/failure'), FAILURE],
    ['the page is missing', 'PAGE', () => visit('404'), FAILURE],
    ['paid on a page whose URL can’t be read', 'PAGE', () => settle('SUCCESS'), SUCCESS],
    ['cancelled on a page whose URL can’t be read', 'PAGE', () => settle('CANCEL'), FAILURE],
    [
      'the page is processing, and the bank declines',
      'PAGE',
      () => visit('payment/processing').then(() => settle('FAILURE')),
      FAILURE,
    ],
  ];

  it.each(ways)('%s', async (_, gateway, happen, title) => {
    await startPayment(gateway);
    // Cleared after the payment has started, so that announcements made on the way there are not
    // counted. The later comparison then demands exactly one call, with the title as its single
    // argument.
    const announce = jest.mocked(AccessibilityInfo.announceForAccessibility).mockClear();
    await happen();
    expect(await result()).toBe(title);
    expect(announce.mock.calls).toEqual([[title]]);
    // Both counts are taken once the result is known and serve as the base for what is sent
    // afterwards.
    const asked = requestsTo('payment/status').length;
    const prices = requestsTo('booking/liveprice').length;

    // The success screen waits for the traveller to leave, whereas the failure screen returns to
    // the options without a press.
    if (title === SUCCESS) await goBack();
    await waitFor(() => expect(currentRoute().name).toBe(OPTIONS));
    await screen.findByText('TOTAL COST');
    // Fifteen seconds span three polling periods. The number of status requests must stay the
    // same, which shows that polling has stopped, and the price must have been loaded once more,
    // neither twice nor not at all.
    await pass(15_000);
    expect(requestsTo('booking/liveprice')).toHaveLength(prices + 1);
    expect(requestsTo('payment/status')).toHaveLength(asked);
    expect(requestsTo('payment/initiatepayment')).toHaveLength(1);
  });

  it('the checkout is closed: nothing is verified, and the price is checked again', async () => {
    await startPayment();
    await press('Close checkout');
    // The first live price came with the opening of the options, the second must follow the closed
    // checkout. The chosen share stays chosen.
    await waitFor(() => expect(requestsTo('booking/liveprice')).toHaveLength(2));
    await screen.findByRole('radio', { name: /50% payment/, checked: true });
    expect(requestsTo('payment/verify')).toEqual([]);
  });

  it('the network stays away: nothing is decided, and the traveller is warned and may leave', async () => {
    await startPayment('PAGE');
    // Thirty failures are far more than thirty seconds of polling can use up: one request every
    // five seconds makes about six. No answer gets through, so the app can only warn.
    order('payment/status', ...Array<NextAnswer>(30).fill('fail'));
    await pass(30_000);
    await screen.findByText(/please don’t pay again/);
    await press('Go back');
    expect(currentRoute().name).toBe(OPTIONS);
  });

  // In both rows the traveller returns to the options although the bank has the money, and the
  // schedule there does not show it yet.
  it.each<[string, 'PAGE' | undefined, () => unknown]>([
    [
      'closes the checkout on a bad network',
      undefined,
      () => (order('payment/status', 'fail'), press('Close checkout')),
    ],
    ['is led to a missing page', 'PAGE', () => visit('404').then(result)],
  ])('the bank has paid when the traveller %s: nothing is paid twice', async (_, gateway, leave) => {
    await startPayment(gateway);
    // The itinerary is read before the transaction is settled and then served as the next live
    // price, so the screen still offers the 50% that has just been paid.
    const unpaid = sandbox.world.savedItineraries.show(meera(), itineraryId);
    settle('SUCCESS');
    order('booking/liveprice', { status: 'SUCCESS', data: unpaid });
    await leave();
    await waitFor(() => expect(requestsTo('booking/liveprice')).toHaveLength(2));
    await screen.findByRole('radio', { name: /50% payment/, checked: true });

    // This press must find out about the earlier payment instead of initiating another, hence the
    // count of one below.
    await press('Proceed to payment');
    await screen.findByText('We got your payment!');
    expect(requestsTo('payment/initiatepayment')).toHaveLength(1);
  });

  it('the checkout’s answer is lost and the traveller leaves: the next press sends it again', async () => {
    await startPayment();
    // The verification fails once and the status requests keep failing, so the app has learned no
    // outcome when the traveller goes back.
    order(VERIFY, 'fail');
    order('payment/status', ...Array<NextAnswer>(30).fill('fail'));
    await pay();
    await waitFor(() => expect(requestsTo('payment/verify')).toHaveLength(1));
    await goBack();
    // Choosing another share must not drop the unconfirmed payment: the press that follows sends
    // its verification a second time.
    await press(/20% payment/);
    await press('Proceed to payment');
    await waitFor(() => expect(requestsTo('payment/verify')).toHaveLength(2));
  });

  it('the page tells of a success that the bank then declines: it is offered again', async () => {
    await startPayment('PAGE');
    // Only the URL speaks of success here; the transaction is still open on the bank's side.
    await visit('payment/success');
    await result();
    await goBack();
    await screen.findByText('We got your payment!');

    settle('FAILURE');
    // Five seconds are one polling period, enough for the app to hear of the refusal and offer the
    // payment again.
    await pass(5000);
    await press('Proceed to payment');
    await screen.findByLabelText('Payment page');
  });

  it('only the first deciding answer counts', async () => {
    await startPayment('PAGE');
    const page = screen.getByLabelText('Payment page');
    // Both URLs arrive within one act, so the second comes before the screen has settled on the
    // first. The element is looked up beforehand because it might be gone after the first event.
    await act(async () => {
      fireEvent(page, 'urlChange', 'https://shop.example/payment/success');
      fireEvent(page, 'urlChange', 'https://shop.example/itinerary/inclusions');
    });
    expect(await result()).toBe(SUCCESS);
  });
});

describe('starting a payment', () => {
  it('pays everything after the instalments were merged, and celebrates with the coins it earns', async () => {
    await startPayment(undefined, '100% payment');
    await pay();
    await result();
    await screen.findByText(/^\d+ international coins$/);
    // The merge has replaced the instalments by a single one of 100 percent, so one payment
    // settles the whole trip.
    expect(bookedTrip()).toMatchObject({ instalments: [100], paidInstalments: 1 });
    await press('Take me to My Bookings');
    expect(currentRoute().name).toBe('YourBookings');
  });

  // A request that fails and an answer that carries an error status must end alike: a toast, no
  // payment initiated, and a button that can be pressed again.
  it.each<NextAnswer>(['fail', { status: 'ERROR' }])(
    'starts none when the merge answers %j',
    async (answer) => {
      await openOptions();
      order('itinerary/payment/merge-custom-payments', answer);
      await press('100% payment');
      await press('Proceed to payment');
      await waitFor(() => expect(shownToasts).toEqual(['Something went wrong with the server']));
      expect(requestsTo('payment/initiatepayment')).toEqual([]);
      await screen.findByRole('button', { name: 'Proceed to payment', disabled: false });
    },
  );

  it('starts one, however often the button is pressed, and none before an option is chosen', async () => {
    await openOptions('PAGE');
    const button = screen.getByRole('button', { name: 'Proceed to payment', disabled: true });
    await press('50% payment');
    // Three presses in one act reach the handler before a render could disable the button, so the
    // guard against a double start cannot rest on the disabled state alone. The later press, with
    // the page already open, must not start another either.
    await act(async () => [1, 2, 3].forEach(() => fireEvent.press(button)));
    await screen.findByLabelText('Payment page');
    await act(async () => fireEvent.press(button));
    // Gives a late second request time to show up before the requests are counted.
    await pass(1000);
    expect(requestsTo('payment/initiatepayment').map(({ body }) => body)).toEqual([
      { itineraryId, paymentOptionType: 'INSTALMENT_1', installment: 1, userId: '' },
    ]);
  });

  it('says why the back end refuses to start one, and loads the price again', async () => {
    await openOptions();
    // The text comes from the back end and is shown as it is. The price is loaded again, which
    // makes the second request to the live price.
    order('payment/initiatepayment', { status: 'ERROR', message: 'This price is out of date.' });
    await press('50% payment');
    await press('Proceed to payment');
    await waitFor(() => expect(shownToasts).toEqual(['This price is out of date.']));
    await waitFor(() => expect(requestsTo('booking/liveprice')).toHaveLength(2));
  });

  it('does not take the next instalment for chosen after the first was paid', async () => {
    await startPayment();
    await pay();
    await result();
    await goBack();
    // After the 50% instalment, the 20% one stands in its place in the list. It must appear
    // unchecked, so the button stays disabled until the traveller chooses.
    await screen.findByRole('radio', { name: /20% payment/, checked: false });
    screen.getByRole('button', { name: 'Proceed to payment', disabled: true });
    screen.getByText(/^₹ [\d,]+ is paid, ₹ [\d,]+ is left\.$/);
  });

  // The page reports success but nothing is settled in the sandbox, so the schedule still lists
  // the share as unpaid. What the app remembers of the payment has to hide the options.
  it.each(['50% payment', '100% payment'])(
    'offers nothing after a %s that the schedule does not show yet',
    async (share) => {
      await startPayment('PAGE', share);
      await visit('payment/success');
      await result();
      await goBack();
      // Index 1 is the live price loaded on the return. Waiting for its answer proves that the
      // missing button is not merely a screen that is still loading.
      await waitFor(() => expect(requestsTo('booking/liveprice')[1]?.status).toBe(200));
      await screen.findByText('We got your payment!');
      expect(screen.queryByText('Proceed to payment')).toBeNull();
    },
  );

  it('opens no checkout over another screen', async () => {
    await openOptions();
    // The answer is held back so that the traveller can leave while the payment is being
    // initiated.
    order('payment/initiatepayment', 'late');
    await press('50% payment');
    await press('Proceed to payment');
    await goBack();
    // A transaction in the sandbox shows that the request did get through, so the checkout is
    // absent because the screen was left and not because nothing was started.
    await waitFor(() => expect(transaction()).toBeDefined());
    await pass(1000);
    expect(screen.queryByText('Close checkout')).toBeNull();
  });

  it('has nothing to start when the back end allows no option', async () => {
    const { savedItineraries } = sandbox.world;
    const details = savedItineraries.show(meera(), itineraryId);
    // Options exist but none is allowed, which is a different case from an empty schedule. The
    // changed answer is queued before the screen opens, as the first live price must already carry
    // it.
    const paymentOptions = details.paymentSchedule?.paymentOptions.map((option) => ({
      ...option,
      paymentAllowed: false,
    }));
    order('booking/liveprice', {
      status: 'SUCCESS',
      data: { ...details, paymentSchedule: { ...details.paymentSchedule, paymentOptions } },
    });
    await openOptions();
    screen.getByRole('button', { name: 'Proceed to payment', disabled: true });
    expect(screen.queryByText('Choose payment type')).toBeNull();
  });
});

// A deal adds the discount to the coupon, 2000 + 500 = 2,500. Without isDeal the discount is left
// out and only the coupon's 500 counts, here in dollars. A saving of nothing shows no line, so the
// query finds no element and gives undefined.
it.each([
  [{ isDeal: true, discountedPrice: 2000, couponAmount: 500 }, 'You have saved ₹2,500'],
  [{ discountedPrice: 2000, couponAmount: 500, displayCurrency: 'USD' }, 'You have saved $500'],
  [{ isDeal: true, couponAmount: 0 }, undefined],
])('the success screen without an itinerary and with %j says: %s', async (params, saved) => {
  await openRoute('PaymentSuccess', { as: 'meera', params });
  await screen.findByText('Take me to My Bookings');
  expect(screen.queryByText(/You have saved/)?.props.children).toBe(saved);
  // Without an itinerary there is nothing to ask the coins for.
  expect(requestsTo('coupon/loyalty/projected')).toEqual([]);
});

it('the success screen leads on while the request for the coins hangs', async () => {
  sandbox.nextAnswer('coupon/loyalty/projected/:itineraryId', 'hang');
  await openRoute('PaymentSuccess', { as: 'meera', params: { itineraryId: 'meera-bangkok' } });
  await screen.findByText('Take me to My Bookings', {}, { timeout: 30_000 });
  // One request was sent and it still has no status, so the button appeared without waiting for
  // its answer.
  expect(requestsTo('coupon/loyalty/projected').map(({ status }) => status)).toEqual([undefined]);
});
