import type { DueInstalment } from '#/stores/records/Checklist';

export interface PaymentMode {
  id: number;
  mode: string;
  description: string;
  isCreditCard: boolean;
}

export const PAYMENT_DATA: readonly PaymentMode[] = [
  { id: 1, mode: 'Net Banking', description: 'Pay using your debit card', isCreditCard: false },
  { id: 2, mode: 'Credit Card', description: 'Pay using your Credit card', isCreditCard: true },
];

/** The page on which an instalment can be paid, once the back end has made it. */
export const paymentPageOf = (due: DueInstalment, { isCreditCard }: PaymentMode) =>
  isCreditCard ? due.paymentUrl : due.paymentUrlNB;
