import { colours } from '#art/kit/colours';
import { eases, move } from '#art/lottie/motion';
import { around, circle, line, place, type Drawing } from '#art/lottie/shapes';

/** Lets a drawing grow out of nothing, with a little too much swing. */
export const popUp = (frame: number, ...drawing: Drawing[]) =>
  place({ scale: move([frame, 0], [frame + 10, 1, eases.spring]) }, ...drawing);

/** A tick in a disc, 2 `r` wide, whose stroke is drawn from the given frame on. */
export const tickSign = (r: number, frame = 0, colour: string = colours.green) => [
  circle(0, 0, r, colour),
  line(`M${-r * 0.42},${r * 0.04} L${-r * 0.1},${r * 0.34} L${r * 0.44},${-r * 0.3}`, {
    colour: colours.white,
    width: r * 0.2,
    to: move([frame, 0], [frame + 9, 1, eases.glide]),
  }),
];

export const crossSign = (r: number, frame = 0, colour: string = colours.coral) => [
  circle(0, 0, r, colour),
  ...[1, -1].map((side, index) =>
    line(`M${-r * 0.32 * side},${-r * 0.32} L${r * 0.32 * side},${r * 0.32}`, {
      colour: colours.white,
      width: r * 0.2,
      to: move([frame + index * 5, 0], [frame + index * 5 + 5, 1, eases.glide]),
    }),
  ),
];

/** Short strokes that fly off in all directions, as around something that has just arrived. */
export const rays = (from: number, to: number, frame: number, colour: string, count = 12, turned = 0) => {
  const stroke = (reach: number) =>
    line(`M0,${-from} V${-reach}`, {
      colour,
      width: move([frame, (to - from) * 0.16], [frame + 14, 0, eases.soft]),
      from: move([frame + 3, 0], [frame + 14, 1, eases.settle]),
      to: move([frame, 0], [frame + 9, 1, eases.settle]),
    });
  return [0, 1].map((short) =>
    place(
      { turn: turned + (short * 360) / count },
      around(count / 2, stroke(from + (to - from) * (short ? 0.72 : 1))),
    ),
  );
};
