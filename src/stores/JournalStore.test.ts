import { when } from 'mobx';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { storedFiles } from '#tests/device/fileSystem';
import { sandbox } from '#tests/sandboxFetch';

import { rootStore } from './rootStore';

const { journalStore, itineraries, appState } = rootStore;

const photo = (name: string, croppedImage: '' | { cropRect: Record<string, number> } = '') => {
  const uri = `content://media/${name}`;
  storedFiles.set(uri, new TextEncoder().encode(name));
  return { image: { node: { image: { uri } } }, croppedImage, isContain: false };
};

const selectTrip = (itineraryId: string) =>
  Object.assign(itineraries, { selectedItinerary: { itinerary: { itineraryId } } });

const requestsTo = (path: string) => sandbox.requests.filter((request) => request.path === path);

beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  journalStore.reset();
  selectTrip('meera-europe');
});

it('begins, fills and publishes a journal', async () => {
  selectTrip('meera-bangkok');
  expect(await journalStore.getHomeScreenDetails()).toBe(true);
  expect(journalStore.homeScreenDetails.title).toBeTruthy();
  expect(journalStore).toMatchObject({ isJournalInitialized: false, pages: [], journalTitle: '' });

  expect(await journalStore.initializeJournalDetails()).toBe(true);
  expect(await journalStore.updateJournalTitle({ title: 'Boats', desc: 'Many' })).toBe(true);
  expect(journalStore).toMatchObject({
    isJournalInitialized: true,
    journalTitle: 'Boats',
    activeStories: [],
  });

  const { pageId = '' } = journalStore.pages.at(-1) ?? {};
  const storyId = (await journalStore.createNewStory(pageId)) ?? '';
  expect(journalStore.getStoryById({ pageId, storyId }).initialized).toBe(false);
  await journalStore.submitStory(storyId, 'Home', '<p>Again</p>');
  await when(() => journalStore.activeStories.length > 0);
  expect(journalStore.activeStories).toMatchObject([{ pageId, title: 'Home' }]);
  expect(journalStore.reversedPagesAndStories[0]?.stories?.[0]?.storyId).toBe(storyId);
  expect(journalStore.pages.at(-1)?.stories?.at(-1)?.storyId).toBe(storyId);

  expect(await journalStore.publishJournal()).toBe(true);
  expect(journalStore.isJournalPublished).toBe(true);
  expect(await journalStore.deleteStory(storyId)).toBe(true);
  expect(journalStore.activeStories).toEqual([]);
});

it('takes a change for done once the back end has it, even if the journal cannot be loaded again', async () => {
  await journalStore.refreshJournalInformation();
  sandbox.nextAnswer('mobile/journal', 'fail');
  expect(await journalStore.updateJournalTitle({ title: 'New', desc: '' })).toBe(true);
  expect(journalStore).toMatchObject({ journalRefreshError: true, isJournalTitleError: false });

  sandbox.nextAnswer('mobile/journal/update', 'fail');
  expect(await journalStore.updateJournalTitle({ title: 'Newer', desc: '' })).toBe(false);
  expect(journalStore.isJournalTitleError).toBe(true);
});

it('shows a journal only with its own trip', async () => {
  await journalStore.refreshJournalInformation();
  const { journalTitle } = journalStore;
  expect(journalTitle).toBeTruthy();

  selectTrip('meera-goa');
  expect(journalStore).toMatchObject({ journalTitle: '', activeStories: [], isJournalInitialized: false });
  selectTrip('meera-europe');
  expect(journalStore.journalTitle).toBe(journalTitle);
});

describe('photos', () => {
  let storyId = '';
  const images = () => journalStore.activeStories.find((story) => story.storyId === storyId)?.images ?? {};
  const uploads = async () => {
    await when(() => !journalStore.isImageUploadQueueRunning);
    await when(() => !journalStore.isJournalRefreshing);
  };

  beforeEach(async () => {
    await journalStore.refreshJournalInformation();
    storyId = (await journalStore.createNewStory(journalStore.pages[0]?.pageId ?? '')) ?? '';
  });

  it('come into their story one after the other, those that are added meanwhile, too', async () => {
    const cropRect = { x: 1, y: 2, width: 270, height: 168 };
    journalStore.addImagesToQueue(storyId, [photo('first', { cropRect }), photo('second')]);
    expect(journalStore.isImageUploadQueueRunning).toBe(true);
    journalStore.addImagesToQueue(storyId, [photo('third')]);
    expect(journalStore.storyImageQueueStatus(storyId).pendingImages).toBe(3);
    // The photos belong to the trip for which they were picked.
    selectTrip('meera-goa');
    await uploads();

    selectTrip('meera-europe');
    await journalStore.refreshJournalInformation();
    const addresses = Object.values(images()).map(({ imageUrl }) => imageUrl);
    const sent = await Promise.all(addresses.map(async (address) => (await fetch(address)).text()));
    expect(sent).toEqual(['first', 'second', 'third']);
    expect(requestsTo('mobile/journal/image').map(({ body }) => body)).toMatchObject([
      { itineraryId: 'meera-europe', image: { dimensions: cropRect } },
      { itineraryId: 'meera-europe', image: expect.not.objectContaining({ dimensions: expect.anything() }) },
      {},
    ]);
  });

  it('are given up after three attempts', async () => {
    const refused = { status: 'ERROR' };
    sandbox.nextAnswer('mobile/journal/image/signedurl', refused);
    sandbox.nextAnswer('files/:seal/uploads/:id/:name', 403);
    sandbox.nextAnswer('mobile/journal/image', refused);
    journalStore.addImagesToQueue(storyId, [photo('bad'), photo('good')]);
    await uploads();

    expect(journalStore).toMatchObject({ imageUploadQueue: [], imageUploadQueueError: true });
    expect(Object.keys(images())).toHaveLength(1);
  });

  it('wait for the network', async () => {
    appState.setConnectionStatus(false);
    journalStore.addImagesToQueue(storyId, [photo('patient')]);
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(requestsTo('mobile/journal/image/signedurl')).toEqual([]);
    expect(journalStore.isImageUploadQueueRunning).toBe(true);

    appState.setConnectionStatus(true);
    await uploads();
    expect(Object.keys(images())).toHaveLength(1);
  });

  it('stay in the queue when the session has expired', async () => {
    sandbox.nextAnswer('mobile/journal/image/signedurl', 'expired');
    journalStore.addImagesToQueue(storyId, [photo('kept')]);
    await uploads();
    expect(journalStore.imageUploadQueue).toMatchObject([{ failureCount: 0 }]);
  });
});
