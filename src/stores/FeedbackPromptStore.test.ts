/*
 * Checks the two parts of the feedback prompt that depend on time: the options that appear step by
 * step, and the footer's rest after an accepted answer. Fake timers stand still until a test
 * advances them, and each test starts with the store, the sandbox and the toasts emptied.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { shownToasts } from '#tests/device/toast';
import { makeItEvening, sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import type { DayFeedbackRecord } from './records/DayFeedback';
import { rootStore } from './rootStore';

const { feedbackPrompt: store } = rootStore;

beforeAll(async () => {
  const itineraries = { selectedItineraryId: 'meera-europe' };
  standInStores({ ...rootStore, itineraries });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  sandbox.reset();
  makeItEvening();
  store.reset();
  shownToasts.length = 0;
  // These two stay real, so asynchronous work that relies on them can finish without the clock
  // being moved.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
});

afterEach(() => jest.useRealTimers());

it('reveals the options of both answers one after the other', () => {
  const options = (count: number) =>
    Array.from({ length: count }, (_, index) => ({ identifier: `${index}` }));
  // The middle item has no options at all and must count as an empty list.
  const items = [{ options: options(3) }, {}, { options: options(1) }];
  const shown = () =>
    store.animatedFeedbackOptions.items?.map(
      (item) => item.options.filter(({ isVisible }) => isVisible).length,
    );
  store.animateFeedbackOptions();
  expect(store.animatedFeedbackOptions).toEqual({});

  store.feedbackData = [{ items }] as unknown as DayFeedbackRecord[];
  store.animateFeedbackOptions();
  // The second call has to stop the first timer. With two running, 600 ms would bring four steps
  // instead of two, and the animation would be complete too early.
  store.animateFeedbackOptions();
  expect(shown()).toEqual([0, 0, 0]);
  jest.advanceTimersByTime(600);
  // Two steps of 300 ms show up to two options of each item: two of three, none of none, one of
  // one.
  expect(shown()).toEqual([2, 0, 1]);
  expect(store.animatedFeedbackOptions.isAnimationComplete).toBe(false);
  jest.advanceTimersByTime(300);
  expect(store.animatedFeedbackOptions.isAnimationComplete).toBe(true);
  jest.runOnlyPendingTimers();
  // An interval would set itself again after running, so a count of zero shows that it was
  // cleared.
  expect(jest.getTimerCount()).toBe(0);
});

it('rests after an answer until the next question is there', async () => {
  await store.fetchFeedBackData();
  const { itineraryId = '', identifier = '', url = '', items = [] } = store.feedbackOptions;
  const feedback = { itineraryId, identifier, reviews: {}, responseType: items[0]!.title };
  sandbox.nextAnswer(url, 'fail');
  await store.submitFeedback(feedback, url);
  expect(store.isFeedbackFooterActive).toBe(true);

  await store.submitFeedback(feedback, url);
  // The accepted answer is followed by a new fetch, which finds no further question. The footer
  // still waits out its pause of 2000 ms.
  expect(store).toMatchObject({ feedbackOptions: {}, isFeedbackFooterActive: false });
  jest.advanceTimersByTime(2000);
  expect(store.isFeedbackFooterActive).toBe(true);
  expect(shownToasts).toEqual(['Unable to record feedback.', 'Thanks for your feedback!']);
});
