import { useNavigation } from '@react-navigation/native';

import {
  inTurn,
  notePaymentOutcome,
  noteWork,
  openWorkOn,
  useOpenWork,
  type BegunPayment,
} from '#/features/shared/itinerary/openWork';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_PAYMENT_PROCESSING, SCREEN_PAYMENT_SCREEN } from '#/foundation/constants/routeNames';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { CLOSED_BY_USER, openCheckout } from '#/platform/checkout/checkout';

import { buildPaymentFormScript } from './buildPaymentFormScript';
import { outcomeOfStatus, UNCONFIRMED_WARNING } from './paymentOutcome';
import type { PaymentResultParams } from './PaymentResultParams';
import { getPaymentStatus, initiatePayment, type PaymentInitiation, type PaymentOrder } from './requests';

const RAZORPAY_V2 = 'RAZORPAY_V2';

interface PaymentStart {
  order: PaymentOrder;
  result?: PaymentResultParams;
  /** A step that must succeed before the payment starts. It stops the payment by rejecting. */
  prepare?: () => Promise<unknown>;
  /** Called when the traveller has closed the checkout. */
  onUserCancel?: () => void;
  /** Called when the back end refuses to open the payment. Unless given, a toast shows the reason. */
  onRefused?: (reply: ApiResponse) => void;
  /**
   * Called when `prepare` or the request failed, or the reply gives no way to pay. Unless given, a toast says
   * so.
   */
  onFailed?: () => void;
}

const toastFailure = () => toastBottom(CONSTANT_serverResponseErrorText);

function toastRefusal({ status, message }: ApiResponse) {
  // The API client has reported an expired session already.
  if (status !== 'EXPIRED') toastBottom(message || CONSTANT_serverResponseErrorText);
}

/**
 * Asks the back end about a payment that the traveller left before its outcome was known, since it may have
 * gone through. Resolves to whether another payment may be started.
 */
async function settleEarlierPayment({ itineraryId, paidBefore = 0 }: PaymentOrder): Promise<boolean> {
  const { payment } = openWorkOn(itineraryId);
  if (!payment) return true;

  const outcome = outcomeOfStatus((await getPaymentStatus(payment.reference)).status);
  if (outcome) {
    notePaymentOutcome(itineraryId, outcome === 'success');
    const isListedAsPaid = paidBefore > (payment.order.paidBefore ?? 0);
    return outcome !== 'success' || isListedAsPaid;
  }
  if (payment.isAccepted) toastBottom(UNCONFIRMED_WARNING);
  return !payment.isAccepted;
}

/**
 * Has the back end open a payment, and hands over to the checkout or the payment page, whichever it has chosen. Nothing
 * starts once the screen has been left, nor while anything is open for the itinerary, since that could still change
 * what is paid: `isBusy` tells. `paidOrder` is the last payment that succeeded. The traveller can come back to the
 * screen, and mustn't be offered it again.
 */
export function useStartPayment(itineraryId: string) {
  const navigation = useNavigation<Navigation>();
  const work = useOpenWork(itineraryId);

  async function payInCheckout(
    { callback_url, cancel_url, ...initiation }: PaymentInitiation,
    payment: BegunPayment,
    { result, onUserCancel }: PaymentStart,
  ) {
    const end = await openCheckout(initiation);
    if ('error' in end && end.error.code === CLOSED_BY_USER) {
      noteWork(itineraryId, { payment: undefined });
      return onUserCancel?.();
    }

    // The outcome is awaited after an error, too, because only the back end knows whether money was taken.
    if ('result' in end) noteWork(itineraryId, { payment: { ...payment, isAccepted: true } });
    navigation.push(SCREEN_PAYMENT_PROCESSING, {
      ...result,
      payment: payment.reference,
      transactionId: initiation.notes?.transactionId ?? initiation.transactionId,
      razorpayData: 'error' in end ? end.error : end.result,
    });
  }

  function payOnPage(initiation: PaymentInitiation, { reference }: BegunPayment, { result }: PaymentStart) {
    if (!initiation.url) throw new Error('The payment has no page');
    navigation.push(SCREEN_PAYMENT_SCREEN, {
      ...result,
      transactionId: initiation.transactionId,
      paymentScript: buildPaymentFormScript(initiation),
      payment: reference,
    });
  }

  const [startPayment, isStarting] = useSubmit(async (start: PaymentStart) => {
    const { order, prepare, onRefused = toastRefusal, onFailed = toastFailure } = start;
    if (!navigation.isFocused() || openWorkOn(itineraryId).lastTurn) return;
    try {
      const reply = await inTurn(itineraryId, async () => {
        if (!(await settleEarlierPayment(order))) return;
        await prepare?.();
        return navigation.isFocused() ? initiatePayment(order) : undefined;
      });
      if (!reply || !navigation.isFocused()) return;
      if (reply.status !== 'SUCCESS') return onRefused(reply);
      if (!reply.data) throw new Error('The reply holds no payment');

      const { paymentOptionType } = { ...order, ...reply.data.notes };
      const payment: BegunPayment = { order, reference: { itineraryId, paymentOptionType } };
      noteWork(itineraryId, { payment });
      if (reply.data.paymentGateway === RAZORPAY_V2) await payInCheckout(reply.data, payment, start);
      else payOnPage(reply.data, payment, start);
    } catch (error) {
      if (navigation.isFocused()) onFailed();
      throw error;
    }
  });

  const isBusy = isStarting || Boolean(work.lastTurn);
  return [startPayment, isBusy, work.paidOrder] as const;
}
