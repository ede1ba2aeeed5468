import { expect, type Locator } from '@playwright/test';

import type { App } from './journey';

/** Fills a passenger's form from the saved contacts. */
export async function fillFromContact(app: App, form: Locator, name: string) {
  await app.press(form.getByRole('button', { name: 'Saved contacts' }));
  const contact = app.page.getByRole('radio', { name });
  await app.press(contact);
  await expect(contact).toBeHidden();
}
