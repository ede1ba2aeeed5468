import { toDmy } from '#sandbox/world/dates';
import type { Instalment } from '#sandbox/world/trips/payments';

import type { Document } from './Document';

/** The receipt of an instalment. There is none before it is paid. */
export const receiptDocument = (
  tripTitle: string,
  { number, amount, paidAt, receipt }: Instalment,
): Document | undefined =>
  receipt && {
    title: 'Receipt',
    subtitle: tripTitle,
    sections: [
      {
        title: `Instalment ${number}`,
        rows: [
          ['Amount', `INR ${amount.toLocaleString('en-IN')}`],
          ['Paid on', toDmy(paidAt)],
          ['Paid by', receipt.mode],
          ['Transaction', receipt.transactionId],
        ],
      },
    ],
  };
