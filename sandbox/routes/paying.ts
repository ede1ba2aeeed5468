import type { SavedContact } from '#/features/shared/passengers/requests';
import type { PaymentInitiation, PaymentOrder, PaymentReference } from '#/features/shared/payment/requests';
import type { CheckoutEnd } from '#/platform/checkout/checkout';
import { htmlPage, sendHtml } from '#sandbox/frame/htmlPage';
import { ORIGIN } from '#sandbox/frame/origin';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { RoomPassengers } from '#sandbox/world/drafts/createSavedItineraries';
import type { PaymentOutcome, Transaction } from '#sandbox/world/payments/createTransactions';

const declined: CheckoutEnd = { error: { code: 1, description: 'The bank has declined the payment.' } };

function forCheckout({
  transactionId,
  itineraryId,
  paymentOptionType,
  amount,
}: Transaction): PaymentInitiation {
  return {
    paymentGateway: 'RAZORPAY_V2',
    transactionId,
    order_id: transactionId,
    amount: Math.round(amount * 100),
    currency: 'INR',
    name: 'Quilmora',
    description: `Booking QLM${itineraryId.slice(-7).toUpperCase()}`,
    notes: { itineraryId, transactionId, paymentOptionType },
    callback_url: `${ORIGIN}/payment/processing`,
    cancel_url: `${ORIGIN}/payment/failure`,
  };
}

function forPage({ transactionId }: Transaction): PaymentInitiation {
  return { paymentGateway: 'PAGE', transactionId, url: `${ORIGIN}/payment/bank` };
}

function bankPage({ transactionId, amount }: Transaction) {
  const button = (outcome: PaymentOutcome, label: string, look = '') =>
    `<button name="outcome" value="${outcome}" class="${look}">${label}</button>`;
  return htmlPage(
    `₹${amount.toLocaleString('en-IN')} to Quilmora`,
    'This is a test bank. No money is taken.',
    `<form method="post" action="processing"><input type="hidden" name="transactionId" value="${transactionId}">
      ${button('SUCCESS', 'Pay', 'main')}
      ${button('FAILURE', 'Let the bank decline')}
      ${button('CANCEL', 'Cancel the payment')}
    </form>`,
  );
}

/** Everything from the passengers of an itinerary to its payment, in the checkout or on the payment page. */
export function payingRoutes({ api, web }: RouteTable) {
  api.get('user/getUserProfileDetails', ({ user, world }) =>
    success({ passengers: world.travellers.of(user) satisfies SavedContact[] }),
  );

  api.post(
    'booking/savepassengers',
    ({ user, world }, body: { itineraryId: string; roomPassengersDetailsList: RoomPassengers[] }) =>
      success(world.savedItineraries.savePassengers(user, body.itineraryId, body.roomPassengersDetailsList)),
  );

  api.post(
    'itinerary/payment/merge-custom-payments',
    ({ user, world }, body: { itineraryId: string; value: number }) =>
      success(world.transactions.merge(user, body.itineraryId, body.value)),
  );

  api.post('payment/initiatepayment', ({ user, world }, { itineraryId, paymentOptionType }: PaymentOrder) => {
    const transaction = world.transactions.start(user, itineraryId, paymentOptionType);
    return success(
      world.settings.paymentGateway === 'PAGE' ? forPage(transaction) : forCheckout(transaction),
    );
  });

  // Only the bank can make a payment succeed. An error from the checkout ends one that the bank has never
  // heard of.
  api.post('payment/verify/razorpay_v2/:itineraryId/:transactionId', ({ world, params }, answer: object) => {
    if ('code' in answer) world.transactions.settle(params.transactionId, 'FAILURE');
    return success();
  });

  api.post('payment/status', ({ user, world }, { itineraryId }: PaymentReference) => ({
    status: world.transactions.poll(user, itineraryId),
  }));

  web.post(
    'checkout/:answer',
    ({ world, params: { answer } }, { order_id }: { order_id: string }): CheckoutEnd => {
      const { outcome } = world.transactions.settle(order_id, answer === 'accept' ? 'SUCCESS' : 'FAILURE');
      return outcome === 'SUCCESS' ? { result: { order_id, payment_id: `pay-${order_id}` } } : declined;
    },
  );

  web.post('payment/bank', ({ world }, form: FormData) => {
    const transaction = world.transactions.byId(String(form.get('transactionId')));
    return sendHtml(transaction ? bankPage(transaction) : htmlPage('There is no such payment'));
  });

  web.post('payment/processing', ({ world }, form: FormData) => {
    const chosen = form.get('outcome') as PaymentOutcome;
    const { outcome } = world.transactions.settle(String(form.get('transactionId')), chosen, 'Net banking');
    const next = outcome === 'SUCCESS' ? 'success' : 'failure';
    return sendHtml(
      htmlPage('One moment', `<meta http-equiv="refresh" content="1;url=${next}">We ask your bank.`),
    );
  });

  web.get('payment/processing', () => sendHtml(htmlPage('One moment', 'We ask your bank.')));

  web.get('payment/success', () => sendHtml(htmlPage('Thank you', 'We are taking you back to the app.')));

  web.get('payment/failure', () =>
    sendHtml(htmlPage('Nothing was paid', 'We are taking you back to the app.')),
  );
}
