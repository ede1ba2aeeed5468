import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_GAME_LEADERBOARD } from '#/foundation/constants/endpoints';

export interface Leader {
  userId: string;
  userName: string;
  rank: number;
  score: number;
  /** In milliseconds. */
  duration: number;
  /** Rupees won. */
  rewardValue?: number | string;
  numberOfReferrals?: number;
  finalScore?: number;
}

export interface Leaderboard {
  gameId: string;
  gameType: string;
  title?: string;
  /** The best first. */
  leaders?: readonly Leader[];
  currentUser?: Leader;
}

interface LeaderboardQuery {
  /** Empty for all games. */
  gameIds: readonly string[];
  userId?: string;
  limit?: number;
}

export function fetchLeaderboards(query: LeaderboardQuery, abortHandle?: AbortController) {
  const path = CONSTANT_GAME_LEADERBOARD({ userId: encodeURIComponent(query.userId ?? '') });
  return apiCall<Leaderboard[]>(path, query, 'POST', { abortHandle }).then(requireData);
}

/** The user's own entry, when their place in the list lies beyond the `shown` first. */
export function ownEntryBeyond(shown: number, { leaders = [], currentUser }: Leaderboard, userId?: string) {
  return leaders.findIndex((leader) => leader.userId === userId) >= shown ? currentUser : undefined;
}
