import { observer } from 'mobx-react-lite';
import type { Animated } from 'react-native';

import { VoucherRow } from '#/features/shared/bookedTrip/VoucherRow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';
import { rootStore } from '#/stores/rootStore';

import { describeSlot } from './describeSlot';

interface SlotRowProps {
  slot: PlannedSlot;
  /** Of the flight that a departure belongs to. */
  flightKey?: string;
  spinValue: Animated.Value;
}

/** One thing on a day's plan. A tap opens its voucher. */
export const SlotRow = observer(function SlotRow({ slot, flightKey, spinValue }: SlotRowProps) {
  const description = describeSlot(slot, flightKey);
  if (!description) return null;
  const { look, voucher, link } = description;

  const open = () => {
    if (!link) return;
    const { event, click } = analyticsEvents.BookedItinerary;
    recordEvent(event, { click: click.voucher, type: link.eventType });
    deepLinkRouter('', {}, { voucherType: link.voucherType, costingIdentifier: link.costingIdentifier });
  };
  return (
    <VoucherRow
      {...look}
      isProcessing={look.isProcessing && rootStore.itineraries.isBeingBooked}
      title={slot.name}
      contentNumberOfLines={3}
      isDataSkipped={voucher?.skipVoucher}
      voucherTitle={voucher?.title}
      spinValue={spinValue}
      onClick={open}
      containerStyle={{ marginHorizontal: 24 }}
    />
  );
});
