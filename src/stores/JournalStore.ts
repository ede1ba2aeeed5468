import { when } from 'mobx';

import { apiCall } from '#/foundation/api/apiCall';
import type { ApiResponse } from '#/foundation/api/ApiResponse';
import { buildPath, withQuery } from '#/foundation/constants/buildPath';
import {
  CONSTANT_getJournalScreenDetails,
  CONSTANT_initializeJournal,
  CONSTANT_journalDeleteStory,
  CONSTANT_journalImageDetails,
  CONSTANT_journalStoryOperations,
  CONSTANT_publishJournal,
  CONSTANT_refreshJournalData,
  CONSTANT_updateJournalDetails,
} from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { readRecords } from '#/foundation/utils/readRecords';
import { showAlert } from '#/foundation/utils/showAlert';
import { wait } from '#/foundation/utils/wait';

import {
  activeStoriesOf,
  categorizePages,
  changeStory,
  reversePagesAndStories,
  withoutImage,
} from './journal/journalPages';
import { movedToEnd, nextOf, replaced } from './journal/photoQueue';
import { uploadJournalImage } from './journal/uploadJournalImage';
import { defineStore, resetStore, watchReset, type Field } from './machinery/defineStore';
import { inOrder } from './machinery/inOrder';
import { request, type RequestPlan } from './machinery/request';
import type {
  ImageUploadQueueEntry,
  JournalDocument,
  JournalHomeConfig,
  JournalPage,
  JournalStory,
  PickedJournalImage,
} from './records/Journal';

interface StoryPlace {
  pageId: string;
  storyId: string;
}

const PERSISTED: Field<JournalStore>[] = [
  'homeScreenDetails',
  '_journalDetails',
  'journalItineraryId',
  'imageUploadQueue',
  'imageUploadQueueError',
];
const PAUSE_AFTER_NO_ANSWER = 5000;
/** Before each further round of attempts at the photos that were refused. A restarting back end refuses all for a while. */
const PAUSES_BETWEEN_ROUNDS = [5000, 60_000];

/** The travel journal of the selected trip, and the photos that are on their way into it. */
export class JournalStore {
  homeScreenDetails: JournalHomeConfig = {};
  isHomeScreenLoading = false;
  homeScreenError = false;

  /** The journal that was loaded last, with the trip that it tells of. */
  _journalDetails: Partial<JournalDocument> = {};
  journalItineraryId = '';
  isJournalRefreshing = false;
  journalRefreshError = false;
  isJournalDetailsLoading = false;
  journalDetailsError = false;
  isJournalTitleLoading = false;
  isJournalTitleError = false;

  imageUploadQueue: readonly ImageUploadQueueEntry[] = [];
  /** A photo was given up, and the traveller hasn't been told yet. */
  imageUploadQueueError = false;
  isImageUploadQueueRunning = false;
  /** How often the photos that are being uploaded have been refused before. */
  private uploadRound = 0;
  /** Uploaded, but not in the journal until its reload has answered. */
  private confirmedImages: readonly ImageUploadQueueEntry[] = [];

  /** Loads are numbered, so that a slow reply can't replace a newer journal. */
  private lastLoadSent = 0;
  lastLoadKept = 0;

  constructor() {
    defineStore(this, {
      ofOwner: ['imageUploadQueue'],
      persisted: PERSISTED,
      items: ['_homeScreenDetails', '_journalDetails', '_imageUploadQueue', '_imageUploadQueueError'],
      sharedItem: '_homeScreenDetails',
      // The queue goes on with the photos of whoever signs in next.
      outlivesLogout: ['isImageUploadQueueRunning'],
      ofTrip: [
        'homeScreenDetails',
        'homeScreenError',
        '_journalDetails',
        'journalItineraryId',
        'lastLoadKept',
        'journalRefreshError',
        'journalDetailsError',
        'isJournalTitleError',
      ],
    });
  }

  // What is read of it

  /** Whether the selected trip's journal is loaded, or known not to be begun. */
  get isJournalKnown() {
    return this.journalItineraryId === this.itineraryId;
  }

