import type { TaxPaper } from '#sandbox/world/files';
import { taxOn, totalsOf, type Instalment } from '#sandbox/world/trips/payments';

import type { Document } from './Document';

const rupees = (amount: number) => `INR ${amount.toLocaleString('en-IN')}`;

export function taxDocument(kind: TaxPaper, tripTitle: string, instalments: readonly Instalment[]): Document {
  const { paid } = totalsOf(instalments);
  const paidRow = ['Paid for the trip', rupees(paid)] as const;
  const isInvoice = kind === 'invoices';
  return {
    title: isInvoice ? 'GST invoice' : 'TCS receipt',
    subtitle: tripTitle,
    sections: [
      isInvoice
        ? { title: 'All payments', rows: [paidRow], text: 'The amount includes GST.' }
        : { title: 'Tax collected at source', rows: [paidRow, ['Tax collected', rupees(taxOn(paid))]] },
    ],
  };
}
