import { place, type Drawing } from './kit/svg';
import type { Picture } from './picture';

/** A small picture that is kept sharp on every screen. It is drawn around (0, 0), in points. */
export const atAllDensities = (width: number, height: number, content: () => Drawing): Picture => ({
  width,
  height,
  densities: [1, 2, 3],
  draw: () => place(content(), { x: width / 2, y: height / 2 }),
});
