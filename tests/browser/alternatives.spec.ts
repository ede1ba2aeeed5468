/*
 * Follows the alternatives of an itinerary in the browser. The first test swaps four parts in turn
 * and compares the total on screen with the sandbox's total before the swap plus the difference
 * shown on the card. The second opens a hotel from a list of 300 and watches both the scroll
 * position and the number of rows drawn.
 */
import { expect, test } from './journey';
import { listBestHotels } from './steps';

test('a traveller swaps a hotel, an activity, the flight and the train, and the price follows', async ({
  app,
  sandbox,
}) => {
  const { people, savedItineraries } = sandbox.world;
  const itineraryId = 'kabir-saved-europe';
  const button = (name: string) => app.press(app.page.getByRole('button', { name, exact: true }));
  // A function, because each swap changes the sandbox's total and the next one must start from the
  // new figure.
  const total = () =>
    savedItineraries.detailsOf(savedItineraries.one(people.kabir, itineraryId)).itinerary.totalCost ?? 0;
  // Allows a comma after any digit, so the grouping does not matter: 45370 becomes `4,?5,?3,?7,?0`
  // and matches `45,370`. The `$` rejects a longer number.
  const digits = (amount: number) => new RegExp(`₹ ${[...String(amount)].join(',?')}$`);

  /** Takes the open alternative, and expects the total to grow by what its card said. */
  async function take(label: string, added: number) {
    // Has to be read before the press, which changes the total.
    const expected = total() + added;
    await app.press(label);
    await app.sees(digits(expected));
  }

  await app.openAs(people.kabir);
  await app.page.goto(`/?screen=Itinerary&itineraryId=${itineraryId}`);

  await listBestHotels(app);
  await app.sees(/^1 hotel$/);
  await app.sees('Higher by ₹45,370');
  await app.press('Grand Hotel Alma');
  await take('Add to itinerary', 45_370);
  await app.sees('Grand Hotel Alma');

  await button('Edit Activity #2');
  await app.press('Change activity');
  await button('Search');
  await app.page.getByPlaceholder('Search', { exact: true }).fill('versailles (private)');
  await app.sees('Higher by ₹19,840');
  await app.press('A day in Versailles (private)');
  await take('Add to trip', 19_840);
  await app.sees('A day in Versailles (private)');

  await button('Change Flight');
  await app.sees('Higher by ₹39,800');
  await app.press('Alba Wings - AW718');
  await take('Add to trip', 39_800);
  await app.sees('Alba Wings - AW718');

  await button('Change Train');
  await app.sees('Lesser by ₹2,060');
  await app.press('06:04');
  // A cheaper train lowers the total, hence the minus sign.
  await take('Add to trip', -2060);
  await expect(app.page.getByText('Add to trip')).toHaveCount(0);
});

test('a long list keeps its place beneath an opened hotel, and draws no further rows', async ({
  app,
  sandbox,
}) => {
  const { page } = app;
  const { people, savedItineraries } = sandbox.world;
  const { itineraryId } = savedItineraries.costNow(
    savedItineraries.copyPackage(people.lina, 'bangkok-and-krabi'),
  );
  await app.openAs(people.lina);
  await page.goto(`/?screen=Itinerary&itineraryId=${itineraryId}`);
  await app.press(page.getByRole('button', { name: 'Change Hotel #1', exact: true }));
  await app.sees('300 hotels');

  const hotel = page.getByText('Jade House Silom').filter({ visible: true });
  await page.mouse.move(200, 500);
  // Scrolls on in steps until the hotel is in view, giving each step 300 ms to draw.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(hotel).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [100] });

  // Stands for the number of rows drawn. It counts hidden matches too, so rows beneath the opened
  // hotel are included.
  const drawnPrices = () => page.getByText(/^Higher by/).count();
  const drawnBefore = await drawnPrices();
  await app.press(hotel);
  await app.sees('Add to itinerary');
  // Leaves room for a few rows: with 30 before, 49 passes and 50 fails.
  expect(await drawnPrices()).toBeLessThan(drawnBefore + 20);
  await page.goBack();
  // Nothing scrolls after going back, so the hotel is in view only if the list has kept its place.
  await expect(hotel).toBeInViewport();
});
