import { colours } from '#art/kit/colours';
import { randomFrom } from '#art/kit/shapes';
import { range } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { drawn, staged } from '#art/lottie/layers';
import { eases, move } from '#art/lottie/motion';
import { box, circle, line, place, type Drawing } from '#art/lottie/shapes';

const PAPERS = [colours.yellow, colours.coral, colours.green, colours.violet, colours.blue];

const paper = (index: number, size: number): Drawing => {
  const colour = PAPERS[index % PAPERS.length]!;
  if (index % 4 === 3) return circle(0, 0, size * 0.5, colour);
  if (index % 4 === 2)
    return line(`M${-size},0 q${size / 2},${-size} ${size},0 t${size},0`, { colour, width: size * 0.4 });
  return box(-size * 0.8, -size * 0.4, size * 1.6, size * 0.8, colour, 1);
};

interface Shot {
  id: string;
  count: number;
  frames: number;
  /** Way from the muzzle to the farthest piece at the top of its flight. */
  reach: number;
  /** How far below the muzzle the pieces end. */
  drop: number;
  /** Degrees by which pieces stray from the vertical. */
  spread: number;
  size: number;
  seed: number;
}

/** Pieces of paper that are shot up, slow down in the air and flutter to the ground. */
export const confettiShot = ({ id, count, frames, reach, drop, spread, size, seed }: Shot) => {
  const random = randomFrom(seed);
  const width = reach * 1.6;
  const height = reach * 1.1 + drop;
  const muzzle: Point = [width / 2, reach * 1.1];

  const pieces = range(count).map((index): Drawing => {
    const angle = (random(-spread, spread) * Math.PI) / 180;
    const power = reach * random(0.4, 1);
    const aside = Math.sin(angle) * power;
    const up = -Math.cos(angle) * power;
    const from = random(0, 4);
    const top = frames * random(0.2, 0.3);
    const end = frames - random(0, frames * 0.12);
    const half = (top + end) / 2;
    return place(
      {
        x: move([from, 0], [top, aside, eases.rise], [end, aside * 1.25 + random(-20, 20), eases.soft]),
        y: move([from, 0], [top, up, eases.rise], [end, drop, eases.fall]),
      },
      place(
        {
          turn: move([from, random(0, 90)], [end, random(-260, 260)]),
          scale: move<Point>(
            [from, [0, 0]],
            [from + 2, [1, 1]],
            [half, [1, -0.9], eases.soft],
            [end - 8, [1, 0.9], eases.soft],
            [end, [0, 0]],
          ),
        },
        paper(index, size * random(0.8, 1.3)),
      ),
    );
  });

  const composition = { id, width, height, frames, layers: [drawn({ at: muzzle }, pieces)] };
  /** Places the shot at a point, leaning to one side. */
  return (options: { at: Point; turn: number; start?: number; mirrored?: boolean }) =>
    staged(composition, {
      at: options.at,
      pivot: muzzle,
      turn: options.turn,
      scale: [options.mirrored ? -1 : 1, 1],
      start: options.start,
      from: options.start,
    });
};
