import type { Color } from '#/ui/primitives/StyleProps';

/** The night sky over the trip planner, at the top of the page … */
export const NIGHT = '#34429C';
/** … and the search bar, which takes its place. */
const MINT = 'rgba(204, 242, 231, 1)';

const [FROM, TO] = [300, 360];

const stops = [
  [0x34, 204],
  [0x42, 242],
  [0x9c, 231],
] as const;

/** What the status bar stands on when the page is scrolled so far. */
export function statusBarColor(offset: number): Color {
  if (offset <= FROM) return NIGHT;
  if (offset >= TO) return MINT;
  const share = (offset - FROM) / (TO - FROM);
  const channels = stops.map(([night, mint]) => Math.round(night + (mint - night) * share));
  return `rgba(${channels.join(', ')}, 1)`;
}
