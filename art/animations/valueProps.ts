/*
 * Draws five looping slides, each with a large object before a coloured disc and, in most of them,
 * small things that come and go around it. Those small things follow one scheme: they grow from
 * nothing, travel, shrink to nothing, and jump back to their start under a 'hold' key while they
 * can't be seen. Giving the same keys different lags turns one movement into a stream. Large
 * objects are raised inside a scaled `place` where they need to squash against the ground.
 */
import { colours, faded } from '#art/kit/colours';
import { camera, coin, gift, suitcase, umbrella, wallet } from '#art/kit/objects';
import { heart, sparkle } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf } from '#art/lottie/motion';
import { bird } from '#art/lottie/objects/bird';
import { priceTag } from '#art/lottie/objects/priceTag';
import { smallHotel, smallPalm, smallPeaks } from '#art/lottie/objects/sights';
import { zuppo } from '#art/lottie/objects/zuppo';
import { circle, ellipse, line, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring, fall, rise, windUp, glide } = eases;

/** Slides that fill the upper part of the screen; their words stand below, over the foot of the canvas. */
const SLIDE = { width: 360, height: 640 };

/**
 * Spans 24 to 336 across and 134 to 446 down, which leaves the foot of the canvas free.
 */
const backdrop = (colour: string) => circle(180, 290, 156, colour);
const shadow = (x: number, y: number, width: number) =>
  ellipse(x, y, width, width / 8, faded(colours.navy, 0.14));

/** Whatever one likes goes into the suitcase. */
const customize = () => {
  const frames = 200;
  const { cycle, sway } = loopOf(frames);
  // A wish hovers until frame 140, then drops to y 400 while it slides to x 180, the middle of the
  // suitcase. It has shrunk to 0 by frame 168, and the 'hold' keys return it to its start at frame
  // 200, so the jump happens out of sight. One `lag` goes to all three lists; with different ones
  // the bubble would shrink away from where it falls.
  const wish = (x: number, lag: number, drawing: Drawing) =>
    place(
      {
        x: cycle(
          [
            [0, x],
            [140, x],
            [160, 180, soft],
            [frames, x, 'hold'],
          ],
          { lag },
        ),
        y: cycle(
          [
            [0, 190],
            [16, 182, soft],
            [70, 194, soft],
            [128, 182, soft],
            [140, 160, soft],
            [164, 400, fall],
            [frames, 190, 'hold'],
          ],
          { lag },
        ),
        scale: cycle(
          [
            [0, 0],
            [14, 1, spring],
            [140, 1],
            [164, 0.4, fall],
            [168, 0],
            [frames, 0],
          ],
          { lag },
        ),
      },
      circle(0, 0, 39, colours.mint),
      circle(0, 0, 35, colours.white),
      drawing,
    );
  // Four gulps in 200 frames make one every 50, matching the four wishes whose lags lie a quarter
  // apart. The lag of 0.22 times the squash to the arrivals, so it needs adjusting if the fall in
  // `wish` changes.
  const gulp = cycle<Point>(
    [
      [0, [1, 1]],
      [6, [1.1, 0.9], settle],
      [18, [1, 1], spring],
      [50, [1, 1]],
    ],
    { times: 4, lag: 0.22 },
  );
  // The suitcase comes after the wishes and so hides them as they drop in. It is raised by 86
  // within the scaled `place`, which keeps its foot on the shadow at y 446 during a gulp.
  return scene(
    { ...SLIDE, frames },
    backdrop(colours.mintPale),
    shadow(180, 446, 84),
    wish(64, 0, place({ at: [-6, 28], scale: 0.76 }, still(smallPalm()))),
    wish(142, 0.25, place({ at: [0, 20], scale: 0.58 }, still(smallPeaks()))),
    wish(218, 0.5, place({ at: [4, 24], scale: 0.66 }, still(smallHotel()))),
    wish(296, 0.75, place({ scale: 0.56, turn: sway(-6, 6, { times: 4 }) }, still(camera()))),
    place({ at: [180, 446], scale: gulp }, place({ at: [0, -86], scale: 1.8 }, still(suitcase()))),
  );
};

