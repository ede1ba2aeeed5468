/*
 * Drives `request` with replies that can be answered by hand, so that a logout, a newer request or
 * another trip comes between question and answer. `FeedStore` turns what `onDone` gets into
 * capitals and keeps what `onLate` gets as it is, which shows the path a reply took.
 */
import { autorun } from 'mobx';

import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { standInStores } from '#tests/standInStores';

import { defineStore, resetStore } from './defineStore';
import { request } from './request';
import { switchTrip } from './trips';

class FeedStore {
  feed: readonly string[] = [];
  /** Feeds that came too late to be shown. */
  late: readonly string[] = [];
  wanted = '';
  isLoading = false;
  hasError = false;

  constructor() {
    defineStore(this, { ofTrip: ['feed'] });
  }

  ask(subject: string, reply: Promise<ApiResponse<string[]>>) {
    this.wanted = subject;
    return request(this, {
      send: () => reply,
      // `wanted` belongs to no trip, so selecting another trip doesn't make a reply late; asking
      // for another subject does.
      isStillWanted: () => this.wanted === subject,
      onDone: (feed = []) => {
        this.feed = feed.map((name) => name.toUpperCase());
      },
      onLate: (feed = []) => {
        this.late = feed;
      },
    });
  }

  has(name: string) {
    return this.feed.includes(name);
  }
}

/**
 * Outlives the single test: the last one about trips starts in trip 2, where the one before it has
 * ended.
 */
let selected = 'trip 1';

function select(id: string) {
  switchTrip({ from: selected, to: id, kept: id });
  selected = id;
}

function createStore() {
  const store = new FeedStore();
  standInStores({ tripFeedStore: store });
  return store;
}

function laterReply() {
  let answer!: (feed: string[]) => void;
  const reply = new Promise<ApiResponse<string[]>>((resolve) => {
    answer = (data) => resolve({ status: 'SUCCESS', data });
  });
  return { reply, answer };
}

// null and missing data both reach `onDone` as undefined and become an empty list. The text 'new'
// has no `map`, so `onDone` throws and the old feed stays, as after a refusal.
it.each([
  ['a reply', { status: 'SUCCESS', data: ['new'] }, ['NEW'], false],
  ['a reply that has nothing to tell', { status: 'SUCCESS' }, [], false],
  ['a reply that says so', { status: 'SUCCESS', data: null }, [], false],
  ['a refusal', { status: 'ERROR', data: ['new'] }, ['OLD'], true],
  ['a reply of another form', { status: 'SUCCESS', data: 'new' }, ['OLD'], true],
  ['no answer', undefined, ['OLD'], true],
])('follows a request to %s', async (_, reply, feed, hasError) => {
  const store = createStore();
  await store.ask('goa', Promise.resolve({ status: 'SUCCESS', data: ['old'] }));
  const answer = reply
    ? Promise.resolve(reply as ApiResponse<string[]>)
    : Promise.reject(new Error('offline'));
  const request = store.ask('goa', answer);
  expect(store.isLoading).toBe(true);

  expect(await request).toBe(!hasError);
  expect(store).toMatchObject({ feed, hasError, isLoading: false });
});

it.each([7, 'goa', { feed: [] }])('keeps nothing of a reply that has %j for a list', async (data) => {
  const store = createStore();
  await request(store, {
    send: async () => ({ status: 'SUCCESS', data }),
    // `wanted` is set together with the unfit feed and must be undone with it: kinds are compared
    // after `onDone`, and then every field goes back.
    onDone: (feed) => Object.assign(store, { wanted: 'goa', feed }),
  });
  expect(store).toMatchObject({ wanted: '', feed: [], hasError: true });
});

it.each([
  ['a logout', (store: FeedStore) => resetStore(store), []],
  ['a newer request', (store: FeedStore) => void store.ask('rome', new Promise(() => undefined)), ['goa']],
])('shows no reply that %s has overtaken', async (_, overtake, late) => {
  const store = createStore();
  await store.ask('goa', Promise.resolve({ status: 'SUCCESS', data: [] }));
  const { reply, answer } = laterReply();
  const asked = store.ask('goa', reply);
  overtake(store);
  // False after the logout, true while the newer request is unanswered: two are counted, and the
  // late reply takes away one.
  const wasLoading = store.isLoading;
  answer(['goa']);

  expect(await asked).toBe(false);
  expect(store).toMatchObject({ feed: [], late, isLoading: wasLoading });
});

it('takes only the newest reply about a thing, and tells every caller what came of it', async () => {
  const store = createStore();
  const ask = (about: string, reply: Promise<ApiResponse<string[]>>) =>
    request(store, {
      about,
      send: () => reply,
      onDone: (names = []) => {
        store.late = [...store.late, ...names];
      },
    });
  const [first, second] = [laterReply(), laterReply()];
  const asked = [ask('goa', first.reply), ask('goa', second.reply)];
  await ask('rome', Promise.resolve({ status: 'SUCCESS', data: ['rome'] }));

  first.answer(['old']);
  // `follow` has awaited the same promise earlier, so it has dealt with the old reply when the
  // test goes on.
  await first.reply;
  expect(store).toMatchObject({ late: ['rome'], isLoading: true });
  second.answer(['new']);
  // The first request completes with the promise of the second, so it too says true though its own
  // names were dropped.
  expect(await Promise.all(asked)).toEqual([true, true]);
  expect(store).toMatchObject({ late: ['rome', 'new'], isLoading: false });
});

it('completes also when a reply comes late and cannot be read', async () => {
  const store = createStore();
  const { reply, answer } = laterReply();
  const asked = request(store, {
    send: () => reply,
    isStillWanted: () => store.wanted === '',
    onLate: (feed) => feed?.forEach((name) => name.toUpperCase()),
  });
  // Makes the reply late; reading null as a name then throws in `onLate`, which is logged and
  // doesn't reject.
  store.wanted = 'rome';
  answer([null] as unknown as string[]);

  expect(await asked).toBe(false);
});

it('gives each trip its own fields and replies, and tells what came of a request after another was selected', async () => {
  const store = createStore();
  const { reply, answer } = laterReply();
  const asked = store.ask('goa', reply);
  select('trip 2');
  expect(store).toMatchObject({ feed: [], isLoading: false });
  store.feed = ['ROME'];

  answer(['goa']);
  expect(await asked).toBe(true);
  expect(store).toMatchObject({ feed: ['ROME'], isLoading: false });
  select('trip 1');
  expect(store).toMatchObject({ feed: ['GOA'], isLoading: false });

  // A reset forgets the other trips too, so Rome's feed is gone when trip 2 returns.
  resetStore(store);
  select('trip 2');
  expect(store.feed).toEqual([]);
});

it('goes on waiting for what a trip has asked for when it is selected again', async () => {
  const store = createStore();
  const { reply, answer } = laterReply();
  const asked = store.ask('goa', reply);
  select('trip 3');
  select('trip 2');
  // The count of unanswered requests is put aside with its trip and comes back with it.
  expect(store.isLoading).toBe(true);

  answer(['goa']);
  await asked;
  expect(store).toMatchObject({ feed: ['GOA'], isLoading: false });
});

it('updates observers of a method that looks something up', async () => {
  const store = createStore();
  const drawn: boolean[] = [];
  // `has` must be tracked when an observer calls it. A plain MobX action would be untracked, and
  // `drawn` would stay at [false].
  const stop = autorun(() => drawn.push(store.has('GOA')));
  await store.ask('goa', Promise.resolve({ status: 'SUCCESS', data: ['goa'] }));
  stop();

  expect(drawn).toEqual([false, true]);
});
