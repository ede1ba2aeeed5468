import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_PAYMENT_PROCESSING, SCREEN_PAYMENT_SCREEN } from '#/foundation/constants/routeNames';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { CLOSED_BY_USER, openCheckout } from '#/platform/checkout/checkout';
import { enterTurn, inItineraryTurn, isLatest, isWorkOpen, useIsWorkOpen } from '#/stores/openWork';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { buildPaymentFormScript } from './buildPaymentFormScript';
import { hasUnlistedPayment, paymentMemory, settleEarlierPayment, type BegunPayment } from './paymentMemory';
import { UNCONFIRMED_WARNING } from './paymentOutcome';
import type { PaymentResultParams } from './PaymentResultParams';
import { initiatePayment, type PaymentInitiation, type PaymentOrder } from './requests';
import { useHasUnlistedPayment } from './useHasUnlistedPayment';

const RAZORPAY_V2 = 'RAZORPAY_V2';
const CHECKING_AGAIN = 'Your trip may have changed, so we are checking its price again.';

interface ShownPrice {
  /** The itinerary whose price is on screen. */
  shown?: ItineraryDetail;
  /** Loads what is on screen again. Called whenever a press ends without a payment. Never rejects. */
  reload: () => Promise<unknown>;
  /** How many payments the screen knows of. Not given by those that offer only the first. */
  listedPayments?: number;
}

interface PaymentStart {
  order: Pick<PaymentOrder, 'paymentOptionType' | 'installment'>;
  result?: PaymentResultParams;
  /** A step that must succeed before the payment starts. It stops the payment by rejecting. */
  prepare?: () => Promise<unknown>;
  /** Called when the payment can't be opened. Unless given, a toast shows the reason. */
  onFailed?: (reason: string) => void;
}

/**
 * Has the back end open a payment, and hands over to the checkout or the payment page, whichever it has chosen. Nothing
 * starts once the screen has been left or shows another itinerary, nor while anything is open for the itinerary
 * (`isBusy`), nor when the back end has told another price than the one on screen. `isPaid` says that what is on offer
 * mustn't be offered again, and `lookAgain` loads what is on screen once more, after asking how an earlier payment has
 * ended.
 */
export function useStartPayment(itineraryId: string, { shown, reload, listedPayments }: ShownPrice) {
  const navigation = useNavigation<Navigation>();
  const isOpen = useIsWorkOpen(itineraryId);
  const isPaid = useHasUnlistedPayment(itineraryId, listedPayments, reload);
  const shownId = useRef(itineraryId);
  useLayoutEffect(() => {
    shownId.current = itineraryId;
  });

  /** A link can bring another itinerary to the same screen. */
  const isInFront = () => navigation.isFocused() && shownId.current === itineraryId;

  /** Resolves to whether the traveller may have paid. */
  async function payInCheckout(
    { callback_url, cancel_url, ...initiation }: PaymentInitiation,
    payment: BegunPayment,
    result?: PaymentResultParams,
  ) {
    const end = await openCheckout(initiation);
    if ('error' in end && end.error.code === CLOSED_BY_USER) return false;

    // The outcome is awaited after an error, too, because only the back end knows whether money was taken.
    const answer = {
      transactionId: initiation.notes?.transactionId ?? initiation.transactionId,
      razorpayData: 'error' in end ? end.error : end.result,
    };
    paymentMemory.noteBegun(itineraryId, { ...payment, answer, isAccepted: 'result' in end });
    navigation.push(SCREEN_PAYMENT_PROCESSING, { ...result, payment: payment.reference, ...answer });
    return true;
  }

  function payOnPage(initiation: PaymentInitiation, payment: BegunPayment, result?: PaymentResultParams) {
    if (!initiation.url) throw new Error('The payment has no page');
    navigation.push(SCREEN_PAYMENT_SCREEN, {
      ...result,
      transactionId: initiation.transactionId,
      paymentScript: buildPaymentFormScript(initiation),
      payment: payment.reference,
    });
    return true;
  }

  const open = (order: PaymentOrder, prepare?: () => Promise<unknown>) =>
    inItineraryTurn(itineraryId, async () => {
      await settleEarlierPayment(itineraryId);
      if (hasUnlistedPayment(itineraryId, listedPayments)) return;
      if (paymentMemory.begun[itineraryId]?.isAccepted) return toastBottom(UNCONFIRMED_WARNING);
      if (prepare) await enterTurn(itineraryId, prepare);
      return isInFront() ? initiatePayment(order) : undefined;
    });

  /** The traveller may have paid already, however the checkout or the bank's page has ended. */
  async function lookAgain() {
    await inItineraryTurn(itineraryId, () => settleEarlierPayment(itineraryId)).catch(logError);
    await reload();
  }

  /** Resolves to whether the traveller is on the way to paying. */
  async function pay({ prepare, result, onFailed = toastBottom, ...start }: PaymentStart) {
    if (shown && !isLatest(shown)) {
      toastBottom(CHECKING_AGAIN);
      return false;
    }
    const order = { itineraryId, paidBefore: listedPayments ?? 0, ...start.order };
    const reply = await open(order, prepare);
    if (!reply || !isInFront()) return false;
    if (reply.status !== 'SUCCESS') {
      // The API client has reported an expired session already.
      if (reply.status !== 'EXPIRED') onFailed(reply.message || CONSTANT_serverResponseErrorText);
      return false;
    }
    if (!reply.data) throw new Error('The reply holds no payment');

    const { paymentOptionType } = { ...order, ...reply.data.notes };
    const payment: BegunPayment = { order, reference: { itineraryId, paymentOptionType } };
    paymentMemory.noteBegun(itineraryId, payment);
    const hasCheckout = reply.data.paymentGateway === RAZORPAY_V2;
    return (hasCheckout ? payInCheckout : payOnPage)(reply.data, payment, result);
  }

  const [startPayment, isStarting] = useSubmit(async (start: PaymentStart) => {
    if (!isInFront() || isWorkOpen(itineraryId)) return;
    let isPaying = false;
    try {
      isPaying = await pay(start);
    } catch (error) {
      if (isInFront()) (start.onFailed ?? toastBottom)(CONSTANT_serverResponseErrorText);
      throw error;
    } finally {
      if (!isPaying && isInFront()) await lookAgain();
    }
  });

  return [startPayment, isStarting || isOpen, isPaid, lookAgain] as const;
}
