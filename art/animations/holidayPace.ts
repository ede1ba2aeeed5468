/*
 * Builds three holiday scenes of rising energy: a bird at rest on a beach, a bird on a walk and a
 * bird that leaps among luggage and sights. The same bird is posed through its wing, legs and nod,
 * with extras handed to it to wear or carry. The beach is a staged composition with an embedded
 * picture of sand and is therefore async; the other two are plain scenes. Motions come from a loop
 * helper tied to the scene's length, and anything that must jump back to its start does so while
 * it is invisible.
 */
import { colours, darker, faded } from '#art/kit/colours';
import { cloud, palm, parasol, pine } from '#art/kit/landscape';
import { backpack, camera, coconutDrink, compass, suitcase } from '#art/kit/objects';
import { randomFrom, star } from '#art/kit/shapes';
import {
  circle as disc,
  draw,
  each,
  ellipse as oval,
  line as stroke,
  path as ink,
  place as put,
  range,
} from '#art/kit/svg';
import { balloon } from '#art/kit/vehicles';
import { embedded } from '#art/lottie/embedded';
import type { Point } from '#art/lottie/format';
import { drawn, film, pictured, scene, staged } from '#art/lottie/layers';
import { eases, loopOf } from '#art/lottie/motion';
import { bird } from '#art/lottie/objects/bird';
import { circle, ellipse, line, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, rise, fall, linear, spring } = eases;

const SIZE = { width: 800, height: 800 };
const SAND = '#fbe3b5';

/**
 * These points are in the coordinates the bird gives to what it wears, so they must be redrawn if
 * its head moves. The second shape is the earpiece, and the last a highlight on the lens.
 */
const sunglasses = () => [
  path(
    'M86,-176 C100,-182 156,-182 172,-176 C178,-140 158,-122 132,-122 C106,-122 86,-140 86,-176 Z',
    colours.ink,
  ),
  line('M90,-170 L0,-156', { colour: colours.ink, width: 9 }),
  line('M104,-164 C112,-168 122,-168 130,-166', { colour: colours.steel, width: 7 }),
];

const sand = () => {
  const random = randomFrom(8);
  const grains = each(range(150), () => {
    const angle = random(0, Math.PI * 2);
    // The square root spreads the grains evenly over the area; a plain random reach would crowd
    // them in the middle. The limit of 0.82 gives a reach of at most about 0.91, so grains stay
    // within 263 by 83 of the centre, inside the 300 by 96 oval.
    const reach = Math.sqrt(random(0, 0.82));
    // The centre is the same as the sand oval's, and 303 is half the picture's width of 606. As a
    // const pair, both coordinates have a definite type.
    const spot = [303 + Math.cos(angle) * 290 * reach, 128 + Math.sin(angle) * 92 * reach] as const;
    return disc(spot[0], spot[1], random(0.8, 2.2), darker(SAND, random(0.12, 0.3)));
  });
  // The grains go over both ovals, and the ripples and the starfish over the grains. The oval
  // spans 3 to 603 across and 32 to 224 down, so the picture of 606 by 244 doesn't crop it.
  return draw(
    oval(303, 128, 300, 96, SAND),
    oval(318, 152, 226, 52, darker(SAND, 0.05)),
    grains,
    stroke('M96,150 q40,14 84,4 M420,90 q36,12 74,2 M250,196 q40,12 90,2', darker(SAND, 0.14), 3),
    put(
      ink(star(20, 5, 0.5), colours.coral, {
        stroke: colours.coral,
        'stroke-width': 8,
        'stroke-linejoin': 'round',
      }),
      {
        x: 110,
        y: 112,
        rotate: 16,
      },
    ),
  );
};

