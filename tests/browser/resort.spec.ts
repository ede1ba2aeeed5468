/*
 * Books a resort from the search to the payment and follows one price on the way: ₹1,77,200 must
 * be seen among the transfers, on the itinerary and on the button that pays. The end looks behind
 * the screen, into the sandbox's trips, for what was really booked.
 */
import dayjs from 'dayjs';

import { expect, test } from './journey';
import { fillFromContact } from './steps';

test('an island resort is found, gets another room and a seaplane, and is paid at the price that was shown', async ({
  app,
  sandbox,
}) => {
  const { people, transactions, trips } = sandbox.world;
  const { page } = app;
  // A match that is in the document but not on display is passed over.
  const shown = (name: string | RegExp) => page.getByLabel(name).filter({ visible: true });
  const month = dayjs().add(1, 'week').add(1, 'month');
  transactions.setWaitingPolls(0);

  await app.openAs(people.rohan);
  await app.press(page.getByRole('link', { name: 'See all' }).first());
  await app.press(page.getByRole('button', { name: 'Maldives' }));
  await app.press(shown('Next month'));
  // From the 10th to the 14th are the 4 nights expected in the booked plan. The pattern has no end
  // mark, so a label may go on after the year.
  for (const day of [10, 14]) await app.press(shown(new RegExp(`^${month.date(day).format('D MMMM YYYY')}`)));
  await app.press(/^Next$/);
  await app.sees('Choose travellers');
  await app.press(/^Next$/);
  await app.press('Coral Veli Island');
  await app.sees('Transfer for Room #1');

  await app.press('Change room');
  await app.press(shown('Select option 1').first());
  await app.press('Confirm room');
  await app.press(/^Confirm$/);
  await app.press('Change Transfers');
  await app.sees('₹1,77,200');
  await app.press(shown('Select transfer combo 2'));
  await app.sees('Transfer for Room #1');
  await app.sees('Onward transfer : Seaplane');
  await app.sees('₹1,77,200');

  await app.press('Proceed to book');
  await app.press(/^Continue$/);
  await app.sees('Passenger Details');
  await fillFromContact(app, page.getByTestId('adult_0_0'), 'Rohan');
  await fillFromContact(app, page.getByTestId('adult_0_1'), 'Priya');
  await app.press(/^Continue$/);

  await app.sees('FINAL PRICE');
  await app.press('Proceed to book');
  await app.press('100% payment');
  await app.press('Proceed to payment');
  await app.press(/^Pay INR 1,77,200/);
  await app.sees('Take me to My Bookings');
  // Takes the last of the traveller's trips, and compares the named fields only; the plan may have
  // more.
  expect(trips.of(people.rohan).at(-1)?.plan).toMatchObject({
    version: 'SPEEDBOAT',
    stops: [{ hotel: 'coral-veli', nights: 4 }],
  });
});