  /** Empty while the selected trip has no journal, or it isn't loaded. */
  get journalDetails(): Partial<JournalDocument> {
    return this.isJournalKnown ? this._journalDetails : {};
  }

  get isJournalInitialized() {
    return this.journalDetails.initialized ?? false;
  }

  get journalId() {
    return this.journalDetails.journalId ?? '';
  }

  get journalTitle() {
    return this.journal.title ?? '';
  }

  get journalDesc() {
    return this.journal.desc ?? '';
  }

  get journalCoverImage() {
    return this.journal.coverImage?.imageUrl ?? '';
  }

  get journalOwner() {
    return this.journal.owner ?? '';
  }

  get journalCreatedTime() {
    return this.journal.creationTimeStr ?? '';
  }

  get journalPublishedTime() {
    return this.journal.publishedTimeStr ?? '';
  }

  get isJournalPublished() {
    return this.journal.published ?? false;
  }

  get journalUrl() {
    return this.journal.url ?? '';
  }

  get shareIllustration() {
    return this.homeScreenDetails.shareImage?.imageUrl ?? '';
  }

  /** What a traveller who begins to write is offered. */
  get journalStartData() {
    const { sugTitle, sugTitleLength, sugDesc, sugDescLength } = this.journalDetails;
    return { title: sugTitle, titleLength: sugTitleLength, desc: sugDesc, descLength: sugDescLength };
  }

  get pages(): readonly JournalPage[] {
    return readRecords(this.journal.pages).map((page) => ({ ...page, stories: readRecords(page.stories) }));
  }

  get reversedPagesAndStories() {
    return reversePagesAndStories(this.pages);
  }

  get categorizedPages() {
    return categorizePages(this.pages);
  }

  get activeStories() {
    return activeStoriesOf(this.pages);
  }

  getPageById({ pageId }: Pick<StoryPlace, 'pageId'>): Partial<JournalPage> {
    return this.pages.find((page) => page.pageId === pageId) ?? {};
  }

  getStoriesByPageId(pageId: string): readonly JournalStory[] {
    return this.getPageById({ pageId }).stories ?? [];
  }

  getStoryById({ pageId, storyId }: StoryPlace): Partial<JournalStory> {
    return this.getStoriesByPageId(pageId).find((story) => story.storyId === storyId) ?? {};
  }

  getImagesById(place: StoryPlace) {
    return readRecords(Object.values(this.getStoryById(place).images ?? {}));
  }

  // Loading it. Each completes with whether it has come.

  async getHomeScreenDetails(): Promise<boolean> {
    const { itineraryId } = this;
    const path = withQuery(CONSTANT_getJournalScreenDetails, { itineraryId });
    const load = ++this.lastLoadSent;
    let isBegun = false;
    const isLoaded = await request(this, {
      loading: 'isHomeScreenLoading',
      failed: 'homeScreenError',
      send: () => apiCall<{ initialized?: boolean; conf?: JournalHomeConfig }>(path, {}, 'GET'),
      onDone: ({ initialized = false, conf = {} } = {}) => {
        this.homeScreenDetails = conf;
        isBegun = initialized;
        if (!isBegun) this.keepJournal(load, itineraryId, {});
      },
    });
    return isLoaded && (!isBegun || this.refreshJournalInformation());
  }

  async refreshJournalInformation({ isForApp = false } = {}): Promise<boolean> {
    const { itineraryId } = this;
    if (!itineraryId) return false;
    const load = ++this.lastLoadSent;
    return request(this, {
      isForApp,
      loading: 'isJournalRefreshing',
      failed: 'journalRefreshError',
      send: () =>
        apiCall<JournalDocument>(withQuery(CONSTANT_refreshJournalData, { itineraryId }), {}, 'GET'),
      onDone: (journal) => this.keepJournal(load, itineraryId, journal),
    });
  }

  initializeJournalDetails(): Promise<boolean> {
    const { itineraryId } = this;
    return request(this, {
      loading: 'isJournalDetailsLoading',
      failed: 'journalDetailsError',
      send: () => apiCall<JournalDocument>(withQuery(CONSTANT_initializeJournal, { itineraryId })),
      onDone: (journal) => this.keepJournal(++this.lastLoadSent, itineraryId, journal),
    });
  }

