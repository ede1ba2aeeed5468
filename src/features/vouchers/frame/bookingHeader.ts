import type { Voucher } from '#/stores/records/Voucher';

/** The header of everything that drives or sails. */
export function bookingHeader({ bookingId, voucherUrl }: Partial<Voucher>, picture: string) {
  return {
    image: { uri: picture },
    infoText: 'BOOKING REFERENCE',
    title: bookingId,
    barText: bookingId ? `Booking Reference - ${bookingId}` : '',
    voucherUrl,
  };
}
