/*
 * Runs stores against the device's storage to check what comes back after a restart, what is
 * written, and what happens when reading or writing fails. `defineStore` starts the restoration in
 * each constructor, so calling `hydrate` in a test just waits for it. A restart is played by a
 * second instance of the class over the same storage.
 */
import { Storage } from 'expo-sqlite/kv-store';
import { when } from 'mobx';
import { AppState } from 'react-native';

import { readItem, writeItem } from '#/platform/storage/storage';
import { standInStores } from '#tests/standInStores';

import { defineStore, emptyStores, resetStore } from './defineStore';
import { hydrate } from './hydrate';
import { whenSaved } from './save';
import { switchTrip } from './trips';

class TripStore {
  trips: string[] = [];
  selected: { id?: string } = {};
  isLoading = false;

  constructor() {
    defineStore(this, { persisted: ['trips', 'selected'] });
  }

  pick(id: string) {
    this.trips = [...this.trips, id];
    this.selected = { id };
  }

  reset() {
    resetStore(this);
  }
}

/**
 * Pending writes must end first, or the new instance could read the older set. Being a new object,
 * it has no restoration yet and so reads the storage afresh.
 */
async function restart(): Promise<TripStore> {
  await whenSaved();
  const store = new TripStore();
  await hydrate(store);
  return store;
}

const store = (text: string) => Promise.all(['_trips', '_selected'].map((item) => writeItem(item, text)));

// An empty set has none of the persisted fields, so `readSet` passes over both items and the
// stores begin with their starting values, whatever an earlier test has saved.
beforeEach(() => store('{}'));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('keeps the whole set under each item and restores it after a restart', async () => {
  (await restart()).pick('goa');

  expect(await restart()).toMatchObject({ trips: ['goa'], selected: { id: 'goa' } });
  expect(JSON.parse((await readItem('_trips')) ?? '')).toEqual({ _trips: ['goa'], _selected: { id: 'goa' } });
  expect(await readItem('_selected')).toBe(await readItem('_trips'));
});

it('completes once the fields are restored, and overwrites nothing that has changed meanwhile', async () => {
  await store('{"_trips":["goa"],"_selected":{"id":"goa"}}');
  const [first, second] = [new TripStore(), new TripStore()];
  void hydrate(first);
  void hydrate(second);
  // Both reads are still under way here. `trips` now differs from the value noted before the read,
  // so the stored ['goa'] is dropped for this store, while `selected` is untouched and comes back.
  first.trips = ['paris'];
  await hydrate(first);

  expect(first).toMatchObject({ trips: ['paris'], selected: { id: 'goa' } });
  expect(second.trips).toEqual(['goa']);

  first.pick('rome');
  await hydrate(first);
  expect(first.trips).toEqual(['paris', 'rome']);
  expect((await restart()).trips).toEqual(['paris', 'rome']);
});

it('restores nothing of a traveller who has logged out meanwhile', async () => {
  await store('{"_trips":["goa"],"_selected":{"id":"goa"}}');
  const reset = new TripStore();
  const restored = hydrate(reset);
  // The fields hold their starting values already, so nothing looks changed; it is the count of
  // resets that keeps ['goa'] out, and has the empty values saved over it.
  reset.reset();
  await restored;

  expect(reset.trips).toEqual([]);
  expect((await restart()).trips).toEqual([]);
});

