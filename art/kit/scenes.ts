/*
 * Builds whole backgrounds as markup strings by stacking kit pieces from back to front: sky first,
 * then sun, distance, middle ground and near things. Later pieces paint over earlier ones, so the
 * order of the arguments to `draw` is what hides feet, seams and far objects. Positions are shares
 * of the width and height, while pieces with fixed dimensions are scaled by a factor taken from
 * the canvas, so a scene keeps its layout when the format changes. The result has no svg root of
 * its own; `svgDocument` can supply that.
 */
import { hotel, temple, waterVilla } from './buildings';
import { colours, darker, lighter } from './colours';
import {
  beach,
  birds,
  bush,
  cloud,
  hills,
  mountain,
  palm,
  parasol,
  pine,
  sea,
  sky,
  skyline,
  sun,
  tree,
  type TimeOfDay,
} from './landscape';
import { box, draw, each, path, place, type Drawing } from './svg';
import { aeroplane, sailboat, vapour } from './vehicles';

/**
 * Complete places that fill a canvas of any size; the foreground is left free for people and things.
 */
export type Scene = (width: number, height: number, time?: TimeOfDay) => Drawing;

/**
 * The shorter side sets the scale, so a very wide or very tall canvas doesn't inflate the clouds.
 * On 600 by 300 the factor is 1: the larger cloud sits at (120, 72), the fainter one at (336, 42)
 * with scale 0.6.
 */
const clouds = (width: number, height: number, colour: string = colours.white) => {
  const size = Math.min(width, height) / 300;
  return draw(
    place(cloud(colour), { x: width * 0.2, y: height * 0.24, scale: size, opacity: 0.9 }),
    place(cloud(colour), { x: width * 0.56, y: height * 0.14, scale: size * 0.6, opacity: 0.7 }),
  );
};

/**
 * The strip of land reaches down to 0.51 of the height, yet the sea starts at 0.5 and is drawn
 * later, so no sky shows between them. The sea likewise runs on to 0.8 beneath the beach that
 * begins at 0.7.
 */
export const beachScene: Scene = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    sky(width, height, time),
    sun(width * 0.76, height * 0.26, 30 * size),
    clouds(width, height),
    birds(width * 0.42, height * 0.3),
    path(
      `M${width * 0.5},${height * 0.51}C${width * 0.58},${height * 0.42} ${width * 0.66},${height * 0.46} ${width * 0.72},${height * 0.44}S${width * 0.88},${height * 0.36} ${width},${height * 0.42}V${height * 0.51}Z`,
      lighter(colours.aqua, 0.15),
    ),
    sea(width, height * 0.5, height * 0.8),
    place(sailboat(), { x: width * 0.62, y: height * 0.57, scale: size * 0.55 }),
    beach(width, height * 0.7, height),
    place(palm(210), { x: width * 0.1, y: height * 0.84, scale: size }),
    place(palm(150, colours.green), { x: width * 0.04, y: height * 0.87, scale: size }),
    place(parasol(110), { x: width * 0.88, y: height * 0.9, scale: size }),
  );
};

/**
 * Both skylines and the ground share `base`, so move them together through it. Tree sizes cycle
 * through 90, 104 and 118, and the gap between 0.34 and 0.66 keeps the middle open.
 */
export const cityScene: Scene = (width, height, time = 'dawn') => {
  const base = height * 0.78;
  return draw(
    sky(width, height, time),
    sun(width * 0.72, height * 0.3, height * 0.08),
    clouds(width, height),
    skyline(width, base, height * 0.46, colours.mist, 4),
    skyline(width, base, height * 0.32, colours.steel, 9),
    box(0, base, width, height - base, '#8CCFB2'),
    each([0.06, 0.2, 0.34, 0.66, 0.8, 0.95], (x, i) =>
      place(tree(90 + (i % 3) * 14, i % 2 ? colours.greenDark : '#1FA877'), {
        x: width * x,
        y: base + 4,
        scale: height / 480,
      }),
    ),
    path(`M0,${height * 0.84}H${width}V${height}H0Z`, colours.fog),
  );
};

/**
 * Pines cycle through sizes 90, 112 and 134 and alternate between 0.8 and 0.84 of the height,
 * which breaks up the row. The front hills must follow them to paint over their feet.
 */
export const mountainScene: Scene = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    sky(width, height, time),
    sun(width * 0.2, height * 0.24, 26 * size),
    clouds(width, height),
    place(mountain(360, 220, '#9DB7DA'), { x: width * 0.3, y: height * 0.74, scale: size }),
    place(mountain(420, 270, colours.slate), { x: width * 0.64, y: height * 0.76, scale: size }),
    hills(width, height * 0.62, height, '#5CC99A', 3),
    each([0.06, 0.12, 0.2, 0.82, 0.9, 0.96], (x, i) =>
      place(pine(90 + (i % 3) * 22), { x: width * x, y: height * (0.8 + (i % 2) * 0.04), scale: size }),
    ),
    hills(width, height * 0.78, height, colours.greenDark, 8),
  );
};

