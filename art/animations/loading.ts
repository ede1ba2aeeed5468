/*
 * Shows a ball that bounces twice per loop and throws up small pieces at each landing. An undrawn
 * handle holds the ball's path and squash, and the yellow disc, its shine and its green mark are
 * parented to it, so they move as one. Ball, shadow and splashes make up an inner scene of 403 by
 * 440, which the film enlarges to its own canvas. The landing frames, 14.386 and 45.554, recur in
 * several key lists and have to be changed together.
 */
import { colours, faded } from '#art/kit/colours';
import type { Point } from '#art/lottie/format';
import { drawn, film, handle, staged, type Layer } from '#art/lottie/layers';
import { eases, move } from '#art/lottie/motion';
import { curveOf } from '#art/lottie/outline';
import { circle, ellipse, line, path, ring, box } from '#art/lottie/shapes';

const { soft, settle, spring, fall, rise } = eases;

/** What flies up where the ball lands: a crumb, a drop and a little star. */
const splash = () => {
  // Hides the pieces at size 0 until frame 6 and fades them out by 17, the end of the composition.
  // Frame 6 is thus the moment of impact within a splash.
  const appear = { scale: move([6, 0], [10, 1, settle]), opacity: move([10, 1], [17, 0, soft]) };
  const flying = (x: number, y: number, turn: number) => ({
    ...appear,
    at: move<Point>([6, [20, 52]], [17, [x, y], settle]),
    turn: move([6, 0], [17, turn]),
  });
  return {
    id: 'comp_1',
    width: 60,
    height: 60,
    frames: 17,
    layers: [
      drawn(flying(38, 36, 80), box(-2.5, -2.5, 5, 5, colours.coral, 1)),
      drawn(flying(49, 46, 0), circle(0, 0, 2.6, colours.blue)),
      drawn(
        flying(28, 24, 60),
        line('M0,0 V-4.6 M0,0 L4,2.3 M0,0 L-4,2.3', { colour: colours.green, width: 1.8 }),
      ),
    ],
  };
};

/** A ball that never tires, for all the places where something is still loading. */
const visaSuccessAnimation = () => {
  const r = 76;
  const top = 232;
  const ground = 366;
  // The handle marks the foot of the ball, not its centre: what hangs on it is drawn `r` higher.
  // Scaling therefore squashes the ball against the ground instead of lifting it off. The second
  // bounce lasts slightly longer than the first, 31.169 frames against 28.771, and the last keys
  // repeat the first so that the loop closes.
  const ball = handle({
    name: 'Sphere.Texture',
    at: move<Point>(
      [0, [201, top]],
      [14.386, [201, ground], fall],
      [28.771, [201, top], rise],
      [45.554, [201, ground], fall],
      [59.94, [201, top], rise],
    ),
    scale: move<Point>(
      [0, [1, 1]],
      [12, [0.97, 1.04], soft],
      [14.386, [1.07, 0.912], settle],
      [20, [0.98, 1.02], spring],
      [28.771, [1, 1], soft],
      [43, [0.97, 1.04], soft],
      [45.554, [1.07, 0.912], settle],
      [51, [0.98, 1.02], spring],
      [59.94, [1, 1], soft],
    ),
  });
  // The pieces leave at frame 6 of their own time, so a start of 8.3916 makes them fly at 14.39,
  // when the ball lands; 39.5604 does the same for 45.554. A `side` of -1 mirrors the splash
  // through its negative width and puts it left of the ball, at x 157 instead of 245.
  const explosion = (start: number, side: 1 | -1): Layer =>
    staged(splash(), {
      name: 'Explosion',
      at: [201 + side * 44, 364],
      pivot: [20, 56],
      scale: [side * 1.7, 1.7],
      start,
      from: start,
      until: start + 16.7832,
    });
  const scene = {
    id: 'comp_0',
    width: 403,
    height: 440,
    frames: 62,
    layers: [
      drawn(
        {
          at: [201, 368],
          scale: move<Point>(
            [0, [1, 1]],
            [14.386, [0, 0], fall],
            [28.771, [1, 1], rise],
            [45.554, [0, 0], fall],
            [59.94, [1, 1], rise],
          ),
        },
        ellipse(0, 0, 58, 8, faded(colours.navy, 0.28)),
      ),
      explosion(8.3916, -1),
      explosion(8.3916, 1),
      explosion(39.5604, -1),
      explosion(39.5604, 1),
      ball,
      drawn({ parent: ball, at: [0, -r] }, circle(0, 0, r, colours.yellow)),
      drawn(
        { parent: ball, at: [0, -r], turn: move([0, -50], [28.771, 10, soft], [59.94, -50, soft]) },
        ring(0, 0, r - 13, { colour: colours.white, width: 7, from: 0.54, to: 1 }),
      ),
      drawn(
        { parent: ball, at: [0, -r], turn: move([0, -2], [28.771, 6, soft], [59.94, -2, soft]) },
        path('M32,-26 L-31,5 L-9,14 Z', colours.green),
        path('M32,-26 L-9,14 L3,31 Z', colours.greenDark),
      ),
    ],
  };
  // 403 by 440 times 3.06 gives about 1233 by 1346, so the scene fills the canvas exactly, with
  // its middle laid on the canvas's middle. The mask is the outline of the inner scene, in that
  // scene's own units. Its 62 frames outlast the film's 61, so it doesn't run out before the end.
  return film(
    {
      width: 1233,
      height: 1346,
      frames: 61.0000024845809,
      rate: 29.9700012207031,
      name: 'screen-mockup 2',
      version: '5.5.2',
    },
    staged(scene, {
      name: 'Ball.1',
      at: [616.5, 673],
      pivot: [201.5, 220],
      scale: 3.06,
      mask: curveOf('M0,0 H403 V440 H0 Z'),
    }),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  visaSuccessAnimation,
};