/** Coins find their way into a wallet. */
const rewards = () => {
  const frames = 96;
  const { cycle, sway } = loopOf(frames);
  // The outer `place` carries the coin along its path and the inner one spins and sizes it, so
  // neither disturbs the other. The coin hops up by 18, falls to y 356 at frame 66 and is gone at
  // 68; the 'hold' keys put it back at frame 96, still at size 0. `size` is the full size it
  // springs to.
  const drop = (x: number, lag: number, size: number) =>
    place(
      {
        x: cycle(
          [
            [0, x],
            [70, 186, soft],
            [frames, x, 'hold'],
          ],
          { lag },
        ),
        y: cycle(
          [
            [0, 110],
            [16, 92, rise],
            [66, 356, fall],
            [frames, 110, 'hold'],
          ],
          { lag },
        ),
      },
      place(
        {
          scale: cycle(
            [
              [0, 0],
              [10, size, spring],
              [62, size],
              [68, 0, soft],
              [frames, 0],
            ],
            { lag },
          ),
          turn: cycle(
            [
              [0, -20],
              [66, 50, soft],
              [frames, -20, 'hold'],
            ],
            { lag },
          ),
        },
        still(coin()),
      ),
    );
  // Three coins with lags about a third apart meet three squashes of 32 frames each, 96 in all. A
  // fourth coin would need new lags, another `times` and a shorter key list. The wallet is drawn
  // last so that the coins vanish behind it.
  return scene(
    { ...SLIDE, frames },
    backdrop(colours.cream),
    shadow(180, 440, 96),
    drop(90, 0, 0.62),
    drop(268, 0.33, 0.7),
    drop(178, 0.66, 0.56),
    place(
      {
        at: [180, 438],
        scale: cycle<Point>(
          [
            [0, [1, 1]],
            [5, [1.06, 0.92], settle],
            [16, [1, 1], spring],
            [32, [1, 1]],
          ],
          { times: 3, lag: 0.1 },
        ),
        turn: sway(-1.5, 1.5),
      },
      place({ at: [0, -74], scale: 2 }, still(wallet())),
    ),
  );
};

/** Zuppo holds an umbrella over a bird in the rain. */
const careUmbrella = () => {
  const frames = 96;
  const { cycle, sway, run } = loopOf(frames);
  // A dash of 12 and a gap of 54 repeat every 66, and the offset moves by 4, 5 or 6 whole repeats,
  // for instance -264 for the first line. That lets the drops fall at three speeds and still join
  // up when the loop restarts. Any change to the dash or gap has to be carried into the 66.
  const rain = [24, 74, 128, 182, 236, 288, 336].map((x, index) =>
    line(`M${x},${index % 2 ? 40 : 84} l-14,430`, {
      colour: faded(colours.blue, 0.5),
      width: 3.4,
      dash: [12, 54, run(0, -66 * (4 + (index % 3)))],
    }),
  );
  // The heart rises by 44 until frame 60 but has already shrunk to nothing at 58, so its return to
  // `y` at the end of the loop isn't seen.
  const love = (x: number, y: number, lag: number) =>
    place(
      {
        x,
        y: cycle(
          [
            [0, y],
            [60, y - 44, soft],
            [frames, y, 'hold'],
          ],
          { lag },
        ),
        scale: cycle(
          [
            [0, 0],
            [12, 1, spring],
            [40, 1],
            [58, 0, soft],
            [frames, 0],
          ],
          { lag },
        ),
      },
      path(heart(19), colours.coral),
    );
  // The rain is drawn before the backdrop, so the disc covers it and drops show only outside.
  // Umbrella and Zuppo bob by the same 4 units, twice per loop and without a lag, which keeps the
  // handle from sliding in the hand; change one and the other has to follow. The umbrella's
  // negative width mirrors it.
  return scene(
    { ...SLIDE, frames },
    rain,
    backdrop('#e3eefb'),
    shadow(180, 452, 130),
    place({ at: [62, 418], scale: 0.82 }, still(suitcase(colours.blue))),
    place(
      { at: [130, 396], scale: 0.23 },
      bird({
        nod: sway(-8, 2, { lag: 0.2 }),
        wing: cycle([
          [0, 0],
          [10, 26, soft],
          [20, 6, soft],
          [30, 26, soft],
          [42, 0, soft],
          [frames, 0],
        ]),
        blink: cycle([
          [0, 0],
          [60, 0],
          [63, 1, soft],
          [66, 0, soft],
          [frames, 0],
        ]),
      }),
    ),
    place(
      { x: 190, y: sway(294, 290, { times: 2 }), turn: sway(-3, 0), scale: [-2.6, 2.6] },
      still(umbrella(colours.violet)),
    ),
    place(
      { x: 250, y: sway(450, 446, { times: 2 }), scale: 1.02 },
      zuppo({
        nod: sway(-6, 0, { lag: 0.1 }),
        blink: cycle([
          [0, 0],
          [20, 0],
          [23, 1, soft],
          [26, 0, soft],
          [frames, 0],
        ]),
        leftArm: sway(86, 92, { times: 2 }),
        rightArm: sway(4, 12, { times: 2 }),
      }),
    ),
    love(120, 318, 0.1),
    love(160, 330, 0.55),
  );
};