describe('the fields about a trip', () => {
  class VoucherStore {
    vouchers: string[] = [];
    folders: string[] = [];

    constructor() {
      defineStore(this, { persisted: ['vouchers', 'folders'], ofTrip: ['vouchers'] });
    }
  }

  async function savedVouchers() {
    await whenSaved();
    return (JSON.parse((await readItem('_vouchers')) ?? '') as { _vouchers: string[] })._vouchers;
  }

  it('are restored under that trip, and stay on the device while another is only visited', async () => {
    const saved = { _vouchers: ['Hotel in Goa'], _folders: ['Downloads'] };
    await Promise.all(Object.keys(saved).map((item) => writeItem(item, JSON.stringify(saved))));
    const voucherStore = new VoucherStore();
    standInStores({ voucherStore });
    const restored = hydrate(voucherStore);
    // The read began in Goa, so its vouchers are put under Goa although Rome is in front by then.
    // `folders` belongs to no trip and shows in Rome too.
    switchTrip({ from: 'goa', to: 'rome', kept: 'goa' });
    await restored;
    expect(voucherStore).toMatchObject({ vouchers: [], folders: ['Downloads'] });

    const write = jest.spyOn(Storage, 'setItem');
    voucherStore.vouchers = ['Hotel in Rome'];
    expect(await savedVouchers()).toEqual(['Hotel in Goa']);
    switchTrip({ from: 'rome', to: 'goa', kept: 'goa' });
    expect(voucherStore.vouchers).toEqual(['Hotel in Goa']);
    await whenSaved();
    expect(write).not.toHaveBeenCalled();

    switchTrip({ from: 'goa', to: 'rome', kept: 'rome' });
    expect(await savedVouchers()).toEqual(['Hotel in Rome']);
  });
});

// Just `_trips` is spoilt in each row, and `_selected` still holds the whole set. The last row has
// one of the two persisted fields, `_selected`, beside a foreign `_visaList`, so `toSet` takes it
// for another store's and its id 'visa' is not used.
it.each([
  ['is missing', null],
  ['is no JSON', '{"_trips":'],
  ['holds a field of another kind', '{"_trips":{"0":"goa"},"_selected":{}}'],
  ['was written by a store that has a field of the same name', '{"_selected":{"id":"visa"},"_visaList":[]}'],
])('reads the next item when one %s', async (_, text) => {
  await store('{"_trips":["goa"],"_selected":{"id":"goa"}}');
  await writeItem('_trips', text as string);

  expect(await restart()).toMatchObject({ trips: ['goa'], selected: { id: 'goa' } });
});

