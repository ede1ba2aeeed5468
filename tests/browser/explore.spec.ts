/*
 * Follows a visitor from browsing to a kept package, then checks that the home screen survives a
 * reload without its back end.
 */
import { test } from './journey';
import { signIn } from './steps';

test('a visitor looks around, signs in to keep a package, and finds it again', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAsNewcomer();
  await app.press(page.getByRole('button', { name: 'beach packages' }).first());
  await app.sees('The monsoon sale');
  await page.goBack();

  await app.press('Wishlist');
  await app.press('Log in or Sign up');
  await signIn(app, sandbox.world.people.rohan);
  await app.closeStories();
  // The list has to be empty first, so that "Paris for two" below can only come from the save.
  await app.sees('You haven’t added your favourites yet!');

  await app.press('Explore');
  await app.press(page.getByRole('button', { name: 'Save to wishlist' }).first());
  await app.press('Wishlist');
  await app.sees('Paris for two');
});

test.describe('without a network', () => {
  // Refused requests end up in the console, which would otherwise fail the test.
  test.use({ mayLogErrors: true });

  test('the home shows what it showed last', async ({ app, sandbox }) => {
    const { page } = app;
    await app.openAs(sandbox.world.people.rohan);
    await app.sees('Paris for two');

    await page.route(/^http:\/\/sandbox\./, (route) => route.abort());
    await page.reload();
    await app.sees('Honeymoons worth the wait');
    await app.sees('Paris for two');
  });
});
