import type { RootStore } from '#/stores/rootStore';
import { rememberUser } from '#tests/browser/rememberUser';

import { openBrowser } from './openBrowser';
import { savedTrips } from './savedTrips';
import { traceOf } from './traceOf';

/** The global variables that `storesApp` sets in the page. */
type Stores = Pick<RootStore, 'itineraries'>;

const SETTLED_BY_THEN_MS = 1000;
const CHANGES = 9;

/**
 * Changes a small field of a store that holds so many megabytes, again and again. Resolves to the longest
 * time, in milliseconds, that the page was blocked after each change.
 */
export async function timesToWrite(storesApp: string, megabytes: number) {
  const { address, sandbox, page, close } = await openBrowser(storesApp);
  const { kabir } = sandbox.world.people;
  const sets = [savedTrips(sandbox, megabytes)];
  await rememberUser(page.context(), { person: kabir, sandbox, appAddress: address, sets });
  await page.goto(address);
  await page.waitForFunction(() => (globalThis as unknown as Stores).itineraries.itineraries.length > 0);
  await page.waitForTimeout(SETTLED_BY_THEN_MS);

  const times: number[] = [];
  while (times.length < CHANGES) {
    const events = await traceOf<{ name?: string }>(page, 'toplevel', async () => {
      await page.evaluate(
        (url) => (globalThis as unknown as Stores).itineraries.updateVoucherDownloadMap(url, 'SUCCESS'),
        `voucher-${times.length}.pdf`,
      );
      await page.waitForTimeout(SETTLED_BY_THEN_MS);
    });
    const scriptThreads = events.filter(({ args }) => args.name === 'CrRendererMain').map(({ tid }) => tid);
    const tasks = events.filter(({ tid }) => scriptThreads.includes(tid));
    times.push(Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000)));
  }
  await close();
  return times;
}
