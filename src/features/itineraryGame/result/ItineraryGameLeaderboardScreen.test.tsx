/*
 * Checks the leaderboard through its route: a player ranked past the list, a retry after a failed
 * load, a referral by a guest and the way back after leaving. Answers of the tournament endpoint
 * are staged in the before hook, because the screen asks for its board as soon as it opens.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const params = { tournamentId: 'australia-tour' };

test('a player beyond the listed ranks follows the list, and sees their days', async () => {
  const leader = { userId: 'first', userName: 'Zoya Khan', rank: 1, finalScore: 900 };
  // The last part of the id puts these 30 points on day 3.
  const games = [{ gameId: 'a_b_quiz_3', gameType: 'QUIZ', score: 30 }];
  const currentUser = {
    userId: 'meera',
    userName: 'Meera',
    rank: 150,
    finalScore: 42,
    percentileRank: 12.9,
    games,
  };
  // The null among the leaders checks that a broken record doesn't stop the rest from showing.
  // Rank 150 puts the current user below the list, after a gap.
  const data = { leaders: [leader, null], currentUser };
  await openRoute('ItineraryGameLeaderboardScreen', {
    as: 'meera',
    params,
    before: () => sandbox.nextAnswer('tournament/leaderboard', { status: 'SUCCESS', data }),
  });

  await screen.findByLabelText('More players');
  fireEvent.press(screen.getByText('You'));
  // The 12.9 from the back end shows without its fraction and isn't rounded up.
  await screen.findByText('Referral points: 12');
  expect(screen.getAllByText('--')).toHaveLength(6);

  await goBack();
  expect(currentRoute().name).toBe('ItineraryGameLeaderboardScreen');
});

test('a board that failed can be tried again, and a guest who refers is asked to sign in', async () => {
  await openRoute('ItineraryGameLeaderboardScreen', {
    params,
    // Only the first answer fails, so trying again gets the sandbox's usual board.
    before: () => sandbox.nextAnswer('tournament/leaderboard', 'fail'),
  });
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Sunita Bose');

  fireEvent.press(screen.getByText('Refer Now'));
  expect(rootStore.appOverlayStore.loginIndentContent).toBe(
    'To refer, you need to give us your details first',
  );
});

test('who leaves the results for the explore home doesn’t find them again on the way back', async () => {
  await openRoute('BookedItineraryTabs', { as: 'meera', trip: 'meera-bangkok' });
  await goTo('ItineraryGameEndScreen', { score: 10, durationInMilliSec: 1000, ...params });
  await press('Leaderboard');
  await screen.findByText('Sunita Bose');
  await press('Close');
  await arriveAt('ExploreTab');
  // Neither the end screen nor the leaderboard is left between the trip and the explore home.
  expect(openRouteNames()?.slice(-2)).toEqual(['BookedItineraryTabs', 'PreTripHomeTabs']);
});
