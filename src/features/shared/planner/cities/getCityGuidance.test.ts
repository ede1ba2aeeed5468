/*
 * Checks the advice on both sides of its limits, such as 4 and 3 or -1 and -2 days left, with the
 * lower bound fixed at 2.
 */
import { getCityGuidance } from './getCityGuidance';

// The last row shows that a single city keeps the friendly text with 0 days left, yet is flagged
// as a warning.
it.each([
  [['Rome', 'Paris'], 4, '2 - 4 days left, keep adding', false],
  [['Rome', 'Paris'], 3, 'Just about the right travel time.', false],
  [['Rome', 'Paris'], 2, 'Just about the right travel time.', false],
  [['Rome', 'Paris'], 1, 'Too much to see, Too little time', true],
  [['Rome', 'Paris'], -1, 'Too much to see, Too little time', true],
  [['Rome', 'Paris'], -2, 'Itinerary could overshoot by 2 days', true],
  [['Rome'], 0, 'Rome! Great choice, keep adding', true],
])('says for %j with up to %i days left "%s"', (names, maxDays, text, isWarning) => {
  expect(getCityGuidance(names, 2, maxDays)).toEqual({ text, isWarning });
});
