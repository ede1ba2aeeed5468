import type { Color } from '#/ui/primitives/StyleProps';

/** The colour of the night sky over the trip planner, at the top of the page. */
export const NIGHT = '#34429C';
/** The colour of the search bar, which replaces the night sky when the page is scrolled. */
const MINT = 'rgba(204, 242, 231, 1)';

const [FROM, TO] = [300, 360];

const stops = [
  [0x34, 204],
  [0x42, 242],
  [0x9c, 231],
] as const;

/** The colour behind the status bar when the page is scrolled by `offset`. */
export function statusBarColor(offset: number): Color {
  if (offset <= FROM) return NIGHT;
  if (offset >= TO) return MINT;
  const share = (offset - FROM) / (TO - FROM);
  const channels = stops.map(([night, mint]) => Math.round(night + (mint - night) * share));
  return `rgba(${channels.join(', ')}, 1)`;
}
