/*
 * Declares the params of four screens and tells the navigation how to load each of them. The param
 * types and the table share their keys, so a new screen needs an entry in both.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';
import type { ChecklistItem } from '#/stores/records/Checklist';

/**
 * Merges into the app's shared interface, which lets ScreenProps<'FileUpload'> know its params.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    CheckListDetails: { headerText: string; type: ChecklistItem['type']; item: ChecklistItem };
    CheckListFlightDetails: { labels?: readonly string[] } | undefined;
    /**
     * With undefined allowed, the screen must read its params with "?.".
     */
    FileUpload: { itineraryId?: string; source?: string } | undefined;
    PassportDetails: { parentScreen?: string } | undefined;
  }
}

export const documentRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    CheckListDetails: {
      // The import runs when load is called, so the screen's module isn't loaded along with this
      // table.
      load: async () => (await import('./forms/CheckListDetailsScreen')).CheckListDetailsScreen,
    },
    CheckListFlightDetails: {
      load: async () =>
        (await import('./flightDetails/CheckListFlightDetailsScreen')).CheckListFlightDetailsScreen,
      options: { animationTypeForReplace: 'push' },
      openToPushes: ['labels'],
    },
    FileUpload: {
      load: async () => (await import('./ownFiles/FileUploadScreen')).FileUploadScreen,
      openToLinks: [],
    },
    PassportDetails: {
      load: async () => (await import('./PassportDetailsScreen')).PassportDetailsScreen,
      openToLinks: [],
    },
  },
};
