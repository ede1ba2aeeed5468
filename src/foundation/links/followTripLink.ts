import { frontScreen } from '#/foundation/navigation/navigationService';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { showAlert } from '#/foundation/utils/showAlert';

import { deepLinkRouter, type LinkTarget } from './deepLinkRouter';

interface TripLink {
  link?: string;
  params?: object;
  target?: LinkTarget;
  /** The trip that it is about, as far as is known. */
  itineraryId?: unknown;
  /** Asked once the trip is there. */
  isStillWanted?: () => boolean;
}

/**
 * Follows a message's link, which may be about another booked trip than the selected one. Its screens open with that
 * trip, and those that are open keep theirs.
 */
export async function followTripLink({
  link,
  params = {},
  target,
  itineraryId,
  isStillWanted = () => true,
}: TripLink): Promise<void> {
  const { itineraries } = storeRegistry;
  const tripId = await findBookedTrip(itineraryId);
  if (tripId === undefined) {
    if (isStillWanted()) deepLinkRouter(link, params, target);
    return;
  }

  const isThere = tripId === itineraries.selectedItineraryId || (await itineraries.loadForVisit(tripId));
  if (!isStillWanted()) return;
  if (!isThere) {
    showAlert('Error!', 'Unable to fetch Itinerary Details...');
    return;
  }
  const { selectedItineraryId: formerId } = itineraries;
  const covered = frontScreen();
  itineraries.visit(tripId);
  // The buttons of a card are links about the same trip.
  deepLinkRouter(link, link === 'InfoCardModal' ? { ...params, itineraryId: tripId } : params, target);
  if (frontScreen() === covered) itineraries.visit(formerId);
  else itineraries.refresh();
}

/** The traveller may have booked the trip since the list was loaded. */
async function findBookedTrip(itineraryId: unknown): Promise<string | undefined> {
  const { yourBookingsStore } = storeRegistry;
  const find = () => yourBookingsStore.itineraries.find((booked) => booked.itineraryId === itineraryId);
  if (!itineraryId) return undefined;
  if (!find()) await yourBookingsStore.getUpcomingItineraries();
  return find()?.itineraryId;
}
