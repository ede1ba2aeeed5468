/*
 * Checks the day count and the ring's share against times placed around one fixed opening.
 */
import { countDownToWindow } from './countDownToWindow';

const OPENING = new Date(2027, 0, 31, 12).getTime();
/**
 * Negative days give a time after the opening.
 */
const before = (days: number) => OPENING - days * 86_400_000;

// Ten days left count as 10 + 1 = 11 and a wait of 30 as 31, so 11 / 31 gives 35.48. In the last
// row the wait comes to 0, less than the count of 3, which then serves as the whole and gives 100.
test.each([
  { left: 10, wait: 30, count: 11, fill: 35.48 },
  { left: 1.5, wait: 3, count: 2, fill: 50 },
  { left: -0.5, wait: 3, count: 1, fill: 25 },
  { left: -5, wait: 3, count: 0, fill: 0 },
  { left: 2, wait: -1, count: 3, fill: 100 },
])('$left days left of $wait show as $count', ({ left, wait, count, fill }) => {
  const times = { windowOpenTime: OPENING, currentTime: before(left), convertedTime: before(wait) };
  expect(countDownToWindow(times)).toEqual({ count, fillPercentage: expect.closeTo(fill) });
});
