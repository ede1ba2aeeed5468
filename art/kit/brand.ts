import { colours, faded } from './colours';
import { circle, draw, line, path, place, type Drawing } from './svg';

const fold = (plane: string) => (plane === colours.yellow ? colours.amber : faded(plane, 0.62));

/**
 * The mark: a Q whose tail is a paper plane taking off. About 100 x 100 around (0, 0).
 */
export const brandMark = (ring: string = colours.green, plane: string = colours.yellow): Drawing =>
  draw(
    line('M3,37 A37,37 0 1 1 36.8,-4', ring, 17),
    path('M53,8 L2,13 L19,29 Z', plane, { stroke: plane, 'stroke-width': 3, 'stroke-linejoin': 'round' }),
    path('M53,8 L19,29 L29,50 Z', fold(plane), {
      stroke: fold(plane),
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
  );

/** The name in single-stroke letters: 296 wide, its letters standing on y 0 and 46 high without their tails. */
const letters = [
  'M34,-23 A17,17 0 1 1 0,-23 A17,17 0 1 1 34,-23 M34,-40 V15',
  'M52,-40 V-20 A14.5,14.5 0 0 0 81,-20 V-40 M81,-20 V-6',
  'M99,-40 V-6',
  'M117,-60 V-6',
  'M135,-40 V-6 M135,-26 A13,13 0 0 1 161,-26 V-6 M161,-26 A13,13 0 0 1 187,-26 V-6',
  'M239,-23 A17,17 0 1 1 205,-23 A17,17 0 1 1 239,-23',
  'M257,-40 V-6 M257,-24 C257,-34 263,-40 271,-40',
  'M317,-23 A17,17 0 1 1 283,-23 A17,17 0 1 1 317,-23 M317,-40 V-6',
].join('');

export const WORDMARK_WIDTH = 326;

/** From x 0 to 326 and y -66 to 20. */
export const wordmark = (colour: string = colours.pine, dot: string = colours.yellow): Drawing =>
  place(draw(line(letters, colour, 9.4), circle(99, -56, 6.2, dot)), { x: 4.7 });

/** Mark and name side by side: 444 wide and 100 high, its left edge centred on (0, 0). */
export const logo = (
  colour: string = colours.pine,
  ring: string = colours.green,
  accent: string = colours.yellow,
) =>
  draw(
    place(brandMark(ring, accent), { x: 50, scale: 0.98 }),
    place(wordmark(colour, accent), { x: 116, y: 23 }),
  );
