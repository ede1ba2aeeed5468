/*
 * Covers three ways to a holiday: a destination with a filter, a search with a long list of
 * matches, and a feed of videos. The last two depend on scrolling, which brings further matches
 * and decides which video plays.
 */
import { expect, test } from './journey';

test('a visitor picks a destination, filters its packages, opens one and comes back', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.rohan);
  await app.press(page.getByRole('link', { name: 'See all' }).first());
  await app.enter('Search', 'ital');
  await app.press(page.getByRole('button', { name: 'Italy' }));
  await app.sees('Everything we know about Italy');

  await app.press('No of Days');
  await app.press('3-5 days');
  await app.press('Apply');
  // The label carries the filter's state. Seen again after going back, it shows that the filter
  // outlived the visit to the package.
  await expect(page.getByLabel('No of Days, active')).toBeVisible();
  await app.press('A short holiday in Rome');
  await app.sees('Day wise plan');

  await page.goBack();
  await expect(page.getByLabel('No of Days, active')).toBeVisible();
  await app.press(page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last());
  await app.sees('Destinations');
});

test('a search with many matches is read page by page', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.rohan);
  await app.press(page.getByRole('link', { name: 'Search' }));
  await app.sees('Top resorts');
  await page.keyboard.type('holiday');
  await app.press('See all Packages');
  await app.sees('Holiday packages');

  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 400);
  // One turn of the wheel may not reach the text, so scrolling and looking are repeated together.
  // The short timeout keeps a failed look from delaying the next turn.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(page.getByLabel('Packages').getByText('A slow holiday in the Maldives')).toBeVisible({
      timeout: 500,
    });
  }).toPass();
});

test('the first video in view plays, and stops when it is scrolled away', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.rohan);
  // Two parents up from the heading is an element that also holds the cards.
  const mood = page.getByText('What are you in the mood for?').locator('xpath=../..');
  // The row renders its later cards once it is scrolled.
  await mood.getByRole('button').nth(1).hover();
  await page.mouse.wheel(300, 0);
  await app.press(mood.getByRole('button').nth(3));
  await app.sees('Places in motion');

  // Each video sits in a frame of its own, so the place counts frames.
  const isPaused = (place: number) =>
    page
      .frameLocator('iframe')
      .nth(place)
      .locator('video')
      .evaluate((video: HTMLVideoElement) => video.paused);
  await expect.poll(() => isPaused(0)).toBe(false);
  // The first video is playing by now, so this shows that the second didn't start along with it.
  expect(await isPaused(1)).toBe(true);
  await page.getByLabel('Videos').evaluate((list) => list.scrollBy(0, 150));
  await expect.poll(() => isPaused(1)).toBe(false);
  await expect.poll(() => isPaused(0)).toBe(true);
});
