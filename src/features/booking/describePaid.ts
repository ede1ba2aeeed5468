import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import { readRecords } from '#/foundation/utils/readRecords';
import type { PaymentSchedule } from '#/stores/records/Itinerary';

/** The payments that were made. */
export const listPayments = (schedule: PaymentSchedule | undefined) =>
  readRecords(schedule?.paymentOptions).filter(({ paidOnTs }) => paidOnTs > 0);

/** How much of the trip is paid and, if that is known, how much is left. Undefined before the first payment. */
export function describePaid(schedule: PaymentSchedule | undefined, currency?: string): string | undefined {
  const paid = listPayments(schedule);
  if (!schedule || paid.length === 0) return undefined;
  const { totalPending } = schedule;
  if (totalPending === 0) return 'Your trip is paid in full.';
  const price = (amount: number) => getGlobalPrice({ amount, currency });
  const total = paid.reduce((sum, { amount }) => sum + amount, 0);
  return `${price(total)} is paid${totalPending ? `, ${price(totalPending)} is left` : ''}.`;
}
