/*
 * Tests the trip feed of one traveller: what it requests, what its cards open, how a row is
 * dragged and whether it renders to its end. The first test also reads the sandbox's list of
 * requests, to see what the app really sent.
 */
import { expect, test } from './journey';

test('a traveller opens what comes next from the feed, and tells how the last thing was', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await page.context().grantPermissions(['notifications']);
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Coming up');
  const paths = sandbox.requests.map(({ path }) => path);
  // The count is exact, so a detail requested twice fails here as well as one left out.
  expect(paths.filter((path) => /^mobile\/(itineraryDetails|voucher)$/.test(path))).toHaveLength(2);

  await app.press('Paris to Lucerne, Paris Gare de Lyon');
  await app.sees('IC 61, IC 975');
  await page.goBack();

  await app.press(page.getByRole('button', { name: 'Yey!' }));
  await app.enter('Your feedback', 'Every minute of it');
  await app.press('Done');
  await app.sees('Thanks for the feedback!');
  await expect(page.getByText('Done')).toBeHidden();
  expect(sandbox.requests).toContainEqual(
    expect.objectContaining({
      path: expect.stringMatching(/^mobile\/questions\//),
      body: expect.objectContaining({ review: 'Every minute of it', responseType: 'POSITIVE' }),
    }),
  );
});

test('a row follows the mouse, which opens none of its cards', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  const city = page.getByText('Lucerne', { exact: true });
  await city.scrollIntoViewIfNeeded();
  const before = (await city.boundingBox())!;
  await city.hover();
  await page.mouse.down();
  // The hover left the mouse at the middle of the word, so the drag is 60 pixels plus half the
  // word's width.
  await page.mouse.move(before.x - 60, before.y, { steps: 5 });
  await page.mouse.up();
  // Polls, as the row may still be moving after the release.
  await expect.poll(async () => (await city.boundingBox())!.x).toBeLessThan(before.x - 40);
  await app.sees('Your route');
});

test('the feed renders to its end in a browser that is never idle', async ({ app, sandbox }) => {
  // Hands out an id but never runs the callback. It must be in place before the app's own scripts
  // run.
  await app.page.addInitScript('window.requestIdleCallback = () => 1');
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Something has changed?');
});
