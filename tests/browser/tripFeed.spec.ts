import { expect, test } from './journey';

test('a traveller opens what comes next from the feed, and tells how the last thing was', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await page.context().grantPermissions(['notifications']);
  await app.openAs(sandbox.world.people.meera);
  await app.sees('How was your day?');
  await app.sees('Coming up');
  const paths = sandbox.requests.map(({ path }) => path);
  expect(paths.filter((path) => /^mobile\/(itineraryDetails|voucher)$/.test(path))).toHaveLength(2);

  await app.press('Paris to Lucerne, Paris Gare de Lyon');
  await app.sees('IC 61, IC 975');
  await page.goBack();

  await app.press('Yey!');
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

test('the feed renders to its end in a browser that is never idle', async ({ app, sandbox }) => {
  await app.page.addInitScript('window.requestIdleCallback = () => 1');
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Something has changed?');
});
