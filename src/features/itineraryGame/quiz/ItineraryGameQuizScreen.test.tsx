/*
 * Plays the quiz through its route and checks what it leaves behind: the open routes, the results
 * posted to the back end and the notice shown on a second visit. The answer helper works from the
 * question on screen, because the draw may differ from run to run. The last cases cover a guest
 * and a game that has no quiz to offer.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { hasPlayedHere } from '#/features/shared/games/outbox';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo } from '#tests/sandboxFetch';

const params = { gameId: 'australia_tour_quiz_2', tournamentId: 'australia-tour' };

/** Answers the question that was drawn for this position. */
async function answer(position: number, { isRight }: { isRight: boolean }) {
  await screen.findByText(`QUESTION ${position} OF 4`);
  // The store holds the full list, so the drawn question is found by the text that is visible now.
  const asked = rootStore.gamesStore.games[params.gameId]!.quiz!.questions.find(({ question }) =>
    screen.queryByText(question),
  )!;
  // The answer counts the options from 1, so 2 means options[1].
  const right = asked.options[asked.answer - 1]!;
  const wrong = asked.options.find((option) => option !== right)!;

  // Both options are pressed in turn. Only the first press may count, which the score later
  // confirms.
  for (const option of isRight ? [right, wrong] : [wrong, right]) fireEvent.press(screen.getByText(option));
  fireEvent.press(await screen.findByText('Next'));
}

test('a quiz that is closed early counts the first answers given, and can’t be played again', async () => {
  await openRoute('QuizGame', { as: 'meera', params });
  fireEvent.press(await screen.findByText('Proceed'));
  await answer(1, { isRight: true });
  await answer(2, { isRight: false });
  await screen.findByText('QUESTION 3 OF 4');
  // The play already counts here, after two answers and before the quiz is closed.
  expect(await hasPlayedHere('meera', params.gameId)).toBe(true);
  fireEvent.press(screen.getByLabelText('Close'));

  await screen.findByText("You're done with the quiz for today!");
  // One right and one wrong answer were given.
  expect(currentRoute().params).toMatchObject({ score: 10 });
  expect(openRouteNames()).not.toContain('QuizGame');
  const unanswered = expect.not.objectContaining({ submittedAnswer: expect.anything() });
  const answered = expect.objectContaining({ submittedAnswer: expect.any(String) });
  await waitFor(() =>
    expect(bodiesSentTo('game')).toMatchObject([
      { ...params, gameType: 'QUIZ', score: 10, response: [answered, answered, unanswered, unanswered] },
    ]),
  );

  await goTo('QuizGame', params);
  await screen.findByText('You finished playing Travel Quiz');
  // Another game is still open to the same player, so the block holds per game.
  await goTo('QuizGame', { gameId: 'know-your-way' });
  await screen.findByText('Proceed');
});

test('a quiz under which a tapped push has opened a screen can still be closed, and counts', async () => {
  await openRoute('QuizGame', { as: 'meera', params });
  await press('Proceed');
  const close = await screen.findByLabelText('Close');
  await goTo('About');
  // The button was looked up before About covered it. The second press must not send a second
  // result.
  fireEvent.press(close);
  fireEvent.press(close);
  await waitFor(() => expect(bodiesSentTo('game')).toHaveLength(1));
  // About stays on top, because a quiz that ends without focus doesn't navigate.
  expect(openRouteNames()).toEqual(['Splash', 'QuizGame', 'About']);

  await goBack();
  await screen.findByText('You finished playing Travel Quiz');
});

test.each([
  ['guest', params.gameId, 'Please login to continue'],
  ['meera', 'wheel-of-winds', 'No Data'],
] as const)('%s can’t play %s', async (as, gameId, text) => {
  await openRoute('QuizGame', { as, params: { gameId } });
  await screen.findByText(text);
  expect(screen.queryByText('Proceed')).toBeNull();
});
