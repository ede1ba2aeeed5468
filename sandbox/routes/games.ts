/*
 * Records game results and answers with leaderboards drawn from them. It also checks the codes of
 * a giveaway and collects entries to campaigns. All state lives in the world's game results and
 * campaign entries.
 */
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { campaignGames } from '#sandbox/world/games/campaignGames';
import type { GameResult } from '#sandbox/world/games/createGameResults';

/** The codes that open the hunt for coins, as the company's posts name them. They never leave the server. */
const GIVEAWAY_CODES = ['LIGHTS', 'DIYA2025'];

export function gameRoutes({ api }: RouteTable) {
  api.get('game/exists', ({ user, world, query }) => ({
    bare: world.gameResults.hasPlayed(user, query.gameId),
  }));

  api.post('game', ({ user, world }, result: GameResult) => {
    world.gameResults.add(user, result);
    return success();
  });

  api.post('game/leaderboards', ({ user, world }, { gameIds = [] }: { gameIds?: string[] }) =>
    success(world.gameResults.leaderboards(user, gameIds)),
  );

  // A wrong code is still a successful reply, with false as its data. Capitals don't matter in
  // what the player types, as the code is put in upper case first, so the list above must be in
  // upper case. An unknown game also gives false.
  api.post('game/giveaway/check', ({ world }, { gameId, coupon }: { gameId: string; coupon: string }) =>
    success(
      campaignGames(world.clock)[gameId]?.gameType === 'FIND_COIN' &&
        GIVEAWAY_CODES.includes(coupon.toUpperCase()),
    ),
  );

  api.post('data/page', ({ world, query: { pageName = '' } }, records: { value: object[] }[]) => {
    // The lists within the records are joined before they are added, so records with two and three
    // values add five entries.
    world.campaignEntries.of(pageName).push(...records.flatMap(({ value }) => value));
    return success();
  });

  api.get('tournament/leaderboard', ({ user, world, query }) =>
    success(world.gameResults.tournament(user, query.tournamentId)),
  );
}
