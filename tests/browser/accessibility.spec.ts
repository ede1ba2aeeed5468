import { expect, test } from './journey';

test('the Tab key passes over the tabs that are hidden', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  await app.sees('Coming up');
  await app.press(/^Tools$/);
  await app.sees(/^Checklist$/);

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
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(card).toBeAttached({ timeout: 500 });
  }).toPass({ intervals: [100] });
  await expect(page.getByRole('button', { name: /^$/ })).toHaveCount(0);
});
