import { isLoggedIn as hasSession } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';

import { hasPlayedHere } from './outbox';

/**
 * Asks whether the user has played the game, and then loads all games' settings. Resolves to undefined
 * without a user.
 */
export async function checkAndReload(userId: string, gameId: string) {
  const { gamesStore, userStore } = rootStore;
  if (!userId) {
    // The user's details bring their id, and the screen checks again when it changes.
    if (await hasSession()) await userStore.getUserDisplayDetails();
    return undefined;
  }
  const isAnswered = gameId === '' || (await gamesStore.checkUserPlayedGame({ userId, gameId }));
  const isKnownAsPlayed = gameId !== '' && gamesStore.isUserPlayedGame;
  if (isAnswered) await gamesStore.getGames();
  return {
    hasPlayed: isKnownAsPlayed || (await hasPlayedHere(userId, gameId)),
    isFresh: isAnswered && !gamesStore.hasError,
  };
}
