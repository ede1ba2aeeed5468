import {
  CONSTANT_paymentCancel,
  CONSTANT_paymentComplete,
  CONSTANT_paymentInComplete,
} from '#/foundation/config/envConfig';

/** "missingPage" is a failure too: the provider has sent the traveller to a page that doesn't exist. */
export type PaymentOutcome = 'success' | 'failure' | 'missingPage';

/** How long to wait before the back end is asked for an outcome again. */
export const STATUS_INTERVAL = 5000;

/**
 * Told to travellers who leave before the outcome is known, because the screen below offers the same payment
 * again.
 */
export const UNCONFIRMED_WARNING =
  'Your payment is still being confirmed. If you have paid, please don’t pay again.';

const FAILURE_PATHS = [CONSTANT_paymentInComplete, 'cancel', CONSTANT_paymentCancel];

/** The outcome that a status stands for. Undefined while the payment is still being confirmed. */
export function outcomeOfStatus(status: string | undefined): PaymentOutcome | undefined {
  if (status === 'SUCCESS') return 'success';
  return status === 'FAILURE' || status === 'CANCEL' ? 'failure' : undefined;
}

/**
 * The outcome that a URL of the payment page stands for. Only the path counts: providers put their return
 * URLs and random ids into the query.
 */
export function outcomeOfUrl(url: string): PaymentOutcome | undefined {
  const path = /^https?:\/\/[^/?#]*([^?#]*)/i.exec(url)?.[1] ?? '';
  if (path.split('/').includes('404')) return 'missingPage';
  if (FAILURE_PATHS.some((part) => path.includes(part))) return 'failure';
  return path.includes(CONSTANT_paymentComplete) ? 'success' : undefined;
}
