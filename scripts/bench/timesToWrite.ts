import { rememberUser } from '#tests/browser/rememberUser';
import type { RootStore } from '#/stores/rootStore';
import { openBrowser } from './openBrowser';
import { savedTrips } from './savedTrips';

/** What `storesApp` leaves in the page. */
type Stores = Pick<RootStore, 'itineraries'>;

const WRITTEN_BY_THEN_MS = 1000;
const CHANGES = 9;

/** How long the page is busy with each change of a small field of a store that holds so much. */
export async function timesToWrite(storesApp: string, megabytes: number) {
  const { address, sandbox, page, devTools, close } = await openBrowser(storesApp);
  const { kabir } = sandbox.world.people;
  const sets = [savedTrips(sandbox, megabytes)];
  await rememberUser(page.context(), { person: kabir, sandbox, appAddress: address, sets });
  await page.goto(address);
  await page.waitForFunction(() => (globalThis as unknown as Stores).itineraries.itineraries.length > 0);

  // Other programs don't count.
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busyMs = async () => {
    await page.waitForTimeout(WRITTEN_BY_THEN_MS);
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
  };

  const times: number[] = [];
  let before = await busyMs();
  while (times.length < CHANGES) {
    await page.evaluate(
      (url) => (globalThis as unknown as Stores).itineraries.updateVoucherDownloadMap(url, 'SUCCESS'),
      `voucher-${times.length}.pdf`,
    );
    const after = await busyMs();
    times.push(after - before);
    before = after;
  }
  await close();
  return times;
}
