/*
 * Checks the amount, name and date shown for an instalment, depending on which payment details the
 * item carries and whether it counts as completed.
 */
import type { ChecklistItem } from '#/stores/records/Checklist';

import { describePayment } from './describePayment';

/**
 * Months count from zero, so 2 is March; local time keeps the expected day the same in every time
 * zone.
 */
const time = new Date(2026, 2, 5).getTime();
/**
 * The fraction shows that amounts are rounded up: 1234.2 becomes ₹1,235, where ordinary rounding
 * would give ₹1,234.
 */
const record = { amount: 1234.2, paymentDueTime: time };

// The two tax rows share one record: 20 is shown while it is pending and 10 once completed.
// Details that are null give an empty amount and date instead of an error.
test.each<[about: string, item: Partial<ChecklistItem>, isCompleted: boolean, shown: string[]]>([
  [
    'due',
    { instalment: 2, pelmarPaymentPendingInfo: { paymentId: 'p', ...record } },
    false,
    ['₹1,235', 'Payment 2', 'Due on 05 Mar 2026'],
  ],
  [
    'paid',
    { pelmarPaymentInstallmentInfo: { ...record, paidOn: time } },
    true,
    ['₹1,235', 'Payment', 'Paid on 05 Mar 2026'],
  ],
  ['paid, no one knows when', { paymentOption: record }, true, ['₹1,235', 'Payment', '']],
  ['a tax', { tcsDetails: { tcsPaid: 10, tcsPending: 20 } }, false, ['₹20', 'TCS', '']],
  ['a paid tax', { tcsDetails: { tcsPaid: 10, tcsPending: 20 } }, true, ['₹10', 'TCS', '']],
  ['unknown', { pelmarPaymentPendingInfo: null }, false, ['', 'Payment', '']],
])('an instalment that is %s', (_, item, isCompleted, shown) => {
  const { amount, name, date } = describePayment({ type: 'PAYMENT', ...item }, isCompleted);
  expect([amount, name, date]).toEqual(shown);
});
