/*
 * Draws four square tiles, each with one lively object on a coloured disc of radius 92. They share
 * a single loop of 90 frames, and `tile` supplies canvas and disc, so the tiles differ in what
 * they add on top. Key lists here run to `FRAMES` and close on their opening value; breaking that
 * would make a tile jerk when it repeats.
 */
import { colours, faded } from '#art/kit/colours';
import { bell, gift } from '#art/kit/objects';
import { sparkle } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf } from '#art/lottie/motion';
import { priceTag } from '#art/lottie/objects/priceTag';
import { zuppo } from '#art/lottie/objects/zuppo';
import { circle, line, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring } = eases;

const FRAMES = 90;
const { cycle, sway } = loopOf(FRAMES);

/** One thing on a coloured disc. */
const tile = (colour: string, ...drawing: Drawing[]) =>
  scene({ width: 200, height: 200, frames: FRAMES }, circle(100, 100, 92, colour), ...drawing);

/**
 * The body bobs twice and the arm waves four times while the head nods once. Whole numbers of
 * repeats bring them back together at the end of the loop.
 */
const zuppoTile = () =>
  tile(
    colours.mint,
    place(
      { x: 100, y: sway(182, 178, { times: 2 }), scale: 0.86 },
      zuppo({ nod: sway(-6, 6), rightArm: sway(84, 106, { times: 4 }) }),
    ),
  );

const dealsOffersTile = () =>
  tile(colours.rose, place({ at: [100, 26], turn: sway(-11, 11), scale: 1.2 }, still(priceTag())));

/**
 * The gift is raised by 58 inside the scaled `place`, so it squashes towards the point at y 156
 * that it stands on. The sparkles peak at frames 34 and 40, just after the gift has settled at 32,
 * and stay at size 0 for the rest.
 */
const rewardTile = () =>
  tile(
    colours.straw,
    place(
      {
        at: [100, 156],
        scale: cycle<Point>([
          [0, [1, 1]],
          [8, [1.08, 0.9], soft],
          [18, [0.95, 1.08], settle],
          [32, [1, 1], spring],
          [FRAMES, [1, 1]],
        ]),
      },
      place({ at: [0, -58], scale: 1.42 }, still(gift())),
    ),
    place(
      {
        at: [44, 62],
        scale: cycle([
          [0, 0],
          [24, 0],
          [34, 1, settle],
          [46, 0, soft],
          [FRAMES, 0],
        ]),
      },
      still(sparkle(0, 0, 15, colours.white)),
    ),
    place(
      {
        at: [158, 54],
        scale: cycle([
          [0, 0],
          [30, 0],
          [40, 1, settle],
          [54, 0, soft],
          [FRAMES, 0],
        ]),
      },
      still(sparkle(0, 0, 18, colours.white)),
    ),
  );

const supportTile = () => {
  // The swings die away, 16, -14, 11, -8, 4, and the bell hangs still from frame 46 to the end of
  // the loop.
  const ring = cycle([
    [0, 0],
    [6, 16, soft],
    [14, -14, soft],
    [22, 11, soft],
    [30, -8, soft],
    [38, 4, soft],
    [46, 0, soft],
    [FRAMES, 0],
  ]);
  // A `side` of -1 mirrors the arc about x 100, so its ends fall at 42 instead of 158. The arcs
  // fade out by frame 46, together with the last swing of the bell.
  const wave = (side: 1 | -1) =>
    place(
      {
        at: [100, 96],
        scale: [side, 1],
        opacity: cycle([
          [0, 0],
          [6, 1],
          [30, 1],
          [46, 0, soft],
          [FRAMES, 0],
        ]),
      },
      line('M58,-34 C68,-18 68,8 58,24', { colour: faded(colours.white, 0.9), width: 6 }),
    );
  // The pivot lies 44 above the bell's origin and is fixed at 100, 48, so the bell swings from
  // there rather than about its middle.
  return tile(
    colours.violet,
    wave(1),
    wave(-1),
    place({ at: [100, 48], pivot: [0, -44], turn: ring, scale: 1.3 }, still(bell())),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  ZuppoAnimation: zuppoTile,
  DealsOffersAnimation: dealsOffersTile,
  RewardAnimation: rewardTile,
  SupportAnimation: supportTile,
};
