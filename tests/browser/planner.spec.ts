/*
 * Has a guest plan a trip step by step, sign in on the way and return to the plan. The same steps
 * run once for each row of the table, which gives the picks and the texts expected of them.
 */
import dayjs from 'dayjs';

import { expect, test } from './journey';
import { signIn } from './steps';

for (const { destination, picks, lastTab, summary } of [
  { destination: 'Europe', picks: ['Paris', 'Rome'], lastTab: 'Paris, Rome', summary: '2 pax - 6 nights' },
  { destination: 'Dubai', picks: [/safari/i], lastTab: /safari/i, summary: /^2 pax - / },
]) {
  test(`a guest plans a trip to ${destination}, signs in on the way and gets its price`, async ({
    app,
    sandbox,
    page,
  }) => {
    const choose = (name: string | RegExp) => app.press(page.getByRole('button', { name }));
    await app.openAsNewcomer();
    await app.press(page.getByRole('link', { name: 'Plan a trip' }));
    await choose(destination);
    // Run in December this looks for a name that begins with Jan, so the 20th picked next is
    // always a day to come.
    await choose(new RegExp(`^${dayjs().add(1, 'month').format('MMM')}`));
    await app.press(/^20$/);
    await choose('New Delhi, DEL');
    await choose('6-9 days');
    await choose('Couple');
    for (const pick of picks) await choose(pick);
    await choose('Done! Build Itinerary');

    await signIn(app, sandbox.world.people.kabir);
    // The stories that welcome whoever signs in.
    await choose('Close');
    await app.sees(summary);

    await choose('Back');
    // The tab is named after the picks, so its presence shows that signing in hasn't lost them.
    await expect(page.getByRole('tab', { name: lastTab })).toBeInViewport();
    await expect(page.getByRole('button', { name: 'Done! Build Itinerary' })).toBeEnabled();
  });
}
