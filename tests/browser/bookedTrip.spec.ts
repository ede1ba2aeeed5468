/*
 * Takes a booked trip through the browser: the welcome on first opening it, a payment made in a
 * second window, and the day-by-day plan. The plan is tested for each pairing of three time zones
 * with two dates, as its days must read the same wherever the device is.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';
import { button } from './steps';

/** Without a window, Chromium takes each of its tabs for the one in front. */
async function returnToTab(page: Page) {
  // Hidden comes first so that the page sees a change of state, as on a real return.
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      // Shadows the browser's own value. Without `configurable`, the second round could not
      // redefine the property and would throw.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

test('a traveller picks a new booking, is shown around once, and pays what is due', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  await page.context().grantPermissions(['notifications']);
  await app.openAs(sandbox.world.people.meera);
  const pickBangkok = async () => {
    await app.press(button(page, 'Menu'));
    await app.press('My bookings');
    await app.press('Bangkok and Krabi');
  };

  await pickBangkok();
  await app.sees('Bags out, it’s time!');
  for (let pressed = 0; pressed < 4; pressed++) await app.press('Next');
  await app.press(page.getByRole('radio', { name: '5 stars' }));
  await app.enter('Write review', 'She knew every beach.');
  await app.press('Submit');
  await app.press('Go to Homescreen');
  await app.sees('Vacation Essentials');
  // The same booking again, now expected to lead straight to its home without the tour.
  await pickBangkok();
  await app.sees('Vacation Essentials');

  await app.press('View all');
  await app.press('Pay Now');
  // Starts listening before the press; a window that opened sooner would be missed.
  const opening = page.waitForEvent('popup');
  await app.press('Credit Card');
  const payment = await opening;
  await app.press(payment.getByRole('button', { name: 'Pay now' }));
  await expect(payment.getByText('Your payment has arrived.')).toBeVisible();
  await payment.close();
  await returnToTab(page);
  // The button must be gone from the page altogether, while the payment options below may remain
  // so long as they are hidden.
  await expect(page.getByText('Pay Now')).toHaveCount(0);
  await expect(page.getByText('Payment Options')).toBeHidden();
  await app.sees('7 of 12 completed');
});

// East of Greenwich, on it and west of it. A day read as midnight UTC would slip in the west: 2
// April would show as 1 April in Los Angeles.
for (const timezoneId of ['Asia/Kolkata', 'Europe/London', 'America/Los_Angeles']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    // Both trips run from two days before `today` to five days after, with the hotel from the
    // third day after: 30 March gives 28 March, 4 April and 2 April. The second case crosses into
    // a new year.
    for (const { today, days, stay, date, header } of [
      // Clocks in Europe change on the second day.
      {
        today: '2026-03-30',
        days: ['28 March', '2 April'],
        stay: 'Apr 02 - Apr 04',
        date: 'Mar 28, Sat - Apr 04, Sat',
        header: 'APR 02, THU',
      },
      {
        today: '2026-12-31',
        days: ['29 December', '3 January'],
        stay: 'Jan 03 - Jan 05',
        date: 'Dec 29, Tue - Jan 05, Tue',
        header: 'JAN 03, SUN',
      },
    ]) {
      test(`the plan of a trip around ${today} opens on the day that was tapped`, async ({
        app,
        sandbox,
      }) => {
        const { page } = app;
        const chip = (name: string) => page.getByRole('tab', { name, exact: true });
        // Set before the app opens, so that it starts on the chosen day.
        sandbox.world.clock.set(today);
        await app.openAs(sandbox.world.people.meera);
        await app.press('Vouchers');
        // The voucher pads the day to two digits, as in `ROM 02 April`; the added zero fits
        // because both days have one digit.
        await app.press(page.getByRole('button', { name: `ROM 0${days[1]}` }));

        await expect(page.getByText(stay)).toBeVisible();
        await expect(chip(days[1]!)).toHaveAttribute('aria-selected', 'true');
        await expect(page.getByText(header)).toBeInViewport();
        await app.press(chip(days[0]!));
        // Shows that a tap on a chip really scrolls the plan, and that the header was not in view
        // merely because everything fits.
        await expect(page.getByText(header)).not.toBeInViewport();

        await page.goBack();
        await app.press(button(page, 'Menu'));
        await app.press('My bookings');
        await app.sees(date);
      });
    }
  });
}
