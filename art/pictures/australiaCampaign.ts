/*
 * Paints a set of still night-time pictures in shared blues and lists them by file name. Small
 * helpers draw a plant round its own foot, and the scene functions place them, back to front, so a
 * later shape covers an earlier one. The table holds the scenes as functions, so nothing is drawn
 * until a picture's `draw` is called.
 */
import { atAllDensities } from '#art/atAllDensities';
import { harbourBridge, kangarooShape, redRock } from '#art/kit/australia';
import { opera } from '#art/kit/buildings';
import { colours, faded, lighter } from '#art/kit/colours';
import { moon, stars } from '#art/kit/landscape';
import { trophy } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { exclamation, sparkle, star } from '#art/kit/shapes';
import { box, draw, each, gradient, line, path, place, range, roundedBox } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type PictureTable } from '#art/picture';

/** The game's screens are painted in this blue; its pictures run out into it. */
const GROUND = '#30409E';
/**
 * Darkest blue of the set: the first colour of the harbour's sky and the nearest strip of land in
 * the outback.
 */
const DEEP = '#121C56';

/** The harbour by night. Text and the trophy stand in its middle, so the sights keep to the sides. */
const harbour = () =>
  draw(
    box(0, 0, 360, 160, gradient(DEEP, '#4653B5')),
    stars(360, 110, 60, 11),
    each(
      [
        [296, 22, 5],
        [318, 40, 4],
        [282, 46, 4.4],
        [302, 70, 5.4],
        [311, 52, 2.6],
      ] as const,
      ([x, y, r]) => sparkle(x, y, r * 1.3, colours.cream),
    ),
    place(harbourBridge('#8C97DB', '#6B77C6'), { x: 296, y: 160, scale: 0.6 }),
    moon(180, 104, 44),
    place(opera(), { x: 62, y: 160, scale: 0.78 }),
    box(0, 158, 360, 115, GROUND),
    path('M0,158 H360 V206 Q270,196 180,206 T0,206 Z', '#2C3B98'),
    path('M0,158 H360 V182 Q270,190 180,182 T0,182 Z', '#283690'),
    each(
      [
        [140, 165, 80],
        [150, 171, 60],
        [158, 177, 50],
        [166, 183, 26],
        [28, 167, 60],
        [44, 174, 36],
        [250, 167, 78],
        [276, 174, 44],
      ] as const,
      ([x, y, length], i) => line(`M${x},${y} h${length}`, faded(colours.cream, i < 4 ? 0.16 : 0.2), 2),
    ),
  );

/**
 * The tuft's foot is at 0,0 and its blades rise to -19, so `x` and `y` name the spot on the ground
 * where it grows.
 */
const grass = (x: number, y: number, colour: string) =>
  place(
    path(
      'M-9,0 C-10,-6 -13,-9 -16,-11 C-9,-10 -6,-6 -5,-2 C-6,-10 -7,-15 -9,-19 C-3,-14 -1,-8 -0.5,-3 C0,-9 2,-15 6,-18 C4,-12 4,-7 4,-2 C6,-6 9,-9 14,-10 C10,-7 8,-4 8,0 Z',
      colour,
    ),
    { x, y },
  );

/**
 * The foot of the trunk is at the origin. The crown comes after the trunk and hides the ends of
 * its three branches.
 */
const gumTree = (leaves: string, trunk: string) =>
  draw(
    line('M0,0 C-2,-26 6,-40 0,-62 M1,-36 C12,-48 18,-54 28,-62 M2,-48 C-8,-56 -14,-62 -22,-66', trunk, 5),
    path(
      'M-44,-66 C-48,-82 -28,-88 -20,-82 C-18,-98 14,-100 16,-84 C30,-90 52,-82 46,-66 C40,-56 18,-58 12,-64 C2,-58 -10,-58 -16,-62 C-24,-56 -40,-56 -44,-66 Z',
      leaves,
    ),
  );

/**
 * Paints no sky, only stars, so the canvas stays empty between them. Each band of land reaches
 * down to 240 and covers the feet of what was drawn before. Tufts take the colour of their band to
 * merge with it; their heights pair with the x list by index, as 198 with 157.
 */
