/*
 * Drives the payment summary as a user would, with a sandbox in place of the back end. The sandbox
 * records the requests, and a test can replace the next answer for a path, hold it back until
 * released, or change the world behind it. An answer has to be prepared before the step that asks
 * for it, such as opening the screen, going back to it or returning to the app. Counting the
 * answered loads tells a test when a reload is over, so that it can check that something did not
 * happen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';

import type { PaymentInfo } from '#/features/payments/PaymentInfo';
import { paymentMemory } from '#/features/shared/payment/paymentMemory';
import { press } from '#tests/controls';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { bodiesSentTo, requestsTo, sandbox } from '#tests/sandboxFetch';

// No browser opens in the tests. The mock keeps its calls, from which a test reads the address of
// the payment page.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

// The PDF viewer draws nothing here, so the receipts are checked by fetching their address
// instead.
jest.mock('#/platform/media/PdfPages', () => ({ PdfPages: () => null }));

const INFO = 'mobile/:itineraryId/paymentInfo';
const INITIATE = 'payment/initiatepayment';
const LINK = 'mobile/pelmar/payments-link/:itineraryId/:paymentId';
const FAILED = 'Failed to fetch data from the server';

// The tab that is not in front is hidden from screen readers.
const ANY_TAB = { includeHiddenElements: true };

/**
 * Opens the screen as the same user in every test, so only the trip differs.
 */
const open = (itineraryId: string) => openRoute('PaymentSummary', { as: 'meera', params: { itineraryId } });
/**
 * Replaces the next payment info only. Later loads get the sandbox's own data again unless this is
 * called once more.
 */
const answerWith = (data: PaymentInfo, displayCurrency?: string) =>
  sandbox.nextAnswer(INFO, { status: 'SUCCESS', data, displayCurrency });

/**
 * A request that is still held back has no status yet and is left out. One that was made to fail
 * does count.
 */
const answeredLoads = () =>
  sandbox.requests.filter(({ path, status }) => path.endsWith('paymentInfo') && status);

/**
 * The amount follows from the percentage: option(50, 'PENDING', true) is of type SHARE_50, costs
 * 500 and can be paid.
 */
const option = (percent: number, paymentStatus: string, paymentAllowed = false) => ({
  paymentType: `SHARE_${percent}`,
  paymentAmount: percent * 10,
  percent,
  paymentStatus,
  paymentAllowed,
});

