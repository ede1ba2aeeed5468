import { useLoad } from '#/foundation/api/useLoad';
import { findEntry } from '#/foundation/utils/findEntry';
import { rootStore } from '#/stores/rootStore';

/** A hunt's configuration, for an observer. A link may arrive before the games have, or name a newer one. */
export function useHuntGame(gameId: string) {
  const { gamesStore } = rootStore;
  const game = findEntry(gamesStore.games, gameId);
  const { isLoading, reload } = useLoad(() => gamesStore.getGames(), [gameId], { enabled: !game });
  return { game, isLoading, hasFailed: !game && !isLoading && gamesStore.hasError, reload };
}