const outback = () =>
  draw(
    place(stars(360, 62, 26, 3), { y: 8 }),
    place(redRock('#A2588F', '#8A4A86'), { x: 232, y: 122, scale: 0.84 }),
    path('M0,120 C70,98 130,126 200,116 S320,106 360,118 V240 H0 Z', '#3A3F9E'),
    path('M0,128 C70,112 130,134 200,126 S320,116 360,128 V240 H0 Z', '#28328A'),
    place(gumTree('#1C2873', '#151E60'), { x: 322, y: 152, scale: 1.1 }),
    place(kangarooShape('#F2A65A'), { x: 72, y: 128, scale: 0.6 }),
    place(kangarooShape('#D98A45'), { x: 126, y: 134, scale: 0.36 }),
    path('M0,156 C90,134 180,166 260,150 S340,146 360,152 V240 H0 Z', '#1C2873'),
    each([24, 198, 274], (x, i) => grass(x, [154, 157, 150][i] ?? 0, '#1C2873')),
    path('M0,192 C110,174 240,202 360,184 V240 H0 Z', DEEP),
    each([60, 232, 338], (x, i) => grass(x, [186, 192, 188][i] ?? 0, DEEP)),
  );

/**
 * Block heights are `36 - y`, so the three tops differ while the feet share one line: 27, 22 and
 * 36 high. The stars sit 16.5 from a block's left edge, which is its middle.
 */
const podium = () =>
  draw(
    each(
      [
        [-50, 9, colours.violet, '2'],
        [18, 14, colours.coral, '3'],
        [-16, 0, colours.green, '1'],
      ] as const,
      ([x, y, colour, rank]) =>
        draw(
          solid(roundedBox(x, y, 33, 36 - y, 3), colour, { depth: 3 }),
          box(x, y, 33, 4, lighter(colour, 0.4), 2),
          text(rank, x + 16, y + 19, 16, colours.white, { weight: 900 }),
        ),
    ),
    place(trophy(), { y: -18, scale: 0.42 }),
    place(path(star(6), colours.yellow), { x: -33.5, y: 0 }),
    place(path(star(5), colours.yellow), { x: 34.5, y: 6 }),
  );

/**
 * The mark is turned by -45 inside a sign turned by 45, so it ends upright. Eight kangaroos in the
 * ground colour, shifted by 2 in steps of about 45 degrees, form an outline round the orange one,
 * which must come last.
 */
const roadSign = () =>
  draw(
    place(
      draw(
        box(-24, -24, 48, 48, colours.amber, 8),
        box(-24, -24, 46, 46, colours.yellow, 7),
        box(-19.5, -19.5, 38, 38, 'none', 4, { stroke: colours.bark, 'stroke-width': 2.6 }),
        place(exclamation(34, colours.bark), { rotate: -45, x: -0.8, y: -0.8 }),
      ),
      { x: 5, y: -5, rotate: 45 },
    ),
    each(range(8), (i) =>
      place(kangarooShape(GROUND), {
        x: -17 + 2 * Math.cos(i * 0.785),
        y: 37 + 2 * Math.sin(i * 0.785),
        scale: 0.31,
      }),
    ),
    place(kangarooShape('#F2A65A'), { x: -17, y: 37, scale: 0.31 }),
  );

/**
 * The two wide scenes become one file each at double size, 360 by 273 points giving 720 by 546
 * pixels. The wavy line has seven arcs of 8, from -28 to 28, which leaves 4 of its 60 points free.
 */
export const pictures: PictureTable = {
  'top.png': shownAt(360, 273, 2, harbour),
  'bottom.png': shownAt(360, 240, 2, outback),
  'leaderboard.png': atAllDensities(110, 73, podium),
  'line.png': atAllDensities(60, 6, () =>
    line('M-28,0 q4,-4 8,0 t8,0 t8,0 t8,0 t8,0 t8,0 t8,0', colours.yellow, 2),
  ),
  'exclamation.png': atAllDensities(78, 78, roadSign),
};
