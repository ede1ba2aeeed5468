import { reaction } from 'mobx';
import { useSyncExternalStore } from 'react';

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

type ByItinerary<Value> = Readonly<Record<string, Value | undefined>>;

/**
 * The payments that the app knows of, until the logout. The phone may end the app while the traveller pays in
 * another one, so they outlive a restart.
 */
class PaymentMemory {
  /** The payment that was opened last, until the back end has told how it ended. */
  begun: ByItinerary<BegunPayment> = {};
  /** The order of the last payment that succeeded. */
  paid: ByItinerary<PaymentOrder> = {};

  constructor() {
    defineStore(this, { persisted: ['begun', 'paid'], items: ['payments'], ofOwner: ['begun', 'paid'] });
  }

  noteBegun(itineraryId: string, payment?: BegunPayment) {
    this.begun = { ...this.begun, [itineraryId]: payment };
  }

  noteEnd(itineraryId: string, isPaid: boolean) {
    const order = this.begun[itineraryId]?.order;
    if (isPaid && order) this.paid = { ...this.paid, [itineraryId]: order };
    this.noteBegun(itineraryId);
  }
}

export const paymentMemory = new PaymentMemory();

/**
 * Whether a payment has succeeded that isn't among the listed ones yet. What is on offer may be paid already, then.
 */
export function hasUnlistedPayment(itineraryId: string, listedPayments: number): boolean {
  const order = paymentMemory.paid[itineraryId];
  return order !== undefined && listedPayments <= order.paidBefore;
}

const watchPaid = (onChange: () => void) => reaction(() => paymentMemory.paid, onChange);

export const useHasUnlistedPayment = (itineraryId: string, listedPayments: number) =>
  useSyncExternalStore(watchPaid, () => hasUnlistedPayment(itineraryId, listedPayments));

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
