/*
 * Draws three round badges that share one build: a pale disc of radius 48, a solid one of radius
 * 40 in the full colour, and a sign on top. The badge is drawn 96 wide around 0,0 and halved to
 * fit 48 points, so signs are designed at double size and should stay within the inner disc.
 */
import { atAllDensities } from '#art/atAllDensities';
import { colours, lighter } from '#art/kit/colours';
import { solid } from '#art/kit/shading';
import { star } from '#art/kit/shapes';
import { circle, disc, draw, line, path, place, type Drawing } from '#art/kit/svg';
import type { PictureTable } from '#art/picture';

/** A sign for a site with reviews of the company. It is a drawing of our own, not the site's logo. */
const trustIcon = (colour: string, sign: Drawing) =>
  atAllDensities(48, 48, () =>
    place(draw(circle(0, 0, 48, lighter(colour, 0.8)), solid(disc(0, 0, 40), colour, { depth: 5 }), sign), {
      scale: 0.5,
    }),
  );

/** Seen from above, heading up. */
const AEROPLANE =
  'M0,-19 C3,-19 3.4,-13 3.4,-7 L18,4 V8 L3.4,3.6 L2.6,11 L7,15 V18 L0,16 L-7,18 V15 L-2.6,11 L-3.4,3.6 L-18,8 V4 L-3.4,-7 C-3.4,-13 -3,-19 0,-19 Z';

/**
 * A head and shoulders around 0,0. The size scales both together, and x and y are not scaled by
 * it.
 */
const friend = (x: number, y: number, size: number, colour: string) =>
  place(draw(circle(0, -13, 9.5, colour), path('M-16,16 C-16,-6 16,-6 16,16 Z', colour)), {
    x,
    y,
    scale: size,
  });

/**
 * Order matters inside the signs: the larger white figure comes after its two neighbours to stand
 * in front, and the ribbon tails come before the seal that covers their upper ends.
 */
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
      path('M-14,8 L-19,33 L-10,28 L-4,34 L0,14 L4,34 L10,28 L19,33 L14,8 Z', colours.yellow),
      place(path(star(25, 14, 0.86), colours.white), { y: -6 }),
      place(path(AEROPLANE, colours.sea), { y: -6, rotate: 45, scale: 0.92 }),
    ),
  ),
};
