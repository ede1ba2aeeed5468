/*
 * Walks through the app as a newcomer, first past the stories and then through the questions about
 * travelling, up to the login. Going back is tried in both parts: it must close the stories, and
 * must not lose an answer.
 */
import { expect, test } from './journey';

test('a newcomer is introduced once, tells how to travel and is asked to sign in', async ({ app }) => {
  const { page } = app;
  await app.open();
  await app.sees('Your Trip. Your Way.');
  await app.press('Next');
  await app.sees('Load your pockets');
  await app.press('Next');
  await app.sees('Get used to feeling special');
  await app.press('Next');
  await app.press(page.getByLabel('Next story'));
  await page.goBack();
  await expect(page.getByLabel('Next story')).toHaveCount(0);
  await app.sees('Wishlist');

  await page.goto('/?screen=TravelProfileWelcome');
  await app.press('Sure, let’s do this');
  await app.sees('Is this your first holiday?');
  await page.goBack();
  await expect(page.getByText('Is this your first holiday?')).toBeHidden();
  await app.press('Sure, let’s do this');
  await app.press('No');
  await app.press(page.getByRole('checkbox', { name: 'Maldives' }));
  await app.press('Continue');
  await app.press('SOLO');
  await page.goBack();
  // The count stands for the Maldives ticked before, so the choice has outlived leaving the screen
  // and coming back.
  await app.sees('1 Selected');
  await app.press('Continue');
  await app.press('Skip');
  await app.press('Moderate');
  await app.press('Continue');
  await app.press('Mid-range');
  await app.press('Continue');
  await expect(page.getByLabel('Mobile number')).toBeVisible();
});
