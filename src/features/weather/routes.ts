/*
 * Declares the parameters of the Weather route and registers its screen, whose module is imported
 * when `load` is called.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    Weather: { parentScreen?: string } | undefined;
  }
}

export const weatherRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    Weather: { load: async () => (await import('./WeatherScreen')).WeatherScreen, openToLinks: [] },
  },
};