describe('the online schedule', () => {
  test('offers the first and the last allowed option, and starts one payment however often it is pressed', async () => {
    // The 25% option is paid, which makes the 50% one the second instalment. Of the three that are
    // allowed, the screen offers 50% and 100% and leaves out 75%.
    answerWith({
      metaInfo: { paymentStatus: 'PENDING', nextPendingDate: Date.now() },
      productPayments: [
        option(25, 'SUCCESS'),
        ...[50, 75, 100].map((share) => option(share, 'PENDING', true)),
      ],
    });
    await open('meera-some-day');
    await screen.findByText('Complete 50% of your trip cost');
    expect(screen.getByRole('button', { name: /Pay Now/ })).toHaveTextContent(
      /Second Installment₹500\.00DueToday/,
    );
    expect(screen.getByText('Or Clear Total Balance Due')).toBeOnTheScreen();
    expect(screen.getByText('Razor Pay', ANY_TAB)).toBeOnTheScreen();

    // The two presses are on different offers with no wait between them. The first one wins with
    // SHARE_100, and the second must not send a request of its own.
    for (const text of ['Amount', 'Pay Now']) fireEvent.press(screen.getAllByText(text)[0]!);
    await waitFor(() => expect(shownToasts).toContain(FAILED));
    expect(bodiesSentTo(INITIATE)).toEqual([
      { itineraryId: 'meera-some-day', paymentOptionType: 'SHARE_100', userId: '' },
    ]);
    // The payment could not be started, so `giveUp` has shown the toast and gone back from the
    // summary.
    expect(currentRoute().name).toBe('Splash');
  });

  test('shows that a payment is being opened, and offers it again once the checkout is closed', async () => {
    // Holding the answer keeps the screen in its short state between the press and the checkout
    // long enough to look at it.
    const answer = sandbox.holdAnswer(INITIATE);
    await open('meera-some-day');
    await press('Pay Now');
    await screen.findByLabelText('Opening the payment');

    answer();
    await press('Close checkout');
    // The button comes back only after the reload that follows the checkout, so this waits for the
    // enabled one.
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    expect(screen.queryByLabelText('Opening the payment')).toBeNull();
  });

  test('coming back from the bank’s app leaves the open payment alone', async () => {
    await open('meera-some-day');
    await press('Pay Now');
    await screen.findByText('Close checkout');
    // Returning to the app normally loads the info again. With the checkout open it must not, so
    // the number of requests has to stay the same.
    const { length } = sandbox.requests;
    await leaveApp();
    await returnToApp();
    expect(sandbox.requests).toHaveLength(length);

    await press('Close checkout');
    // The first load opened the screen, and the second follows the closing of the checkout.
    await waitFor(() => expect(answeredLoads()).toHaveLength(2));
  });

  test('who comes back to hardly a network keeps the page, and pays once it has been loaded again', async () => {
    await open('meera-some-day');
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    // Set before the return, because the return itself triggers the load that is to fail.
    sandbox.nextAnswer(INFO, 'fail');
    await leaveApp();
    await returnToApp();
    // The page was loaded once, so a failed reload shows a toast and leaves it in place.
    await waitFor(() => expect(shownToasts).toEqual([FAILED]));

    // After a failed reload the press only loads again, since the amounts may be out of date. That
    // makes three loads and no payment yet; the second press below pays.
    await press('Pay Now');
    await waitFor(() => expect(answeredLoads()).toHaveLength(3));
    expect(requestsTo(INITIATE)).toEqual([]);
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    await press('Pay Now');
    await screen.findByText('Close checkout');
  });

  test('a missed payment leads to support and cannot be paid', async () => {
    answerWith({
      metaInfo: { paymentStatus: 'expired' },
      productPayments: [option(50, 'SUCCESS'), option(100, 'EXPIRED')],
    });
    await open('meera-some-day');
    expect(await screen.findByRole('button', { name: /Call Support/ })).toHaveTextContent(
      /Second Installment.*Expired/,
    );
    expect(screen.queryByText('Pay Now')).toBeNull();
  });

  test.each([
    ['PENDING', 'There is nothing to pay right now.'],
    ['EXPIRED', 'Call Support'],
  ])('a trip that is %s without an option to show says: %s', async (paymentStatus, text) => {
    // The only option is not allowed to be paid, so the status of the trip decides which text is
    // shown.
    answerWith({ metaInfo: { paymentStatus }, productPayments: [option(100, 'PENDING')] });
    await open('meera-some-day');
    expect(await screen.findByText(text)).toBeOnTheScreen();
  });

  test('an instalment paid in the checkout earns no coins, and is not offered again on the way back', async () => {
    // Without waiting polls the sandbox does not hold up the outcome of the payment.
    sandbox.world.transactions.setWaitingPolls(0);
    await open('meera-some-day');
    await press('Pay Now');
    await press(/^Pay INR/);
    await screen.findByText('Take me to My Bookings', {}, { timeout: 30_000 });
    expect(sandbox.requests.filter(({ path }) => path.includes('loyalty/projected'))).toEqual([]);

    // The held reload leaves the old list on screen. It still shows the second instalment, just
    // paid, so the button has to be disabled until the new list brings the third.
    const answer = sandbox.holdAnswer(INFO);
    await goBack();
    expect(await screen.findByRole('button', { name: /Pay Now/, disabled: true })).toHaveTextContent(
      /Second Installment/,
    );
    answer();
    expect(await screen.findByRole('button', { name: /Pay Now/, disabled: false })).toHaveTextContent(
      /Third Installment/,
    );
  });

  test('an instalment that the back end still lists after its payment cannot be paid again', async () => {
    // This gateway pays on a web page, and the app learns the outcome from the address that the
    // page moves to.
    sandbox.world.settings.paymentGateway = 'PAGE';
    await open('meera-some-day');
    await press('Pay Now');
    // Only the app hears of this success. The sandbox has seen no payment, so the reload still
    // lists the instalment as due.
    fireEvent(
      await screen.findByLabelText('Payment page'),
      'urlChange',
      'https://shop.example/payment/success',
    );
    await screen.findByText('Yeh! Payment successful');

    await goBack();
    await screen.findByText('We got your payment!');
    await waitFor(() => expect(answeredLoads()).toHaveLength(2));
    // Lets updates that are still pending run first. Otherwise the button could be found disabled
    // merely because the reload was not finished.
    await act(async () => {});
    expect(screen.getByRole('button', { name: /Pay Now/ })).toBeDisabled();
  });

  describe('an instalment that was paid and then given back is due again', () => {
    const itineraryId = 'meera-some-day';
    // Reverses the newest transaction of this trip, so a payment must have been made before it is
    // called.
    const giveBack = () => {
      const { transactions, people } = sandbox.world;
      transactions.giveBack(transactions.latest(people.meera, itineraryId)!);
    };
    // Stops on the success page. Each test goes back by itself, as what happens before that step
    // is what sets the two apart.
    async function payNext() {
      sandbox.world.transactions.setWaitingPolls(0);
      await press('Pay Now');
      await press(/^Pay INR/);
      await screen.findByText('Yeh! Payment successful');
    }
    // Waits for the enabled button, so a list that is still being checked does not pass.
    const findDue = async (words: RegExp) =>
      expect(await screen.findByRole('button', { name: /Pay Now/, disabled: false })).toHaveTextContent(
        words,
      );

    test('when the app has seen it listed, whatever the back end says of it', async () => {
      await open(itineraryId);
      await payNext();
      await goBack();
      await findDue(/Third Installment/);

      // The question about the payment gets no answer, so the reloaded list alone has to show that
      // the instalment is due again.
      sandbox.nextAnswer('payment/status', 'hang');
      giveBack();
      // The pull to refresh is fired on the first element that has the matching prop, as there is
      // no gesture to make here.
      await act(async () => fireEvent(screen.UNSAFE_getAllByProps({ refreshing: false })[0]!, 'refresh'));
      await findDue(/Second Installment/);
    });

    test('when the app has never seen it listed, and the first question about it is lost', async () => {
      await open(itineraryId);
      await payNext();
      // Given back before the summary is loaded again, so no list has ever shown this instalment
      // as paid.
      giveBack();
      // One lost answer must not leave the instalment marked as paid.
      sandbox.nextAnswer('payment/status', 'fail');
      await goBack();
      await findDue(/Second Installment/);
      expect(screen.queryByText('We got your payment!')).toBeNull();
    });
  });

  test('no payment opens when its screen shows another trip by then', async () => {
    const answer = sandbox.holdAnswer(INITIATE);
    await open('meera-some-day');
    await press('Pay Now');
    // The same screen now shows another trip while the payment of the first is still being
    // started.
    await goTo('PaymentSummary', { itineraryId: 'meera-bangkok' });
    await screen.findByText('TCS Pending');

    answer();
    // The late answer must have arrived and been handled before the checks below, or they would
    // pass without testing anything.
    await waitFor(() => expect(requestsTo(INITIATE)[0]?.status).toBe(200));
    await act(async () => {});
    expect(screen.queryByText('Close checkout')).toBeNull();
    expect(currentRoute().params).toEqual({ itineraryId: 'meera-bangkok' });
  });

  test('an instalment that was paid in the booking cannot be paid again before it is listed', async () => {
    const itineraryId = 'meera-some-day';
    // One instalment is already paid, hence `paidBefore: 1`. The list still shows one paid, so the
    // new payment is not in it yet.
    const order = { itineraryId, paymentOptionType: 'CUSTOM', paidBefore: 1 };
    await open(itineraryId);
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    // Writes straight to the shared memory, as a payment made elsewhere in the app would. The
    // checks that follow do not wait, so the screen has to react without a reload.
    act(() => {
      paymentMemory.noteBegun(itineraryId, { order, reference: order });
      paymentMemory.noteEnd(itineraryId, true);
    });
    screen.getByText('We got your payment!');
    expect(screen.getByRole('button', { name: /Pay Now/ })).toBeDisabled();
  });

  test('one press pays the next instalment after the last was left before its outcome was shown', async () => {
    // One waiting poll leaves the outcome open at first, which gives the test time to leave the
    // checkout.
    sandbox.world.transactions.setWaitingPolls(1);
    await open('meera-some-day');
    await press('Pay Now');
    await press(/^Pay INR/);
    // Goes back only once the app has asked for the status, so the payment is made but its outcome
    // has not been shown.
    await waitFor(() => expect(sandbox.requests.at(-1)?.path).toBe('payment/status'));
    await goBack();
    await screen.findByText('Third Installment');
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });

    await press('Pay Now');
    expect(await screen.findByText(/^Pay INR/)).toBeOnTheScreen();
  });

  test('the next instalment can be paid although it is of the same type, and is not taken for paid when declined', async () => {
    // Builds a list in which every option has the same type, so the type cannot tell which one was
    // paid. Given 'DUE' and 'PENDING', it makes options of 50% and 100%, and only the first can be
    // paid.
    const list = (...statuses: string[]) =>
      answerWith({
        metaInfo: { paymentStatus: 'PENDING' },
        productPayments: statuses.map((status, index) => ({
          ...option(50 + index * 50, status, status === 'DUE'),
          paymentType: 'INSTALMENT',
        })),
      });
    // Starts a payment on a web page and moves that page to the given address, whose ending
    // decides between success and failure.
    async function payUntil(url: string) {
      const page = { paymentGateway: 'PAGE', transactionId: '7', url: 'https://bank.example' };
      sandbox.nextAnswer(INITIATE, { status: 'SUCCESS', data: page });
      await press('Pay Now');
      fireEvent(await screen.findByLabelText('Payment page'), 'urlChange', `https://shop.example/${url}`);
    }
    list('DUE', 'PENDING');
    await open('meera-some-day');
    await payUntil('payment/success');
    await screen.findByText('Yeh! Payment successful');

    // The list now has one paid option where it had none, which accounts for the first payment and
    // frees the next instalment.
    list('SUCCESS', 'DUE');
    await goBack();
    await screen.findByText('Second Installment');
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    await payUntil('payment/failure');
    await screen.findByText('Payment was unsuccessful!');

    // The same list again: the number of paid options stays at one, as the second payment was
    // declined.
    list('SUCCESS', 'DUE');
    await goBack();
    await screen.findByRole('button', { name: /Pay Now/, disabled: false });
    expect(screen.queryByText('We got your payment!')).toBeNull();
  });

  // The first gateway has a screen of its own, so the summary is out of focus. The other opens
  // over the summary, which then has only the running payment to tell it to ignore the failure.
  test.each([
    ['PAGE', 'PaymentScreen', () => screen.findByLabelText('Payment page')],
    ['RAZORPAY_V2', 'PaymentSummary', () => screen.findByText('Close checkout')],
  ] as const)(
    'a reload that fails late leaves the payment (%s) open',
    async (gateway, route, findPayment) => {
      sandbox.world.settings.paymentGateway = gateway;
      await open('meera-some-day');
      await screen.findByText('Pay Now');

      const answer = sandbox.holdAnswer(INFO);
      fireEvent(screen.UNSAFE_getAllByProps({ refreshing: true })[0]!, 'refresh');
      await press('Pay Now');
      await findPayment();

      // Emptied while the reload is held, so that it finds no trip and fails after the payment has
      // opened.
      sandbox.world.trips.of(sandbox.world.people.meera).length = 0;
      answer();
      await waitFor(() => expect(answeredLoads()).toHaveLength(2));
      // Gives a wrong toast or a wrong step back the chance to happen before the checks.
      await act(async () => {});
      expect(currentRoute().name).toBe(route);
      expect(shownToasts).toEqual([]);
    },
  );
});

