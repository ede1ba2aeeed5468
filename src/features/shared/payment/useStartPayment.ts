import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_PAYMENT_PROCESSING, SCREEN_PAYMENT_SCREEN } from '#/foundation/constants/routeNames';
import { CONSTANT_serverResponseErrorText } from '#/foundation/constants/uiTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { toastBottom } from '#/foundation/utils/toasts';
import { CLOSED_BY_USER, openCheckout } from '#/platform/checkout/checkout';

import { buildPaymentFormScript } from './buildPaymentFormScript';
import type { PaymentResultParams } from './PaymentResultParams';
import { initiatePayment, type PaymentInitiation, type PaymentOrder } from './requests';

const RAZORPAY_V2 = 'RAZORPAY_V2';

interface PaymentStart {
  order: PaymentOrder;
  result?: PaymentResultParams;
  /** A step that must succeed first. It stops the payment by rejecting. */
  prepare?: () => Promise<unknown>;
  /** The traveller has closed the checkout. */
  onUserCancel?: () => void;
  /** The back end won't open the payment. A toast gives its reason unless this is given. */
  onRefused?: (reply: ApiResponse) => void;
  /** `prepare` or the request failed, or the reply gives no way to pay. A toast says so unless this is given. */
  onFailed?: () => void;
}

const toastFailure = () => toastBottom(CONSTANT_serverResponseErrorText);

function toastRefusal({ status, message }: ApiResponse) {
  // The API client has reported an expired session already.
  if (status !== 'EXPIRED') toastBottom(message || CONSTANT_serverResponseErrorText);
}

/**
 * Has the back end open a payment, and hands over to the checkout or the payment page, whichever it has chosen. One
 * payment is started at a time, and none once the screen has been left. `paidOrder` is the last one that succeeded: the
 * traveller can come back from the success screen, and mustn't be offered it again.
 */
export function useStartPayment() {
  const navigation = useNavigation<Navigation>();
  const [paidOrder, setPaidOrder] = useState<PaymentOrder>();

  async function payInCheckout(initiation: PaymentInitiation, { order, result, onUserCancel }: PaymentStart) {
    const { callback_url, cancel_url, ...options } = initiation;
    const end = await openCheckout(options);
    if ('error' in end && end.error.code === CLOSED_BY_USER) return onUserCancel?.();

    // Also after an error: only the back end knows whether money was taken.
    const { itineraryId, paymentOptionType, transactionId } = {
      ...order,
      ...initiation,
      ...initiation.notes,
    };
    const razorpayData = 'error' in end ? end.error : end.result;
    navigation.push(SCREEN_PAYMENT_PROCESSING, {
      ...result,
      payment: { itineraryId, paymentOptionType },
      transactionId,
      razorpayData,
      onPaid: () => setPaidOrder(order),
    });
  }

  function payOnPage(initiation: PaymentInitiation, { order, result }: PaymentStart) {
    if (!initiation.url) throw new Error('The payment has no page');
    navigation.push(SCREEN_PAYMENT_SCREEN, {
      ...result,
      transactionId: initiation.transactionId,
      paymentScript: buildPaymentFormScript(initiation),
      payment: { itineraryId: order.itineraryId, paymentOptionType: order.paymentOptionType },
      onPaid: () => setPaidOrder(order),
    });
  }

  const [startPayment, isStarting] = useSubmit(async (start: PaymentStart) => {
    const { order, prepare, onRefused = toastRefusal, onFailed = toastFailure } = start;
    if (!navigation.isFocused()) return;
    try {
      await prepare?.();
      if (!navigation.isFocused()) return;
      const reply = await initiatePayment(order);
      if (!navigation.isFocused()) return;
      if (reply.status !== 'SUCCESS') return onRefused(reply);
      if (!reply.data) throw new Error('The reply holds no payment');
      if (reply.data.paymentGateway === RAZORPAY_V2) await payInCheckout(reply.data, start);
      else payOnPage(reply.data, start);
    } catch (error) {
      if (navigation.isFocused()) onFailed();
      throw error;
    }
  });

  return [startPayment, isStarting, paidOrder] as const;
}
