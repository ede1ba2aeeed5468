/*
 * Checks two layouts in a viewport 320 pixels wide, where long texts run out of room: an alert
 * that is shortened in its middle, and a voucher with long airport names. Heights are measured on
 * the rendered elements, as the text alone wouldn't show that it is clipped.
 */
import { expect, test } from './journey';

test.use({ viewport: { width: 320, height: 640 } });

test('a long alert keeps its start and its end', async ({ app, sandbox }) => {
  // The repeated phrase alone has 8 × 27 = 216 characters.
  const message = `Your flight was moved ${'for reasons of the airline '.repeat(8)}to 09:40.`;
  const data = [{ type: 'ALERT_CARD', data: { elements: [{ type: 'alert', title: 'Note.', message }] } }];
  // Set before the app opens, so that its first request for the feed already gets this alert.
  await app.page.route(/mobile\/feeds\?/, (route) => route.fulfill({ json: { status: 'SUCCESS', data } }));
  await app.openAs(sandbox.world.people.meera);

  const alert = app.page.getByText(/^Note\. Your flight was moved.*….*to 09:40\.$/);
  await expect(alert).toHaveCSS('opacity', '1');
  expect(await alert.evaluate((text) => text.scrollHeight)).toBeLessThan(4 * 18);
});

test('a flight voucher names its airports whole, and has a cross however far it is scrolled', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  await app.press(/^Vouchers$/);
  await app.press(/^Flights$/);
  await app.press('Flights to Paris and back from Rome');
  await app.press(page.getByText('1 STOP').first());

  const airport = page.getByText('Dubai International, Dubai').first();
  // Clipped text has a scrollHeight above its clientHeight. A difference of up to 3 pixels is let
  // through.
  expect(await airport.evaluate((text) => text.scrollHeight - text.clientHeight)).toBeLessThan(4);

  await page.mouse.move(160, 400);
  await page.mouse.wheel(0, 100);
  await expect(page.getByText('Mumbai → Paris').first()).not.toBeInViewport();
  await expect(page.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 });
});
