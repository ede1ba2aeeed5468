import { readRecords } from '#/foundation/utils/readRecords';
import type { PaymentOption, PaymentSchedule } from '#/stores/records/Itinerary';

/**
 * Marks the option to pay everything, which the app adds. The back end must merge the instalments before it
 * can be paid.
 */
export const MANUAL_TYPE = 'MANUAL_TYPE';

/** The next payment that is allowed and, when that is only a part, the option to pay everything at once. */
export function listPaymentOptions(schedule: PaymentSchedule | undefined): PaymentOption[] {
  const next = readRecords(schedule?.paymentOptions).find(({ paymentAllowed }) => paymentAllowed);
  if (!schedule || !next) return [];
  const { totalPending: amount = 0 } = schedule;
  const everything: PaymentOption = {
    type: MANUAL_TYPE,
    paymentOptionType: 'CUSTOM',
    amount,
    percentage: 100,
    installment: 1,
    paymentAllowed: true,
    paymentStatus: 'PENDING',
    paidOnTs: 0,
    recommended: false,
  };
  return amount > 0 && next.percentage < 100 ? [next, everything] : [next];
}
