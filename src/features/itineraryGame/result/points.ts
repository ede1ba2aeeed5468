/*
 * Turns the games of one participant into points: totals by kind over all games, and a quiz and
 * explorer pair for each day played.
 */
import { readRecords } from '#/foundation/utils/readRecords';

import type { TournamentGame, TournamentLeader } from './Tournament';

const isOfType = (word: string, game?: TournamentGame) => !!game?.gameType?.toLowerCase().includes(word);

const total = (games: readonly TournamentGame[]) => games.reduce((sum, { score }) => sum + (score ?? 0), 0);

/**
 * Whatever is not a quiz counts as explorer, including a game without a type. The percentile is
 * rounded down, so 12.9 gives 12.
 */
export function pointsOf({ games, percentileRank }: TournamentLeader) {
  const played = readRecords(games);
  return {
    quiz: total(played.filter((game) => isOfType('quiz', game))),
    explorer: total(played.filter((game) => !isOfType('quiz', game))),
    referral: Math.floor(percentileRank ?? 0),
  };
}

/**
 * "x_y_z_10" gives 10. An id without a fourth part gives NaN, which `dailyPointsOf` filters out.
 */
const dayOf = ({ gameId }: TournamentGame) => parseInt(gameId?.split('_')[3] ?? '', 10);

/** The points of each day on which the participant played, in order. Only a day's first two games count. */
export function dailyPointsOf({ games }: TournamentLeader) {
  const played = readRecords(games);
  const days = [...new Set(played.map(dayOf))].filter(Number.isFinite).sort((a, b) => a - b);

  return days.map((day) => {
    const [first, second] = played.filter((game) => dayOf(game) === day);
    // The type of the first game decides both columns: the second game's score goes to the other
    // one without a look at its type.
    if (isOfType('quiz', first)) return { quiz: first?.score ?? 0, explorer: second?.score ?? 0 };
    if (isOfType('itinerary', first)) return { quiz: second?.score ?? 0, explorer: first?.score ?? 0 };
    return { quiz: 0, explorer: 0 };
  });
}
