// Steps that several journeys have in common.
import type { Locator, Page } from '@playwright/test';

import { ONE_TIME_PASSWORD } from '#sandbox/world/oneTimePasswords';

import { expect, type App } from './journey';

type ChosenFile = string | { name: string; mimeType: string; buffer: Buffer };

export const PASSPORT_PICTURE = 'assets/images/passportDocumentUpload/passportFront.png';

export async function enterOneTimePassword(app: App) {
  await app.enter('One-time password', ONE_TIME_PASSWORD);
  await app.page.keyboard.press('Enter');
}

/** Starts on the login, for somebody who has an account. */
export async function signIn(app: App, { mobileNumber }: { mobileNumber: string }) {
  await app.enter('Mobile number', mobileNumber);
  await enterOneTimePassword(app);
}

/** Starts on a package, and asks for two travellers from Chennai on the 20th of a month to come. */
export async function askForPrice(app: App, { monthsAhead = 1 } = {}) {
  await app.press('View latest price');
  for (let month = 0; month < monthsAhead; month++) await app.press(app.page.getByLabel('Next month'));
  await app.press(app.page.getByText('20', { exact: true }).filter({ visible: true }).first());
  await app.press('Chennai, IN');
  await app.press(/^Next$/);
}

/** Starts on an itinerary, and ends on the list of the best hotels that could take the place of its first. */
export async function listBestHotels(app: App) {
  await app.press(app.page.getByRole('button', { name: /^Change Hotel( #1)?$/ }));
  await app.press('Star Rating');
  await app.press('4.5+ amazing');
}

/** Starts on an itinerary that has its price. */
export async function proceedToPassengers(app: App) {
  await app.press('Proceed to book');
  await app.sees('But before you book…');
  await app.press(/^Continue/);
  await app.sees('Passenger Details');
}

/** Picks a day in a date field that begins with the years. */
export async function pickMarch15(app: App, field: Locator, year: number) {
  await app.press(field);
  await app.press(new RegExp(`^${year}$`));
  await app.press(/^Mar/);
  await app.press(/^15$/);
}

/** Fills a passenger's form from the saved contacts. */
export async function fillFromContact(app: App, form: Locator, name: string) {
  await app.press(form.getByRole('button', { name: 'Saved contacts' }));
  const contact = app.page.getByRole('radio', { name });
  await app.press(contact);
  await expect(contact).toBeHidden();
}

/** Fills in what a passenger's form asks beyond what can be read from a passport. */
export async function completePassenger(app: App, form: Locator) {
  await app.press(form.getByRole('radio', { name: 'Ms' }));
  await pickMarch15(app, form.getByRole('button', { name: 'Issued Date' }), new Date().getFullYear() - 2);
  await form.getByLabel('Issued City').fill('Kochi');
  await app.press(form.getByRole('button', { name: 'Issued Country' }));
  await app.press(app.page.getByRole('radio', { name: 'India', exact: true }));
  await form.getByLabel('Pan Number').fill('ABCDE1234F');
  await app.press(form.getByRole('radio', { name: 'Veg', exact: true }));
}

/** Starts on the camera. */
export async function uploadFile(app: App, file: ChosenFile) {
  const chooser = app.page.waitForEvent('filechooser');
  await app.press(app.page.getByRole('button', { name: 'Upload a file' }));
  await (await chooser).setFiles(file);
}

/** Starts on the page with the final price. */
export async function applyHolidayCoupon(app: App) {
  await app.press('View all offers');
  await app.press(app.page.getByRole('button', { name: 'Apply HOLIDAY5000' }));
  await app.sees('You saved ₹5,000');
}

/** The first amount in an element's text. */
export async function amountIn(element: Locator) {
  const [, amount = ''] = /(?:₹|INR)\s?([\d,.]+)/.exec(await element.innerText()) ?? [];
  return parseFloat(amount.replaceAll(',', ''));
}

export const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

export const card = ({ page }: App, text: string) =>
  page.getByRole('button').filter({ hasText: text, visible: true });

/** Resolves to the amount that the checkout asked for. */
export async function payInCheckout(app: App) {
  const pay = app.page.getByText(/^Pay INR/);
  const amount = await amountIn(pay);
  await app.press(pay);
  return amount;
}

/** Starts on the tabs of a booked trip. */
export async function openPayments(app: App) {
  await app.press(app.page.getByRole('button', { name: 'Menu' }).last());
  await app.press(/^Payments$/);
}

/** Starts and ends on a trip's upcoming payments. */
export async function payTheRest(app: App, rest: number) {
  expect(await amountIn(card(app, 'Amount₹'))).toBe(rest);
  await app.press(card(app, 'Amount₹'));
  expect(await payInCheckout(app)).toBe(rest);
  await app.sees('Take me to My Bookings');
  await app.page.evaluate(() => history.back());
}

/** Starts on the tabs of a booked trip. */
export async function openHotelVoucher(app: App, hotel: string) {
  await app.press('Vouchers');
  await app.press('Hotels');
  await app.press(hotel);
}

/** Starts in the conversation of a ticket. */
export async function sendMessage(app: App, message: string) {
  await app.enter('Type your message', message);
  await app.press(button(app.page, 'Send'));
}

/** Scrolls a long list until it has rendered the text. */
export async function scrollTo({ page }: App, text: string) {
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByText(text).filter({ visible: true })).toBeAttached({ timeout: 500 });
  }).toPass({ intervals: [100] });
}
