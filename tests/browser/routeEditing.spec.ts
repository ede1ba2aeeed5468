/*
 * Edits the route of a saved trip twice, first with a new city and then with another transfer to
 * it, and reopens the editor to see the second edit kept.
 */
import { expect, test } from './journey';

test('a traveller adds a city to a saved trip, and then goes there by bus', async ({
  app,
  sandbox,
  page,
}) => {
  await app.openAs(sandbox.world.people.meera);
  await page.goto('/?screen=Itinerary&itineraryId=meera-saved-paris');
  // Until then the home shows a city of that name.
  await app.sees('Day wise plan');
  await app.press(page.getByRole('button', { name: 'Paris', exact: true }));
  await app.press(page.getByLabel('Add City after Paris'));
  await app.press('Lucerne');
  await app.sees('Depart from ZRH');

  await expect(page.getByPlaceholder('Find cities')).toBeHidden();
  await page.goBack();
  // Going back has raised a question instead of dropping the new city, which is still there to be
  // saved.
  await app.press('Keep editing');
  await app.press(/^Save$/);
  await app.sees('2 pax - 6 nights');

  // This name has both cities, so finding the button also proves the first edit.
  const openEditor = () => app.press(page.getByRole('button', { name: 'Paris, Lucerne' }));
  await openEditor();
  await app.press('Change transfer');
  await app.press(page.getByRole('radio', { name: 'Bus' }));
  await expect(page.getByText('Edit route')).toBeHidden();
  await openEditor();
  await app.sees('Transfer by Bus');
});