/** A tag that swings in and shows off. */
const deals = () => {
  const frames = 96;
  const { cycle, sway } = loopOf(frames);
  // Keys end at 48 because the glint shows twice in 96 frames. It is visible for the first 22 of
  // those 48 and then rests at size 0.
  const glint = (x: number, y: number, r: number, lag: number) =>
    place(
      {
        at: [x, y],
        scale: cycle(
          [
            [0, 0],
            [10, 1, settle],
            [22, 0, soft],
            [48, 0],
          ],
          { times: 2, lag },
        ),
      },
      still(sparkle(0, 0, r)),
    );
  // Both tags swing twice per loop, but the yellow one has a lag and a different range, so they
  // don't move like one piece. It is drawn first and lies behind the other.
  return scene(
    { ...SLIDE, frames },
    backdrop(colours.blush),
    place(
      { at: [128, 150], turn: sway(12, -6, { times: 2, lag: 0.2 }), scale: 1.3 },
      still(priceTag(colours.yellow)),
    ),
    place({ at: [214, 140], turn: sway(-10, 10, { times: 2 }), scale: 2.1 }, still(priceTag())),
    glint(76, 346, 16, 0),
    glint(300, 236, 20, 0.35),
    glint(116, 406, 12, 0.7),
  );
};

/** A present that can hardly wait to be opened. */
const newOffer = () => {
  const frames = 72;
  const { cycle } = loopOf(frames);
  // Flies from 180, 270 to its own spot by frame 34 and has shrunk away at 36, so it returns to
  // the middle unseen. As the keys slow towards the end, most of the way is covered early, like a
  // burst.
  const spark = (x: number, y: number, lag: number, colour: string) =>
    place(
      {
        x: cycle(
          [
            [0, 180],
            [34, x, settle],
            [frames, 180, 'hold'],
          ],
          { lag },
        ),
        y: cycle(
          [
            [0, 270],
            [34, y, settle],
            [frames, 270, 'hold'],
          ],
          { lag },
        ),
        scale: cycle(
          [
            [0, 0],
            [10, 1, settle],
            [36, 0, soft],
            [frames, 0],
          ],
          { lag },
        ),
      },
      still(sparkle(0, 0, 18, colour)),
    );
  // The present rattles for 20 frames while it crouches to 0.86 of its height at frame 16, then
  // stretches to 1.12 at 26 and has settled by 44. The sparks' lags differ by no more than 0.06,
  // so they go off nearly together, and they are drawn first so that they come out from behind the
  // present. It is raised by 98 inside the scaled `place` and so keeps its foot at y 408.
  return scene(
    { ...SLIDE, frames },
    backdrop(colours.lilacPale),
    shadow(180, 410, 90),
    spark(74, 170, 0.28, colours.yellow),
    spark(142, 126, 0.32, colours.coral),
    spark(222, 130, 0.3, colours.green),
    spark(292, 176, 0.34, colours.yellow),
    place(
      {
        at: [180, 408],
        turn: cycle([
          [0, 0],
          [5, -5, soft],
          [10, 5, soft],
          [15, -4, soft],
          [20, 0, soft],
          [frames, 0],
        ]),
        scale: cycle<Point>([
          [0, [1, 1]],
          [16, [1.1, 0.86], windUp],
          [26, [0.92, 1.12], glide],
          [44, [1, 1], spring],
          [frames, [1, 1]],
        ]),
      },
      place({ at: [0, -98], scale: 2.4 }, still(gift())),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  customize_value_prop: customize,
  rewards_value_prop: rewards,
  umbrella_animation: careUmbrella,
  deals_value_prop: deals,
  new_offer_value_prop: newOffer,
};
