/*
 * Checks how a participant's games turn into points, by kind and by day, and how a duration in
 * milliseconds is rounded and written out.
 */
import { formatTimeSpent } from './formatTimeSpent';
import { dailyPointsOf, pointsOf } from './points';

test('a participant’s points are summed by kind, and listed by the number of their day', () => {
  // The last id has no fourth part: its game adds 1 to the explorer total, 40 + 7 + 1 = 48, but
  // belongs to no day.
  const games = [
    { gameId: 'x_y_z_10', gameType: 'QUIZ', score: 5 },
    { gameId: 'x_y_z_2', gameType: 'Itinerary', score: 40 },
    { gameId: 'x_y_z_2', gameType: 'QUIZ', score: 10 },
    { gameId: 'x_y_z_3', gameType: 'SPIN', score: 7 },
    { gameId: 'x_y_z', gameType: 'Itinerary', score: 1 },
  ];
  const leader = { userId: 'a', userName: 'A', rank: 1, finalScore: 75, percentileRank: 12.9, games };

  expect(pointsOf(leader)).toEqual({ quiz: 15, explorer: 48, referral: 12 });
  // The days are 2, 3 and 10, an order that sorting them as text would break. Day 3 has only a
  // SPIN, so it stays in the list with zeros.
  expect(dailyPointsOf(leader)).toEqual([
    { quiz: 10, explorer: 40 },
    { quiz: 0, explorer: 0 },
    { quiz: 5, explorer: 0 },
  ]);
});

test.each([
  [59_400, '0h 0m 59s'],
  [59_600, '0h 1m 0s'],
  [3_725_000, '1h 2m 5s'],
])('%i ms read %s', (milliseconds, text) => expect(formatTimeSpent(milliseconds)).toBe(text));
