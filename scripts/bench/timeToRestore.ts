import { rememberUser } from '#tests/browser/rememberUser';
import { savedTrips } from './savedTrips';
import { timeToFirstScreen } from './timeToFirstScreen';

/** Until the first screen of somebody who comes back, and of whom so much is saved. */
export const timeToRestore = (web: string, megabytes: number) =>
  timeToFirstScreen(web, ({ page, sandbox, address }) =>
    rememberUser(page.context(), {
      person: sandbox.world.people.kabir,
      sandbox,
      appAddress: address,
      sets: [savedTrips(sandbox, megabytes)],
    }),
  );
