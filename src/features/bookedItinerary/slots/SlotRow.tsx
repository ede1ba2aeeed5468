/*
 * Shows a slot as a voucher row. describeSlot supplies the look, the voucher and the link, and
 * this component adds the slot's name and the tap. A tap records the click first and then hands
 * the voucher to the deep link router.
 */
import { observer } from 'mobx-react-lite';

import { VoucherRow } from '#/features/shared/bookedTrip/VoucherRow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';
import { rootStore } from '#/stores/rootStore';

import { describeSlot, type VoucherLink } from './describeSlot';

interface SlotRowProps {
  slot: PlannedSlot;
  /** The `flightCostingKey` of the flight that a departure belongs to. */
  flightKey?: string;
}

/** One thing on a day's plan. A tap opens its voucher, if it has one. */
export const SlotRow = observer(function SlotRow({ slot, flightKey }: SlotRowProps) {
  const description = describeSlot(slot, flightKey);
  // Slots of an unknown type and flights without a key have no description and take up no space.
  if (!description) return null;
  // A look that says processing shows as such only while the store also reports that the trip is
  // being booked. Without a link the row gets no click handler.
  const { look, voucher, link } = description;

  return (
    <VoucherRow
      {...look}
      isProcessing={look.isProcessing && rootStore.itineraries.isBeingBooked}
      title={slot.name}
      contentNumberOfLines={3}
      isDataSkipped={voucher?.skipVoucher}
      voucherTitle={voucher?.title}
      onClick={link && (() => openVoucher(link))}
      containerStyle={{ marginHorizontal: 24 }}
    />
  );
});

/**
 * The eventType is split off because it is meant for analytics only; the router receives just
 * voucherType and costingIdentifier.
 */
function openVoucher({ eventType, ...voucher }: VoucherLink) {
  const { event, click } = analyticsEvents.BookedItinerary;
  recordEvent(event, { click: click.voucher, type: eventType });
  deepLinkRouter('', {}, voucher);
}
