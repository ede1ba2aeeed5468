/*
 * Checks what a logout takes from a store and which stores may write the same item of the device.
 * The claims on item names stay in one map while these tests run, so each test passes `items` of
 * its own, and the order in which a test makes its stores matters.
 */
import { standInStores } from '#tests/standInStores';

import { defineStore, emptyStores, resetStore } from './defineStore';

class TipStore {
  tips: string[] = [];
  /** Added later, and forgotten in `reset`. */
  note = '';
  isConnected = true;

  constructor() {
    defineStore(this, { persisted: ['tips'], outlivesLogout: ['isConnected'] });
  }

  reset() {
    resetStore(this, ['tips']);
  }
}

it('empties at a logout what a reset spares, but for what is named', () => {
  const store = new TipStore();
  standInStores({ userStore: store });
  const change = { note: 'Call Meera', isConnected: false };

  Object.assign(store, change, { tips: ['Goa'] });
  store.reset();
  expect(store).toMatchObject({ ...change, tips: [] });

  // `isConnected` stays false although it starts as true, so the logout has left it alone; `note`
  // goes although `reset` names only `tips`.
  emptyStores({ isWanted: true });
  expect(store).toMatchObject({ note: '', isConnected: false });
});

describe('an item of the device', () => {
  class ListStore {
    list: string[] = [];
    drafts: string[] = [];

    constructor(options: { items?: string[]; sharedItem?: string }) {
      defineStore(this, { persisted: ['list', 'drafts'], ofOwner: ['drafts'], ...options });
    }
  }

  class OtherStore extends ListStore {}

  it('belongs to one store, unless both say that they share it', () => {
    new ListStore({ items: ['one', 'shared'], sharedItem: 'shared' });
    // Both classes run the same constructor; the claims differ by `constructor.name`.
    expect(() => new OtherStore({ items: ['one'] })).toThrow('one');
    expect(() => new OtherStore({ items: ['two', 'shared'] })).toThrow('shared');
  });

  it('may be that of the same store, made again', () => {
    new ListStore({ items: ['three'] });
    expect(() => new ListStore({ items: ['three'] })).not.toThrow();
  });
});
