import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { buildPath, encodeSegment } from '#/foundation/constants/buildPath';
import {
  CONSTANT_generatePaymentLink,
  CONSTANT_getLoyaltyFor,
  CONSTANT_initiatePayment,
  CONSTANT_payment_status,
  CONSTANT_payment_verify,
} from '#/foundation/constants/endpoints';
import type { CheckoutOptions } from '#/platform/checkout/checkout';

/** Identifies a payment for the back end, which answers for the latest transaction of this option. */
export interface PaymentReference {
  itineraryId: string;
  paymentOptionType: string;
}

export interface PaymentOrder extends PaymentReference {
  installment?: number;
  /** How many payments of the trip were listed before this one. Not sent to the back end. */
  paidBefore: number;
}

/** The reply to the start of a payment. Fields that aren't named here belong to the payment page's form. */
export interface PaymentInitiation extends CheckoutOptions {
  paymentGateway: string;
  transactionId: string;
  notes?: PaymentReference & { transactionId: string };
  callback_url?: string;
  cancel_url?: string;
  /** The URL to which the payment page posts its form. */
  url?: string;
}

export interface ProjectedCoins {
  domesticCreditsEarned?: number;
  internationalCreditsEarned?: number;
}

export const initiatePayment = ({ itineraryId, paymentOptionType, installment }: PaymentOrder) =>
  apiCall<PaymentInitiation>(
    CONSTANT_initiatePayment,
    { itineraryId, paymentOptionType, installment, userId: '' },
    'POST',
    { baseUrl: CONSTANT_productUrl, extraHeaders: { Version: 'V_2', user_device: 'MOBILE_APP' } },
  );

export const verifyPayment = (itineraryId: string, transactionId: string, checkoutAnswer: object) =>
  apiCall(buildPath(CONSTANT_payment_verify, { itineraryId, transactionId }), checkoutAnswer);

export const getPaymentStatus = ({ itineraryId, paymentOptionType }: PaymentReference) =>
  apiCall(CONSTANT_payment_status, { itineraryId, paymentOptionType });

export const getProjectedCoins = (itineraryId: string) =>
  apiCall<ProjectedCoins>(CONSTANT_getLoyaltyFor + encodeSegment(itineraryId), {}, 'GET');

export const PAYMENT_LINK_UNAVAILABLE = 'Payment link unavailable. Try after sometime.';

/** Resolves to whether a page was made for the instalment. Its URL comes with the next checklist or payment info. */
export async function requestPaymentLink(itineraryId: string, paymentId: string, isCreditCard: boolean) {
  const path = CONSTANT_generatePaymentLink({ itineraryId, paymentId, cc: isCreditCard });
  return (await apiCall(path, {}, 'GET')).status === 'SUCCESS';
}
