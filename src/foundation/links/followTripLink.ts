import { frontScreen } from '#/foundation/navigation/navigationService';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { showAlert } from '#/foundation/utils/showAlert';

import { deepLinkRouter, isAddress, type LinkTarget } from './deepLinkRouter';

interface TripLink {
  link?: string;
  params?: object;
  target?: LinkTarget;
  /** The trip that it is about, as far as is known. */
  itineraryId?: unknown;
  /** Asked once the trip is there. */
  isStillWanted?: () => boolean;
}

/** The link that was tapped last. */
let newest: TripLink | undefined;

/**
 * Follows a message's link, which may be about another booked trip than the selected one. Its screens open with that
 * trip, and those that are open keep theirs.
 */
export async function followTripLink(tapped: TripLink): Promise<void> {
  newest = tapped;
  const { link = '', params = {}, target, itineraryId, isStillWanted = () => true } = tapped;
  const { itineraries } = storeRegistry;
  const tripId = isAddress(link) ? undefined : await findBookedTrip(itineraryId);
  if (newest !== tapped || !isStillWanted()) return;
  if (tripId === undefined) return deepLinkRouter(link, params, target);

  const isThere = tripId === itineraries.selectedItineraryId || (await itineraries.loadForVisit(tripId));
  // After a logout there is no such trip.
  if (newest !== tapped || !isStillWanted() || !isBooked(tripId)) return;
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

const isBooked = (itineraryId: unknown) =>
  storeRegistry.yourBookingsStore.itineraries.some((trip) => trip.itineraryId === itineraryId);

/** The traveller may have booked the trip since the list was loaded. */
async function findBookedTrip(itineraryId: unknown): Promise<string | undefined> {
  if (typeof itineraryId !== 'string' || !itineraryId) return undefined;
  if (!isBooked(itineraryId)) await storeRegistry.yourBookingsStore.getUpcomingItineraries();
  return isBooked(itineraryId) ? itineraryId : undefined;
}
