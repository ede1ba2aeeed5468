import { atAllDensities } from '#art/atAllDensities';
import { harbourBridge, kangarooShape, redRock } from '#art/kit/australia';
import { opera } from '#art/kit/buildings';
import { colours, faded, lighter } from '#art/kit/colours';
import { moon, stars } from '#art/kit/landscape';
import { trophy } from '#art/kit/objects';
import { solid } from '#art/kit/shading';
import { exclamation, sparkle, star } from '#art/kit/shapes';
import { box, draw, each, gradient, line, path, place, roundedBox } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type PictureTable } from '#art/picture';

/** The game's screens are painted in this blue; its pictures run out into it. */
const GROUND = '#30409E';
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
    moon(180, 104, 46),
    place(harbourBridge('#8C97DB', '#6B77C6'), { x: 302, y: 160, scale: 0.7 }),
    place(opera(), { x: 62, y: 160, scale: 0.78 }),
    box(0, 158, 360, 115, gradient('#26358F', GROUND)),
    box(0, 215, 360, 58, gradient(faded(GROUND, 0), GROUND)),
    each(
      [
        [150, 166, 60],
        [138, 173, 84],
        [158, 180, 40],
        [24, 167, 54],
        [44, 174, 40],
        [262, 168, 70],
        [286, 176, 44],
      ] as const,
      ([x, y, length]) => line(`M${x},${y} h${length}`, faded(colours.cream, 0.22), 2),
    ),
  );

const outback = () =>
  draw(
    place(redRock('#7A5BB8', '#6A4EA8'), { x: 244, y: 128, scale: 0.78 }),
    path('M0,126 C70,104 130,132 200,122 S320,112 360,124 V240 H0 Z', '#28368C'),
    place(kangarooShape('#F2A65A'), { x: 74, y: 128, scale: 0.56 }),
    place(kangarooShape('#D98A45'), { x: 124, y: 131, scale: 0.34 }),
    path('M0,158 C90,132 180,168 260,150 S340,148 360,154 V240 H0 Z', '#1C2873'),
    each(
      [
        [22, 160],
        [214, 168],
        [318, 160],
        [340, 166],
      ] as const,
      ([x, y]) => line(`M${x},${y} l-7,-13 M${x},${y} v-17 M${x},${y} l7,-13`, '#4653B5', 2.4),
    ),
    path('M0,196 C110,176 240,206 360,186 V240 H0 Z', DEEP),
  );

const podium = () =>
  draw(
    each(
      [
        [-50, 12, colours.violet, '2'],
        [18, 18, colours.coral, '3'],
        [-16, 2, colours.green, '1'],
      ] as const,
      ([x, y, colour, place_]) =>
        draw(
          solid(roundedBox(x, y, 33, 36 - y, 3), colour, { depth: 3 }),
          box(x, y, 33, 4, lighter(colour, 0.4), 2),
          text(place_, x + 16, y + 19, 15, colours.white, { weight: 900 }),
        ),
    ),
    place(trophy(), { y: -17, scale: 0.44 }),
    place(path(star(6), colours.yellow), { x: -33, y: 1 }),
    place(path(star(5), colours.yellow), { x: 34, y: 8 }),
  );

const roadSign = () =>
  draw(
    place(
      draw(
        box(-26, -26, 52, 52, colours.amber, 8),
        box(-25, -25, 50, 50, colours.yellow, 7),
        box(-21, -21, 42, 42, 'none', 4, { stroke: colours.bark, 'stroke-width': 2.6 }),
      ),
      { rotate: 45 },
    ),
    place(kangarooShape(colours.bark), { x: -6, y: 15, scale: 0.3 }),
    place(exclamation(34, colours.coral), { x: 17, y: 0 }),
  );

export const pictures: PictureTable = {
  'top.png': shownAt(360, 273, 2, harbour),
  'bottom.png': shownAt(360, 240, 2, outback),
  'leaderboard.png': atAllDensities(110, 73, podium),
  'line.png': atAllDensities(60, 6, () =>
    line('M-28,0 q4,-4 8,0 t8,0 t8,0 t8,0 t8,0 t8,0 t8,0', colours.yellow, 2),
  ),
  'exclamation.png': atAllDensities(78, 78, roadSign),
};
