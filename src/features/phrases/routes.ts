/*
 * Declares the PhraseBook route with its optional `parentScreen` and imports the screen's module
 * when `load` is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    PhraseBook: { parentScreen?: string } | undefined;
  }
}

export const phraseRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    PhraseBook: { load: async () => (await import('./PhraseBookScreen')).PhraseBookScreen, openToLinks: [] },
  },
};
