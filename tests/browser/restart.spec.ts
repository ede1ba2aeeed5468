/*
 * Opens a trip with the network there, then cuts off the sandbox and opens the app again, which
 * must show the trip from what the browser kept.
 */
import { test } from './journey';
import { rememberUser } from './rememberUser';

test.use({ mayLogErrors: true });

test('a trip that was opened after many others is there after a restart without a network', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { people, trips } = sandbox.world;
  // Ten copies of this trip fill the stored list, so the one opened below has to be kept beside
  // them.
  const former = trips.detailsOf(trips.one(people.meera, 'meera-europe'));
  await rememberUser(page.context(), {
    person: people.kabir,
    sandbox,
    appAddress: process.env.APP_ORIGIN,
    sets: [{ _itineraries: Array(10).fill(former), _selectedItinerary: {} }],
  });
  await app.open();
  await app.press('Vouchers');
  await app.sees('Trip vouchers');

  await page.route('http://sandbox.localhost/**', (route) => route.abort());
  await app.open();
  await app.press('Vouchers');
  await app.sees('Trip vouchers');
});
