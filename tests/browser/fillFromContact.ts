import { expect, type Locator } from '@playwright/test';

/** Fills a passenger's form from the saved contacts. */
export async function fillFromContact(form: Locator, name: string) {
  await form.getByRole('button', { name: 'Saved contacts' }).click();
  const contact = form.page().getByRole('radio', { name });
  await contact.click();
  await expect(contact).toBeHidden();
}
