/*
 * Books a saved itinerary in the browser, from the passengers' forms to the receipts. Each test
 * starts on those forms and takes its own way to pay: in full, by a first instalment on a payment
 * page, or by a first instalment with the rest later. What the screens say is then compared with
 * the trip in the sandbox, so a booking that only looks paid would fail.
 */
import { type App, expect, test } from './journey';
import {
  amountIn,
  applyHolidayCoupon,
  card,
  openPayments,
  payInCheckout,
  payTheRest,
  completePassenger,
  fillFromContact,
  openHotelVoucher,
  PASSPORT_PICTURE,
  proceedToPassengers,
  uploadFile,
} from './steps';

/**
 * Names the saved itinerary and, once it is booked, the trip as well.
 */
const itineraryId = 'meera-saved-paris';

/** Starts on the passengers' forms. */
async function proceedToHalfPayment(app: App) {
  const { page } = app;
  await fillFromContact(app, page.getByTestId('adult_0_0'), 'Meera');
  await fillFromContact(app, page.getByTestId('adult_0_1'), 'Vikram');
  await app.press(/^Continue$/);
  await app.sees('FINAL PRICE');
  await app.press('Proceed to book');
  await app.press('50% payment');
  await app.press('Proceed to payment');
}

test.beforeEach(async ({ app, sandbox }) => {
  sandbox.world.transactions.setWaitingPolls(0);
  await app.openAs(sandbox.world.people.meera);
  await app.press(app.page.getByRole('button', { name: 'Menu' }));
  await app.press('Saved itineraries');
  await app.press('Paris for two');
  await proceedToPassengers(app);
});

test('from "Proceed to book" to a paid trip among the bookings', async ({ app, sandbox }) => {
  const { page } = app;
  const { meera } = sandbox.world.people;
  const lead = page.getByTestId('adult_0_0');

  await app.press(lead.getByText('Upload Passport front'));
  await uploadFile(app, PASSPORT_PICTURE);
  // The name comes from the uploaded passport rather than from a contact, and must have arrived
  // before the form is checked.
  await expect(lead.getByLabel('Enter your Given Name')).toHaveValue('Meera');
  await fillFromContact(app, page.getByTestId('adult_0_1'), 'Leela');

  await app.press(/^Continue$/);
  // The passport leaves four of the lead's fields wanting, so the first Continue marks them and
  // the second, after they are completed, goes through.
  await expect(lead.locator('[aria-invalid=true]')).toHaveCount(4);
  await completePassenger(app, lead);
  await app.press(/^Continue$/);

  await app.sees('FINAL PRICE');
  await applyHolidayCoupon(app);
  await app.press('Proceed to book');
  await app.press('100% payment');
  await app.press('Proceed to payment');
  await app.press(/^Pay INR/);
  await app.sees('Please wait as we connect with our partners');
  await app.press('Take me to My Bookings');

  await app.press('QLMD-PARIS');
  await openHotelVoucher(app, 'Hotel Des Lilas');
  await app.sees('Ms. Leela Thomas');

  const trip = sandbox.world.trips.one(meera, itineraryId);
  // `toMatchObject` also compares the length of a list: exactly one instalment, and it has been
  // paid.
  expect(sandbox.world.trips.instalmentsOf(trip)).toMatchObject([{ paidAt: expect.any(Number) }]);
  // `flat` joins the nested lists of the party into one, which must hold these two travellers in
  // this order.
  expect(sandbox.world.trips.partyOf(meera, trip).flat()).toMatchObject([
    { firstName: 'Meera', passportIssueCity: 'Kochi' },
    { firstName: 'Leela' },
  ]);
});

test('on a payment page, a first instalment is declined and then paid', async ({ app, sandbox }) => {
  const { page } = app;
  // Has to be set before the payment begins.
  sandbox.world.settings.paymentGateway = 'PAGE';
  await proceedToHalfPayment(app);

  // The bank's buttons sit in a frame within a frame. The locator is resolved anew at each use, so
  // it serves the second attempt too.
  const bank = page.frameLocator('iframe[title="Payment page"]').frameLocator('iframe');
  const decline = bank.getByRole('button', { name: 'Let the bank decline' });
  // An opaque origin reads as the string `null`, not as the value.
  expect(await decline.evaluate(() => origin), 'a frame without an origin reaches no storage').toBe('null');
  // Going back in the middle of a payment asks first; after Stay, the bank's button must still
  // work.
  await page.evaluate(() => history.back());
  await app.press('Stay');
  await app.press(decline);
  await expect(page.getByRole('heading', { name: 'Booking was unsuccessful!' })).toBeVisible();

  await app.press(page.getByText('Proceed to payment'));
  await app.press(bank.getByRole('button', { name: 'Pay', exact: true }));
  await expect(page.getByText('Take me to My Bookings')).toBeVisible();
  // The declined attempt must not count as an instalment.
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
  // Looked up at each use, so the same locator finds one receipt after the first payment and three
  // at the end.
  const receipts = card(app, 'View Receipt');

  await proceedToHalfPayment(app);
  // Keeps what was really paid, from which the amounts below are worked out.
  const first = await payInCheckout(app);
  await app.press('Take me to My Bookings');
  const total = trips.detailsOf(trips.one(people.meera, itineraryId)).itinerary.totalCost ?? 0;

  await app.press('QLMD-PARIS');
  await openPayments(app);
  // The word Total singles out the card on the payments screen.
  const trip = card(app, 'QLMD-PARIS').filter({ hasText: 'Total' });
  await expect(trip).toContainText('Next Payment due in');
  // While something is due, the card shows what is left: a total of 100 with 50 paid would read
  // 50.
  expect(await amountIn(trip)).toBe(total - first);

  await app.press(trip);
  await app.sees('Second Installment');
  await app.press(page.getByRole('tab', { name: 'Completed' }));
  expect(await amountIn(receipts)).toBe(first);

  await app.press(page.getByRole('tab', { name: 'Upcoming' }));
  await payTheRest(app, total - first);
  // The first receipt and two more. The wait matters because `all` below takes the receipts
  // present at that moment without waiting for others.
  await expect(receipts).toHaveCount(3);
  await expect(page.getByRole('tab', { name: 'Upcoming' })).toBeHidden();
  const paid = await Promise.all((await receipts.all()).map(amountIn));
  // However the rest was split, the receipts must add up to the total with nothing lost to
  // rounding.
  expect(paid.reduce((sum, amount) => sum + amount)).toBe(total);

  await page.evaluate(() => history.back());
  await expect(trip).toContainText('Payment Complete!');
  // Once all is paid, the same card shows the whole total instead of the remainder.
  expect(await amountIn(trip)).toBe(total);
});
