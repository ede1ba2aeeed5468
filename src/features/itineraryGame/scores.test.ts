/*
 * Checks how activities and transfers are scored when their own score, or a part of it, is absent.
 */
import { scoreActivity, scoreTransferMode, scoreTransferOption } from './scores';

const activityOptions = {
  activityScores: { 1: { NOON: 2, DEFAULT: 3 }, 2: { MORNING: 0 } },
  defaultActivitySlotScore: 1.5,
  defaultActivityScore: 4,
};

// Row by row: 3 × 2, 3 × the default 1.5, the default 4 × 1.5, 4 × a real 0, and no entry at all.
test.each([
  [1, '1_Noon', 6],
  [1, '2_Morning', 4.5],
  [2, '1_Evening', 6],
  [2, '1_Morning', 0],
  [3, '1_Noon', 0],
])('activity %i in slot %s scores %d', (id, slotKey, score) => {
  expect(scoreActivity(activityOptions, id, slotKey)).toBe(score);
});

test('a transfer without a score of its own gets the default of its vehicle', () => {
  const scores = { transferScores: { cab: 0, WALK: 0 }, defaultTransferScore: { SHARED: 1, PRIVATE: 2 } };

  // The cab keeps its own 0, while the WALK below treats 0 as no score and takes the SHARED
  // default.
  expect(scoreTransferOption(scores, 'cab')).toBe(0);
  expect(scoreTransferOption(scores, 'flight')).toBe(1);
  expect(scoreTransferOption(scores, 'train', 'PRIVATE')).toBe(2);
  expect(scoreTransferMode(scores, 'WALK')).toBe(1);
  // A missing number would turn the total into NaN.
  expect(scoreTransferOption({}, 'train', 'SLEEPER')).toBe(0);
});
