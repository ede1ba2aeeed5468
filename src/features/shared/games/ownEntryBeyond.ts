import type { Leaderboard } from './requests';

/** The user's own entry, when their place in the list lies beyond the `shown` first. */
export function ownEntryBeyond(shown: number, { leaders = [], currentUser }: Leaderboard, userId?: string) {
  return leaders.findIndex((leader) => leader.userId === userId) >= shown ? currentUser : undefined;
}
