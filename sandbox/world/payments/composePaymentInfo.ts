/*
 * Describes the state of a trip's payments from its instalments. `composePaymentMeta` reduces them
 * to one status with the sums paid and open, and `composePaymentInfo` builds the full page on that
 * status, with either an office schedule or an online one. An instalment counts as open while its
 * `paidAt` is empty or 0, and the first open one in the list is the next to pay, so the list must
 * be in order of payment.
 */
import type { PaymentInfo, PaymentMeta, ProductPayment } from '#/features/payments/PaymentInfo';
import { buildSettings } from '#/platform/buildSettings';
import type { Clock } from '#sandbox/world/clock';
import { toCode } from '#sandbox/world/codes';
import { toDmy } from '#sandbox/world/dates';
import { fileAddress, taxPaperPath } from '#sandbox/world/files';
import { nightsOf } from '#sandbox/world/itinerary/route';
import { taxOn, totalsOf, type Instalment } from '#sandbox/world/trips/payments';
import type { Trip } from '#sandbox/world/trips/Trip';

/** The invoice is written this many days after the return. */
const INVOICE_AFTER = 7;

/**
 * With nothing open the status is SUCCESS, which also holds for an empty list. Otherwise the next
 * instalment alone decides: EXPIRED if it was due before `clock.day()`, else PENDING.
 */
export function composePaymentMeta(instalments: readonly Instalment[], clock: Clock): PaymentMeta {
  const { paid, open } = totalsOf(instalments);
  const next = instalments.find(({ paidAt }) => !paidAt);
  const openStatus = next && next.dueAt < clock.day() ? 'EXPIRED' : 'PENDING';
  return {
    paymentStatus: next ? openStatus : 'SUCCESS',
    paymentDue: open,
    nextPendingDate: next?.dueAt,
    totalAmountPaid: paid,
  };
}

export function composePaymentInfo(
  trip: Trip,
  instalments: readonly Instalment[],
  clock: Clock,
): PaymentInfo {
  const { paymentStatus, nextPendingDate } = composePaymentMeta(instalments, clock);
  // `startsIn` is negative once the trip has begun. Five nights that began 12 days ago give -12 +
  // 5 = -7, so the invoice is there; begun 11 days ago they give -6, and it is not yet.
  const hasInvoice = !trip.isCancelled && trip.startsIn + nightsOf(trip.plan) <= -INVOICE_AFTER;
  return {
    metaInfo: { paymentStatus, nextPendingDate },
    ...(trip.isBilledByOffice
      ? { pelmarPayements: toOfficeSchedule(trip, instalments) }
      : { productPayments: toOnlineSchedule(instalments, paymentStatus) }),
    accountInfo: {
      van: `QLM${toCode(trip.itineraryId, 9)}`,
      bank: 'Harbour Bank',
      cname: 'Quilmora Holidays',
      branch: 'Harbour Road, Chennai',
      ifsc: 'HARB0000123',
      swiftId: 'HARBINBB123',
    },
    contactNumber: buildSettings.supportPhoneNumber,
    ...(hasInvoice && { gstReceipt: fileAddress(taxPaperPath('invoices', trip.itineraryId)) }),
    ...(trip.orderId && { affliatePayments: { paymentMode: 'CRED' } }),
  };
}

/**
 * Splits the instalments into paid and open ones, and gives the tax on each sum separately. A
 * payment page stored under the instalment's `paymentId` adds its fields to the open entry;
 * without one nothing is added.
 */
function toOfficeSchedule(trip: Trip, instalments: readonly Instalment[]): PaymentInfo['pelmarPayements'] {
  const { paid, open } = totalsOf(instalments);
  return {
    paidInstallments: instalments
      .filter(({ paidAt }) => paidAt)
      .map(({ amount, paidAt, receipt }) => ({
        amount,
        referenceNumber: receipt?.transactionId,
        paymentMode: receipt?.mode,
        paymentTime: paidAt,
        salesReceipt: receipt?.url,
      })),
    pendingInstallments: instalments
      .filter(({ paidAt }) => !paidAt)
      .map(({ amount, paymentId, dueAt }) => ({
        amount,
        paymentId,
        paymentDueTime: dueAt,
        ...trip.paymentPages?.[paymentId],
      })),
    tcsDetails: [
      {
        tcsPaid: taxOn(paid),
        tcsPending: taxOn(open),
        tcsReceipt: fileAddress(taxPaperPath('tcs', trip.itineraryId)),
      },
    ],
  };
}

/** The next instalment can be paid, and where more are open, also all of them at once. */
function toOnlineSchedule(instalments: readonly Instalment[], status: string): ProductPayment[] {
  const open = instalments.filter(({ paidAt }) => !paidAt);
  // Once the next instalment has expired, nothing can be paid online, neither that one nor all at
  // once.
  const isPayable = status === 'PENDING';

  // `percent` is the share reached with this instalment, not its own: 30, 30 and 40 become 30, 60
  // and 100. This needs numbers that count from 1 in the order of the list. The receipt's fields
  // are spread last so that their SUCCESS replaces the status set above.
  const options = instalments.map((instalment, index): ProductPayment => {
    const { number, percentage, amount, paidAt, receipt } = instalment;
    const isNext = instalment === open[0];
    return {
      paymentType: percentage === 100 ? 'FULL' : `INSTALMENT_${number}`,
      paymentAmount: amount,
      percent: instalments.slice(0, number).reduce((sum, earlier) => sum + earlier.percentage, 0),
      paymentAllowed: isNext && isPayable,
      paymentStatus: isNext ? status : 'PENDING',
      nextInstallmentAmount: instalments[index + 1]?.amount,
      nextInstallmentDate: instalments[index + 1]?.dueAt,
      ...(receipt && {
        paymentStatus: 'SUCCESS',
        transactionId: receipt.transactionId,
        mode: receipt.mode,
        paidOn: toDmy(paidAt),
        salesReceipt: receipt.url,
      }),
    };
  });
  // With a single instalment open, paying everything would be the same as paying that one, so no
  // further option is added.
  if (!isPayable || open.length < 2) return options;

  const paymentAmount = totalsOf(instalments).open;
  return [
    ...options,
    { paymentType: 'FULL', paymentAmount, percent: 100, paymentAllowed: true, paymentStatus: 'PENDING' },
  ];
}
