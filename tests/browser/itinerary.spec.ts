/*
 * Covers a package's page in three ways: a guest prices it and goes on to book, a shared link
 * opens it for somebody else, and the day tabs scroll a long trip to the right place.
 */
import { expect, test } from './journey';
import { askForPrice, proceedToPassengers, signIn } from './steps';

test('a guest opens a package, costs it, signs in on the way and proceeds to book', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await app.openAsNewcomer();
  await app.press('Paris for two');
  await app.sees('Day 1 - Paris');

  await askForPrice(app);
  await signIn(app, sandbox.world.people.kabir);

  await app.sees('Hang tight! We’re fetching the best prices for you');
  await app.sees('2 pax - 4 nights');
  await expect(page.getByRole('heading', { name: 'Flight', exact: true })).toBeInViewport();

  await proceedToPassengers(app);
});

test('a shared link opens the same package for somebody else', async ({ app, sandbox, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.openAs(sandbox.world.people.lina);
  await app.press('Paris for two');
  await app.press(page.getByRole('button', { name: 'Share' }));
  await app.sees('Copied.');
  // The link is taken from the clipboard, which is why the permissions are granted first.
  const link = await page.evaluate(() => navigator.clipboard.readText());

  // A page made from the browser gets a context of its own, so it shares neither the sign-in nor
  // the storage of the first.
  const friends = await context.browser()!.newPage();
  await friends.goto(link);
  await expect(friends.getByRole('heading', { name: 'Paris for two' })).toBeVisible();
  await expect(friends.getByText('View latest price')).toBeVisible();
  await friends.close();
});

test('a jump through 21 days lands on the day', async ({ app, sandbox, page }) => {
  await app.openAs(sandbox.world.people.kabir);
  await page.goto('/?screen=Itinerary&itineraryId=kabir-saved-grand-tour');
  await page.getByRole('heading', { name: /^Day 3 / }).scrollIntoViewIfNeeded();
  const tabs = page.getByRole('tab', { name: 'Overview' });

  // Jumps forward twice and then back, so both directions are covered.
  for (const day of [9, 18, 10]) {
    const tab = page.getByRole('tab', { name: `Day ${day},` });
    await app.press(tab);
    // Repeats the measurement while the page is still scrolling. A heading that isn't rendered has
    // no box, and the resulting error just leads to another try.
    await expect(async () => {
      const [strip, title] = await Promise.all(
        [tabs, page.getByRole('heading', { name: `Day ${day} ` })].map((element) => element.boundingBox()),
      );
      // A precision of -1 allows a difference below 5, so the gap between the tab strip and the
      // heading must lie between 13 and 23 pixels.
      expect(title!.y - (strip!.y + strip!.height)).toBeCloseTo(18, -1);
    }).toPass();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
});
