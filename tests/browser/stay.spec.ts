import dayjs from 'dayjs';

import { expect, test } from './journey';

test('a stay is searched, chosen, changed and paid at the price that was shown', async ({ app, sandbox }) => {
  const { people, savedItineraries, transactions, trips } = sandbox.world;
  const { page } = app;
  const shown = (name: string | RegExp) => page.getByLabel(name).filter({ visible: true });
  const month = dayjs().add(1, 'week').add(1, 'month');
  const pickDay = (day: number) => shown(new RegExp(`^${month.date(day).format('D MMMM YYYY')}`)).click();
  savedItineraries.setCostingPolls(0);
  transactions.setWaitingPolls(0);

  await app.openAs(people.lina);
  await page.goto('/?screen=StaySearch');
  await app.press('Mumbai, IN');
  await shown('Next month').click();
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
  await shown('Back').last().click();

  await app.press('Change room');
  await shown('Select option 1').first().click();
  await app.press('Confirm room');
  await app.sees('₹22,680');
  await app.press('Proceed to book');

  await app.sees(`10 ${month.format('MMM')} - 13 ${month.format('MMM')}, 3 nights`);
  await page.getByRole('radio', { name: 'Ms' }).click();
  await app.enter('Name', 'Lina Haddad');
  await app.enter('Phone', '9876543210');
  await app.enter('Email', 'lina@example.com');
  await shown(/^Date of birth/).click();
  await app.press(/^1995$/);
  await app.press(/^Mar/);
  await shown(/^5 March 1995/).click();

  await shown('Edit trip details').click();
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
  expect(trips.of(people.lina).map(({ plan }) => plan.title)).toEqual(['The Banyan Porch, Mumbai']);
});
