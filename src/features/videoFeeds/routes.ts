/*
 * Registers the two video screens and adds their parameters to the app-wide `RouteParams` type, so
 * that navigating to them is type-checked. Each screen's module is imported only when its `load`
 * runs.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    VideoFeeds: { itineraryId?: string } | undefined;
    PretripVideoFeedsScreen:
      | {
          /** The name of the page. */
          queryValue?: string;
          /**
           * Without it `VideoPage` falls back to its own default, "Video".
           */
          title?: string;
        }
      | undefined;
  }
}

export const videoFeedRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    VideoFeeds: {
      load: async () => (await import('./VideoFeedsScreen')).VideoFeedsScreen,
      openToLinks: ['itineraryId'],
    },
    PretripVideoFeedsScreen: {
      load: async () => (await import('./PretripVideoFeedsScreen')).PretripVideoFeedsScreen,
      options: { gestureEnabled: false },
      openToLinks: ['queryValue'],
      openToPushes: ['title'],
    },
  },
};
