import { openFromWidget, type FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import type { DayAheadData } from '#/stores/records/TripFeedWidget';

export type Booking = DayAheadData['elements'][number];

/** Opens what a booking links to: its voucher, unless the back end says otherwise. */
export function openBooking(widget: FeedWidgetProps, booking: Booking): void {
  const { link, modalData, voucherType, costingIdentifier } = booking;
  const deepLink = booking.deepLink ?? { voucherType, costingIdentifier };
  openFromWidget(widget, { link, modalData, deepLink });
}
