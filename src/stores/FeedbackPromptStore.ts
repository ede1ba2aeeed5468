import { LayoutAnimation } from 'react-native';

import { apiCall } from '#/foundation/api/apiCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_getDaywiseFeedbackOptions } from '#/foundation/constants/endpoints';
import { SCREEN_TRIP_FEED_TAB } from '#/foundation/constants/routeNames';
import { CONSTANT_feedbackFooterText } from '#/foundation/constants/uiTexts';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { toastBottom } from '#/foundation/utils/toasts';

import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import { rememberTrip } from './machinery/trips';
import type { DayFeedbackOption, DayFeedbackRecord } from './records/DayFeedback';

interface DayFeedback {
  readonly itineraryId: string;
  readonly identifier: string;
  /** What the traveller wrote, by the identifier of the option. */
  readonly reviews: Readonly<Record<string, string>>;
  /** Title of the answer that was chosen. */
  readonly responseType: string;
}

/** One of the two answers to one question. */
type Answer = Omit<DayFeedback, 'reviews'>;

const keyOf = ({ itineraryId, identifier, responseType }: Answer) =>
  [itineraryId, identifier, responseType].join('/');

type AnimatedItem = Omit<DayFeedbackRecord['items'][number], 'options'> & {
  readonly options: readonly (DayFeedbackOption & { readonly isVisible: boolean })[];
};

interface AnimatedRecord extends Omit<DayFeedbackRecord, 'items'> {
  readonly items: readonly AnimatedItem[];
  readonly isAnimationComplete: boolean;
}

const REVEAL_INTERVAL = 300;
const FOOTER_PAUSE = 2000;

/** Asks the traveller how a day was: in a footer first, then in a panel with the details. */
export class FeedbackPromptStore {
  /** Only the first one is asked. */
  feedbackData: readonly DayFeedbackRecord[] = [];

  /** The footer's screen is open. */
  isFeedbackFooterVisible = false;
  /** False from an accepted answer until the next question has loaded. */
  isFeedbackFooterActive = true;
  /** An answer is being sent. */
  isFeedbackFooterDisabled = false;

  /** What was written and hasn't been accepted yet, by the key of its answer. */
  private drafts: Readonly<Record<string, DayFeedback['reviews']>> = {};

  isFeedbackPanelVisible = false;
  /** The panel asks what was good, not what was bad. */
  isFeedbackPositive = true;

  /** How many options of either answer are shown. Undefined until the first is about to appear. */
  private revealedCount?: number = undefined;
  private revealTimer?: ReturnType<typeof setInterval> = undefined;

  constructor() {
    defineStore(this, { ofTrip: ['feedbackData', 'isFeedbackFooterActive'] });
  }

  // The footer

  get feedbackOptions(): Partial<DayFeedbackRecord> {
    return this.feedbackData[0] ?? {};
  }

  /** To be called with the route that is shown from now on. */
  trackScreen(routeName: string) {
    this.isFeedbackFooterVisible = routeName === SCREEN_TRIP_FEED_TAB;
  }

  /** Completes with whether the questions for the selected trip have come. */
  fetchFeedBackData(): Promise<boolean> {
    const { selectedItineraryId: itineraryId } = storeRegistry.itineraries;
    const path = withQuery(CONSTANT_getDaywiseFeedbackOptions, { itineraryId });
    return request(this, {
      isForApp: true,
      send: () => apiCall<DayFeedbackRecord[]>(path, {}, 'GET'),
      onDone: (records = []) => {
        this.feedbackData = records;
      },
    });
  }

  /** For questions that the feed has loaded already. */
  setFeedbackData(records: readonly DayFeedbackRecord[]) {
    this.feedbackData = records;
  }

  draftOf(answer: Answer): DayFeedback['reviews'] {
    return this.drafts[keyOf(answer)] ?? {};
  }

  discardDraft(answer: Answer) {
    this.drafts = { ...this.drafts, [keyOf(answer)]: {} };
  }

  /** `path` is the `url` of the record that is answered. The reviews stay a draft until they are accepted. */
  async submitFeedback(feedback: DayFeedback, path: string) {
    this.drafts = { ...this.drafts, [keyOf(feedback)]: feedback.reviews };
    const inItsTrip = rememberTrip();
    const isTaken = await request(this, {
      isForApp: true,
      send: () => apiCall(path, feedback),
      loading: 'isFeedbackFooterDisabled',
      onLate: () => this.discardDraft(feedback),
      onDone: () => {
        this.discardDraft(feedback);
        this.isFeedbackFooterActive = false;
        toastBottom(CONSTANT_feedbackFooterText.submitSuccessful);
      },
      onFailed: () => toastBottom(CONSTANT_feedbackFooterText.submitFailed),
    });
    // Until the next question is there, the footer would ask the one that was just answered.
    if (!isTaken || !(await inItsTrip(this.fetchFeedBackData))) return;
    const askAgain = () => {
      this.isFeedbackFooterActive = true;
    };
    setTimeout(() => inItsTrip(askAgain), FOOTER_PAUSE);
  }

  // The panel

  feedbackPanelOpened() {
    this.isFeedbackPanelVisible = true;
  }

  feedbackPanelClosed() {
    this.isFeedbackPanelVisible = false;
  }

  setPositiveFeedbackMode() {
    this.isFeedbackPositive = true;
  }

  setNegativeFeedbackMode() {
    this.isFeedbackPositive = false;
  }

  /** The record while its options appear one after the other; empty before that. */
  get animatedFeedbackOptions(): Partial<AnimatedRecord> {
    const [record] = this.feedbackData;
    return record?.items && this.revealedCount !== undefined ? withRevealed(record, this.revealedCount) : {};
  }

  animateFeedbackOptions() {
    this.resetAnimationFeedback();
    if (!this.feedbackOptions.items) return;
    this.revealedCount = 0;
    this.revealTimer = setInterval(this.revealNext, REVEAL_INTERVAL);
  }

  resetAnimationFeedback() {
    clearInterval(this.revealTimer);
    this.revealedCount = undefined;
  }

  reset() {
    this.resetAnimationFeedback();
    resetStore(this);
  }

  private revealNext() {
    LayoutAnimation.easeInEaseOut();
    this.revealedCount = (this.revealedCount ?? 0) + 1;
    const { isAnimationComplete = true } = this.animatedFeedbackOptions;
    if (isAnimationComplete) clearInterval(this.revealTimer);
  }
}

function withRevealed(record: DayFeedbackRecord, count: number): AnimatedRecord {
  return {
    ...record,
    items: record.items.map(({ options = [], ...item }) => ({
      ...item,
      options: options.map((option, index) => ({ ...option, isVisible: index < count })),
    })),
    isAnimationComplete: record.items.every(({ options = [] }) => options.length <= count),
  };
}
