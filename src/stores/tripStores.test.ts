import { autorun, when } from 'mobx';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { itineraries, voucherStore } = rootStore;
const FIRST = 'meera-europe';
const SECOND = 'meera-bangkok';

/** What the screens read of each store that follows the selected trip, and the request that brings it. */
const TRIP_STORES: [name: string, path: string, read: () => unknown][] = [
  ['itineraries', 'mobile/itineraryDetails', () => itineraries.cities.map(({ city }) => city)],
  ['voucherStore', 'mobile/voucher', () => voucherStore.selectedVoucher],
];

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  forgetEverything();
});

function forgetEverything() {
  Object.values(rootStore).forEach((store) => 'reset' in store && store.reset());
}

function holdAnswer(path: string) {
  let release!: () => void;
  sandbox.nextAnswer(path, new Promise<void>((resolve) => (release = resolve)));
  return release;
}

async function untilAsked(path: string, times: number) {
  const count = () => sandbox.requests.filter((request) => request.path === path).length;
  while (count() < times) await new Promise((resolve) => setTimeout(resolve, 1));
}

describe.each(TRIP_STORES)('%s', (_, path, read) => {
  async function showInPeace(itineraryId: string) {
    forgetEverything();
    const empty = read();
    await itineraries.selectItinerary(itineraryId);
    await when(() => !isDeepEqual(read(), empty));
    return read();
  }

  it.each([
    ['in their order', [0, 1]],
    ['the other way round', [1, 0]],
  ])('never shows one trip under the other when answers come %s', async (__, order) => {
    const shown: Record<string, unknown> = {
      [FIRST]: await showInPeace(FIRST),
      [SECOND]: await showInPeace(SECOND),
    };
    expect(shown[FIRST]).not.toEqual(shown[SECOND]);
    forgetEverything();
    sandbox.reset();

    const empty = read();
    const wrong: unknown[] = [];
    const stop = autorun(() => {
      const trip = itineraries.selectedItineraryId;
      const value = read();
      if (!isDeepEqual(value, empty) && !isDeepEqual(value, shown[trip])) wrong.push({ trip, value });
    });
    const releases = [holdAnswer(path), holdAnswer(path)];
    const selections = [itineraries.selectItinerary(FIRST)];
    await untilAsked(path, 1);
    selections.push(itineraries.selectItinerary(SECOND));
    await untilAsked(path, 2);
    for (const index of order) {
      releases[index]?.();
      await new Promise((resolve) => setTimeout(resolve, 20));
    }

    expect(await Promise.all(selections)).toEqual([SECOND, SECOND]);
    await when(() => isDeepEqual(read(), shown[SECOND]));
    stop();
    expect(wrong).toEqual([]);
  });
});
