/*
 * Drives the journal store of rootStore against a sandbox back end and checks what the app would
 * show: texts, stories, images, the upload queue and dialogs. Before each test the sandbox and the
 * store are reset and a trip is selected, since the store sends its requests for the selected
 * trip. The photo tests also load the journal and begin a story that receives the images. Failures
 * come about in two ways: the sandbox is told how to answer next, or fetch is replaced until the
 * mocks are restored. Tests that depend on the pauses between uploads run on a faked clock.
 */
import { waitFor } from '@testing-library/react-native';
import { when } from 'mobx';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { shownDialogs } from '#tests/device/dialog';
import { storedFiles } from '#tests/device/fileSystem';
import { requestsTo, sandbox, sandboxFetch } from '#tests/sandboxFetch';

import type { PickedJournalImage } from './records/Journal';
import { rootStore } from './rootStore';

const { journalStore, itineraries, appState } = rootStore;

/**
 * The file holds its own name as bytes, so a test can tell from the uploaded content which photo
 * arrived, and choose its size by the length of the name.
 */
const photo = (name: string, croppedImage: PickedJournalImage['croppedImage'] = '') => {
  const uri = `content://media/${name}`;
  storedFiles.set(uri, new TextEncoder().encode(name));
  return { image: { node: { image: { uri } } }, croppedImage, isContain: false };
};

const selectTrip = (itineraryId: string) =>
  Object.assign(itineraries, { selectedItinerary: { itinerary: { itineraryId } } });

// The journal store reaches the selected trip and the connection status through the registry, so
// the registry must be filled before the first test.
beforeAll(async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
});

// Also runs after a failed test, which would otherwise hand its replaced fetch or faked clock to
// the next one.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

beforeEach(() => {
  sandbox.reset();
  journalStore.reset();
  shownDialogs.length = 0;
  selectTrip('meera-europe');
});

it('begins, fills and publishes a journal', async () => {
  selectTrip('meera-bangkok');
  // True without a reload: the back end says that no journal is begun, so the store keeps an empty
  // one as this trip's known journal.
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

  // Publishing writes nothing into the local journal. The flag checked next is there because
  // publishJournal waits for the reload.
  expect(await journalStore.publishJournal()).toBe(true);
  expect(journalStore.isJournalPublished).toBe(true);
  expect(await journalStore.deleteStory(storyId)).toBe(true);
  expect(journalStore.activeStories).toEqual([]);
});

it('takes a change for done once the back end has it, even if the journal cannot be loaded again', async () => {
  await journalStore.refreshJournalInformation();
  // Hits the reload, not the change itself, which goes to mobile/journal/update. The title then
  // comes from what the store wrote locally once the change was taken.
  sandbox.nextAnswer('mobile/journal', 'fail');
  expect(await journalStore.updateJournalTitle({ title: 'New', desc: '' })).toBe(true);
  expect(journalStore).toMatchObject({
    journalTitle: 'New',
    journalRefreshError: true,
    isJournalTitleError: false,
  });

  sandbox.nextAnswer('mobile/journal/update', 'fail');
  expect(await journalStore.updateJournalTitle({ title: 'Newer', desc: '' })).toBe(false);
  expect(journalStore.isJournalTitleError).toBe(true);
});

it('shows a journal only with its own trip', async () => {
  await journalStore.refreshJournalInformation();
  const { journalTitle } = journalStore;
  expect(journalTitle).toBeTruthy();

  // The loaded journal carries the id of its trip, and the getters give empty values while another
  // trip is selected.
  selectTrip('meera-goa');
  expect(journalStore).toMatchObject({ journalTitle: '', activeStories: [], isJournalInitialized: false });
  selectTrip('meera-europe');
  expect(journalStore.journalTitle).toBe(journalTitle);
});

// If the first load has number 1, the slow reload gets 2, the local title change 3 and the reload
// after it 4. The late answer is dropped because 2 is below 4, the last number kept.
it('keeps the newer journal when an older reload answers late', async () => {
  await journalStore.refreshJournalInformation();
  // Built before the title changes, so it carries the former title.
  const stale = Response.json({ status: 'SUCCESS', data: journalStore.journalDetails });
  let answer = () => {};
  const isSent = new Promise<void>((sent) => {
    // Holds back a single request. Later ones reach the sandbox as usual.
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(() => {
      sent();
      return new Promise((resolve) => (answer = () => resolve(stale)));
    });
  });
  const slowReload = journalStore.refreshJournalInformation();
  // Without this wait, the title change could be the request that is held back.
  await isSent;

  await journalStore.updateJournalTitle({ title: 'Newer', desc: '' });
  answer();
  await slowReload;
  expect(journalStore.journalTitle).toBe('Newer');
});

it('gives no new story to a writer who has logged out while the journal reloads', async () => {
  await journalStore.refreshJournalInformation();
  const answer = sandbox.holdAnswer('mobile/journal');
  const story = journalStore.createNewStory(journalStore.pages[0]?.pageId ?? '');
  // The reload starts after the back end has created the story, so the reset falls between the
  // creation and the return of its id.
  await when(() => journalStore.isJournalRefreshing);
  journalStore.reset();
  answer();
  expect(await story).toBeUndefined();
});

