/*
 * Checks that logging out clears the device. The values that identify one person are collected
 * from the sandbox, found in the browser's storage after a visit, and then expected to be gone.
 * readDevice flattens that storage into one text inside the page, and findTraces tells which of
 * the values occur in it. The first comparison gives the second its meaning: an empty result
 * proves little unless the same search found everything before.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';
import { button } from './steps';

/** All that a page can have written on the device, as one text. */
const readDevice = (page: Page) =>
  page.evaluate(async () => {
    const settled = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const stored: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await settled(indexedDB.open(name));
      for (const storeName of Array.from(database.objectStoreNames)) {
        const store = database.transaction(storeName).objectStore(storeName);
        stored.push(await settled(store.getAllKeys()));
        // Requested before anything but the store's own requests is awaited, because a transaction
        // ends once it has none pending.
        const items: unknown[] = await settled(store.getAll());
        // JSON.stringify would turn a Blob into {}, and hide what it holds, so its text is read
        // first.
        stored.push(...(await Promise.all(items.map((item) => (item instanceof Blob ? item.text() : item)))));
      }
      // A connection left open would block the app from deleting the database.
      database.close();
    }
    return JSON.stringify(stored);
  });

test('nothing of a traveller stays on the device after logging out', async ({ app, sandbox }) => {
  const { page } = app;
  const { people, trips } = sandbox.world;
  const { UNCOMPLETED, COMPLETED, CANCELLED } = trips.listFor(people.meera);
  const tripIds = [UNCOMPLETED, COMPLETED, CANCELLED].flat().map(({ itineraryId }) => itineraryId);
  const { token, userId, name, email, mobileNumber } = people.meera;
  const traces = [token, userId, name, email, mobileNumber, 'Quilmora_voucher', ...tripIds];
  const findTraces = async () => {
    const device = await readDevice(page);
    return traces.filter((trace) => device.includes(trace));
  };

  await app.openAs(people.meera);
  await app.press('Vouchers');
  const download = page.waitForEvent('download');
  await app.press('Download all vouchers');
  await download;
  await app.press(button(page, 'Menu'));
  await app.press('Plan my trip');
  await app.press(button(page, 'Account'));
  await app.sees('MEERA NAIR');
  // Demands every trace, in the list's order. Polling allows for writes that end after the screen
  // shows.
  await expect.poll(findTraces).toEqual(traces);

  await app.press('Log out');
  await expect(page.getByLabel('Mobile number')).toBeVisible();
  await expect.poll(findTraces).toEqual([]);
});
