import { logError } from '#/foundation/logging/logError';
import { defineStore } from '#/stores/machinery/defineStore';
import { hydrate } from '#/stores/machinery/hydrate';

import { outcomeOfStatus } from './paymentOutcome';
import { getPaymentStatus, verifyPayment, type PaymentOrder, type PaymentReference } from './requests';

export interface CheckoutAnswer {
  transactionId: string;
  /** The checkout's result, or its error. */
  razorpayData: object;
}

export interface BegunPayment {
  order: PaymentOrder;
  reference: PaymentReference;
  /** True when the checkout has taken the payment, but the back end has yet to confirm it. */
  isAccepted?: boolean;
  /** What the checkout has answered, until the back end has it. */
  answer?: CheckoutAnswer;
}

type PaidPayment = Pick<BegunPayment, 'order' | 'reference'>;

type ByItinerary<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * The payments that the app knows of, until the logout. The phone may end the app while the traveller pays in
 * another one, so they outlive a restart.
 */
class PaymentMemory {
  /** The payment that was opened last, until the back end has told how it ended. */
  begun: ByItinerary<BegunPayment> = {};
  /** The last payment that succeeded, until it has been listed or the back end says that it doesn't stand. */
  unlisted: ByItinerary<PaidPayment> = {};
  /** Whether anything has been paid. */
  paid: ByItinerary<boolean> = {};

  constructor() {
    const fields = ['begun', 'unlisted', 'paid'] as const;
    defineStore(this, { persisted: [...fields], items: ['payments'], ofOwner: [...fields] });
  }

  noteBegun(itineraryId: string, payment?: BegunPayment) {
    this.begun = { ...this.begun, [itineraryId]: payment };
  }

  noteEnd(itineraryId: string, isPaid: boolean) {
    const payment = this.begun[itineraryId];
    if (isPaid && payment) {
      const { order, reference } = payment;
      this.unlisted = { ...this.unlisted, [itineraryId]: { order, reference } };
      this.paid = { ...this.paid, [itineraryId]: true };
    }
    this.noteBegun(itineraryId);
  }

  noteListed(itineraryId: string) {
    this.unlisted = { ...this.unlisted, [itineraryId]: undefined };
  }

  /** The unlisted payment has failed after all, or was given back. Those before it stand. */
  noteUndone(itineraryId: string) {
    const hasPaidBefore = (this.unlisted[itineraryId]?.order.paidBefore ?? 0) > 0;
    this.paid = { ...this.paid, [itineraryId]: hasPaidBefore };
    this.noteListed(itineraryId);
  }
}

export const paymentMemory = new PaymentMemory();

/**
 * Whether what is on offer may be paid already: a payment has succeeded that isn't among the listed ones yet. A screen
 * that lists none offers the first payment, so any counts.
 */
export function hasUnlistedPayment(itineraryId: string, listedPayments?: number): boolean {
  if (listedPayments === undefined) return paymentMemory.paid[itineraryId] ?? false;
  const payment = paymentMemory.unlisted[itineraryId];
  return payment !== undefined && listedPayments <= payment.order.paidBefore;
}

/** Hands the checkout's answer to the back end. */
export async function deliverAnswer(itineraryId: string, { transactionId, razorpayData }: CheckoutAnswer) {
  await verifyPayment(itineraryId, transactionId, razorpayData);
  const payment = paymentMemory.begun[itineraryId];
  if (payment?.answer?.transactionId === transactionId)
    paymentMemory.noteBegun(itineraryId, { ...payment, answer: undefined });
}

/**
 * Asks the back end about a payment that the traveller left before its outcome was known, since it may have
 * gone through.
 */
export async function settleEarlierPayment(itineraryId: string): Promise<void> {
  await hydrate(paymentMemory);
  const payment = paymentMemory.begun[itineraryId];
  if (!payment) return;
  if (payment.answer) await deliverAnswer(itineraryId, payment.answer).catch(logError);
  const outcome = outcomeOfStatus((await getPaymentStatus(payment.reference)).status);
  if (outcome) paymentMemory.noteEnd(itineraryId, outcome === 'success');
}
