/*
 * Pins down the edges of the draw: a draw equal to a bound passes to the next one, and bounds may
 * come unsorted.
 */
import { drawWinner } from './drawWinner';

test.each([
  [[0.5, 1], 0.49, 0],
  [[0.5, 1], 0.5, 1],
  [[1, 0.5], 0.2, 1],
  [[1, 0.5], 0.7, 0],
  [[0.2, 1, 1], 0.99, 1],
  [[0.6, 0.3], 0.9, 0],
])('of the bounds %j, the draw %d picks option %d', (bounds, draw, winner) => {
  expect(
    drawWinner(
      bounds.map((maxRangeOfProbability) => ({ maxRangeOfProbability })),
      draw,
    ),
  ).toBe(winner);
});
