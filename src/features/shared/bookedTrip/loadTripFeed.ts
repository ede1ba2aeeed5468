import { logError } from '#/foundation/logging/logError';
import { rootStore } from '#/stores/rootStore';

import { loadChatData } from './loadChatData';
import { refreshBookingData } from './refreshBookingData';

export function loadTripFeedData(): void {
  void rootStore.tripFeedStore.generateTripFeed();
  refreshBookingData({ itinerary: true, voucher: true });
}

/** A start loads the home's data before the home opens. This long they are new enough for it. */
const HEAD_START = 10_000;

/** Loads all that the traveller may need on the selected trip; without one, on the next. */
export async function loadPostTripData(): Promise<void> {
  const { itineraries, tripFeedStore, visaStore, voucherStore } = rootStore;
  if (!(await selectSomeTrip())) return;
  if (Date.now() - tripFeedStore.homeLoadedAt < HEAD_START) return;
  tripFeedStore.homeLoadedAt = Date.now();
  const isFresh = itineraries.takeFreshDownload();
  void tripFeedStore.generateUnlessLoading();
  refreshBookingData({ itinerary: !isFresh, voucher: !isFresh || voucherStore.hasError });
  void loadChatData();
  if (visaStore.isVisaInitialized) visaStore.loadAllVisaDetails();
}

/** Lets a page of the home load its data again. Where no trip could be loaded so far, that is tried first. */
export function reloadTrip(load: () => void): void {
  if (rootStore.itineraries.selectedItineraryId) load();
  else void loadPostTripData();
}

async function selectSomeTrip(): Promise<boolean> {
  const { itineraries, yourBookingsStore } = rootStore;
  if (itineraries.selectedItineraryId) return true;
  const [next] = (await yourBookingsStore.getUpcomingItineraries()) ?? [];
  // By now a message may have opened its trip.
  if (itineraries.selectedItineraryId) return true;
  if (next && (await itineraries.selectItinerary(next.itineraryId))) return true;
  logError('There is no trip to show a feed of');
  return false;
}
