import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { arriveAt, goBack, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const game = rootStore.itineraryGameStore;
const link = { gameId: 'day_2', tournamentId: 'tour', theme: 'Food and Family', scoreConstant: '10' };

async function planTrip() {
  await press('Nov');
  await press('6-8 days');
  await press('Sydney');
  await screen.findByLabelText('Remove Sydney');
  await press('Cairns');
  await screen.findByLabelText('Remove Cairns');
}

test('the clock starts with the months, and the play ends with the wizard', async () => {
  await openRoute('ItineraryGamePdg', {
    params: link,
    withOverlays: true,
    before: () => sandbox.nextAnswer('v1/static/kantera-board/:theme/months', { status: 'ERROR' }),
  });
  await screen.findByText('Try again');
  expect(screen.queryByLabelText(/^Score/)).toBeNull();

  await press('Try again');
  await screen.findByLabelText('Score 10');
  await press('Nov');
  await screen.findByLabelText('Score 15');

  await goBack();
  await goBack();
  await waitFor(() => expect(screen.queryByLabelText(/^Score/)).not.toBeOnTheScreen());
});

test('the cities become the plan, and each restart leads back to the months of the same game', async () => {
  await openRoute('ItineraryGamePdg', { params: link });

  for (let round = 0; round < 2; round++) {
    await planTrip();
    fireEvent.press(screen.getByLabelText('Remove Sydney'));
    expect(game.score.cities).toEqual({ 63: { cityIndex: 1, cityScore: 1.5, durationScore: 1.1 } });
    await press('Done! Build Itinerary');
    await screen.findByText('Explore the culinary side of Australia');
    await screen.findByText('Day 1 - Cairns');

    await goBack();
    await press('Restart Game');
    await arriveAt('ItineraryGamePdgMonth');
    expect(game.totalScore).toBe(10);
    expect(game.gameStartedTimeInMilli).toBeGreaterThan(0);
  }
});

test('a link to another game ends the play that is on', async () => {
  await openRoute('ItineraryGamePdg', { params: link });
  await planTrip();
  await press('Done! Build Itinerary');
  await screen.findByText('Day 2 - Cairns');

  await act(async () => deepLinkRouter('ItineraryGamePdg', { gameId: 'day_3', theme: link.theme }));
  await arriveAt('ItineraryGamePdgMonth');
  expect(openRouteNames()).toEqual(['Splash', 'ItineraryGamePdg']);
  expect(game.totalScore).toBe(1);
  expect(game.gameStartedTimeInMilli).toBeGreaterThan(0);
});
