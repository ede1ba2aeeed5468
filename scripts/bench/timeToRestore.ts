import { rememberUser } from '#tests/browser/rememberUser';
import { savedTrips } from './savedTrips';
import { timeToFirstScreen } from './timeToFirstScreen';

const SAVED_BY_THEN_MS = 3000;

/** Until the first screen of somebody who comes back, and of whom so much is saved. */
export const timeToRestore = (web: string, megabytes: number) =>
  timeToFirstScreen(web, async ({ page, sandbox, address }) => {
    const { kabir } = sandbox.world.people;
    const sets = [savedTrips(sandbox, megabytes)];
    await rememberUser(page.context(), { person: kabir, sandbox, appAddress: address, sets });
    // The app saves everything anew, in the form in which it will find it.
    await page.goto(address);
    await page.getByText('Your route').waitFor();
    await page.waitForTimeout(SAVED_BY_THEN_MS);
  });
