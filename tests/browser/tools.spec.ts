/*
 * Takes a traveller through the tools in a browser, against the sandbox. The first test uses
 * phrases, currency and nearby cafes at a fixed position. The second fills the tools while there
 * is a network, cuts it, opens the app again and compares what still shows.
 */
import { expect, test } from './journey';
import { button } from './steps';

test('a traveller converts money, finds a cafe nearby and has a phrase spoken', async ({ app, sandbox }) => {
  const { page } = app;
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 13.75, longitude: 100.5 });
  await app.openAs(sandbox.world.people.nisha);

  await app.press('Say it right');
  await expect(button(page, 'Language, Thai')).toBeVisible();
  await app.press('Do you speak English?');
  await app.press(button(page, 'Speak'));
  await expect(button(page, 'Stop speaking')).toBeVisible();
  await page.goBack();

  await app.press(/^Tools$/);
  await app.press('Currency Calculator');
  // The keys typed next go to whatever has the focus.
  await expect(page.getByLabel('Amount')).toBeFocused();
  await page.keyboard.type('380');
  // The second test shows this rate rounded to 2.63, which would make 999.40 of 380, so 1000.00
  // needs the unrounded rate.
  await app.sees(/^1000\.00$/);
  await page.goBack();

  await app.press(button(page, 'Bangkok'));
  await app.press('Cafes');
  await app.press('Sort By');
  await app.press('Distance from your current location');
  await app.press('Sri Mali Cafe');
  await app.sees('0.3 km from your current location');
});

test.describe('without a network', () => {
  test.use({ mayLogErrors: true });

  test('the tools show what they have kept over a restart, or that loading failed', async ({
    app,
    sandbox,
  }) => {
    const { page } = app;
    await app.openAs(sandbox.world.people.nisha);
    await app.press(/^Weather$/);
    await app.sees('Last Updated on');
    await page.goBack();
    await app.press(/^Tools$/);
    await app.press('Packing Checklist');
    await app.enter('Add your own item', 'Snorkel');
    // The wait starts along with the press, so that even a quick reply is caught before the
    // network goes.
    await Promise.all([page.waitForResponse(/updateCheckList/), app.press(button(page, 'Add item'))]);
    await page.goBack();
    await app.press('Currency Calculator');
    await app.sees('1.00 THB = 2.63 INR');

    // The route outlasts the opening below, so all sandbox data shown from here on was kept
    // earlier.
    await page.route('http://sandbox.localhost/**', (route) => route.abort());
    await app.open();
    await app.press(/^Weather$/);
    await app.sees('Last Updated on');
    await page.goBack();
    await app.press(/^Tools$/);
    // Emergency Contacts was not opened before the cut, so it must show without an earlier visit.
    for (const [tool, kept] of [
      ['Packing Checklist', 'Snorkel'],
      ['Currency Calculator', '1.00 THB = 2.63 INR'],
      ['Emergency Contacts', 'Indian Embassy'],
    ] as const) {
      await app.press(tool);
      await app.sees(kept);
      await page.goBack();
    }
    await app.press(button(page, 'Bangkok'));
    await app.sees('We couldn’t load this.');
  });
});