describe('the back office’s instalments', () => {
  test('one is paid on a page that is made for it, and is no longer due afterwards', async () => {
    await open('meera-bangkok');
    await screen.findByText('Third Installment');
    expect(screen.getByText('TCS Pending')).toBeOnTheScreen();

    await press(/^Pay through Credit Card/);
    await waitFor(() => expect(openBrowserAsync).toHaveBeenCalled());
    // The address of the page is the first argument of the first call.
    const page = jest.mocked(openBrowserAsync).mock.calls[0]![0];

    await leaveApp();
    // Stands for the customer paying on the page in the browser. The app learns of it from the
    // reload on its return.
    await sandbox.app.request(page, { method: 'POST' });
    await returnToApp();
    await screen.findByText('Payment link');
    expect(screen.getAllByText('View Receipt')).toHaveLength(3);
    // Looks through both tabs, so the instalment cannot merely have moved out of sight.
    expect(screen.queryByText('Third Installment', ANY_TAB)).toBeNull();
  });

  test.each([
    ['fails', 'fail'],
    ['is refused', { status: 'ERROR' }],
    ['brings no page', { status: 'SUCCESS' }],
  ] as const)('a request for a page that %s says so', async (_, answer) => {
    await open('meera-bangkok');
    // Set after the screen has opened, for the request that the next press sends. All three
    // answers have to end in the same message.
    sandbox.nextAnswer(LINK, answer);
    await press(/^Pay through Credit Card/);
    await waitFor(() => expect(shownToasts).toEqual(['Payment link unavailable. Try after sometime.']));
  });

  test('they are numbered after the online payments, and a foreign currency is explained', async () => {
    // Two online payments come first, so the pending one of the back office is the third. Its
    // amount of 90 is shown as $90.00 because the reply names USD.
    answerWith(
      {
        metaInfo: { paymentStatus: 'PENDING' },
        productPayments: [option(25, 'SUCCESS'), option(50, 'SUCCESS')],
        pelmarPayements: {
          pendingInstallments: [{ paymentId: 'a', amount: 90, paymentDueTime: Date.now() }],
        },
      },
      'USD',
    );
    await open('meera-bangkok');
    await screen.findByText('Third Installment');
    expect(screen.getByText('$90.00')).toBeOnTheScreen();
    expect(screen.getByText(/converted to equivalent INR/)).toBeOnTheScreen();
  });
});

