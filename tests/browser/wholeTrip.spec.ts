/*
 * Plays one long journey, from a newcomer's search through sign-up, hotel, passengers, coupon and
 * three payments to a question for support. Each step begins on the screen where the one before
 * ended, so their order matters. Prices read early are carried along as the package price, the
 * price with the hotel, the total and the first instalment, and later screens are compared with
 * them. At the end the sandbox's own records must agree too.
 */
import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';

import { expect, test, type App } from './journey';
import {
  amountIn,
  applyHolidayCoupon,
  askForPrice,
  card,
  completePassenger,
  enterOneTimePassword,
  listBestHotels,
  openHotelVoucher,
  openPayments,
  PASSPORT_PICTURE,
  payInCheckout,
  payTheRest,
  pickMarch15,
  proceedToPassengers,
  scrollTo,
  sendMessage,
  uploadFile,
} from './steps';

const HOTEL = 'Grand Hotel Alma';
/**
 * What the holiday coupon has to take off the price. The total and both halves of the payment
 * below are worked out from it.
 */
const COUPON = 5000;
/**
 * Birth and expiry dates count from the current year, so the passengers stay adults with valid
 * passports whenever the test runs.
 */
const thisYear = new Date().getFullYear();

/**
 * Fills in one passenger's form. All fields are looked up within the slot, since the same labels
 * occur in the other passenger's form.
 */
async function enterPassenger(app: App, slot: string, firstName: string, passportNumber: string) {
  const form = app.page.getByTestId(slot);
  await form.getByLabel('Enter your Given Name').fill(firstName);
  await form.getByLabel('Enter your Surname').fill('Menon');
  await form.getByLabel('Passport Number').fill(passportNumber);
  await pickMarch15(app, form.getByRole('button', { name: 'Date of Birth' }), thisYear - 30);
  await pickMarch15(app, form.getByRole('button', { name: 'Expires on' }), thisYear + 5);
  await completePassenger(app, form);
}

