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
