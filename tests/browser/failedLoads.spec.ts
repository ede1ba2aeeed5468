/*
 * Checks what the app shows when loading fails, and how it recovers. In most cases a patched fetch
 * refuses one path until "Try again" is pressed, and the patch must be in place before the app
 * opens. The last test instead loads a trip once, then leaves the sandbox's requests unanswered
 * and expects the same screens again.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './journey';

test.use({ mayLogErrors: true });

/** Refuses the requests to a path until "Try again" is pressed: before that the app may load again by itself. */
const cutOffUntilRetry = (page: Page, path: string) =>
  page.addInitScript((refused) => {
    // Kept so that the click handler can put the real fetch back.
    const send = window.fetch;
    window.fetch = async (input, init) => {
      // A TypeError is what fetch itself rejects with when the network fails.
      if (`${input}`.includes(refused)) throw new TypeError('Failed to fetch');
      return send(input, init);
    };
    const reconnect = ({ target }: Event) => {
      if (target instanceof Element && target.textContent === 'Try again') window.fetch = send;
    };
    // Capturing runs this before the button's own handler, so the retry that the press starts
    // already uses the real fetch.
    window.addEventListener('click', reconnect, { capture: true });
  }, path);

/**
 * `path` is any part of the address to refuse, `steps` are the presses that lead to the screen,
 * and `shows` is a text that appears after the retry.
 */
const screens = [
  {
    name: 'the first feed',
    path: 'mobile/feeds?',
    steps: [],
    shows: 'Paris to Lucerne, Paris Gare de Lyon',
  },
  { name: 'the phases', path: '/owners', steps: ['Status'], shows: 'Plan Confirmation' },
  { name: 'the checklist', path: '/checklist', steps: ['Tools', /^Checklist$/], shows: 'YOUR TO-DO LIST' },
  { name: 'the notifications', path: 'saveditineraries', steps: [/^Notification$/], shows: /^Read$/ },
];

for (const { name, path, steps, shows } of screens) {
  test(`a failed load of ${name} says so, and can be tried again`, async ({ app, sandbox }) => {
    await cutOffUntilRetry(app.page, path);
    await app.openAs(sandbox.world.people.meera);
    for (const step of steps) await app.press(step);
    await app.sees('We couldn’t load this.');

    await app.press('Try again');
    await app.sees(shows);
  });
}

test('without its vouchers, a confirmed hotel is not said to be in progress', async ({ app, sandbox }) => {
  const { page } = app;
  await cutOffUntilRetry(page, 'mobile/voucher');
  await app.openAs(sandbox.world.people.meera);
  await app.press(/^Vouchers$/);
  await app.sees('We couldn’t load your vouchers.');
  await expect(page.getByLabel('In progress')).toHaveCount(0);

  await app.press('Try again');
  await expect(page.getByText('We couldn’t load your vouchers.')).toBeHidden();
});

test('a trip that is on the device opens on a network that answers nothing', async ({ app, sandbox }) => {
  const { page } = app;
  await app.openAs(sandbox.world.people.nisha);
  await app.sees('Coming up');
  await app.press(/^Vouchers$/);
  await app.sees('Hotels');

  // A handler that neither continues nor aborts leaves the request pending, which is a silent
  // network rather than a failing one.
  await page.route(/sandbox\.localhost/, () => undefined);
  // The default waits for the load event, which pending requests could hold back; "commit" returns
  // once the page's own response has arrived.
  await page.reload({ waitUntil: 'commit' });
  await app.sees('Coming up');
  await app.press(/^Vouchers$/);
  await app.sees('Hotels');
});
