/*
 * Keeps the results of the games in memory and works out leaderboards and tournament standings
 * from them. One list of plays is the only state: it starts with made-up players, add appends to
 * it, and the other methods read it. Ranks are not stored but worked out at each call, so a new
 * result or a newly invited friend counts the next time someone asks.
 */
import type { GameResult as SentResult } from '#/features/shared/games/GameResult';
import type { Clock } from '#sandbox/world/clock';
import type { Person } from '#sandbox/world/people';

import { campaignGames } from './campaignGames';

/**
 * Together with user and game, startTime tells one round from another. It may be missing, and the
 * reward may be null for a round that won nothing.
 */
export type GameResult = Pick<SentResult, 'gameId' | 'gameType' | 'score' | 'duration' | 'tournamentId'> & {
  startTime?: number;
  reward?: { value: number } | null;
};

type Play = GameResult & Pick<Person, 'userId'> & { userName: string };

/**
 * The order matters: each name's position gives the player's id, score and reward. The same seven
 * play in each round, so their points add up over a tournament.
 */
const others = [
  'Sunita Bose',
  'Farhan Ali',
  'Grace Dsouza',
  'Om Prakash',
  'Lakshmi Iyer',
  'Ravi Teja',
  'Zoya Khan',
];

const TOURNAMENT = 'australia-tour';

/** A round of players, each a little worse than the one before. */
const round = (gameId: string, gameType: GameResult['gameType'], about: Partial<GameResult> = {}): Play[] =>
  others.map((userName, index) => ({
    userId: `player-${index + 1}`,
    userName,
    gameId,
    gameType,
    score: 40 - index * 5,
    duration: 12_000 + index * 1700,
    reward: { value: 500 - index * 50 },
    ...about,
  }));

/** Lowers the scores of coin hunts, as nobody finds forty coins in three minutes. */
const inScale = (play: Play) =>
  play.gameType === 'FIND_COIN' ? { ...play, score: play.score / 5 - 1 } : play;

/**
 * The higher score comes first, and between equal scores the shorter time. Two players with 30
 * points in 9 and 14 seconds rank in that order.
 */
const byScore = (a: Play, b: Play) => b.score - a.score || a.duration - b.duration;

export function createGameResults(clock: Clock, referralsOf: (userId: string) => number) {
  const games = campaignGames(clock);
  // Coin hunts are scaled down, so 40 becomes 40 / 5 - 1 = 7 and 10 becomes 1. The two rounds of
  // the tour have ids that are not among the campaign games, so they count in the tournament but
  // have no leaderboard.
  const plays: Play[] = [
    ...Object.entries(games)
      .flatMap(([gameId, { gameType }]) => round(gameId, gameType))
      .map(inScale),
    ...round('australia_tour_quiz_1', 'QUIZ', { tournamentId: TOURNAMENT }),
    ...round('australia_tour_itinerary_1', 'Itinerary', { tournamentId: TOURNAMENT }),
    {
      userId: 'meera',
      userName: 'Meera Nair',
      gameId: 'spring-wheel',
      gameType: 'SPIN',
      score: 30,
      duration: 9000,
      reward: { value: 500 },
    },
    {
      userId: 'meera',
      userName: 'Meera Nair',
      gameId: 'australia_tour_itinerary_1',
      gameType: 'Itinerary',
      tournamentId: TOURNAMENT,
      score: 33,
      duration: 480_000,
    },
  ];

  // Each invited friend adds the score once more: 7 coins with two friends make 7 * 3 = 21.
  const finalScoreOf = ({ userId, score }: Play) => score * (referralsOf(userId) + 1);
  const byFinalScore = (a: Play, b: Play) => finalScoreOf(b) - finalScoreOf(a);

  // The rank comes from the index, so the list has to be sorted and cleared of repeated players
  // before it gets here.
  const toLeader = (play: Play, index: number) => {
    const { userId, userName, score, duration, reward } = play;
    const numberOfReferrals = referralsOf(userId);
    return {
      userId,
      userName,
      rank: index + 1,
      score,
      duration,
      rewardValue: reward?.value ?? 0,
      numberOfReferrals,
      finalScore: finalScoreOf(play),
    };
  };

  return {
    hasPlayed: (user: Person, gameId: string | undefined) =>
      plays.some((play) => play.userId === user.userId && play.gameId === gameId),

    add({ userId, name }: Person, result: GameResult) {
      const { gameId, gameType, startTime, score, duration, tournamentId, reward } = result;
      // The app sends a result again when the answer was lost.
      const isKnown = (play: Play) =>
        play.userId === userId && play.gameId === gameId && play.startTime === startTime;
      // A result with the same player, game and start time is dropped without an error, so sending
      // it twice is harmless. Without a start time there is no telling a repeat from a new round,
      // and it is added.
      if (startTime !== undefined && plays.some(isKnown)) return;
      plays.push({
        userId,
        userName: name,
        gameId,
        gameType,
        startTime,
        score,
        duration,
        tournamentId,
        reward,
      });
    },

    /** The leaderboards of the given games, or of all when none is given. Each player's best go counts. */
    leaderboards: (user: Person, gameIds: readonly string[]) =>
      Object.entries(games)
        .filter(([gameId]) => !gameIds.length || gameIds.includes(gameId))
        .map(([gameId, { gameType, title }]) => {
          // The first filter makes a new array, so sorting leaves plays as it is. Sorting has to
          // come before the second filter, which keeps a player's first entry: only then is that
          // the best one. Coin hunts are sorted by the score with friends, the other games by
          // score and time.
          const leaders = plays
            .filter((play) => play.gameId === gameId)
            .sort(gameType === 'FIND_COIN' ? byFinalScore : byScore)
            .filter((play, index, all) => all.findIndex(({ userId }) => userId === play.userId) === index)
            .map(toLeader);
          // Taken from the finished list, so it carries the rank. For a user who hasn't played the
          // field is left out.
          const currentUser = leaders.find(({ userId }) => userId === user.userId);
          return { gameId, gameType, title, leaders, ...(currentUser && { currentUser }) };
        }),

    /** Points for invited friends are added to those of the games. */
    tournament(user: Person, tournamentId: string | undefined) {
      const ofTournament = plays.filter((play) => play.tournamentId === tournamentId);
      // The map keeps one entry for each user id, so a player with several rounds is listed once.
      const players = [...new Map(ofTournament.map(({ userId, userName }) => [userId, userName]))];
      const leaders = players
        .map(([userId, userName]) => {
          // All rounds count here, not just the best one as on the leaderboards.
          const own = ofTournament.filter((play) => play.userId === userId);
          // Ten points for each friend, used as the starting value of the sum: two friends and a
          // round of 33 give 20 + 33 = 53.
          const percentileRank = referralsOf(userId) * 10;
          return {
            userId,
            userName,
            percentileRank,
            finalScore: own.reduce((sum, { score }) => sum + score, percentileRank),
            games: own.map(({ gameId, gameType, score }) => ({ gameId, gameType, score })),
          };
        })
        .sort((a, b) => b.finalScore - a.finalScore)
        .map((player, index) => ({ ...player, rank: index + 1 }));
      return { leaders, currentUser: leaders.find(({ userId }) => userId === user.userId) };
    },
  };
}
