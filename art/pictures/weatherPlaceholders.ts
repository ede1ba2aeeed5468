/*
 * Draws the pale pictures that stand in for weather: a greyed graph and a block of blank text
 * lines. Both are built from plain shapes in fixed coordinates, with bars where words would be.
 */
import { colours, faded } from '#art/kit/colours';
import { box, circle, clip, draw, each, gradient, line, path, type Drawing } from '#art/kit/svg';
import { shownAt, type PictureTable } from '#art/picture';

/**
 * Left open so that it can serve twice: as the line itself, and, closed down to y 200, as the
 * filled area. It spans the full width of 360.
 */
const CURVE = 'M0,104 C30,100 46,66 84,62 S140,92 176,88 S236,40 276,46 S336,84 360,78';

/**
 * The tip lies 8 below the given point and the round head is centred 3 above it.
 */
const pinMark = (x: number, y: number): Drawing =>
  draw(
    path(
      `M${x},${y + 8} C${x - 2},${y + 4} ${x - 6},${y + 1} ${x - 6},${y - 3} a6,6 0 0 1 12,0 C${x + 6},${y + 1} ${x + 2},${y + 4} ${x},${y + 8} Z`,
      colours.steel,
    ),
    circle(x, y - 3, 2.2, colours.white),
  );

/**
 * The dots are typed in by hand to lie along the curve, so they must change with it.
 */
export const pictures: PictureTable = {
  'weather-graph-disabled.png': shownAt(360, 200, 2, () =>
    draw(
      path(`${CURVE} V200 H0 Z`, gradient('#D3D8E6', '#F7F8FB')),
      line(CURVE, '#C3CAdd', 2.4),
      each(
        [
          [28, 95],
          [84, 62],
          [142, 82],
          [200, 79],
          [258, 46],
          [316, 66],
        ] as const,
        ([x, y]) =>
          draw(
            line(`M${x},${y + 8} V166`, faded('#C3CADD', 0.5), 1, { 'stroke-dasharray': '2 5' }),
            circle(x, y, 4, colours.white, { stroke: '#C3CADD', 'stroke-width': 2 }),
            box(x - 9, y - 20, 18, 7, '#DDE1EC', 3.5),
            box(x - 13, 174, 26, 7, '#DDE1EC', 3.5),
          ),
      ),
    ),
  ),
  'weather-placeholder.png': shownAt(192, 72, 3, () =>
    draw(
      pinMark(8, 12),
      clip('M20,4 h110 v14 h-110 Z', box(20, 4, 104, 14, gradient('#CBD2E4', '#E3E7F1', 0), 7)),
      box(0, 26, 76, 9, '#DDE1EC', 4.5),
      box(82, 26, 40, 9, '#E8EAF3', 4.5),
      box(0, 43, 92, 9, '#DDE1EC', 4.5),
      box(0, 60, 132, 8, '#E8EAF3', 4),
    ),
  ),
};