/** A parasol, a drink, and a bird that has no plans at all. */
const laidBackIntensity = async () => {
  // The loop is 37 frames, the length of the film. The composition has 39 and its staging lasts
  // until 38, so the beach doesn't run out before the loop restarts.
  const { sway, cycle } = loopOf(37);
  // Sand, parasol, bird and drink are listed from back to front. The sand's pivot is the middle of
  // its picture, so scaling keeps it centred on [400, 660]. The parasol is still SVG text when its
  // white is swapped for straw, so the replacement has to happen before still. The bird taps its
  // foot twice by frame 20 and then rests, with the same angle at 0 and 37.
  const beach = {
    id: 'comp_0',
    ...SIZE,
    frames: 39,
    layers: [
      pictured(await embedded(sand(), { id: 'image_0', width: 606, height: 244, quality: 60 }), {
        name: 'sand',
        at: [400, 660],
        pivot: [303, 122],
        scale: 1.16,
      }),
      drawn(
        { name: 'stick', at: [270, 668], turn: sway(-10, -8.4, { lag: 0.2 }), tilted: true },
        place({ scale: 4.1 }, still(parasol(100).replaceAll(colours.white, colours.straw))),
      ),
      drawn(
        { name: 'bird', at: [430, 520], scale: 0.62 },
        bird({
          nod: sway(-6, 2),
          wing: sway(-4, 10, { lag: 0.1 }),
          rightLeg: cycle([
            [0, -58],
            [5, -46, soft],
            [10, -58, soft],
            [15, -46, soft],
            [20, -58, soft],
            [37, -58],
          ]),
          wears: sunglasses(),
        }),
      ),
      drawn(
        { name: 'coconut', at: [640, 640], scale: 1.15, turn: sway(-9, -6, { lag: 0.3 }) },
        still(coconutDrink()),
      ),
    ],
  };
  // Pivot and position differ by 10 and -50, which shifts the whole beach: the sand's centre ends
  // up at [410, 610].
  return film(
    { ...SIZE, frames: 37, rate: 24, name: 'Pre-comp 13', version: '5.5.2', spatial: true },
    staged(beach, { name: 'Pre-comp 13', at: [410, 350], pivot: [400, 400], until: 38 }),
  );
};

/** A stroll: what stands along the way comes up on the right and goes down on the left. */
const moderateIntensity = () => {
  const frames = 96;
  const { sway, cycle, run } = loopOf(frames);
  // Things travel from 650 to 150 at an even speed, as the ground would. Their scale is 0 at both
  // ends, which hides the jump back to the right. The lags of 0, 0.34 and 0.67 space the three
  // about a third of the loop apart.
  const passing = (lag: number, drawing: string, size: number) =>
    place(
      {
        x: cycle(
          [
            [0, 650],
            [frames, 150, linear],
          ],
          { lag },
        ),
        y: 636,
        scale: cycle(
          [
            [0, 0],
            [12, size, spring],
            [84, size, linear],
            [frames, 0, eases.windUp],
          ],
          { lag },
        ),
      },
      still(drawing),
    );
  // Three strides to the loop. The legs swing in opposition, while body and nod go 6 times, so the
  // bird bobs twice in each stride.
  const steps = { times: 3 };
  // The dashes on the road run 660, which is six times their pattern of 50 + 60. It has to stay a
  // whole multiple, or they would jump when the loop restarts.
  return scene(
    { ...SIZE, frames, rate: 24 },
    place({ x: sway(250, 300), y: 170, scale: 1.5 }, still(cloud(colours.mist))),
    place({ x: sway(600, 560, { lag: 0.2 }), y: 250, scale: 1 }, still(cloud(colours.mist))),
    passing(0, palm(140), 1.9),
    passing(0.34, pine(100), 2.2),
    passing(0.67, pine(100, colours.greenDark), 1.7),
    line('M70,640 H730', { colour: colours.green, width: 14 }),
    line('M90,664 H710', { colour: colours.mintDeep, width: 8, dash: [50, 60, run(0, 660)] }),
    place(
      { x: 410, y: sway(492, 478, { times: 6 }), scale: 0.6, turn: sway(-2, 2, steps) },
      bird({
        nod: sway(-3, 4, { times: 6, lag: 0.2 }),
        wing: sway(-8, 12, steps),
        leftLeg: sway(-34, 34, steps),
        rightLeg: sway(34, -34, steps),
        carries: place(
          { at: [-150, -60], scale: 2.5, turn: sway(-22, -14, { times: 6, lag: 0.3 }) },
          still(backpack(colours.coral)),
        ),
      }),
    ),
  );
};

