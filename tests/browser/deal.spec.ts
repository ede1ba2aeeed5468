/*
 * Buys a deal from the home screen to the success message, trying one sold-out day on the way.
 * Dates are counted from the sandbox's clock, so the date picker and the summary are checked
 * against the same days. The sandbox is prepared before the app opens, and its trips are read once
 * the app reports success.
 */
import dayjs from 'dayjs';

import { toYmd } from '#sandbox/world/dates';
import { SOLD_OUT_DEAL_DAY } from '#sandbox/world/drafts/deals';

import { expect, test } from './journey';

test('a deal is taken from the explore home, moved past a sold-out day, and its first part is paid', async ({
  app,
  sandbox,
}) => {
  const { clock, people, savedItineraries, transactions, trips } = sandbox.world;
  const { page } = app;
  const shown = (name: string | RegExp) => page.getByLabel(name).filter({ visible: true });
  const day = (fromToday: number) => dayjs(toYmd(clock.day(fromToday)));
  async function saveDay(fromToday: number) {
    // The ^ keeps "2 May 2030" from also matching "12 May 2030"; any text may follow the year in
    // the label.
    await app.press(shown(new RegExp(`^${day(fromToday).format('D MMMM YYYY')}`)));
    await app.press(/^Save$/);
  }
  savedItineraries.setCostingPolls(0);
  transactions.setWaitingPolls(0);

  await app.openAs(people.lina);
  await page.getByText('Gone soon').scrollIntoViewIfNeeded();
  await app.press('Weekend at Cavelossim Bay');
  await app.sees('₹10,080*');
  await app.press('Pay only 30% to book');

  await app.press(shown('Edit dates'));
  await saveDay(SOLD_OUT_DEAL_DAY);
  await app.sees('Sorry, the deals are sold out');
  await saveDay(10);
  await app.sees(`${day(10).format('DD MMM')} - ${day(12).format('DD MMM')}, 2 nights`);
  await expect(page.getByText(/^(Save|Checking availability\.\.)$/)).toBeHidden();

  await app.press(page.getByRole('radio', { name: 'Ms' }));
  await app.enter('Phone', '9876543210');
  await app.press(shown(/^Date of birth/));
  await app.press(/^1995$/);
  await app.press(/^Mar/);
  await app.press(shown(/^5 March 1995/));
  await app.press('Proceed to payment');
  await app.press(/^Pay INR 10,080/);
  await app.sees('Booking is successful!');
  // On an array, toMatchObject also compares the length: there must be exactly one trip, with one
  // instalment paid.
  expect(trips.of(people.lina)).toMatchObject([
    { startsIn: 10, paidInstalments: 1, plan: { version: 'DEAL' } },
  ]);
});
