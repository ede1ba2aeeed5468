/*
 * Tests that vouchers can be found, downloaded and read without a network, and that a trip's days
 * stay right wherever the browser is. The last part runs each trip date in three time zones, so a
 * date that shifts with the local offset shows up as a wrong day.
 */
import { expect, test } from './journey';
import { openHotelVoucher } from './steps';

test('a traveller finds a hotel with its voucher, and takes all vouchers along', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.meera);
  await openHotelVoucher(app, 'Maison Rivoli');
  await app.sees('Booked for 2 adults');
  await app.sees('Mr. Vikram Nair');

  await page.goBack();
  // Starts to wait before the press, because an event that fires earlier would be missed. The call
  // and the map below follow the same order.
  const download = page.waitForEvent('download');
  await app.press('Download all vouchers');
  expect((await download).suggestedFilename()).toBe('Quilmora_voucher_QLM-EUROPE.pdf');
  await app.sees('View voucher');

  await app.press('Maison Rivoli');
  const call = page.waitForEvent('request', (request) => request.url().startsWith('tel:'));
  await app.press('Contact');
  await call;
  const map = page.waitForEvent('popup');
  await app.press('Directions');
  expect((await map).url()).toContain('maps/dir/?api=1&destination=48.');
});

test.describe('without a network', () => {
  test.use({ mayLogErrors: true });

  test('the vouchers are there after a restart', async ({ app, sandbox }) => {
    const { page } = app;
    await app.openAs(sandbox.world.people.meera);
    await openHotelVoucher(app, 'Maison Rivoli');
    await app.press('View Voucher');
    await expect(page.locator('iframe')).toBeVisible();

    // Only the sandbox is cut off, so the page itself can still load. The reload empties the app's
    // memory, which leaves the vouchers to what the browser has stored.
    await page.route(/^http:\/\/sandbox\./, (route) => route.abort());
    await page.reload();
    await openHotelVoucher(app, 'Maison Rivoli');
    await app.sees('Mr. Vikram Nair');
    await app.press('View Voucher');
    await expect(page.locator('iframe')).toBeVisible();
  });
});

for (const timezoneId of ['Asia/Kolkata', 'Europe/London', 'America/Los_Angeles']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    // The stays move with today: Paris starts two days before it, Lucerne one day after and Rome
    // three days after. For 2026-12-31 that gives 29 December, 1 January and 3 January, across the
    // turn of the year.
    for (const [today, days, hotels] of [
      // Clocks in Europe change on the second day.
      [
        '2026-03-30',
        ['PAR 28 March', 'LUC 31 March', 'ROM 02 April'],
        ['Mar 28, Sat', 'Mar 31, Tue', 'Apr 02, Thu'],
      ],
      [
        '2026-12-31',
        ['PAR 29 December', 'LUC 01 January', 'ROM 03 January'],
        ['Dec 29, Tue', 'Jan 01, Fri', 'Jan 03, Sun'],
      ],
    ] as const) {
      test(`a trip around ${today} has its days`, async ({ app, sandbox }) => {
        // The clock is set before the app opens, so that the first data it loads already has these
        // dates.
        sandbox.world.clock.set(today);
        await app.openAs(sandbox.world.people.meera);
        await app.press('Vouchers');
        for (const day of days) await expect(app.page.getByRole('button', { name: day })).toBeVisible();
        await app.press('Hotels');
        for (const day of hotels) await app.sees(day);
        await app.press('Maison Rivoli');
        await app.sees(hotels[0]);
      });
    }
  });
}