  // Writing it. Each completes with whether the back end has taken the change, and reloads the journal.

  updateJournalTitle({ title, desc }: { title: string; desc: string }): Promise<boolean> {
    return this.change({
      loading: 'isJournalTitleLoading',
      failed: 'isJournalTitleError',
      send: () => this.sendTexts('JOURNAL', this.journalId, { title, desc }),
      onDone: () => this.keepChange({ title, desc }),
    });
  }

  /** Doesn't wait for the reload. */
  submitStory(storyId: string, title: string, richText: string): Promise<boolean> {
    const withTexts = (story: JournalStory) => ({ ...story, title, richText, initialized: true });
    return request(this, {
      send: () => this.sendTexts('STORY', storyId, { title, richText }),
      onDone: () => {
        this.keepChange({ pages: changeStory(this.pages, storyId, withTexts) });
        void this.refreshJournalInformation();
      },
    });
  }

  /** Completes with the id of the new story. */
  async createNewStory(pageId: string): Promise<string | undefined> {
    const { itineraryId, journalId } = this;
    let storyId: string | undefined;
    const isCreated = await this.change({
      send: () =>
        apiCall<{ storyId: string }>(CONSTANT_journalStoryOperations, { itineraryId, journalId, pageId }),
      onDone: (story) => {
        storyId = story?.storyId;
      },
    });
    return isCreated ? storyId : undefined;
  }

  deleteStory(storyId: string): Promise<boolean> {
    const path = buildPath(CONSTANT_journalDeleteStory, { storyId });
    return this.change({
      send: () => apiCall(path, { storyId }, 'DELETE'),
      onDone: () => this.keepChange({ pages: changeStory(this.pages, storyId, () => []) }),
    });
  }

  deleteImage(storyId: string, imageId: string): Promise<boolean> {
    const { itineraryId } = this;
    const image = { id: storyId, image: { imageId }, imageType: 'OTHERS', itineraryId, type: 'STORY' };
    const remove = (story: JournalStory) => withoutImage(story, imageId);
    return this.change({
      send: () => apiCall(CONSTANT_journalImageDetails, image, 'DELETE'),
      onDone: () => this.keepChange({ pages: changeStory(this.pages, storyId, remove) }),
    });
  }

  publishJournal(): Promise<boolean> {
    const path = withQuery(CONSTANT_publishJournal, { journalId: this.journalId });
    return this.change({ send: () => apiCall(path) });
  }

  // Its photos

  addImagesToQueue(storyId: string, images: readonly PickedJournalImage[] = []) {
    const { itineraryId } = this;
    const entries = images.map((image) => ({ storyId, itineraryId, image, failureCount: 0 }));
    this.imageUploadQueue = [...this.imageUploadQueue, ...entries];
    void this.startImageUploadQueue();
  }

  /** Uploads one photo after the other until none is left. */
  async startImageUploadQueue() {
    if (this.isImageUploadQueueRunning || !this.itineraryId) return;
    this.isImageUploadQueueRunning = true;
    try {
      let goesOn = true;
      while (goesOn) goesOn = await this.uploadNextImage();
      if (this.imageUploadQueueError && this.imageUploadQueue.length === 0) this.tellOfMissingImages();
    } finally {
      this.isImageUploadQueueRunning = false;
    }
  }

  /** The photos that were picked for a story and aren't among its images yet. */
  getPendingImages(storyId: string): PickedJournalImage[] {
    return [...this.confirmedImages, ...this.imageUploadQueue]
      .filter((entry) => entry.storyId === storyId)
      .map(({ image }) => image);
  }

  /** How many photos of a story are still to be uploaded. */
  storyImageQueueStatus(storyId: string) {
    return { pendingImages: this.getPendingImages(storyId).length };
  }

  reset() {
    resetStore(this, PERSISTED);
  }

  private get itineraryId() {
    return storeRegistry.itineraries.selectedItineraryId;
  }

  private get journal(): NonNullable<JournalDocument['journal']> {
    return this.journalDetails.journal ?? {};
  }

