import { ORIGIN } from '#sandbox/frame/origin';

import { toCode } from './codes';

/** Files are fetched without a session, so an address has a code that only who was given it can know. */
export const sealOf = (path: string) => toCode(`file ${path}`, 12);

export const fileAddress = (path: string) =>
  `${ORIGIN}/files/${sealOf(path)}/${path.split('/').map(encodeURIComponent).join('/')}`;

const toPathSegment = (reference: string) => reference.replace('#', '-');

/** What a paper about a booked item is called. The app keeps files by their last name, so no two may share one. */
export const documentPath = (kind: 'vouchers' | 'tickets', itineraryId: string, reference: string) => {
  const segment = toPathSegment(reference);
  return `${kind}/${itineraryId}/${segment}/${kind}-${itineraryId}-${segment}.pdf`;
};

export const receiptPath = (itineraryId: string, instalment: number) =>
  `receipts/${itineraryId}/${instalment}/receipt-${itineraryId}-${instalment}.pdf`;

export type TaxPaper = 'invoices' | 'tcs';

export const taxPaperPath = (kind: TaxPaper, itineraryId: string) =>
  `${kind}/${itineraryId}/${kind}-${itineraryId}.pdf`;
