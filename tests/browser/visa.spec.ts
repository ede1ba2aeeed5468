/*
 * Follows a traveller from the tools into a visa and its checklist, where a changed employment, a
 * ticked paper and the must-knows have to work together.
 */
import { expect, test } from './journey';

test('a traveller starts the visas, ticks off a paper and reads the must-knows', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.kabir);
  await app.press('Tools');
  await app.press('Documents & Visa');
  await app.press("Let's get started");
  await app.press('Visa for Switzerland');
  await app.sees('Scans are fine for a first look.');

  await app.press('Document Checklist');
  await app.press('Salaried');
  await app.press('Self employed');
  // As it closes, the sheet gives the focus back to its button, which scrolls the list to the top.
  await expect(page.getByRole('button', { name: 'Employment, Self employed' })).toBeFocused();
  await app.press('Cover letter');
  await expect(page.getByRole('checkbox', { name: 'Cover letter' })).toBeChecked();

  await app.press('Must-knows about your papers');
  await app.sees('No staples, no plastic covers');
  await page.goBack();
  // The must-knows have to be gone before the list is pressed again. That press unticks the letter
  // only if its tick outlasted the visit.
  await expect(page.getByText('No staples, no plastic covers')).toBeHidden();
  await app.press('Cover letter');
  await expect(page.getByRole('checkbox', { name: 'Cover letter' })).not.toBeChecked();
});
