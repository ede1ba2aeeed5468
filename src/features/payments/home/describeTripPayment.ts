import { fromNow } from '#/features/payments/dueDates';
import { formatAmount } from '#/features/payments/formatAmount';
import type { PaymentMeta } from '#/features/payments/PaymentInfo';
import type { TripSummary } from '#/stores/records/Booking';

type Trip = Pick<TripSummary, 'orderId' | 'totalCost' | 'displayCurrency'>;

const COMPLETE = { status: 'Payment Complete!', isAlert: false, label: 'Total Amount Paid:' };
const CRED = { status: 'Payment made on CRED', isAlert: false };

/** The texts of a trip's card. A trip without `meta` is over, and counts as paid. */
export function describeTripPayment(trip: Trip, meta: PaymentMeta | undefined) {
  if (!meta) return { ...COMPLETE, amount: formatAmount(trip.totalCost, trip.displayCurrency) };

  const { paymentStatus, paymentDue, totalAmountPaid, displayCurrency } = meta;
  const texts =
    paymentStatus === 'SUCCESS'
      ? { ...COMPLETE, amount: formatAmount(totalAmountPaid, displayCurrency) }
      : {
          status: describePending(meta),
          isAlert: true,
          label: 'Total Payment due:',
          amount: formatAmount(trip.orderId ? 0 : paymentDue, displayCurrency),
        };
  return trip.orderId ? { ...texts, ...CRED } : texts;
}

function describePending({ paymentStatus, nextPendingDate }: PaymentMeta) {
  if (paymentStatus === 'PENDING' && nextPendingDate) return `Next Payment due ${fromNow(nextPendingDate)}`;
  return paymentStatus === 'EXPIRED' ? 'Your payment is overdue' : '';
}
