import { expect, test } from './journey';

test('the browser’s back button closes what is open, goes back one screen, and leaves from the first', async ({
  app,
}) => {
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await page.goto('about:blank');
  await app.open();
  await app.press('Next');
  await app.press('Next');
  await app.press('Next');

  const stories = page.getByRole('dialog', { name: 'Stories' });
  await expect(stories).toBeVisible();
  await page.goBack();
  await expect(stories).toBeHidden();

  await button('Account').click();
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
  await page.addInitScript(() => {
    const seen: string[] = [];
    new MutationObserver(() => {
      const root = document.getElementById('root');
      const now = root?.innerText.trim() ? 'text' : root?.querySelector('img') ? 'picture' : 'nothing';
      if (seen.at(-1) !== now) seen.push(now);
    }).observe(document, { childList: true, subtree: true });
    Object.assign(globalThis, { seen });
  });
  await app.open();
  await app.sees('Next');
  const seen = await page.evaluate(() => (globalThis as unknown as { seen: string[] }).seen);
  expect(seen).toEqual(['nothing', 'picture', 'text']);
});