it('holds the saved texts of a story even if the journal cannot be loaded again', async () => {
  await journalStore.refreshJournalInformation();
  sandbox.nextAnswer('mobile/journal', 'fail');
  await journalStore.submitStory(journalStore.activeStories[0]?.storyId ?? '', 'Saved', 'Just now');
  // submitStory doesn't wait for its reload. Keeping the texts clears this flag, so once it is
  // set, the reload after them has failed.
  await when(() => journalStore.journalRefreshError);
  expect(journalStore.activeStories[0]).toMatchObject({ title: 'Saved', richText: 'Just now' });
});

it('drops a deleted photo and a deleted story even if the journal cannot be loaded again', async () => {
  await journalStore.refreshJournalInformation();
  const { pageId = '', storyId = '' } = journalStore.activeStories[0] ?? {};
  const [first, ...others] = journalStore.getImagesById({ pageId, storyId });
  sandbox.nextAnswer('mobile/journal', 'fail');
  await journalStore.deleteImage(storyId, first?.imageId ?? '');
  expect(journalStore.getImagesById({ pageId, storyId })).toEqual(others);

  // The first failure was used up by the reload after the photo's deletion.
  sandbox.nextAnswer('mobile/journal', 'fail');
  await journalStore.deleteStory(storyId);
  expect(journalStore.getStoryById({ pageId, storyId })).toEqual({});
});