  private keepJournal(load: number, itineraryId: string, journal: Partial<JournalDocument> = {}) {
    if (load < this.lastLoadKept) return;
    this.lastLoadKept = load;
    this.journalRefreshError = false;
    this._journalDetails = journal;
    this.journalItineraryId = itineraryId;
  }

  /** A reload can be slow or fail. Meanwhile no editor may open on the former texts, nor on a deleted story. */
  private keepChange(change: JournalDocument['journal']) {
    const journal = { ...this.journal, ...change };
    this.keepJournal(++this.lastLoadSent, this.itineraryId, { ...this.journalDetails, journal });
  }

  private sendTexts(type: 'JOURNAL' | 'STORY', id: string, texts: Record<string, string>) {
    const data = Object.entries(texts).map(([key, value]) => ({ key, value }));
    const body = { data, id, itineraryId: this.itineraryId, type };
    return inOrder(`${type} ${id}`, (options) =>
      apiCall(CONSTANT_updateJournalDetails, body, 'POST', options),
    );
  }

  /**
   * Sends a change, and reloads the journal when the back end has taken it. Completes with whether something may follow
   * on it: not after a failure, nor when its author has logged out meanwhile.
   */
  private async change<Reply extends ApiResponse>(plan: RequestPlan<JournalStore, Reply>): Promise<boolean> {
    const hasLoggedOut = watchReset(this);
    const isDone = await request(this, plan);
    if (isDone) await this.refreshJournalInformation();
    return isDone && !hasLoggedOut();
  }

  /** Completes with whether the queue goes on: not when it is empty, nor when the session has expired. */
  private async uploadNextImage(): Promise<boolean> {
    const { appState } = storeRegistry;
    const entry = nextOf(this.imageUploadQueue);
    if (!entry) return false;
    const hasLoggedOut = watchReset(this);
    if (entry.failureCount > this.uploadRound) await wait(PAUSES_BETWEEN_ROUNDS[entry.failureCount - 1] ?? 0);
    this.uploadRound = entry.failureCount;
    await when(() => appState.isConnected);

    if (hasLoggedOut()) return true;
    const outcome = await uploadJournalImage(entry).catch((error: unknown) => {
      logError(error);
      return 'FAILED';
    });
    // By now the queue may be that of the next user.
    if (hasLoggedOut()) return true;
    if (outcome === 'SESSION_EXPIRED') return false;
    if (typeof outcome === 'object') {
      this.replaceInQueue(entry, { ...entry, ...outcome });
    } else if (outcome === 'DONE') {
      void this.showConfirmedImage(entry);
    } else if (outcome === 'NO_ANSWER' || outcome === 'STORE_OUT_OF_REACH') {
      // Others may be smaller, or the photo store in reach again.
      if (outcome === 'STORE_OUT_OF_REACH') this.imageUploadQueue = movedToEnd(this.imageUploadQueue, entry);
      // The phone can report a connection that leads nowhere, as on a Wi-Fi without internet.
      await wait(PAUSE_AFTER_NO_ANSWER);
    } else if (appState.isConnected) {
      const isGivenUp = entry.failureCount >= PAUSES_BETWEEN_ROUNDS.length;
      if (isGivenUp) this.imageUploadQueueError = true;
      this.replaceInQueue(entry, ...(isGivenUp ? [] : [{ ...entry, failureCount: entry.failureCount + 1 }]));
    }
    return true;
  }

  private tellOfMissingImages() {
    this.imageUploadQueueError = false;
    showAlert(
      'Some photos are missing',
      'We couldn’t upload all the photos of your journal. Please add the missing ones to their stories again.',
    );
  }

  private async showConfirmedImage(entry: ImageUploadQueueEntry) {
    this.replaceInQueue(entry);
    this.confirmedImages = [...this.confirmedImages, entry];
    // A message may have brought another trip, whose journal would be loaded.
    await when(() => entry.itineraryId === this.itineraryId);
    await this.refreshJournalInformation({ isForApp: true });
    this.confirmedImages = this.confirmedImages.filter((confirmed) => confirmed !== entry);
  }

  private replaceInQueue(entry: ImageUploadQueueEntry, ...replacement: ImageUploadQueueEntry[]) {
    this.imageUploadQueue = replaced(this.imageUploadQueue, entry, ...replacement);
  }
}
