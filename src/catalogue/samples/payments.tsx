/*
 * Shows the payment summary cards with fixed amounts and dates. The rows and installments are
 * built once and shared between samples, and the buttons get a handler that stands for no real
 * payment.
 */
import type { Samples } from '#/catalogue/stories';
import { CompletedPaymentCard } from '#/features/payments/summary/completed/CompletedPaymentCard';
import { PaymentInfoText } from '#/features/payments/summary/PaymentInfoText';
import { InstallmentPaymentsCard } from '#/features/payments/summary/upcoming/InstallmentPaymentsCard';
import { installmentTitle } from '#/features/payments/summary/upcoming/installmentTitle';
import { PayNowCard } from '#/features/payments/summary/upcoming/PayNowCard';

import { doNothing } from './doNothing';
import { padded } from './frames';

const amountRow = { title: 'First Installment', text: '₹64,500' };

/**
 * The index starts at 0, so installmentTitle receives 1 to 4. The first entry falls due on 'Jan
 * 12, 2027' and the last on 'Apr 12, 2027'.
 */
const payments = ['Jan', 'Feb', 'Mar', 'Apr'].map((month, index) => ({
  installmentText: installmentTitle(index + 1),
  amount: '₹32,250.50',
  dueBy: `${month} 12, 2027`,
  onPay: doNothing,
}));

/**
 * The expired variant copies each payment before adding isExpired, true for index 0 and false for
 * the other three, so the shared array stays as the plain variant needs it.
 */
export const paymentSamples: Samples = padded({
  'Pay Now Card': () => (
    <PayNowCard cardInfo={[amountRow, { title: 'Due by', text: 'Jan 12' }]} actionText="Pay Now" />
  ),
  'Pay Now minimized': () => <PayNowCard cardInfo={[amountRow]} />,
  'Payment Info Text': () => (
    <PaymentInfoText title="Complete 50% of your trip cost" text="₹1,29,000" textColor="textPrimary" />
  ),
  'Completed Payment Card': () => (
    <CompletedPaymentCard date="12/01/2027" referenceId="QLM204817365" mode="Net banking" amount="₹64,500" />
  ),
  'Pelmar Payments Card': () => <InstallmentPaymentsCard payments={payments} onCallSupport={doNothing} />,
  'Pelmar Payments Card Expired': () => (
    <InstallmentPaymentsCard
      payments={payments.map((payment, index) => ({ ...payment, isExpired: index === 0 }))}
      onCallSupport={doNothing}
    />
  ),
});
