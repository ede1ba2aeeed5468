/**
 * The position of the option with the smallest bound above `draw`, a number from 0 up to 1; of equal bounds the first.
 * When no bound is above it, the largest wins.
 */
export function drawWinner(options: readonly { maxRangeOfProbability: number }[], draw: number): number {
  const bounds = options.map((option) => option.maxRangeOfProbability);
  const above = bounds.filter((bound) => bound > draw);
  return Math.max(0, bounds.indexOf(above.length > 0 ? Math.min(...above) : Math.max(...bounds)));
}
