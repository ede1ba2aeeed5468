import { atAllDensities } from '#art/atAllDensities';
import { colours, lighter } from '#art/kit/colours';
import { globeEmblem } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { check, star } from '#art/kit/shapes';
import { circle, disc, draw, each, line, path, place, type Drawing } from '#art/kit/svg';
import type { PictureTable } from '#art/picture';

/** What people say about the company elsewhere: signs of our own, not the marks of those who publish it. */
const trustIcon = (colour: string, sign: Drawing) =>
  atAllDensities(48, 48, () =>
    place(draw(circle(0, 0, 48, lighter(colour, 0.8)), solid(disc(0, 0, 40), colour, { depth: 5 }), sign), {
      scale: 0.5,
    }),
  );

const friend = (x: number, y: number, size: number, colour: string) =>
  place(draw(circle(0, -13, 9.5, colour), path('M-16,16 C-16,-6 16,-6 16,16 Z', colour)), {
    x,
    y,
    scale: size,
  });

export const pictures: PictureTable = {
  'facebook.png': trustIcon(
    colours.indigo,
    draw(
      friend(-15, 6, 0.8, lighter(colours.indigo, 0.5)),
      friend(15, 6, 0.8, lighter(colours.indigo, 0.5)),
      friend(0, 8, 1.1, colours.white),
    ),
  ),
  'google.png': trustIcon(
    colours.greenDark,
    draw(
      line('M10,10 L23,23', colours.white, 8),
      circle(-4, -4, 19, colours.white),
      place(path(star(13, 5, 0.5), colours.yellow), { x: -4, y: -3.4 }),
    ),
  ),
  'iata.png': trustIcon(
    colours.sea,
    draw(
      place(globeEmblem(19, colours.white), { y: -3 }),
      each([false, true], (flip) =>
        place(path('M20,-4 C30,-4 36,-8 39,-14 C40,0 32,12 18,12 Z', colours.white), { flip }),
      ),
      place(draw(circle(0, 0, 11, colours.yellow), check(12, colours.bark, 3.4)), { y: 22 }),
    ),
  ),
};
