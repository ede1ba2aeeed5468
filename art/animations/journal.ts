import { colours } from '#art/kit/colours';
import { smoothLoop } from '#art/kit/shapes';
import { range } from '#art/kit/svg';
import type { Curve, Point } from '#art/lottie/format';
import { drawn, film, handle, staged, type Composition, type Layer } from '#art/lottie/layers';
import { eases, loopOf, move, type Animated } from '#art/lottie/motion';
import { curveOf } from '#art/lottie/outline';
import { path } from '#art/lottie/shapes';

const { soft, glide, launch } = eases;

const FRAMES = 48;
/** How many frames the figure itself has: more than the loop shows, so that the ending can go on with it. */
const LASTING = 72;
const SIZE = { width: 1000, height: 1000 };
const MIDDLE: Point = [500, 500];

const { sway, run } = loopOf(FRAMES);

/** A brush stroke that winds outwards around the middle, thin where it begins and thick where it ends. */
const arm = (thickness: number) => {
  const along = range(7).map((step) => step / 6);
  const edge = (share: number, side: number): Point => {
    const angle = (Math.PI / 180) * 170 * (1 - share);
    const reach =
      90 + 250 * share ** 0.8 + side * thickness * 0.5 * Math.sin(Math.PI * (0.12 + share * 0.62));
    return [500 + Math.cos(angle) * reach, 500 + Math.sin(angle) * reach];
  };
  const outline = [
    ...along.map((share) => edge(share, 1)),
    ...[...along].reverse().map((share) => edge(share, -1)),
  ];
  return curveOf(smoothLoop(outline));
};

/** Swells and slims again. The points stay the same ones, so the outline can change smoothly. */
const breathing = (): Animated<Curve> => move([0, arm(96)], [24, arm(128), soft], [FRAMES, arm(96), soft]);

/** The six strokes, each a composition of its own, numbered from `first`. */
const strokes = (first: number) => {
  const composition = (number: number, layers: readonly Layer[], name?: string): Composition => ({
    id: `comp_${first + number}`,
    name,
    ...SIZE,
    frames: LASTING,
    layers,
  });
  const shape = (name: string, colour: string, outline: Animated<Curve>, from = 0, until = LASTING) =>
    drawn({ name, from, until }, path(outline, colour));
  /** Two layers take turns. */
  const relay = (name: string, colour: string, outline: Animated<Curve>, frame: number) => [
    shape(name, colour, outline, 0, frame),
    shape(name, colour, outline, frame),
  ];
  return {
    red: composition(0, [shape('red Outlines', colours.coral, arm(110))]),
    blue: composition(1, [
      staged(composition(2, [shape('blue Outlines', colours.blue, arm(120))], 'Pre-comp 1'), {
        name: 'Pre-comp 1',
      }),
    ]),
    green: composition(3, relay('seperate green Outlines', colours.green, arm(112), 34)),
    pink: composition(4, relay('pink Outlines', '#f78fb3', breathing(), 24)),
    lime: composition(5, [shape('yellow-top-green Outlines', colours.mintDeep, arm(104))]),
    yellow: composition(6, relay('yellow Outlines', colours.yellow, breathing(), 24)),
  };
};

/** Strokes of colour that swirl about the middle, each a little ahead of or behind its place. */
const swirl = (first: number, shortened = LASTING): Layer[] => {
  const { red, blue, green, pink, lime, yellow } = strokes(first);
  const heart = handle({ name: 'Null 1', at: MIDDLE, scale: sway(1, 0.94, { times: 2 }), until: LASTING });
  const whirl = (name: string, from: number) =>
    handle({ name, parent: heart, turn: run(from, from - 360), until: LASTING });
  const [second, third, fourth, fifth] = [
    whirl('Null 2', -169),
    whirl('Null 3', -109),
    whirl('Null 4', -49),
    whirl('Null 5', 11),
  ];
  const stroke = (composition: Composition, parent: Layer, turn: number, lag: number, until = LASTING) =>
    staged(composition, {
      parent,
      pivot: MIDDLE,
      turn: sway(turn - 13, turn + 13, { lag }),
      scale: sway(0.94, 1.05, { lag: lag + 0.3 }),
      until,
    });
  return [
    heart,
    second,
    third,
    fourth,
    fifth,
    stroke(red, second, 0, 0, shortened),
    stroke(green, fourth, 0, 0.4),
    stroke(blue, third, 0, 0.2, shortened),
    stroke(yellow, fifth, 120, 0.8),
    stroke(lime, fourth, 120, 0.65),
    stroke(pink, fifth, 0, 0.1),
  ];
};

const journalFilm = { ...SIZE, frames: FRAMES, rate: 24, version: '5.5.2' };

const journalPublishingLoop = () => film({ ...journalFilm, name: 'Comp 1' }, ...swirl(0));

/** Begins with the first picture of `journalPublishingLoop`, then draws the whole figure together. */
const journalPublishEnd = () => {
  const figure = { id: 'comp_0', ...SIZE, frames: LASTING, layers: swirl(1, 34) };
  return film(
    { ...journalFilm, name: 'Comp 7' },
    staged(figure, {
      name: 'Pre-comp 2',
      pivot: MIDDLE,
      at: move<Point>([10, MIDDLE], [26, [657.496, 436.811], soft], [47, [551.742, 451.226], glide]),
      scale: move([10, 1], [26, 0.76, soft], [47, 0.18, glide]),
      turn: move([26, 0], [37, -103, launch]),
    }),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  journalPublishingLoop,
  journalPublishEnd,
};
