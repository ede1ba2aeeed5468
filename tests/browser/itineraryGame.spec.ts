/*
 * Builds a holiday in the game step by step, and checks that each group of choices raises the
 * score shown. The final score is the thread through the rest: it is read before submitting, then
 * expected in the win message and on the leaderboard. The sandbox is also asked whether it
 * recorded the game.
 */
import { expect, test } from './journey';

test('a player follows the game’s link, builds a holiday and finds her score on the tournament’s board', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { people, gameResults } = sandbox.world;
  const button = (name: string | RegExp) => app.press(page.getByRole('button', { name }).first());
  const score = async () => Number(await page.getByLabel(/^Score \d+$/).textContent());

  // Compares with the score from just before the change, not with fixed points. It polls because
  // the label may be updated later than the press.
  async function raisesScore(change: () => Promise<void>) {
    const before = await score();
    await change();
    await expect.poll(score).toBeGreaterThan(before);
  }

  await app.openAs(people.meera);
  await page.goto(
    '/?screen=ItineraryGamePdg&gameId=australia_tour_itinerary_2&tournamentId=australia-tour&theme=adventure&scoreConstant=3',
  );

  await raisesScore(() => app.press(/^Nov$/));
  await app.press('6-8 days');
  await app.press(/^Sydney$/);
  await app.press(/^Cairns$/);
  await app.sees(/^Sydney, Cairns/);
  await app.press('Done! Build Itinerary');
  await app.sees('Explore the adventure side of Australia');

  await raisesScore(async () => {
    await button(/Open slot for activity/);
    await app.press('Hike in Ku-ring-gai Chase');
    await app.press('Add to trip');
  });

  await raisesScore(async () => {
    await app.press('2 nights');
    await button('One night more in Sydney');
    await app.press('+ Add transfer');
    await app.press(/^Flights$/);
    await app.press('Alba Wings - AW611');
    await app.press(/^Save$/);
  });
  await app.sees('Day 3 - Cairns');

  await raisesScore(async () => {
    await button('Add hotel, Stay at Sydney - 2 nights');
    await app.press('Harbour House Sydney');
    await app.press('Add to itinerary');
  });
  await app.sees('2 nights in Sydney');

  // Read before submitting, because the checks below need the number after this screen has gone.
  const points = await score();
  await app.press('Submit Score');
  await app.sees(`You’ve won ${points} points`);
  await app.press('Yes, submit');
  await app.sees('To create this itinerary you have spent');
  await expect.poll(() => gameResults.hasPlayed(people.meera, 'australia_tour_itinerary_2')).toBe(true);

  await app.press('Leaderboard');
  await app.press(/^You$/);
  // The cells are read without spaces between them: with 120 points the expected text is "Day
  // 20120".
  await expect(page.getByRole('row').filter({ hasText: 'Day 2' })).toHaveText(`Day 20${points}`);
});
