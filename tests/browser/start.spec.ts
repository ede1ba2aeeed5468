/*
 * Checks how the app starts and how it is left: where the back button leads, what is seen before
 * the first screen, and whether that screen can do without the script that LATE_SCRIPT matches.
 * Routes set before the app opens hold a script back or make it fail; taking such a route away
 * later lets the script through.
 */
import { expect, test } from './journey';

test('the browser’s back button closes what is open, goes back one screen, and leaves from the first', async ({
  app,
}) => {
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // Gives the history an entry before the app, for the last step back to reach.
  await page.goto('about:blank');
  await app.open();
  await app.press('Next');
  await app.press('Next');
  await app.press('Next');

  const stories = page.getByRole('dialog', { name: 'Stories' });
  await expect(stories).toBeVisible();
  await page.goBack();
  await expect(stories).toBeHidden();

  await app.press(button('Account'));
  await app.press('About us');
  await app.sees('Careers at Quilmora');
  await page.goBack();
  await app.sees('Offers & Coupons');
  await page.goBack();
  await expect(button('Account')).toBeVisible();

  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the brand stays until the first screen is there', async ({ app }) => {
  const { page } = app;
  // Runs before the page's own scripts, when there is no root yet. That is why the whole document
  // is observed and the root looked up at each change.
  await page.addInitScript(() => {
    const seen: string[] = [];
    new MutationObserver(() => {
      const root = document.getElementById('root');
      if (!root) return;
      const now = root.innerText.trim() ? 'text' : root.querySelector('img') ? 'picture' : 'nothing';
      // Repeats are dropped: picture, picture, text is kept as picture, text. An empty moment
      // between them would stay in the list and fail the test.
      if (seen.at(-1) !== now) seen.push(now);
    }).observe(document, { childList: true, subtree: true });
    Object.assign(globalThis, { seen });
  });
  await app.open();
  await app.sees('Next');
  const seen = await page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
  expect(seen).toEqual(['picture', 'text']);
});

const LATE_SCRIPT = '**/lateScript-*.js';

test('the brand shows before any script has come', async ({ app: { page } }) => {
  // A handler that does nothing leaves the request pending for good. The page's load event might
  // then never come, so the visit waits for the commit only.
  await page.route('**/*.js', () => undefined);
  await page.goto('/', { waitUntil: 'commit' });
  // The width is 0 until the picture has loaded, so its alternative text alone wouldn't pass.
  await expect(page.getByAltText('Quilmora')).toHaveJSProperty('naturalWidth', 720);
});

for (const [who, name, text] of [
  ['a newcomer', undefined, 'Next'],
  ['somebody without a trip', 'lina', 'Pick your destination'],
  ['a traveller', 'nisha', 'Coming up'],
] as const) {
  test(`the first screen of ${who} doesn’t wait for the late script`, async ({ app, sandbox }) => {
    await app.page.route(LATE_SCRIPT, () => undefined);
    await (name ? app.openAs(sandbox.world.people[name]) : app.open());
    await app.sees(text);
  });
}

test.describe('with a network that comes and goes', () => {
  test.use({ mayLogErrors: true });

  test('the late script is fetched again after a failure, and then screens open offline', async ({
    app,
    sandbox,
  }) => {
    const { page } = app;
    await page.route(LATE_SCRIPT, (route) => route.abort());
    // The request may fail while the app is still opening, so the listener has to be there first.
    await Promise.all([
      page.waitForEvent('requestfailed', (request) => request.url().includes('lateScript')),
      app.openAs(sandbox.world.people.nisha),
    ]);
    await app.sees('Coming up');

    await page.context().setOffline(true);
    await page.unroute(LATE_SCRIPT);
    // Listens before the network returns, or the new attempt could be missed.
    const fetched = page.waitForResponse(LATE_SCRIPT);
    await page.context().setOffline(false);
    // A response is reported before its body is complete. Going offline too early could cut the
    // script short.
    await (await fetched).finished();

    await page.context().setOffline(true);
    await app.press('Vouchers');
    await app.sees('Trip vouchers');
  });
});
