/*
 * Declares which parameters the four trip details screens take and how each is loaded. The names
 * in the declaration and in the table have to agree, since one types what the other opens.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { IndianCity } from '#/stores/records/CityChoice';
import type { RequestedCostingConfig } from '#/stores/records/Costing';
import type { GuestRoom } from '#/stores/records/Hotel';

import type { AgeChoice, Nationality, TripBanner } from './TripDetails';

type Picker<Choice> = TripBanner & { onSelect?: (choice: Choice) => void };

/**
 * Merges these screens into the shared RouteParams interface. The imports above make this a
 * module, without which the block would declare a new module and not extend the existing one.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /**
     * The parameters as a whole may be undefined, so a screen has to fall back to an empty object
     * before it takes them apart.
     */
    GCM:
      | (TripBanner & {
          costingConfig?: RequestedCostingConfig;
          onSubmit?: (config: RequestedCostingConfig) => void;
        })
      | undefined;
    GCMCityPicker: Picker<IndianCity> | undefined;
    GCMNationalityPicker: Picker<Nationality> | undefined;
    GCMRoomConfig:
      | (Picker<readonly GuestRoom[]> & {
          roomConfig?: readonly GuestRoom[];
          maxRoom?: number;
          childAgeOptions?: readonly AgeChoice[];
        })
      | undefined;
  }
}

export const tripDetailsRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    GCM: {
      load: async () => (await import('./GCMScreen')).GCMScreen,
      openToPushes: ['title', 'bannerImage'],
    },
    GCMCityPicker: { load: async () => (await import('./GCMCityPickerScreen')).GCMCityPickerScreen },
    GCMNationalityPicker: {
      load: async () => (await import('./GCMNationalityPickerScreen')).GCMNationalityPickerScreen,
    },
    GCMRoomConfig: { load: async () => (await import('./rooms/GCMRoomConfigScreen')).GCMRoomConfigScreen },
  },
};
