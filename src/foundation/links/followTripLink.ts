import { frontScreen } from '#/foundation/navigation/navigationService';
import { findTabsRoute, routeRegistry } from '#/foundation/navigation/routeRegistry';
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
  const { itineraries, yourBookingsStore } = storeRegistry;
  // The buttons of a card are links about the same trip.
  if (link === 'InfoCardModal') return deepLinkRouter(link, { itineraryId, ...params });

  const tripId = typeof itineraryId === 'string' && !isAddress(link) ? itineraryId : '';
  // The traveller may have booked the trip since the list was loaded.
  if (tripId && !isBooked(tripId)) await yourBookingsStore.getUpcomingItineraries();
  if (newest !== tapped || !isStillWanted()) return;
  const needsTrip =
    Boolean(target?.voucherType) || routeRegistry.ofTrip.includes(findTabsRoute(link) ?? link);
  // The selected trip's page would open in place of that of a trip that isn't known.
  if (tripId && needsTrip && !isBooked(tripId)) return showFailure();
  if (!isBooked(tripId)) return deepLinkRouter(link, params, target);

  const isThere = tripId === itineraries.selectedItineraryId || (await itineraries.loadForVisit(tripId));
  // After a logout there is no such trip.
  if (newest !== tapped || !isStillWanted() || !isBooked(tripId)) return;
  if (!isThere) return showFailure();
  const { selectedItineraryId: formerId } = itineraries;
  const covered = frontScreen();
  itineraries.visit(tripId);
  deepLinkRouter(link, params, target);
  if (frontScreen() === covered) itineraries.visit(formerId);
  else itineraries.refresh();
}

const showFailure = () => showAlert('Error!', 'Unable to fetch Itinerary Details...');

function isBooked(itineraryId: string): boolean {
  const { itineraries, yourBookingsStore } = storeRegistry;
  if (!itineraryId) return false;
  return (
    itineraryId === itineraries.selectedItineraryId ||
    yourBookingsStore.itineraries.some((trip) => trip.itineraryId === itineraryId)
  );
}