describe('a storage that fails', () => {
  class DraftStore {
    drafts: Record<string, string> = {};
    lastUsed = '';

    constructor() {
      defineStore(this, { persisted: ['drafts', 'lastUsed'], items: ['drafts'], ofOwner: ['drafts'] });
    }
  }

  const kept = { _drafts: { goa: 'We saw the beach' }, _lastUsed: 'goa' };
  const savedDrafts = async () => JSON.parse((await readItem('drafts')) ?? '') as typeof kept;
  const failure = new Error('disk I/O error');

  beforeEach(() => writeItem('drafts', JSON.stringify(kept)));

  it('is asked again, to read and to write', async () => {
    // `hydrate` doesn't wait for the later attempts of `restore`, so the drafts can be there on
    // completion only if `readItem` itself has asked twice.
    jest.spyOn(Storage, 'getItem').mockRejectedValueOnce(failure);
    const store = new DraftStore();
    await hydrate(store);
    expect(store.drafts).toEqual(kept._drafts);

    jest.spyOn(Storage, 'setItem').mockRejectedValueOnce(failure);
    store.lastUsed = 'rome';
    await whenSaved();
    expect(await savedDrafts()).toEqual({ ...kept, _lastUsed: 'rome' });
  });

  it('keeps nobody waiting, and loses nothing of what it holds', async () => {
    const read = jest.spyOn(Storage, 'getItem').mockRejectedValue(failure);
    const store = new DraftStore();
    await hydrate(store);
    // Changes are saved only after a set was read. Until then this draft lives in the store alone,
    // and the device keeps what it has.
    store.drafts = { rome: 'We saw the Pope' };
    await whenSaved();
    read.mockRestore();
    expect(await savedDrafts()).toEqual(kept);

    // A later attempt succeeds in real time. `lastUsed` was untouched and is restored, while
    // `drafts` is `ofOwner`, so Goa's stored text and Rome's new one are joined instead of one
    // replacing the other.
    await when(() => store.lastUsed === 'goa');
    await whenSaved();
    const drafts = { ...kept._drafts, rome: 'We saw the Pope' };
    expect(store.drafts).toEqual(drafts);
    expect(await savedDrafts()).toEqual({ ...kept, _drafts: drafts });
  });

  it('gets what it has refused again until it takes it, the newest values, and at once when the app is left', async () => {
    const store = new DraftStore();
    await hydrate(store);
    const changeAppState = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
    jest.useFakeTimers();
    const write = jest.spyOn(Storage, 'setItem').mockRejectedValue(failure);
    store.drafts = { goa: 'We saw the sea' };
    await jest.advanceTimersByTimeAsync(10_000);
    // Changed while the drafts are still refused; the write that succeeds in the end carries both.
    store.lastUsed = 'rome';
    await jest.advanceTimersByTimeAsync(1000);
    write.mockRestore();
    expect(await savedDrafts()).toEqual(kept);

    await jest.advanceTimersByTimeAsync(60_000);
    expect(await savedDrafts()).toEqual({ _drafts: { goa: 'We saw the sea' }, _lastUsed: 'rome' });

    const writeAgain = jest.spyOn(Storage, 'setItem').mockRejectedValue(failure);
    store.drafts = {};
    await jest.advanceTimersByTimeAsync(900);
    writeAgain.mockRestore();
    // No time passes on the fake clock after this, so the write comes from leaving the app and not
    // from the next retry.
    changeAppState.forEach((listener) => listener('background'));
    await whenSaved();
    expect(await savedDrafts()).toEqual({ _drafts: {}, _lastUsed: 'rome' });
  });

  it('keeps nothing of a user who has logged out while it refused what they wrote', async () => {
    class UserStore {
      user = { name: '' };

      constructor() {
        defineStore(this, { persisted: ['user'] });
      }
    }

    const [userStore, store] = [new UserStore(), new DraftStore()];
    standInStores({ userStore });
    await Promise.all([userStore, store].map(hydrate));
    userStore.user = { name: 'Meera' };
    await whenSaved();

    jest.useFakeTimers();
    // Taken before the spy is in place; calling `Storage.setItem` from the mock would end up in
    // the mock again.
    const { setItem } = Storage;
    const write = jest.spyOn(Storage, 'setItem').mockImplementation(async (name, text) => {
      if (name === 'drafts') throw failure;
      return setItem(name, text);
    });
    store.drafts = { goa: 'We saw the sea' };
    await jest.advanceTimersByTimeAsync(500);
    emptyStores({ isWanted: true });
    await jest.advanceTimersByTimeAsync(5000);
    // The next start would find the user, and finish the logout.
    expect(await readItem('_user')).toContain('Meera');

    write.mockRestore();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await savedDrafts()).toEqual({ _drafts: {}, _lastUsed: '' });
    expect(await readItem('_user')).not.toContain('Meera');
  });

  it('keeps nothing of a user who has logged out meanwhile', async () => {
    const read = jest.spyOn(Storage, 'getItem').mockRejectedValue(failure);
    const store = new DraftStore();
    standInStores({ userStore: store });
    await hydrate(store);
    // The old drafts were never read, yet they must go: the store is saved blank, and a late read
    // restores nothing since the resets differ.
    emptyStores({ isWanted: true });
    await whenSaved();
    read.mockRestore();
    expect(await savedDrafts()).toEqual({ _drafts: {}, _lastUsed: '' });
  });
});

it('starts a field anew that was saved as null, and restores the others', async () => {
  // null is no list, but it is left out before the kinds are compared. An error would reject the
  // whole set, and as both items hold the same text, `selected` would be lost too.
  await store('{"_trips":null,"_selected":{"id":"goa"}}');
  expect(await restart()).toMatchObject({ trips: [], selected: { id: 'goa' } });
});

it('writes several changes at once, however often it was asked to keep them', async () => {
  const trips = await restart();
  // The repeated `hydrate` adds no second reaction. Two picks change two fields each, yet each
  // item is written once.
  await hydrate(trips);
  const write = jest.spyOn(Storage, 'setItem');
  trips.pick('goa');
  trips.pick('paris');
  await whenSaved();

  expect(write.mock.calls.map(([item]) => item)).toEqual(['_trips', '_selected']);
});
