/*
 * Registers the change-request screen and the shared-itinerary screen, declares their parameters
 * and lists the names that apply to pushes. The code of each screen is imported when its `load` is
 * called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { SalesOwner } from '#/stores/records/TripOwner';

import type { SharedNote } from './sharedItinerary/SharedNote';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /**
     * May be undefined as a whole, in which case the screen shows its default heading and no trip
     * count.
     */
    ItineraryRequestChange:
      (SalesOwner & { itineraryId?: string; slug?: string; eventAttributes?: object }) | undefined;
    /** `list` counts only without an `itineraryId`. Notifications spread `additionalData` over the parameters. */
    SharedItinerary:
      (SharedNote & SharedNote['additionalData'] & { list?: readonly SharedNote[] }) | undefined;
  }
}

export const consultantRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    ItineraryRequestChange: {
      // The list below has no phone numbers; a request opened without them goes to the support
      // number.
      load: async () => (await import('./changeRequest/ItineraryWhatsappRequest')).ItineraryWhatsappRequest,
      openToPushes: ['itineraryId', 'slug', 'name', 'imageUrl', 'tripsPlanned'],
    },
    SharedItinerary: {
      load: async () => (await import('./sharedItinerary/SharedItinerary')).SharedItinerary,
      openToPushes: [
        'itineraryId',
        'content',
        'additionalData',
        'list',
        'adminImage',
        'adminName',
        'departureCity',
        'departureDate',
        'sharedTimeMillis',
      ],
    },
  },
};