// Neither case carries a date. In the second, one paid instalment comes before the pending one,
// which makes that the second.
test.each<[string, Partial<PaymentInfo>]>([
  ['Pay Now', { productPayments: [{ ...option(50, 'PENDING', true), nextInstallmentAmount: 500 }] }],
  [
    'Second Installment',
    {
      pelmarPayements: {
        paidInstallments: [{ amount: 90 }],
        pendingInstallments: [{ paymentId: 'a', amount: 90 }],
      },
    },
  ],
])('what has no date is neither due nor paid today: %s', async (text, payments) => {
  answerWith({ metaInfo: { paymentStatus: 'PENDING' }, ...payments });
  await open('meera-bangkok');
  await screen.findByText(text);
  // Covers texts that start with "Due" or "Date" and those with " by " inside, on both tabs.
  expect(screen.queryAllByText(/^Due|^Date| by /, ANY_TAB)).toHaveLength(0);
});

test('a trip paid through the partner has only its receipt and invoice, and both open', async () => {
  await open('meera-krabi');
  await screen.findByText('Full payment through Cred');
  expect(screen.getByText('Hi Meera Nair, here’s your payment summary.')).toBeOnTheScreen();
  // With everything settled, the screen has no tab for upcoming payments.
  expect(screen.queryByText(/^Upcoming$/i, ANY_TAB)).toBeNull();

  for (const link of ['View Receipt', 'Download Consolidated GST Invoice']) {
    await press(link);
    await waitFor(() => expect(currentRoute().name).not.toBe('PaymentSummary'));
    // The viewer is mocked, so the address that was handed to it is fetched to prove that it leads
    // to a PDF.
    const { pdfUri } = lastNavigation()?.params as { pdfUri: string };
    expect((await sandbox.app.request(pdfUri)).headers.get('Content-Type')).toBe('application/pdf');
    await goBack();
  }
});

// Both answers fail the first load, one as a request and one in fetchPaymentInfo. With no earlier
// data to keep on screen, the summary closes.
test.each([
  ['fails', 'fail'],
  ['has no status', { status: 'SUCCESS', data: {} }],
] as const)('when the payment info %s, the screen says so and goes back', async (_, answer) => {
  sandbox.nextAnswer(INFO, answer);
  await open('meera-bangkok');
  await waitFor(() => expect(shownToasts).toContain(FAILED));
  expect(currentRoute().name).toBe('Splash');
});
