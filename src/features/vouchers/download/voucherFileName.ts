import { bookingNumberOf } from '#/features/shared/bookedTrip/bookingNumberOf';

/** What the PDF with all vouchers of a trip is called, wherever it is kept. */
export function voucherFileName(itineraryId: string): string {
  return `Quilmora_voucher_${bookingNumberOf(itineraryId)}.pdf`;
}