describe('photos', () => {
  let storyId = '';
  // A story that isn't among the active ones counts as having no images.
  const images = () => journalStore.activeStories.find((story) => story.storyId === storyId)?.images ?? {};
  // The queue doesn't wait for the reload that brings its last photo into the journal, so both
  // must have ended.
  const uploads = async () => {
    await when(() => !journalStore.isImageUploadQueueRunning);
    await when(() => !journalStore.isJournalRefreshing);
  };

  // Date is faked too, so an outage can be measured on the same clock as the store's pauses.
  const useFakeTimers = () =>
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  /** In small steps, since the sandbox answers in real time. */
  const passTime = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 100) await jest.advanceTimersByTimeAsync(100);
  };

  beforeEach(async () => {
    await journalStore.refreshJournalInformation();
    storyId = (await journalStore.createNewStory(journalStore.pages[0]?.pageId ?? '')) ?? '';
  });

  it('come into their story one after the other, those that are added meanwhile, too', async () => {
    const cropRect = { x: 1, y: 2, width: 270, height: 168 };
    journalStore.addImagesToQueue(storyId, [photo('first', { path: 'crop.jpg', cropRect }), photo('second')]);
    expect(journalStore.isImageUploadQueueRunning).toBe(true);
    // The queue is already running, so this starts no second one. The running loop finds the photo
    // when it looks for the next entry.
    journalStore.addImagesToQueue(storyId, [photo('third')]);
    expect(journalStore.storyImageQueueStatus(storyId).pendingImages).toBe(3);
    // The photos belong to the trip for which they were picked.
    selectTrip('meera-goa');
    await uploads();

    // After each confirmation the store waits for the photo's own trip to be selected before it
    // reloads, so the images can't show up earlier.
    selectTrip('meera-europe');
    await journalStore.refreshJournalInformation();
    const addresses = Object.values(images()).map(({ imageUrl }) => imageUrl);
    const sent = await Promise.all(addresses.map(async (address) => (await fetch(address)).text()));
    expect(sent).toEqual(['first', 'second', 'third']);
    // The end anchor leaves out the requests for signed addresses. Only the first photo was
    // cropped, so the second must carry no dimensions.
    expect(requestsTo(/journal\/image$/).map(({ body }) => body)).toMatchObject([
      { itineraryId: 'meera-europe', image: { dimensions: cropRect } },
      { itineraryId: 'meera-europe', image: expect.not.objectContaining({ dimensions: expect.anything() }) },
      {},
    ]);
  });

  // The rounds start at about 0, 5 and 65 seconds, after pauses of 5 and 60. An outage of 60
  // seconds is over by the third round. One of 70 outlasts it, and photos refused twice before are
  // then given up.
  it.each([
    ['all arrive', 60_000, 3, []],
    ['are given up together', 70_000, 0, ['Some photos are missing']],
  ])('%s when the back end refuses everything for %i ms', async (_, duration, arrived, dialogs) => {
    useFakeTimers();
    const restartedAt = Date.now() + duration;
    const network = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (url, init) =>
        Date.now() < restartedAt ? new Response('', { status: 503 }) : sandboxFetch(url, init),
      );
    journalStore.addImagesToQueue(
      storyId,
      ['one', 'two', 'three'].map((name) => photo(name)),
    );
    await passTime(70_000);

    network.mockRestore();
    expect(journalStore.imageUploadQueue).toEqual([]);
    expect(Object.keys(images())).toHaveLength(arrived);
    // One dialog for three photos, since the store speaks up once the queue is empty.
    expect(shownDialogs.map(({ title }) => title)).toEqual(dialogs);
  });

  it('wait for the network', async () => {
    appState.setConnectionStatus(false);
    journalStore.addImagesToQueue(storyId, [photo('patient')]);
    // Leaves time for a request that must not come. The queue counts as running while it waits for
    // the connection.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(requestsTo('mobile/journal/image/signedurl')).toEqual([]);
    expect(journalStore.isImageUploadQueueRunning).toBe(true);

    appState.setConnectionStatus(true);
    await uploads();
    expect(Object.keys(images())).toHaveLength(1);
  });

  // The steps of an upload: getting a signed address, sending the bytes, confirming the image. The
  // patterns are regular expressions, and the last is anchored so that it doesn't match the first
  // step.
  it.each(['image/signedurl', '/uploads/', 'journal/image$'])(
    'lose no attempt, and pause, while %s gets no answer',
    async (path) => {
      useFakeTimers();
      let unanswered = 0;
      const network = jest.spyOn(globalThis, 'fetch').mockImplementation((url, init) => {
        if (!new RegExp(path).test(String(url))) return sandboxFetch(url, init);
        unanswered += 1;
        return Promise.reject(new TypeError('Network request failed'));
      });
      journalStore.addImagesToQueue(storyId, [photo('patient')]);
      // Also ends when the queue stops, so that a broken queue fails the test instead of hanging
      // it.
      while (unanswered < 4 && journalStore.isImageUploadQueueRunning)
        await jest.advanceTimersByTimeAsync(500);
      await jest.advanceTimersByTimeAsync(2000);
      // At most 2.5 seconds have passed since the fourth request, less than the store's pause of
      // 5, so a fifth would mean that it didn't pause.
      expect(unanswered).toBe(4);
      expect(journalStore.imageUploadQueue).toMatchObject([{ failureCount: 0 }]);

      network.mockRestore();
      // The pause must end on the faked clock, since its timer wouldn't fire after the return to
      // real ones.
      await jest.advanceTimersByTimeAsync(5000);
      jest.useRealTimers();
      await uploads();
      expect(Object.keys(images())).toHaveLength(1);
    },
  );

  it('come once into their story, although the answer to their confirmation was lost', async () => {
    useFakeTimers();
    sandbox.nextAnswer('mobile/journal/image', 'lost');
    journalStore.addImagesToQueue(storyId, [photo('single')]);
    // Leaves room for the pause of 5 seconds after an unanswered request and for the attempt that
    // follows.
    await passTime(10_000);
    expect(journalStore.imageUploadQueue).toEqual([]);
    expect(Object.keys(images())).toHaveLength(1);
  });

  it('let the next one go first while the photo store doesn’t answer', async () => {
    useFakeTimers();
    const network = jest.spyOn(globalThis, 'fetch').mockImplementation((url, init) => {
      // The name "too large" makes 9 bytes and "small" makes 5, so only the first is held off.
      const isLarge = init?.body instanceof Uint8Array && init.body.length > 5;
      return isLarge ? Promise.reject(new TypeError('Network request failed')) : sandboxFetch(url, init);
    });
    journalStore.addImagesToQueue(storyId, [photo('too large'), photo('small')]);
    await passTime(10_000);
    expect(Object.keys(images())).toHaveLength(1);
    expect(journalStore.imageUploadQueue).toMatchObject([{ failureCount: 0 }]);
    network.mockRestore();
    await passTime(10_000);
    expect(Object.keys(images())).toHaveLength(2);
  });

  it('go on after one whose record cannot be read', async () => {
    useFakeTimers();
    journalStore.addImagesToQueue(storyId, [{} as PickedJournalImage, photo('good')]);
    // Longer than the 65 seconds of pauses after which the unreadable record is given up.
    await passTime(70_000);
    expect(journalStore.imageUploadQueue).toEqual([]);
    expect(Object.keys(images())).toHaveLength(1);
  });

  it('stay in the queue when the session has expired', async () => {
    sandbox.nextAnswer('mobile/journal/image/signedurl', 'expired');
    journalStore.addImagesToQueue(storyId, [photo('kept')]);
    // An expired session ends the loop with the photo still queued, so this wait completes
    // although nothing was uploaded.
    await uploads();
    expect(journalStore.imageUploadQueue).toMatchObject([{ failureCount: 0 }]);
  });

  it('are not confirmed by whoever signs in while they are being sent', async () => {
    let send = () => {};
    const sending = new Promise<void>((resolve) => (send = resolve));
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      if (String(url).includes('/uploads/')) await sending;
      return sandboxFetch(url, init);
    });
    journalStore.addImagesToQueue(storyId, [photo('late')]);
    // The reset must come after the upload has begun. Before that, nothing would be sent and the
    // test would prove nothing.
    await waitFor(() => expect(requestsTo('mobile/journal/image/signedurl')).toHaveLength(1));
    journalStore.reset();
    send();
    // The running flag outlives the reset, so this still waits for the loop that was begun before
    // it.
    await uploads();
    expect(requestsTo(/journal\/image$/)).toEqual([]);
  });
});
