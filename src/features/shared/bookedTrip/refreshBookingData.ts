import { rootStore } from '#/stores/rootStore';

interface RefreshOptions {
  itinerary?: boolean;
  voucher?: boolean;
}

/** Loads the selected trip again, its vouchers, or both. The stores tell how it goes. */
export function refreshBookingData({ itinerary = false, voucher = false }: RefreshOptions): void {
  const { itineraries, voucherStore } = rootStore;
  const { selectedItineraryId } = itineraries;
  if (itinerary) void itineraries.updateItineraryDetails(selectedItineraryId);
  if (voucher) void voucherStore.updateVoucher(selectedItineraryId);
}
