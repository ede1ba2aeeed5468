/*
 * Draws a kangaroo, an arch bridge and a rock from colours alone. Heights are negative y, counted
 * up from the ground. A second shade is derived from the main colour unless the caller passes one.
 */
import { darker } from './colours';
import { draw, each, ellipse, line, path, place, range } from './svg';

// All these drawings stand on (0, 0).

/** A kangaroo seen from the side, facing right: 120 long and 112 high, in one colour. */
export const kangarooShape = (colour: string) =>
  draw(
    path(
      'M23,-97 C29,-100 36,-96 40,-92 L48,-87 C50,-83 46,-80 41,-80 L34,-79 C30,-76 29,-70 29,-62 C32,-52 32,-44 28,-36 ' +
        'C34,-28 32,-19 24,-12 L20,-8 H36 C40,-7 40,-1 36,0 H5 C0,0 -1,-5 3,-8 L6,-13 C-2,-13 -10,-15 -16,-20 ' +
        'C-28,-8 -46,-2 -70,-1 C-76,-1 -76,-6 -70,-7 C-48,-10 -32,-18 -25,-34 C-20,-53 -6,-62 6,-70 C14,-76 16,-88 23,-97 Z',
      colour,
    ),
    place(ellipse(0, -8, 3.6, 10, colour), { x: 25, y: -95, rotate: -16 }),
    place(ellipse(0, -8, 3.4, 9, colour), { x: 31, y: -95, rotate: 8 }),
    line('M27,-62 L39,-55 L38,-47', colour, 5),
  );

/** A steel arch across a harbour, 200 wide. */
export const harbourBridge = (colour: string, deck: string = darker(colour, 0.2)) =>
  draw(
    each([-92, 80], (x) => path(`M${x},0 V-46 H${x + 12} V0 Z`, deck)),
    line('M-86,-24 Q0,-104 86,-24', colour, 5),
    line('M-86,-12 Q0,-76 86,-12', colour, 3.4),
    each(range(13), (i) => {
      // Thirteen hangers, 12 apart, from x -72 to 72.
      const x = -72 + i * 12;
      // Position along the upper arch, 0 at its left foot and 1 at its right.
      const share = (x + 86) / 172;
      // The height of the upper arch's curve at that position. Its control point lies midway
      // between the feet, so x advances evenly and `share` can serve as the curve's parameter. In
      // the middle it gives -24 - 160 / 4 = -64. Changing the arch means changing these numbers
      // too.
      const top = -24 - 160 * share * (1 - share);
      return line(`M${x},${top} V-20`, colour, 1.8);
    }),
    line('M-104,-20 H104', deck, 5),
  );

/** The great red rock, 300 wide and 60 high. */
export const redRock = (colour: string, shade: string = darker(colour, 0.16)) =>
  draw(
    path('M-150,0 C-142,-30 -128,-44 -104,-48 C-60,-60 40,-62 90,-54 C122,-50 140,-30 150,0 Z', colour),
    path(
      'M90,-54 C122,-50 140,-30 150,0 H40 C64,-8 60,-30 72,-54 Z M-60,0 C-66,-16 -58,-34 -64,-53 L-50,-54 C-52,-34 -44,-18 -46,0 Z M-4,0 C-8,-20 2,-36 -2,-58 H8 C10,-38 4,-20 12,0 Z',
      shade,
    ),
  );
