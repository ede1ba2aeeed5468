/*
 * Declares the parameters of the two game screens and loads each screen's code when its route is
 * first needed.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    /**
     * Both the id and the whole object may be absent, so the screen has to cope without a gameId.
     */
    Game: { gameId?: string } | undefined;
    Leaderboard: undefined;
  }
}

export const gameRoutes: FeatureRoutes = {
  ofTrip: false,
  root: {
    Game: { load: async () => (await import('./GameScreen')).GameScreen, openToLinks: ['gameId'] },
    Leaderboard: {
      load: async () => (await import('./leaderboard/LeaderboardScreen')).LeaderboardScreen,
      openToLinks: [],
    },
  },
};
