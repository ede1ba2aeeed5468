/*
 * Checks in a real browser that the keyboard and a screen reader find their way: what the Tab key
 * may reach, what buttons are called, and where the focus goes when something opens or closes.
 */
import { expect, test } from './journey';

test('the Tab key passes over the tabs that are hidden', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Coming up');
  await app.press(/^Tools$/);
  await app.sees(/^Checklist$/);

  // The check runs after every press, since a look at the end would catch just the last stop.
  for (let press = 0; press < 30; press += 1) {
    await page.keyboard.press('Tab');
    expect(await page.locator('[aria-hidden=true] :focus').count()).toBe(0);
  }
});

test('the picture cards of the explore home are named after where they lead', async ({ app }) => {
  const { page } = app;
  await app.openAsNewcomer();
  // The first of that name is a banner at the top.
  const card = page.getByRole('button', { name: 'beach packages', exact: true }).nth(1);
  // The wheel acts on whatever lies under the pointer, so the pointer must be over the list first.
  await page.mouse.move(200, 400);
  // The second match may not be drawn until the list has scrolled far enough, so each round
  // scrolls 600 pixels and looks again.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(card).toBeAttached({ timeout: 500 });
  }).toPass({ intervals: [100] });
  await expect(page.getByRole('button', { name: /^$/ })).toHaveCount(0);
});

test('the focus moves into a sheet and a dialog, and back to what has opened them', async ({ app }) => {
  const { page } = app;
  await app.openAsNewcomer();

  await page.goto('/?screen=TravelProfileWelcome');
  const start = page.getByRole('button', { name: 'Sure, let’s do this' });
  // `press` focuses the button before sending Enter, which makes it the place to return to.
  await start.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'First holiday' });
  await expect(sheet.getByRole('button', { name: 'Close' })).toBeFocused();
  // Goes to whatever has the focus, so the sheet closes through its Close button.
  await page.keyboard.press('Enter');
  await expect(start).toBeFocused();

  await page.goto('/?screen=AppLogin');
  // Waits for the screen's own first focus, which could otherwise arrive late and take it from the
  // dialog.
  await expect(page.getByLabel('Mobile number')).toBeFocused();
  const code = page.getByRole('button', { name: 'Country code' });
  await code.press('Enter');
  // Any one element inside the dialog will do.
  await expect(page.getByRole('dialog', { name: 'All countries' }).locator(':focus')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(code).toBeFocused();
});