/**
 * The sand is drawn after the temple and palms and covers what lies below 0.8 of the height,
 * including the palm feet at 0.82. The two palms on the right are mirrored. The walkway widens
 * from 0.12 to 0.32 of the width towards the viewer.
 */
export const templeScene: Scene = (width, height, time = 'sunset') => {
  const size = height / 400;
  return draw(
    sky(width, height, time),
    sun(width * 0.5, height * 0.4, 62 * size, '#FFE9A8'),
    birds(width * 0.2, height * 0.26, colours.wine),
    hills(width, height * 0.6, height, '#D9745F', 5),
    place(temple(), { x: width * 0.5, y: height * 0.8, scale: size * 1.5 }),
    each([0.12, 0.24, 0.8, 0.92], (x, i) =>
      place(palm(150 + (i % 2) * 36, colours.forest), {
        x: width * x,
        y: height * 0.82,
        scale: size,
        flip: i > 1,
      }),
    ),
    path(`M0,${height * 0.8}H${width}V${height}H0Z`, '#F0C58C'),
    path(
      `M${width * 0.44},${height * 0.8}H${width * 0.56}L${width * 0.66},${height}H${width * 0.34}Z`,
      lighter('#F0C58C', 0.4),
    ),
  );
};

/**
 * The tighter side decides the scale: 1120 by 360 gives min(2, 1) = 1. Wake and jet are joined
 * before placing, so both tilt nose up by 9 degrees as one. The lower clouds deliberately overrun
 * the side and bottom edges.
 */
export const flightScene: Scene = (width, height, time = 'day') => {
  const size = Math.min(width / 560, height / 360);
  return draw(
    sky(width, height, time),
    sun(width * 0.82, height * 0.22, 30 * size),
    place(cloud(), { x: width * 0.16, y: height * 0.26, scale: size, opacity: 0.8 }),
    place(draw(place(vapour(190), { x: -100, y: -4 }), aeroplane()), {
      x: width * 0.5,
      y: height * 0.42,
      scale: size * 1.25,
      rotate: -9,
    }),
    each([-0.02, 0.2, 0.42, 0.64, 0.86, 1.04], (x, i) =>
      place(cloud(i % 2 ? colours.white : colours.snow), {
        x: width * x,
        y: height * (0.98 + (i % 2) * 0.06),
        scale: size * 2.2,
      }),
    ),
  );
};

/**
 * The lawn follows the hotel and hides anything below their common line at 0.78; its height of
 * 0.22 is the remainder, so change both together.
 */
export const hotelScene: Scene = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    sky(width, height, time),
    sun(width * 0.76, height * 0.24, 28 * size),
    clouds(width, height),
    hills(width, height * 0.56, height, '#A9DCC0', 4),
    place(hotel(), { x: width * 0.5, y: height * 0.78, scale: size * 1.6 }),
    box(0, height * 0.78, width, height * 0.22, '#6CC79B'),
    path(
      `M${width * 0.46},${height * 0.78}H${width * 0.54}L${width * 0.64},${height}H${width * 0.36}Z`,
      colours.cream,
    ),
    each([0.14, 0.84], (x, i) =>
      place(palm(190), { x: width * x, y: height * 0.84, scale: size, flip: i === 1 }),
    ),
    each([0.28, 0.7, 0.95], (x) =>
      place(bush(80, colours.greenDark), { x: width * x, y: height * 0.8, scale: size }),
    ),
  );
};

/**
 * Villas go from far to near: y runs 0.58, 0.64, 0.7 and the scale factor 0.8, 1.1, 1.4, so nearer
 * ones overlap farther ones. The walkway thickens from 0.01 to 0.03 of the height for the same
 * depth.
 */
export const lagoonScene: Scene = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    sky(width, height, time),
    sun(width * 0.24, height * 0.24, 28 * size),
    clouds(width, height),
    sea(width, height * 0.48, height, '#2CB7C2'),
    each([0.4, 0.62, 0.86], (x, i) =>
      place(waterVilla(), { x: width * x, y: height * (0.58 + i * 0.06), scale: size * (0.8 + i * 0.3) }),
    ),
    path(
      `M${width * 0.3},${height * 0.57}L${width},${height * 0.7}V${height * 0.73}L${width * 0.3},${height * 0.58}Z`,
      darker('#B98248', 0.1),
    ),
  );
};
