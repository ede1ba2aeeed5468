import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { showAlert } from '#/foundation/utils/showAlert';

/**
 * A message's link may name the booked trip that it is about, while most screens show the selected one. Resolves to
 * whether the link can be followed.
 */
export async function selectLinkedTrip({ itineraryId }: { itineraryId?: unknown }): Promise<boolean> {
  const { itineraries, yourBookingsStore } = storeRegistry;
  const trip = yourBookingsStore.itineraries.find((booked) => booked.itineraryId === itineraryId);
  if (!trip || trip.itineraryId === itineraries.selectedItineraryId) return true;

  const selectedId = await itineraries.selectItinerary(trip.itineraryId);
  if (!selectedId) showAlert('Error!', 'Unable to fetch Itinerary Details...');
  // Another trip may have been picked meanwhile.
  return selectedId === trip.itineraryId;
}
