/*
 * Checks when the rating dialog appears, by writing the stored items that showInAppReview reads
 * and then looking at the dialogs shown. isAsked starts from cleared items, while asksAgain keeps
 * whatever the last answer stored, so a test can ask, answer and ask again. Opening the store is
 * mocked. The timers are real, so the helpers wait until the timeouts in the code have run.
 */
import { DAY_MS } from '#/foundation/utils/tripDays';
import { openReview } from '#/platform/app/appReview';
import { removeItem, writeItem } from '#/platform/storage/storage';
import { shownDialogs } from '#tests/device/dialog';

import { showInAppReview } from './inAppReview';

jest.mock('#/platform/app/appReview', () => ({ openReview: jest.fn(async () => undefined) }));

/**
 * Removed before each case, since an item left by an earlier one would change the outcome.
 */
const ITEMS = ['userVisits', 'setReTrigger', 'isAppReviewCancelled', 'isAppReviewSubmitted'];

/** Whether somebody with these items is asked for a rating. */
async function isAsked(items: Record<string, string>, minVisits = 0) {
  shownDialogs.length = 0;
  for (const name of ITEMS) await removeItem(name);
  for (const [name, text] of Object.entries(items)) await writeItem(name, text);
  return asksAgain(minVisits);
}

async function asksAgain(minVisits = 0) {
  shownDialogs.length = 0;
  await showInAppReview(0, minVisits);
  // Even a delay of 0 goes through setTimeout, so the dialog can't be there yet when
  // showInAppReview resolves.
  await new Promise((resolve) => setTimeout(resolve, 10));
  return shownDialogs.length > 0;
}

const answer = async (text: string) => {
  shownDialogs
    .at(-1)
    ?.buttons.find((button) => button.text === text)
    ?.onPress?.();
  // "OK" opens the store 500 ms after the press, so 600 ms leaves time for the call and the write
  // that follows it.
  await new Promise((resolve) => setTimeout(resolve, 600));
};

/**
 * The pause ends at exactly 15 days: 14 days is less than the limit and still pauses, while 15
 * days no longer is.
 */
const daysAgo = (days: number) => ({
  isAppReviewCancelled: 'true',
  setReTrigger: String(Date.now() - days * DAY_MS),
});

it.each([
  ['on the first visit', {}, 0, false],
  ['once they have come back', { userVisits: '1' }, 0, true],
  ['before they have come often enough', { userVisits: '3' }, 3, false],
  ['two weeks after “Later”', { userVisits: '9', ...daysAgo(14) }, 0, false],
  ['15 days after “Later”', { userVisits: '9', ...daysAgo(15) }, 0, true],
  ['after a rating', { userVisits: '9', ...daysAgo(40), isAppReviewSubmitted: 'true' }, 0, false],
])('asks a user %s: %p', async (_, items, minVisits, isExpected) => {
  expect(await isAsked(items, minVisits)).toBe(isExpected);
});

it('asks no more after a rating, but again when the store could not be opened', async () => {
  // Fails the first opening only. The submitted item is written after a successful opening, so the
  // first "OK" stores nothing and the second one does.
  jest.mocked(openReview).mockRejectedValueOnce(new Error('No store'));
  await isAsked({ userVisits: '1' });
  await answer('OK');
  expect(await asksAgain()).toBe(true);
  await answer('OK');
  expect(await asksAgain()).toBe(false);
});

it('leaves a user who said “Later” alone for now', async () => {
  await isAsked({ userVisits: '1' });
  await answer('Later');
  expect(await asksAgain()).toBe(false);
});
