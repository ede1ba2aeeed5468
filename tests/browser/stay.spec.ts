/*
 * Books a hotel from the search to the payment, and changes the room and then the dates on the
 * way. Each change must show in the price, and the last price shown must be the one on the button
 * that pays. The sandbox's trips then tell what was booked.
 */
import dayjs from 'dayjs';

import { expect, test } from './journey';

test('a stay is searched, chosen, changed and paid at the price that was shown', async ({ app, sandbox }) => {
  const { people, savedItineraries, transactions, trips } = sandbox.world;
  const { page } = app;
  const shown = (name: string | RegExp) => page.getByLabel(name).filter({ visible: true });
  // Run on 10 May this gives 17 June, but on 28 May it gives 4 July. The calendar must reach the
  // same month with one press on its button.
  const month = dayjs().add(1, 'week').add(1, 'month');
  const pickDay = (day: number) => app.press(shown(new RegExp(`^${month.date(day).format('D MMMM YYYY')}`)));
  savedItineraries.setCostingPolls(0);
  transactions.setWaitingPolls(0);

  await app.openAs(people.lina);
  await page.goto('/?screen=StaySearch');
  await app.press('Mumbai, IN');
  await app.press(shown('Next month'));
  await pickDay(10);
  await pickDay(13);
  await app.press(/^Next$/);
  await app.sees('Choose travellers');
  await app.press(/^Next$/);

  await app.sees('3 hotels');
  await app.press('Star Rating');
  await app.press('4+ very good');
  await app.sees('2 hotels');
  await app.press('The Banyan Porch');
  await app.sees('₹25,200');

  await app.press('See on Map.');
  await expect(shown('Marker at 19.0596, 72.8295')).toBeVisible();
  await app.press(shown('Back').last());

  await app.press('Change room');
  await app.press(shown('Select option 1').first());
  await app.press('Confirm room');
  // The other room takes a tenth off: 25,200 − 2,520 = 22,680.
  await app.sees('₹22,680');
  await app.press('Proceed to book');

  await app.sees(`10 ${month.format('MMM')} - 13 ${month.format('MMM')}, 3 nights`);
  await app.press(page.getByRole('radio', { name: 'Ms' }));
  await app.enter('Name', 'Lina Haddad');
  await app.enter('Phone', '9876543210');
  await app.enter('Email', 'lina@example.com');
  await app.press(shown(/^Date of birth/));
  // The field asks for the year, then the month, then the day.
  await app.press(/^1995$/);
  await app.press(/^Mar/);
  await app.press(shown(/^5 March 1995/));

  await app.press(shown('Edit trip details'));
  // The stay now runs from the 11th to the 13th, 2 nights in place of 3, so the earlier price no
  // longer holds.
  await pickDay(11);
  await pickDay(13);
  await app.press(/^Next$/);
  await app.sees('Choose travellers');
  await app.press(/^Next$/);
  await app.sees('1 room - 2 nights');
  await app.sees('₹16,934');

  await app.press('Proceed to payment');
  await app.press(/^Pay INR 16,934/);
  await app.sees('Booking is successful!');
  // Comparing the whole list also rules out a second booking.
  expect(trips.of(people.lina).map(({ plan }) => plan.title)).toEqual(['The Banyan Porch, Mumbai']);
});
