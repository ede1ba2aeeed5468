/*
 * Opens the leaderboard route with prepared answers and checks the table, the winner of an ended
 * game and the retry after a failed load. `answerWith` queues its board before the route opens, as
 * the screen asks for the boards when it mounts.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/** Nine players whose winnings come as texts. Meera stands at `place`, or nowhere with 0. */
function answerWith(place: number, about = {}) {
  const entry = (userId: string) => ({
    userId,
    userName: userId,
    rank: 1,
    score: 40,
    duration: 12_001,
    rewardValue: '500',
  });
  const leaders = Array.from({ length: 9 }, (_, index) =>
    entry(index + 1 === place ? 'meera' : `player ${index + 1}`),
  );
  // The user's own entry is sent even for place 0, where it must not turn into a row. `about`
  // comes last, so a test can override any field.
  const board = {
    gameId: 'a-quiz',
    gameType: 'QUIZ',
    title: 'A quiz',
    leaders,
    currentUser: entry('meera'),
    ...about,
  };
  sandbox.nextAnswer('game/leaderboards', { status: 'SUCCESS', data: [board] });
}

test.each([
  { place: 6, rows: 6, isListed: true },
  { place: 7, rows: 7, isListed: true },
  { place: 0, rows: 6, isListed: false },
])('the user at place $place makes $rows rows', async ({ place, rows, isListed }) => {
  answerWith(place);
  await openRoute('Leaderboard', { as: 'meera' });
  await screen.findByText('Total winnings ₹4,500');
  // Each row holds this text once, so it counts the rows. The 12,001 ms are rounded up to 13
  // seconds.
  expect(screen.getAllByText('40, 13sec')).toHaveLength(rows);
  expect(screen.queryAllByText('You')).toHaveLength(Number(isListed));
});

test('a game that has ended shows its winner instead of the table', async () => {
  answerWith(1, { gameId: 'monsoon-quiz' });
  // The end date and the winner come from the games store, which therefore has to be filled before
  // the screen opens.
  await openRoute('Leaderboard', { as: 'meera', before: rootStore.gamesStore.getGames });
  await screen.findByText(/^Ended on/);
  screen.getByText('Sunita Bose');
  expect(screen.queryByText('Winners')).toBeNull();
});

test('boards that could not be loaded can be asked for again', async () => {
  sandbox.nextAnswer('game/leaderboards', 'fail');
  await openRoute('Leaderboard', { as: 'meera' });
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Wheel of winds');
});
