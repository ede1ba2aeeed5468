const MOST = 8;
const NEAR = 4;

/** The neighbours of the card at `index`, at most eight, in the list's order. */
export function getSimilarHotel<Card>(cards: readonly Card[], index: number): Card[] {
  const isNearEnd = index > 0 && cards.length - index - 1 <= NEAR;
  const after = cards.slice(index + 1, isNearEnd ? undefined : MOST + 1);
  const countBefore = index < NEAR ? index : MOST - after.length;
  const before = index >= countBefore ? cards.slice(index - countBefore, index) : [];
  return [...before, ...after];
}
