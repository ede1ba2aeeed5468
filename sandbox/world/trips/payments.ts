import type { PaymentSchedule } from '#/stores/records/Itinerary';
import type { Clock } from '#sandbox/world/clock';
import type { Trip } from './Trip';

export interface Instalment {
  paymentId: string;
  /** From 1. */
  number: number;
  percentage: number;
  amount: number;
  /** 00:00 UTC. */
  dueAt: number;
  /** 0 until it is paid. */
  paidAt: number;
}

/** All but the first are due before the departure, the last of them this many days, the others as long again. */
const DAYS_BETWEEN = 15;

/** The trip's price in its parts, which add up to it. */
export function instalmentsOf(trip: Trip, totalCost: number, clock: Clock): readonly Instalment[] {
  const count = trip.instalments.length;
  const amounts = trip.instalments.map((percentage) => Math.round((totalCost * percentage) / 100));
  const rest = totalCost - amounts.reduce((sum, amount) => sum + amount, 0);

  return trip.instalments.map((percentage, index) => {
    const booked = clock.day(-trip.bookedDaysAgo);
    const dueAt = index ? clock.day(trip.startsIn - DAYS_BETWEEN * (count - index)) : booked;
    return {
      paymentId: `${trip.itineraryId}-payment-${index + 1}`,
      number: index + 1,
      percentage,
      amount: (amounts[index] ?? 0) + (index === count - 1 ? rest : 0),
      dueAt: Math.max(dueAt, booked),
      paidAt: index < trip.paidInstalments ? Math.min(Math.max(dueAt, booked), clock.day(-1)) : 0,
    };
  });
}

export function toPaymentSchedule(
  itineraryId: string,
  totalCost: number,
  instalments: readonly Instalment[],
): PaymentSchedule {
  const next = instalments.find(({ paidAt }) => !paidAt);
  return {
    itineraryId,
    itineraryTotalCost: totalCost,
    totalPending: instalments.reduce((sum, { paidAt, amount }) => sum + (paidAt ? 0 : amount), 0),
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
