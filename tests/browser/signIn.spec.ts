/*
 * Sends a guest from the notifications to the login, has them step back once from the password to
 * the number, and expects the notifications after signing in.
 */
import { test } from './journey';
import { signIn } from './steps';

test('a visitor signs in to see notifications, and is back with them', async ({ app, sandbox }) => {
  await app.openAsNewcomer();
  await app.press('Notifications');
  await app.press('Log in or Sign up');

  await app.enter('Mobile number', '9000000002');
  await app.sees('+91 9000000002');
  await app.page.goBack();
  await signIn(app, sandbox.world.people.meera);

  await app.closeStories();
  await app.sees('Pack for the snow');
});