test('a newcomer goes from a search to a paid trip, and the amounts agree all the way', async ({
  app,
  sandbox,
}) => {
  // Triples the time limit, as the whole journey is a single test.
  test.slow();
  const { page } = app;
  const { people, transactions, trips } = sandbox.world;
  // The same words can stand in the page more than once. Hidden ones are dropped and the last of
  // the rest is taken.
  const shown = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
  /** The amount that stands closest to these words. */
  const amountAt = (text: string | RegExp) =>
    amountIn(shown(text).locator('xpath=ancestor-or-self::*[contains(., "₹")][1]'));
  // Reads the amount again and again until it matches, for prices that change a moment after a
  // press. A bare amountAt gives the number as it stands at that moment.
  const expectAmount = (text: string | RegExp, amount: number) =>
    expect.poll(() => amountAt(text)).toBe(amount);
  transactions.setWaitingPolls(0);

  const packagePrice = await test.step('finds a package, and signs up to get its price', async () => {
    await app.openAsNewcomer();
    await app.press(page.getByRole('link', { name: 'Search' }));
    await app.enter('Search', 'paris');
    await app.press('See all Packages');
    await app.press('Paris for two');
    await askForPrice(app, { monthsAhead: 2 });
    await app.enter('Mobile number', '9876543210');
    await app.enter(/^Name$/, 'Anya Menon');
    await app.press(/^Continue$/);
    await app.press('English');
    await enterOneTimePassword(app);
    await app.closeStories();
    return amountAt('2 pax - 4 nights');
  });

  const price = await test.step('takes a better hotel', async () => {
    await listBestHotels(app);
    // With one hotel left in the list, the surcharge read next belongs to that hotel.
    await app.sees(/^1 hotel$/);
    // Worked out before the hotel is added, so the new price is checked against a sum and not
    // against itself.
    const withHotel = packagePrice + (await amountAt(/^Higher by/));
    await app.press(HOTEL);
    await app.press('Add to itinerary');
    await expectAmount('2 pax - 4 nights', withHotel);
    return withHotel;
  });

  await test.step('gives an e-mail address and the passengers', async () => {
    await app.press('Proceed to book');
    await app.enter('Email ID', 'anya@example.com');
    await app.press(/^Verify Email Address$/);
    await app.enter(/one-time|OTP/i, ONE_TIME_PASSWORD);
    await app.press(/^Verify Email Address$/);
    await proceedToPassengers(app);
    await enterPassenger(app, 'adult_0_0', 'Anya', 'K1234567');
    await enterPassenger(app, 'adult_0_1', 'Tara', 'K7654321');
    await app.press(/^Continue$/);
    await expectAmount('FINAL PRICE', price);
  });

  // With a price of 105000, the total is 100000 and the first instalment 50000.
  const total = price - COUPON;
  const first = total / 2;

  await test.step('applies a coupon and pays the first instalment', async () => {
    await applyHolidayCoupon(app);
    await expectAmount('FINAL PRICE', total);
    await app.press('Proceed to book');
    await expectAmount('TOTAL COST', total);
    await expectAmount('50% payment', first);
    await app.press('50% payment');
    await app.press('Proceed to payment');
    expect(await payInCheckout(app)).toBe(first);
    await app.press('Take me to My Bookings');
  });

  await test.step('finds the hotel’s voucher in the booked trip', async () => {
    await app.sees(/^Booked by you/);
    await app.press('Paris for two');
    await openHotelVoucher(app, HOTEL);
    await app.sees('Ms. Tara Menon');
    await page.goBack();
  });

  await test.step('uploads a passport', async () => {
    await app.press('Trip Feed');
    await app.press('View all');
    await expectAmount('Payment 1', first);
    // Compares the sum of the two later payments, so the test does not depend on how the rest is
    // split between them.
    expect((await amountAt('Payment 2')) + (await amountAt('Payment 3'))).toBe(total - first);
    await app.sees(/^1 of \d+ completed/);
    // A locator is looked up anew at each use. The first press opens a passport's upload, and the
    // last one means the button visible once both sides are chosen.
    const upload = page.getByRole('button', { name: 'Upload', exact: true }).filter({ visible: true });
    await app.press(upload.first());
    for (const side of ['front', 'back']) {
      await app.press(`Upload Passport ${side}`);
      await uploadFile(app, PASSPORT_PICTURE);
    }
    await app.press(upload);
    await app.sees(/^2 of \d+ completed/);
    await page.goBack();
  });

  await test.step('pays the rest', async () => {
    await openPayments(app);
    // This card is also looked up anew, so after the payments the same constant shows the new
    // state: first the amount still due, then the full total.
    const trip = card(app, 'Total');
    expect(await amountIn(trip)).toBe(total - first);
    await app.press(trip);
    await payTheRest(app, total - first);
    // One receipt for the instalment paid in the checkout and two for the rest.
    await expect(card(app, 'View Receipt')).toHaveCount(3);
    await page.evaluate(() => history.back());
    await expect(trip).toContainText('Payment Complete!');
    expect(await amountIn(trip)).toBe(total);
  });

  await test.step('asks support a question', async () => {
    // The live chat opens only closer to the departure.
    await page.goBack();
    await app.sees('My bookings');
    await page.goBack();
    await app.sees('Vacation Essentials');
    await scrollTo(app, 'Help desk');
    await app.press('Help desk');
    await app.press('Voucher Related');
    await app.press('Message Us');
    await app.sees(/issue related to Voucher Related/);
    await sendMessage(app, 'May we check in early?');
    await app.sees(/Noted on your request/);
  });

  const anya = people.byPhone('+91', '9876543210')!;
  const booked = trips.of(anya);
  // The array must match in length too, so a second booking by the same traveller would fail here.
  expect(booked).toMatchObject([{ paidInstalments: 3 }]);
  expect(trips.detailsOf(booked[0]!).itinerary.totalCost).toBe(total);
});
