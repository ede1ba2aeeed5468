/*
 * Checks that plotted points stay within the screen and clear of the times, for warm, frosty, flat
 * and very short days.
 */
import { plotTemperatures } from './plotTemperatures';

const day = (from: number, rise: number, length = 24) =>
  Array.from({ length }, (_, hour) => ({ time: `${hour}`, temperature: from + hour * rise }));

test.each([
  ['a warm day', day(20, 0.5)],
  ['a frosty day', day(-12, 0.5)],
  ['a day at freezing point', day(0, 0)],
  ['a day of one hour', day(5, 0, 1)],
])('the points of %s lie on the screen and above the line of the times', (_, hourly) => {
  const { outline, points } = plotTemperatures(hourly, 400);
  expect(outline).not.toContain('NaN');
  // Every third hour gets a point: 24 hours give 8, and a single hour gives 1.
  expect(points).toHaveLength(Math.ceil(hourly.length / 3));
  expect(points.filter(({ x, y }) => !(x < 400 && y >= 30 && y < 155))).toEqual([]);
});
