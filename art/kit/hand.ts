import { colours, darker } from './colours';
import { box, draw, line, path, type Drawing } from './svg';

const THUMB =
  'M-15,4 C-8,-2 -4,-12 -4,-24 C-4,-34 10,-34 11,-22 C11.4,-15 9,-9 7,-5 H25 C33,-5 34,5 28,7 C34,9 33,18 27,19 C31,21 30,29 24,29.5 C27,32 25,38 19,38 H-2 C-8,38 -11,34 -15,34 Z';

/** A raised thumb around (0, 0), about 70 x 75. Turn it over for thumbs down. */
export const thumb = (colour: string = '#F2BE8D', cuff: string = colours.green): Drawing =>
  draw(
    path(THUMB, colour),
    line('M13,7 h14 M14,19 h12 M14,29.4 h9', darker(colour, 0.2), 2),
    box(-36, 0, 22, 38, cuff, 5),
    box(-36, 27, 22, 11, darker(cuff, 0.18), 5),
  );

/** The raised thumb as a line drawing, for small controls. */
export const thumbLine = (colour: string, width: number, fill = 'none'): Drawing =>
  draw(
    path(THUMB, fill, { stroke: colour, 'stroke-width': width, 'stroke-linejoin': 'round' }),
    box(-33, 4, 12, 31, fill === 'none' ? 'none' : fill, 3, { stroke: colour, 'stroke-width': width }),
  );
