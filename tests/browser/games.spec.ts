/*
 * Plays three campaigns that are entered through a link sent to the app: a quiz that is finished
 * offline, a waitlist that leads to a sale, and a coin hunt against the clock. In each, the test
 * steers what a player can't, such as the connection, the sandbox's stored entries or the
 * browser's time. It then checks that the app catches up.
 */
import type { Page } from '@playwright/test';

import type { Sandbox } from '#sandbox/createSandbox';
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';

import { expect, test } from './journey';

/** A link is lost while the app doesn't listen yet, so it is sent until its screen shows `text`. */
async function openLink(page: Page, sandbox: Sandbox, screen: string, text: string) {
  // `screen` is put in unescaped, which lets callers append further parameters such as
  // "&gameId=coin-hunt".
  const payload = { url: `https://quilmora.example/?screen=${screen}` };
  // Each round sends the link again and gives the text eight seconds. The app may therefore
  // receive the same link more than once.
  await expect(async () => {
    sandbox.world.deviceServices.sendToAll({ kind: 'dynamicLink', payload });
    await expect(page.getByText(text).filter({ visible: true })).toBeVisible({ timeout: 8000 });
  }).toPass();
}

test.describe('in a dead spot', () => {
  test.use({ mayLogErrors: true });

  test('a quiz is won and scratched, and its coupon arrives with the network', async ({ app, sandbox }) => {
    const { page } = app;
    await app.openAs(sandbox.world.people.kabir);
    await app.sees(/^You leave on/);
    await openLink(page, sandbox, 'Game&gameId=know-your-way', 'Proceed');
    await app.press('Proceed');
    for (const answer of ['The Seine', 'By speedboat', 'French']) {
      await app.press(answer);
      await app.press(/^Next$/);
    }
    // Three answers are given online; the last answer and the scratching happen offline.
    await page.context().setOffline(true);
    await app.press('In January');
    await app.press(/^Next$/);

    const card = page.getByRole('button', { name: 'Scratch card' });
    await card.hover({ position: { x: 20, y: 30 } });
    await page.mouse.down();
    // The mouse moves in page coordinates, so the card's corner is added to each point.
    const { x, y } = (await card.boundingBox())!;
    // Rubs in a zigzag from the first touch at (20, 30): row 0 ends at (230, 60), row 1 at (20,
    // 100), row 2 at (230, 140), and so on down to 220. `steps: 4` sends four move events per
    // stroke instead of one jump.
    for (let row = 0; row < 5; row++)
      await page.mouse.move(x + (row % 2 ? 20 : 230), y + 60 + row * 40, { steps: 4 });
    await page.mouse.up();
    await app.sees('Share with friends');
    await expect(page.getByText(/^QUIZ/)).toHaveCount(0);

    await page.context().setOffline(false);
    // innerText waits for the code to appear, so no separate wait for the network is needed.
    const code = await page.getByText(/^QUIZ/).innerText();
    await app.press('View my offers page');
    await app.sees('because you have won');
    await app.sees(code);
  });
});

test('a guest joins the waitlist, signs in on the way, and finds the deals once the sale is open', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await app.openAsNewcomer();
  await openLink(page, sandbox, 'DealCampaign', 'Join the Waitlist');
  await app.press('Join the Waitlist');
  await app.enter('Name', 'Asha Rao');
  await app.enter('Phone number', '9876500011');
  await app.enter('Email ID', 'asha@example.com');
  await app.press(page.getByRole('button', { name: 'Booking stage' }));
  await app.press('Just browsing');
  await app.press('Submit');
  // Waits until the login request has reached the sandbox before the password is entered.
  await expect.poll(() => sandbox.requests.map(({ path }) => path)).toContain('user/otplogin');
  await app.enter('One-time password', ONE_TIME_PASSWORD);
  await app.press(/^Verify$/);
  await app.closeStories();
  await app.sees('You’ve successfully entered the waitlist');

  const entries = sandbox.world.campaignEntries.of('app_deal_campaign');
  expect(entries).toHaveLength(2);
  // Dates the entries two days back by changing the objects in place; this relies on `of` handing
  // out the stored entries themselves.
  entries.forEach((entry) => Object.assign(entry, { durationInMilliSec: sandbox.world.clock.day(-2) }));
  sandbox.world.settings.dealSale = 'OPEN';
  await page.reload();
  await app.sees('Pick your destination');
  await openLink(page, sandbox, 'DealCampaign', 'Your wait is finally over!');
  await app.sees('Only until the clock runs out');
});

test('a hunter finds a coin, and stands on the leaderboard when the time is up', async ({ app, sandbox }) => {
  const { page } = app;
  // The clock has to be replaced before the app opens, so that the app's timers are created on it
  // and can be fast-forwarded later.
  await page.clock.install();
  await app.openAs(sandbox.world.people.kabir);
  await app.sees(/^You leave on/);
  await openLink(page, sandbox, 'DiwaliCampaign&gameId=coin-hunt', 'How to get Instagram');
  await app.enter('Instagram Giveaway Code', 'lights');
  await app.press(/^Play Game/);
  // Makes every screen hold a coin.
  await page.evaluate('{ const random = Math.random; Math.random = () => random() / 5; }');
  await app.press(/^Play game/);

  await openLink(page, sandbox, 'LoyaltyCoin', 'India’s most rewarding travel app');
  await app.press(page.getByRole('button', { name: 'Collect the coin' }));
  await expect(page.getByRole('button', { name: /^Coin hunt: 1 found/ })).toBeVisible();

  await page.clock.fastForward('03:00');
  // The row's cells are read as one text with no spaces between them.
  await expect(page.getByRole('row').filter({ hasText: 'You' })).toHaveText('You101');
});
