/*
 * Closes a play: takes the figures from the game store, sends the result, records an analytics
 * event and resets the store. Everything the end screen needs is copied out first, because it is
 * gone from the store afterwards.
 */
import { sendGameResult } from '#/features/shared/games/sendGameResult';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { rootStore } from '#/stores/rootStore';

/** Reports the play and ends it. Returns what the end screen shows. */
export function submitGame(): RouteParams['ItineraryGameEndScreen'] {
  const game = rootStore.itineraryGameStore;
  const { gameId, tournamentId, endDate } = game.gameDetails;
  const { totalScore: score, gameStartedTimeInMilli: startTime } = game;
  const endTime = Date.now();
  const effort = {
    durationInMilliSec: endTime - startTime,
    kangarooCollectedNumber: game.findCardCollectedScreenList.length,
  };

  // Not awaited, so the end screen doesn't wait for the network.
  void sendGameResult({
    gameId,
    tournamentId,
    gameType: 'Itinerary',
    startTime,
    endTime,
    score,
    rewardType: 'POINTS',
    reward: null,
    gameEndDate: endDate ?? undefined,
  });
  recordEvent('ItineraryGameEvent', {
    itineraryDetails: game.itineraryDetails,
    pdgValues: game.selectedValues,
    theme: game.theme,
    score: game.score,
    itineraryTransfers: game.itineraryTransfers,
    ...effort,
  });
  // Must come after the event above, which still reads the itinerary and scores from the store.
  game.reset();

  return { score, tournamentId, ...effort };
}