/** A bird leaps for joy amid everything there is to do. */
const packedIntensity = () => {
  const frames = 72;
  const { sway, cycle } = loopOf(frames);
  // Two leaps to the loop, so the keys that use this cover 36 of the 72 frames.
  const leap = { times: 2 };
  // Positive is down: the bird crouches by 14, rises 120 by frame 16, lands at 28 and gives by 14
  // again before it straightens.
  const height = cycle(
    [
      [0, 0],
      [4, 14, soft],
      [16, -120, rise],
      [28, 0, fall],
      [32, 14, soft],
      [36, 0, soft],
    ],
    leap,
  );
  // Width and height change against each other so the body seems to keep its volume: 1.08 by 0.9
  // in the crouch, 0.94 by 1.08 on take-off. The low point at 31 falls between the landing at 28
  // and the deepest give at 32, so these keys must move with those of height.
  const squash = cycle<Point>(
    [
      [0, [1, 1]],
      [4, [1.08, 0.9], soft],
      [10, [0.94, 1.08], soft],
      [26, [0.97, 1.04], soft],
      [31, [1.1, 0.88], soft],
      [36, [1, 1], soft],
    ],
    leap,
  );
  // Things bob 14 above and below their y. The turn lags a further 0.25, so the tilt isn't at its
  // extreme when the height is.
  const afloat = (x: number, y: number, lag: number, size: number, drawing: string) =>
    place(
      { x, y: sway(y + 14, y - 14, { lag }), turn: sway(-9, 9, { lag: lag + 0.25 }), scale: size },
      still(drawing),
    );
  const confetti = [
    colours.yellow,
    colours.coral,
    colours.violet,
    colours.blue,
    colours.yellow,
    colours.coral,
  ].map((colour, index): Drawing => {
    // A sixth of the loop, 12 frames, lies between one piece and the next, so the fall looks
    // continuous.
    const lag = index / 6;
    const x = 130 + index * 108;
    // Opacity is 0 at both ends of the fall, which hides the jump from 640 back to 60.
    return place(
      {
        x: sway(x - 20, x + 20, { times: 2, lag }),
        y: cycle(
          [
            [0, 60],
            [frames, 640, linear],
          ],
          { lag },
        ),
        opacity: cycle(
          [
            [0, 0],
            [8, 1, linear],
            [56, 1, linear],
            [frames, 0, linear],
          ],
          { lag },
        ),
        turn: sway(-60, 80, { times: 2, lag: lag + 0.2 }),
      },
      path('M-14,-7 H14 V7 H-14 Z', colour),
    );
  });
  // Sights and confetti come before the bird and stay behind it. The shadow narrows to 0.6 twice,
  // once for each leap, and the suitcase waits until the landing at 28 before it rocks. Height is
  // on the outer group and squash on the inner one, whose pivot at 245 rests on y 680, so the bird
  // flattens towards its feet wherever it is in the air.
  return scene(
    { ...SIZE, frames, rate: 24 },
    circle(400, 400, 300, faded(colours.yellow, 0.16)),
    afloat(140, 250, 0, 1.5, balloon()),
    afloat(660, 210, 0.4, 1.35, camera()),
    afloat(690, 450, 0.7, 1.2, compass()),
    confetti,
    place(
      { at: [400, 690], scale: sway<Point>([1, 1], [0.6, 1], { times: 2 }) },
      ellipse(0, 0, 170, 20, faded(colours.navy, 0.16)),
    ),
    place(
      {
        at: [150, 618],
        turn: cycle(
          [
            [0, 0],
            [28, 0],
            [31, -7, soft],
            [36, 0, soft],
          ],
          leap,
        ),
      },
      place({ scale: 1.7 }, still(suitcase())),
    ),
    place(
      { x: 400, y: height },
      place(
        { at: [0, 680], pivot: [0, 245], scale: squash },
        place(
          { at: [0, 98], scale: 0.6 },
          bird({
            wing: cycle(
              [
                [0, 20],
                [12, 105, eases.settle],
                [22, 70, soft],
                [28, 100, soft],
                [36, 20, soft],
              ],
              leap,
            ),
            nod: cycle(
              [
                [0, 0],
                [6, 6, soft],
                [16, -12, soft],
                [36, 0, soft],
              ],
              leap,
            ),
            leftLeg: cycle(
              [
                [0, 0],
                [16, 34, soft],
                [28, 0, soft],
                [36, 0],
              ],
              leap,
            ),
            rightLeg: cycle(
              [
                [0, 0],
                [16, -26, soft],
                [28, 0, soft],
                [36, 0],
              ],
              leap,
            ),
          }),
        ),
      ),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  laidBackIntensityAnimation: laidBackIntensity,
  moderateIntensityAnimation: moderateIntensity,
  packedIntensityAnimation: packedIntensity,
};
