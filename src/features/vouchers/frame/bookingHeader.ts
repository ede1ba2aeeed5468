import type { Voucher } from '#/stores/records/Voucher';

/** The header of the vouchers for transfers and rental cars. */
export function bookingHeader({ bookingId, voucherUrl }: Partial<Voucher>, picture: string) {
  return {
    image: { uri: picture },
    infoText: 'BOOKING REFERENCE',
    title: bookingId,
    barText: bookingId ? `Booking Reference - ${bookingId}` : '',
    voucherUrl,
  };
}
