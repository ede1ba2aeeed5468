/*
 * Checks what becomes of drafts and waiting photos when a session ends and somebody signs in
 * again. The tests drive `rootStore` through sign-in, logout and expiry, compare the work that the
 * stores hold, and look for the story's text on the device. They share these stores and the module
 * state of `unfinishedWork.ts`, so their order matters.
 */
import { waitFor } from '@testing-library/react-native';
import { Storage } from 'expo-sqlite/kv-store';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { logout, logoutExpiredSession, onSessionForgotten } from '#/foundation/session/logout';
import { isLoggedIn, registerTokenV2 } from '#/foundation/session/sessionCredential';
import type { ImageUploadQueueEntry, StoryDraft } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { storedItems } from '#tests/device/keyValueStore';
import { sandbox } from '#tests/sandboxFetch';

import { emptyStores } from './defineStore';
import { whenSaved } from './save';

const { journalDraftStore, journalStore, messageDraftStore, userStore } = rootStore;

const photo = { storyId: 'day-1', image: { image: { node: { image: { uri: 'photo:1' } } } } };
const story: StoryDraft = {
  key: 'day-1',
  title: 'Paris',
  richText: 'We saw the tower',
  basedOn: [{ title: '', richText: '' }],
};

async function signIn(name: 'meera' | 'kabir') {
  await registerTokenV2(sandbox.world.people[name].token);
  await userStore.getUserDisplayDetails();
}

/** With photos waiting, the traveller is asked first. */
async function logoutAnyway() {
  logout();
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  shownDialogs[0]?.buttons.at(-1)?.onPress?.();
}

/**
 * Looks through all items, since the text may lie under a store's own item or under
 * `unfinishedWork`.
 */
const isOnDevice = () => [...storedItems.values()].some((text) => text.includes(story.richText));

const work = () => [
  journalDraftStore.storyDrafts,
  journalStore.imageUploadQueue,
  messageDraftStore.messageDrafts,
];
const nothing = [[], [], {}];

beforeAll(() => {
  updateStoreService(rootStore);
  onSessionForgotten(emptyStores);
});

it('greets a user also when what waits on the device cannot be read', async () => {
  // JSON that is cut off makes `readWaiting` throw. It reads the item only while `waiting` is
  // undefined, so this test has to run before those that set work aside.
  storedItems.set('unfinishedWork', '{"ownerId":');
  await registerTokenV2(sandbox.world.people.meera.token);
  expect(await userStore.getUserDisplayDetails()).toBe(true);
});

// Another user's sign-in makes `returnWork` forget the work, so its owner finds nothing later
// either.
test.each([
  { end: logoutExpiredSession, next: 'meera', isBack: true },
  { end: logoutExpiredSession, next: 'kabir', isBack: false },
  { end: logoutAnyway, next: 'meera', isBack: false },
] as const)(
  'what was written and not sent is back after $end.name and a sign-in of $next: $isBack',
  async ({ end, next, isBack }) => {
    await signIn('meera');
    journalDraftStore.keep(story);
    messageDraftStore.keep('helpDesk/1', 'My passport');
    journalStore.imageUploadQueue = [photo as unknown as ImageUploadQueueEntry];
    const begun = work();

    end();
    await waitFor(async () => expect(await isLoggedIn()).toBe(false));
    await waitFor(() => expect(work()).toEqual(nothing));
    await signIn(next);
    expect(work()).toEqual(isBack ? begun : nothing);
    // Stores are written in the background, so the device is searched only after that has settled.
    await whenSaved();
    expect(isOnDevice()).toBe(isBack);

    await signIn('meera');
    expect(work()).toEqual(isBack ? begun : nothing);
  },
);

it('gives back once what the storage refuses to keep and to forget', async () => {
  await signIn('meera');
  journalDraftStore.keep(story);
  await whenSaved();
  // Taken before the spy is set, or the mock would call itself for the other items.
  const { setItem } = Storage;
  jest.spyOn(Storage, 'removeItem').mockRejectedValue(new Error('disk I/O error'));
  jest.spyOn(Storage, 'setItem').mockImplementation(async (name, text) => {
    if (name === 'unfinishedWork') throw new Error('disk I/O error');
    return setItem(name, text);
  });

  logoutExpiredSession();
  await waitFor(() => expect(journalDraftStore.storyDrafts).toEqual([]));
  // The first sign-in gets the story from memory, as `waiting` is set before the write fails.
  // `forget` sets it to null before the removal fails; otherwise the second would join `[story]`
  // to `[story]` and show it twice.
  await signIn('meera');
  await signIn('meera');
  expect(journalDraftStore.storyDrafts).toEqual([story]);
});
