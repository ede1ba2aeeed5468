import { rememberUser } from '#tests/browser/rememberUser';

import { savedTrips } from './savedTrips';
import { timeToFirstScreen } from './timeToFirstScreen';

const SAVED_BY_THEN_MS = 3000;

/** The time to the first screen for a user who comes back, and of whom so many megabytes are saved. */
export const timeToRestore = (web: string, megabytes: number) =>
  timeToFirstScreen(web, async ({ page, sandbox, address }) => {
    const { kabir } = sandbox.world.people;
    const sets = [savedTrips(sandbox, megabytes)];
    await rememberUser(page.context(), { person: kabir, sandbox, appAddress: address, sets });
    // Lets the app save everything anew, in the form in which the measured start will find it.
    await page.goto(address);
    await page.getByText('Your route').waitFor();
    await page.waitForTimeout(SAVED_BY_THEN_MS);
  });
