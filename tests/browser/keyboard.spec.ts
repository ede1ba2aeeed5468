/*
 * Takes a package from the search to the payment button with key presses in place of clicks. On
 * the way it submits an incomplete passenger form, to check that the mistakes are announced and
 * marked on the fields. The form is then filled from a saved contact, after which the announcement
 * has to disappear.
 */
import { expect, test } from './journey';
import { useKeyboardOf } from './keyboard';

test('a package is found, priced and brought to the checkout by the keyboard alone', async ({
  app,
  sandbox,
}) => {
  // Some hundred key presses, each of which waits for the page.
  test.slow();
  const { page } = app;
  const keyboard = useKeyboardOf(page);
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  sandbox.world.savedItineraries.setCostingPolls(0);
  await app.openAs(sandbox.world.people.rohan);

  await keyboard.press(button('Pick your destination'));
  await keyboard.enter(page.getByLabel('Search'), 'ital');
  await keyboard.press(button('Italy'));
  await keyboard.press(page.getByRole('link', { name: 'A short holiday in Rome' }));

  await keyboard.pressLast(button('View latest price'));
  await keyboard.press(button('Next month'));
  // The space after the number ties the match to day 20 at the start of the label.
  await keyboard.press(button(/^20 /));
  await keyboard.press(button('Chennai, IN'));
  await keyboard.press(button('Remove adult in room 1'));
  await keyboard.press(button(/^Next$/));
  await keyboard.pressLast(button('Proceed to book'));
  await keyboard.pressLast(button(/^Continue/));

  await keyboard.enter(page.getByLabel('Enter your Given Name'), 'Rohan');
  await keyboard.pressLast(button(/^Continue$/));
  const announcement = page.getByRole('status').filter({ hasText: 'Some fields are missing or invalid' });
  // A status message is meant for screen readers and may be invisible, so it only has to be
  // attached.
  await expect(announcement).toBeAttached();
  await expect(page.getByLabel('Enter your Surname')).toHaveAttribute('aria-invalid', 'true');
  // A field that was filled in must not be marked along with the missing ones.
  await expect(page.getByLabel('Enter your Given Name')).toHaveAttribute('aria-invalid', 'false');

  await keyboard.press(button('Saved contacts'));
  // A radio button is chosen with the space bar; Enter doesn't select it.
  await keyboard.press(page.getByRole('radio', { name: 'Rohan' }), ' ');
  await keyboard.pressLast(button(/^Continue$/));
  await keyboard.press(button('Proceed to book'));
  await expect(announcement).not.toBeAttached();
  await keyboard.press(page.getByRole('radio', { name: '100% payment' }), ' ');
  await keyboard.press(button('Proceed to payment'));
  // Ends at the payment button, so no booking is checked here.
  await keyboard.goTo(button(/^Pay INR/));
});
