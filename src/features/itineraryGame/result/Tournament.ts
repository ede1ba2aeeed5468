export interface TournamentGame {
  /** Its parts are joined by "_". The fourth is the day of the tournament. */
  readonly gameId: string;
  readonly gameType: string;
  readonly score?: number;
}

export interface TournamentLeader {
  readonly userId: string;
  readonly userName: string;
  /** From 1. */
  readonly rank: number;
  readonly finalScore: number;
  /** The points for invited friends. */
  readonly percentileRank?: number;
  readonly games?: readonly TournamentGame[];
}

export interface TournamentLeaderboard {
  readonly leaders?: readonly TournamentLeader[];
  readonly currentUser?: TournamentLeader;
}
