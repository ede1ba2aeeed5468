import { wizardRoute } from '#/features/shared/costingWizard/routes';
import { roomListRoute } from '#/features/shared/hotels/routes';
import { beforeYouBookRoutes } from '#/features/shared/itinerary/routes';
import { passengerScreens } from '#/features/shared/passengers/routes';
import type { FeatureRoutes, RouteTable } from '#/foundation/navigation/RouteTable';
import type { GuestRoom, HotelAddOn, Resort } from '#/stores/records/Hotel';

import type { AddOnChange } from './requests';

/** Names a resort by its slug, or one of the user's itineraries. */
export interface ResortParams {
  slug?: string;
  itineraryId?: string;
  /** The screen or campaign that opened the flow, for the lead source. */
  source?: string;
  /** The stay that the user has searched for, with dates such as "2024-03-05". */
  costingConfig?: {
    checkInDate: string;
    checkOutDate: string;
    hotelGuestRoomConfigurations: readonly GuestRoom[];
  };
}

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    MaldivesDetailScreen: ResortParams;
    'resort/MaldivesDetailScreen': ResortParams;
    MaldivesTransferChange: Omit<AddOnChange, 'selectedAddOns'> &
      Pick<Resort, 'transferDetails'> & {
        transfers: readonly HotelAddOn[];
        totalCost: number;
        displayCurrency: string;
        currentTransferCost?: number;
      };
  }
}

/** The screens up to the passengers' details. The booking that follows has a stack of its own. */
export const resortStack: RouteTable = {
  'resort/MaldivesDetailScreen': {
    load: async () => (await import('./detail/MaldivesDetails')).MaldivesDetails,
  },
  ...wizardRoute,
  ...roomListRoute,
  MaldivesTransferChange: {
    load: async () => (await import('./transfers/MaldivesTransferChangeScreen')).MaldivesTransferChangeScreen,
  },
  ...beforeYouBookRoutes,
  ...passengerScreens,
};

export const resortRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    MaldivesDetailScreen: {
      load: async () => (await import('./MaldivesResort')).MaldivesResort,
      openToLinks: ['slug'],
      openToPushes: ['itineraryId'],
    },
  },
};
