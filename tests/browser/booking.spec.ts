import type { Locator, Page } from '@playwright/test';

import { fillFromContact } from './fillFromContact';
import { expect, test } from './journey';

const itineraryId = 'meera-saved-paris';
const PASSPORT = 'assets/images/passportDocumentUpload/passportFront.png';

test.beforeEach(async ({ app, sandbox }) => {
  sandbox.world.transactions.setWaitingPolls(0);
  await app.openAs(sandbox.world.people.meera);
  await app.page.getByRole('button', { name: 'Menu' }).click();
  await app.press('Saved itineraries');
  await app.press('Paris for two');
  await app.press('Proceed to book');
  await app.press(/^Continue/);
  await app.sees('Passenger Details');
});

async function amountIn(element: Locator) {
  const [, amount = ''] = /(?:₹|INR)\s?([\d,.]+)/.exec(await element.innerText()) ?? [];
  return parseFloat(amount.replaceAll(',', ''));
}

/** Resolves to the amount that the checkout asked for. */
async function payInCheckout(page: Page) {
  const button = page.getByText(/^Pay INR/);
  const amount = await amountIn(button);
  await button.click();
  return amount;
}

test('from "Proceed to book" to a paid trip among the bookings', async ({ app, sandbox }) => {
  const { page } = app;
  const { meera } = sandbox.world.people;
  const lead = page.getByTestId('adult_0_0');

  await lead.getByText('Upload Passport front').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload a file' }).click();
  await (await chooser).setFiles(PASSPORT);
  await expect(lead.getByLabel('Enter your Given Name')).toHaveValue('Meera');
  await fillFromContact(page.getByTestId('adult_0_1'), 'Leela');

  await app.press(/^Continue$/);
  await expect(lead.locator('[aria-invalid=true]')).toHaveCount(4);
  await lead.getByRole('radio', { name: 'Ms' }).click();
  await lead.getByRole('button', { name: 'Issued Date' }).click();
  await app.press(String(new Date().getFullYear() - 2));
  await app.press(/^Mar/);
  await app.press(/^15$/);
  await lead.getByLabel('Issued City').fill('Kochi');
  await lead.getByRole('button', { name: 'Issued Country' }).click();
  await page.getByRole('radio', { name: 'India', exact: true }).click();
  await lead.getByLabel('Pan Number').fill('ABCDE1234F');
  await lead.getByRole('radio', { name: 'Veg', exact: true }).click();
  await app.press(/^Continue$/);

  await app.sees('FINAL PRICE');
  await app.press('View all offers');
  await page.getByRole('button', { name: 'Apply HOLIDAY5000' }).click();
  await app.sees('You saved ₹5,000');
  // The closing sheet would take the next press.
  await expect(page.getByRole('dialog')).toBeHidden();
  await app.press('Proceed to book');
  await app.press('100% payment');
  await app.press('Proceed to payment');
  await app.press(/^Pay INR/);
  await app.sees('Please wait as we connect with our partners');
  await page.getByText('Take me to My Bookings').click();

  await app.press('QLMD-PARIS');
  await app.press('Vouchers');
  await app.press('Hotels');
  await app.press('Hotel Des Lilas');
  await app.sees('Ms. Leela Thomas');

  const trip = sandbox.world.trips.one(meera, itineraryId);
  expect(sandbox.world.trips.instalmentsOf(trip)).toMatchObject([{ paidAt: expect.any(Number) }]);
  expect(sandbox.world.trips.partyOf(meera, trip).flat()).toMatchObject([
    { firstName: 'Meera', passportIssueCity: 'Kochi' },
    { firstName: 'Leela' },
  ]);
});

test('on a payment page, a first instalment is declined and then paid', async ({ app, sandbox }) => {
  const { page } = app;
  sandbox.world.settings.paymentGateway = 'PAGE';
  await fillFromContact(page.getByTestId('adult_0_0'), 'Meera');
  await fillFromContact(page.getByTestId('adult_0_1'), 'Vikram');
  await app.press(/^Continue$/);
  await app.sees('FINAL PRICE');
  await app.press('Proceed to book');
  await app.press('50% payment');
  await app.press('Proceed to payment');

  const bank = page.frameLocator('iframe[title="Payment page"]');
  const decline = bank.getByRole('button', { name: 'Let the bank decline' });
  expect(await decline.evaluate(() => origin), 'a frame without an origin reaches no storage').toBe('null');
  await decline.click();
  await expect(page.getByText('Booking was unsuccessful!')).toBeVisible();

  await page.getByText('Proceed to payment').click();
  await bank.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(page.getByText('Take me to My Bookings')).toBeVisible();
  expect(sandbox.world.trips.one(sandbox.world.people.meera, itineraryId).paidInstalments).toBe(1);

  // The bank's pages have left nothing in the browser's history, and what is paid is not offered again.
  await page.evaluate(() => history.back());
  await app.sees('TOTAL COST');
  await expect(page.getByText('50% payment')).toBeHidden();
});

test('a trip booked with its first instalment shows its schedule and receipt, and the rest is paid', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { trips, people } = sandbox.world;
  const card = (text: string) => page.getByRole('button').filter({ hasText: text, visible: true });
  const receipts = card('View Receipt');

  await fillFromContact(page.getByTestId('adult_0_0'), 'Meera');
  await fillFromContact(page.getByTestId('adult_0_1'), 'Vikram');
  await app.press(/^Continue$/);
  await app.sees('FINAL PRICE');
  await app.press('Proceed to book');
  await app.press('50% payment');
  await app.press('Proceed to payment');
  const first = await payInCheckout(page);
  await page.getByText('Take me to My Bookings').click();
  const total = trips.detailsOf(trips.one(people.meera, itineraryId)).itinerary.totalCost ?? 0;

  await app.press('QLMD-PARIS');
  await page.getByRole('button', { name: 'Menu' }).last().click();
  await app.press(/^Payments$/);
  const trip = card('QLMD-PARIS').filter({ hasText: 'Total' });
  await expect(trip).toContainText('Next Payment due in');
  expect(await amountIn(trip)).toBe(total - first);

  await trip.click();
  await app.sees('Second Installment');
  await page.getByRole('tab', { name: 'Completed' }).click();
  expect(await amountIn(receipts)).toBe(first);

  await page.getByRole('tab', { name: 'Upcoming' }).click();
  expect(await amountIn(card('Amount₹'))).toBe(total - first);
  await card('Amount₹').click();
  expect(await payInCheckout(page)).toBe(total - first);
  await expect(page.getByText('Take me to My Bookings')).toBeVisible();

  await page.evaluate(() => history.back());
  await expect(receipts).toHaveCount(3);
  await expect(page.getByRole('tab', { name: 'Upcoming' })).toBeHidden();
  const paid = await Promise.all((await receipts.all()).map(amountIn));
  expect(paid.reduce((sum, amount) => sum + amount)).toBe(total);

  await page.evaluate(() => history.back());
  await expect(trip).toContainText('Payment Complete!');
  expect(await amountIn(trip)).toBe(total);
});
