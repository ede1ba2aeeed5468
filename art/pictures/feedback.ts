import { atAllDensities } from '#art/atAllDensities';
import { cast } from '#art/kit/cast';
import { colours } from '#art/kit/colours';
import { headAndShoulders } from '#art/kit/person';
import { blob, exclamation } from '#art/kit/shapes';
import { circle, clip, disc, draw, path, place } from '#art/kit/svg';
import { shownAt, type PictureTable } from '#art/picture';

const quoteMark = 'M-2,-9 C-7,-7 -8,-3 -8,1 V9 H0 V1 H-4 C-4,-2 -3,-4 0,-6 Z';

export const pictures: PictureTable = {
  'user-fallback.png': shownAt(70, 70, 3, () =>
    draw(
      circle(35, 35, 35, colours.mint),
      clip(
        disc(35, 35, 35),
        place(path(blob(52, 46, 3), colours.mintPale), { x: 35, y: 28 }),
        place(headAndShoulders(cast.agentVikram), { x: 35, y: 32, scale: 0.8 }),
      ),
    ),
  ),
  'quotes.png': atAllDensities(19, 23, () =>
    draw(
      place(path(quoteMark, colours.green), { x: -0.8 }),
      place(path(quoteMark, colours.mintDeep), { x: 9, y: 0 }),
    ),
  ),
  'infoRed.png': atAllDensities(20, 20, () =>
    draw(circle(0, 0, 9, colours.coral), place(exclamation(11), { y: 0.4 })),
  ),
};
