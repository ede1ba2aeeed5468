import type { PaymentSchedule } from '#/stores/records/Itinerary';
import type { Clock } from '#sandbox/world/clock';
import { toCode } from '#sandbox/world/codes';
import { fileAddress, receiptPath } from '#sandbox/world/files';

import type { Payment, Trip } from './Trip';

export interface Instalment {
  paymentId: string;
  /** The instalment's place in the schedule, from 1. */
  number: number;
  percentage: number;
  amount: number;
  /** 12:00 UTC. */
  dueAt: number;
  /** 0 until it is paid. */
  paidAt: number;
  /** Missing until the instalment is paid. */
  receipt?: Omit<Payment, 'paidAt'> & { url: string };
}

type Terms = Pick<
  Trip,
  | 'itineraryId'
  | 'startsIn'
  | 'bookedDaysAgo'
  | 'instalments'
  | 'paidInstalments'
  | 'payments'
  | 'lastDueBefore'
  | 'isCancelled'
>;

/** All but the first are due before the departure, the last of them this many days, the others as long again. */
const DAYS_BETWEEN = 15;

/** The trip's price in its parts, which add up to it. Of a cancelled trip, only what was paid. */
export function instalmentsOf(trip: Terms, totalCost: number, clock: Clock): readonly Instalment[] {
  const count = trip.instalments.length;
  const amounts = trip.instalments.map((percentage) => Math.round((totalCost * percentage) / 100));
  const rest = totalCost - amounts.reduce((sum, amount) => sum + amount, 0);

  const all = trip.instalments.map((percentage, index): Instalment => {
    const booked = clock.noon(-trip.bookedDaysAgo);
    const number = index + 1;
    const daysBefore = (trip.lastDueBefore ?? DAYS_BETWEEN) + DAYS_BETWEEN * (count - number);
    const dueAt = index ? Math.max(clock.noon(trip.startsIn - daysBefore), booked) : booked;
    const paymentId = `${trip.itineraryId}-payment-${number}`;
    const { paidAt, ...payment } = trip.payments?.[number] ?? {
      transactionId: toCode(paymentId, 10),
      mode: 'Credit card',
      paidAt: Math.min(dueAt, clock.noon(-1)),
    };
    const isPaid = index < trip.paidInstalments;
    return {
      paymentId,
      number,
      percentage,
      amount: (amounts[index] ?? 0) + (number === count ? rest : 0),
      dueAt,
      paidAt: isPaid ? paidAt : 0,
      ...(isPaid && { receipt: { ...payment, url: fileAddress(receiptPath(trip.itineraryId, number)) } }),
    };
  });
  return trip.isCancelled ? all.filter(({ paidAt }) => paidAt) : all;
}

export function totalsOf(instalments: readonly Instalment[]) {
  const sum = (isPaid: boolean) =>
    instalments.reduce((total, { paidAt, amount }) => total + (!!paidAt === isPaid ? amount : 0), 0);
  return { paid: sum(true), open: sum(false) };
}

/** The tax collected at source, which comes on top of the price. */
export const taxOn = (amount: number) => Math.round(amount * 0.05);

export function toPaymentSchedule(
  itineraryId: string,
  totalCost: number,
  instalments: readonly Instalment[],
): PaymentSchedule {
  const next = instalments.find(({ paidAt }) => !paidAt);
  return {
    itineraryId,
    itineraryTotalCost: totalCost,
    totalPending: totalsOf(instalments).open,
    paymentOptions: instalments.map((instalment) => ({
      paymentOptionType: instalment.percentage === 100 ? 'FULL' : `INSTALMENT_${instalment.number}`,
      amount: instalment.amount,
      percentage: instalment.percentage,
      paymentStatus: instalment.paidAt ? 'SUCCESS' : 'PENDING',
      recommended: instalment === next,
      installment: instalment.number,
      paidOnTs: instalment.paidAt,
      paymentAllowed: instalment === next,
      type: 'SCHEDULED',
    })),
  };
}
