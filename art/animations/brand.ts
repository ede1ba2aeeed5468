import { colours } from '#art/kit/colours';
import type { Point } from '#art/lottie/format';
import { drawn, film } from '#art/lottie/layers';
import { eases, move } from '#art/lottie/motion';
import { markPlane, markRim, markRing } from '#art/lottie/objects/mark';
import { moved } from '#art/lottie/outline';
import { line, path, place, ring, shaded, type Stroke } from '#art/lottie/shapes';

const { linear } = eases;

const bolt =
  'M148,-282 L-28,-282 Q-42,-282 -47,-268 L-168,40 Q-174,57 -156,57 L-38,57 L-84,266 Q-88,286 -72,272 ' +
  'L164,-42 Q174,-56 156,-56 L44,-56 L162,-262 Q172,-282 148,-282 Z';

const dealsFlare = () => {
  const middle = { at: [207, 368] } as const;
  const gleam = shaded('M-353,-109 H353 V109 H-353 Z', {
    radial: true,
    from: [0, 0],
    to: [353, 0],
    stops: [
      { at: 0, colour: '#09f7a9' },
      { at: 0.467, colour: '#15c98f' },
      { at: 1, colour: '#229c74' },
    ],
  });
  return film(
    {
      width: 414,
      height: 736,
      frames: 69.9999897303284,
      rate: 30.7859954833984,
      name: 'Comp 1',
      version: '5.5.2',
    },
    drawn(middle, path(bolt, '#229c74')),
    drawn(
      {
        at: move<Point>([0, [19, -192]], [64, [147, 918], linear]),
        turn: 67,
        scale: [0.48, 0.88],
        inside: drawn(middle, path(bolt, '#229c74')),
      },
      gleam,
    ),
  );
};

/** Dives into the band of the ring, which is wide enough to fill the screen in the end. */
const splashAnimation = () => {
  const dive = [0.333, 0, 0.833, 0.833] as const;
  const size = 5.64;
  const band = 37 * size;
  const zoom = {
    scale: move([41, 0.62], [63, 23.97, dive]),
    at: move<Point>([41, [576.491, 1215.457]], [63, [562.5 + band * 23.97, 1215.457], dive]),
  };
  return film(
    { width: 1125, height: 2436, frames: 63, from: 43, rate: 24, name: 'Comp 2', version: '5.5.2' },
    drawn(zoom, path(moved(markRing(), [size, 0, 0, size, 0, 0]), colours.green)),
    drawn(zoom, path(moved(markPlane(), [size, 0, 0, size, 0, 0]), colours.green)),
  );
};

const rim = (pen: Partial<Stroke> & { width: number }) =>
  place(
    { at: [400, 400] },
    line(moved(markRim(), [4.4, 0, 0, 4.4, 0, 0]), { colour: colours.white, ...pen }),
  );

const track = () => rim({ width: 32, opacity: 0.16 });

const markFilm = { width: 800, height: 800, rate: 24.9859924316406, name: 'Brand mark', version: '5.5.2' };

const qlmAnimatedLoop = () =>
  film(
    { ...markFilm, frames: 20.999993639016 },
    drawn({}, track()),
    drawn({}, rim({ width: 23, from: 0, to: 0.25, turn: move([0, -1], [21, -361, linear]) })),
  );

/** Follows `qlmAnimatedLoop`, and so begins with the same picture. */
const qlmAnimatedTick = () => {
  const tick = (width: number, colour: string) =>
    line('M314,366 L400,462 L732,212', { colour, width, to: move([21, 0], [26, 1, eases.glide]) });
  const around = () => drawn({}, tick(70, colours.white));
  const growing = rim({
    width: 23,
    from: move([0, 0.75], [17, 0.0528, eases.soft], [18, 0.04, linear], [19, 0.02, linear], [21, 0, linear]),
    to: 1,
    turn: move([0, -271], [17, -559.19, linear], [21, -627, linear]),
  });
  return film(
    { ...markFilm, frames: 44.9999863693199 },
    drawn({ outside: around() }, track()),
    drawn({ outside: around() }, growing),
    drawn({}, tick(32, colours.green)),
  );
};

/** The mark comes nearer until one looks through its ring at what lies behind. */
const starterSplash = () => {
  const approach = [0.7, 0, 0.75, 0.6] as const;
  const size = 3.6;
  const nearest = 14;
  const hole = 28.5 * size * nearest;
  const green = 3000;
  const plane = path(markPlane(), colours.yellow);
  return film(
    { width: 1125, height: 2436, frames: 24, rate: 24 },
    drawn(
      { at: [562.5, 1218] },
      ring(0, 0, move([5, green / 2], [20, hole + green / 2, approach]), {
        colour: colours.green,
        width: green,
      }),
      place(
        { scale: move([0, size], [5, size * 0.9, eases.soft], [20, size * nearest, approach]) },
        path(markRing(), colours.white),
        place(
          { at: move<Point>([5, [0, 0]], [8, [-5, 4], eases.soft], [16, [190, -90], eases.launch]) },
          plane,
        ),
      ),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  dealsFlare,
  splashAnimation,
  qlmAnimatedLoop,
  qlmAnimatedTick,
  starterSplashAnimation: starterSplash,
};
