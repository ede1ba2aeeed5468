/*
 * Draws the kangaroo game's pictures: three scenes in a wide band of outback and three in a small
 * bubble that carries the score. Later drawings cover earlier ones, so the order of arguments to
 * `scene` decides what hides behind what. Five of the scenes loop, and their key lists close on
 * the value they open with; `foundKangaroo` plays `move` keys through once and rests on the last.
 * The band scenes share the hills and the bushes in front, the bubble scenes share `scoreBubble`,
 * and the two 120-frame loops share one blink.
 */
import { colours, darker, lighter } from '#art/kit/colours';
import { bush, tree } from '#art/kit/landscape';
import { draw, path as ink, place as put } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { scene } from '#art/lottie/layers';
import { eases, loopOf, move, type Animated } from '#art/lottie/motion';
import { kangaroo, kangarooHead, type KangarooActs } from '#art/lottie/objects/kangaroo';
import { popUp, rays, tickSign } from '#art/lottie/objects/signs';
import { circle, ellipse, line, path, place } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring, rise, fall, windUp } = eases;

const BAND = { width: 360, height: 167 };
const EARTH = '#dc8a5c';

/**
 * The ground comes last because its upper edge, at about 128 to 132, covers the flat feet of the
 * hills at 132 and the foot of the tree at 134. Put earlier, it would leave those edges showing.
 */
const outback = () =>
  still(
    draw(
      ink(
        'M66,132 C74,104 92,92 120,90 C150,74 206,76 230,88 C262,90 276,106 286,132 Z',
        lighter(EARTH, 0.25),
      ),
      ink(
        'M150,132 C156,112 150,100 158,82 C206,76 206,76 230,88 C262,90 276,106 286,132 Z',
        lighter(EARTH, 0.12),
      ),
      put(tree(92, '#7fa650'), { x: 44, y: 134 }),
      ink(
        'M10,146 C10,132 60,128 180,128 C300,128 350,132 350,146 C350,158 300,160 180,160 C60,160 10,158 10,146 Z',
        EARTH,
      ),
    ),
  );

/**
 * Belongs after the kangaroo or the rolling grass in a scene, so that they pass behind it. The
 * larger bush stands at x 228, the very place where the hidden head bobs, and the darker mound
 * covers the foot of that bush. A plain 0 as `sway` keeps both bushes still.
 */
const foreground = (sway: Animated<number>) => [
  place({ at: [228, 150], turn: sway }, still(bush(124, '#7fa650'))),
  place({ at: [120, 152], turn: sway }, still(bush(58, '#93b95e'))),
  path('M170,150 H290 C290,160 240,160 228,160 C216,160 170,160 170,150 Z', darker(EARTH, 0.06)),
];

/**
 * One blink per loop: the value climbs from 0 at frame 66 to 1 at 69 and is back at 72. The keys
 * are laid out for 120 frames, the length of both scenes that use it, so changing either scene's
 * length means giving it a blink of its own.
 */
const blinks = loopOf(120).cycle([
  [0, 0],
  [66, 0],
  [69, 1, soft],
  [72, 0, soft],
  [120, 0],
]);

/** Looks out from behind a bush, ducks, and can't keep its ears still. */
const hiddenKangaroo = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  // Y grows downwards, so the head is up at 106 and down around 140. It pops up by frame 34, stays
  // until 92 and has ducked by 104. The nod runs from 40 to 90, while the head is in view, and the
  // ears flick at different moments so that they don't look tied together. The bushes follow the
  // head and therefore cover it when it ducks.
  return scene(
    { ...BAND, frames },
    outback(),
    place(
      {
        x: 228,
        y: cycle([
          [0, 138],
          [20, 142, soft],
          [34, 106, spring],
          [92, 106],
          [104, 140, windUp],
          [frames, 138, soft],
        ]),
        scale: 0.62,
      },
      kangarooHead({
        nod: cycle([
          [0, 0],
          [40, 0],
          [50, -10, soft],
          [62, -10],
          [76, 10, soft],
          [90, 0, soft],
          [frames, 0],
        ]),
        leftEar: cycle([
          [0, 0],
          [8, 16, settle],
          [16, 0, spring],
          [50, 0],
          [56, 14, settle],
          [66, 0, spring],
          [frames, 0],
        ]),
        rightEar: cycle([
          [0, 0],
          [80, 0],
          [86, 16, settle],
          [96, 0, spring],
          [frames, 0],
        ]),
        blink: blinks,
      }),
    ),
    foreground(sway(-1.5, 1.5)),
  );
};

/** Lies unseen over the hidden one until it is tapped; then it jumps out, and stays. */
const foundKangaroo = () => {
  const frames = 60;
  // Shared by the hills and the bushes so that they fade in as one picture, unseen at frame 1 and
  // full at 8.
  const appear = move([1, 0], [8, 1, soft]);
  // The jump starts at x 228, where the hidden head sits, rises to y 122 at frame 14 and lands at
  // 172, 157 at frame 24. The outer `place` carries the path and the inner one the squash, so
  // flattening to 0.64 by 0.5 at frame 26 doesn't shift the landing point. From frame 32 the right
  // arm repeats the left arm's keys two frames later, which loosens the wave. The last key falls
  // at 58, inside the 60 frames, so the figure has come to rest when the film ends.
  return scene(
    { ...BAND, frames },
    place({ opacity: appear }, outback()),
    place({ at: [176, 86] }, rays(58, 84, 24, colours.yellow, 14)),
    place({ opacity: appear }, foreground(0)),
    place(
      {
        x: move([4, 228], [24, 172, soft]),
        y: move([4, 140], [14, 122, rise], [24, 157, fall]),
      },
      place(
        {
          scale: move<Point>(
            [4, [0, 0]],
            [12, [0.52, 0.62], settle],
            [22, [0.55, 0.6]],
            [26, [0.64, 0.5], settle],
            [36, [0.58, 0.58], spring],
          ),
        },
        kangaroo({
          leftArm: move(
            [6, 0],
            [16, 140, settle],
            [24, 110],
            [32, 140, spring],
            [40, 116, soft],
            [48, 140, soft],
            [56, 130, soft],
          ),
          rightArm: move(
            [6, 0],
            [16, 140, settle],
            [24, 110],
            [34, 140, spring],
            [42, 116, soft],
            [50, 140, soft],
            [58, 130, soft],
          ),
          leftEar: move([12, 0], [22, -8, soft], [28, 22, settle], [40, 0, spring]),
          rightEar: move([12, 0], [22, -8, soft], [28, 22, settle], [40, 0, spring]),
        }),
      ),
    ),
    place({ at: [236, 44] }, popUp(30, tickSign(17, 35))),
  );
};

/** Nobody here: only the wind, and a ball of dry grass that it drives along. */
const emptyOutback = () => {
  const frames = 150;
  const { cycle, sway } = loopOf(frames);
  // The keys describe one bounce of 30 frames, and five of them fill the 150. If either the length
  // or `times` changes, the last key has to stay at `frames` divided by `times`.
  const hop = cycle(
    [
      [0, 138],
      [15, 118, rise],
      [30, 138, fall],
    ],
    { times: 5 },
  );
  // Scribbled around 0,0, so that turning it rolls it about its own middle.
  const roll = line(
    'M-11,2 C-12,-12 10,-14 11,0 C12,12 -8,13 -9,3 C-10,-7 6,-9 7,0 C8,8 -4,8 -4,1 M-8,-7 L8,8 M-10,6 L7,-9',
    { colour: '#b98248', width: 2.4 },
  );
  // The ball crosses from x 20 to 336 and has to jump back when the loop restarts; its opacity is
  // 0 at both ends, which hides the jump. The turn of 1080 is three full rounds, so the tangle
  // ends at the angle it began with. Turning happens in an inner `place`, apart from the path and
  // the hops.
  return scene(
    { ...BAND, frames },
    outback(),
    place(
      {
        x: cycle(
          [
            [0, 20],
            [frames, 336],
          ],
          {},
        ),
        y: hop,
        opacity: cycle([
          [0, 0],
          [10, 1],
          [140, 1],
          [frames, 0],
        ]),
      },
      place(
        {
          turn: cycle([
            [0, 0],
            [frames, 1080],
          ]),
        },
        roll,
      ),
    ),
    foreground(sway(-3, 3, { times: 2 })),
  );
};

const BUBBLE = { width: 100, height: 150 };

/** The disc bears the score, which the app writes over it, so it has to keep still. */
const scoreBubble = (acts: KangarooActs, ring: string, height: Animated<number> = 68) => [
  place({ x: 50, y: height, scale: 0.49 }, kangarooHead(acts)),
  circle(50, 96, 38, ring),
  circle(50, 96, 33, colours.white),
  ellipse(24, 66, 8, 6, '#b47b4a'),
  ellipse(76, 66, 8, 6, '#b47b4a'),
];

const scoreIdle = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  // The left ear flicks at frame 26, the blink comes at 69 and the right ear follows at 90, so
  // something small happens throughout the loop without two things coinciding.
  return scene(
    { ...BUBBLE, frames },
    scoreBubble(
      {
        nod: sway(-4, 4),
        blink: blinks,
        leftEar: cycle([
          [0, 0],
          [20, 0],
          [26, 14, settle],
          [36, 0, spring],
          [frames, 0],
        ]),
        rightEar: cycle([
          [0, 0],
          [84, 0],
          [90, 14, settle],
          [100, 0, spring],
          [frames, 0],
        ]),
      },
      colours.indigo,
    ),
  );
};

/** Arrows that rise or sink beside the disc, one after the other. */
const arrows = (way: 1 | -1, colour: string) => {
  // The loop of 60 matches both scenes that show arrows. With `way` 1 an arrow travels from y 128
  // up to 46; with -1 the ends swap and the scale of -1 flips the drawing to point down. Opacity
  // is 0 at both ends, so the leap back to the start isn't seen, and the four different lags keep
  // the arrows out of step.
  const { cycle } = loopOf(60);
  return [
    [10, 0],
    [90, 0.3],
    [14, 0.55],
    [87, 0.8],
  ].map(([x, lag]) =>
    place(
      {
        x,
        y: cycle(
          [
            [0, way > 0 ? 128 : 46],
            [60, way > 0 ? 46 : 128],
          ],
          { lag },
        ),
        opacity: cycle(
          [
            [0, 0],
            [10, 1, soft],
            [44, 1],
            [60, 0, soft],
          ],
          { lag },
        ),
        scale: [1, way],
      },
      line('M-5,1 L0,-5 L5,1 M0,-5 V7', { colour, width: 3.4 }),
    ),
  );
};

const scoreIncrease = () => {
  const frames = 60;
  const { cycle } = loopOf(frames);
  // Shared by the ears and the head's height, whose keys all end at 30, half of the 60 frames.
  // They have to repeat equally often, or the ears would drift away from the hops.
  const hop = { times: 2 };
  // The head dips to 74, peaks at 64 on frame 14 and is down again at 24. The ears lie at -8 at
  // the peak and swing to 18 at frame 25, just after the landing, as if they lagged behind. Disc
  // and ring stay where they are; the height moves the head alone.
  return scene(
    { ...BUBBLE, frames },
    arrows(1, colours.green),
    scoreBubble(
      {
        leftEar: cycle(
          [
            [0, 0],
            [14, -8, soft],
            [25, 18, soft],
            [30, 0, soft],
          ],
          hop,
        ),
        rightEar: cycle(
          [
            [0, 0],
            [14, -8, soft],
            [25, 18, soft],
            [30, 0, soft],
          ],
          hop,
        ),
      },
      colours.green,
      cycle(
        [
          [0, 70],
          [4, 74, soft],
          [14, 64, rise],
          [24, 71, fall],
          [27, 73, soft],
          [30, 70, soft],
        ],
        hop,
      ),
    ),
  );
};

const scoreDecrease = () => {
  const frames = 60;
  const { sway } = loopOf(frames);
  // The ears sway between 40 and 46 and so stay lowered for the whole loop. No height is passed,
  // so the head keeps to the default of 68 and the sinking arrows carry the downward movement.
  return scene(
    { ...BUBBLE, frames },
    arrows(-1, colours.coral),
    scoreBubble(
      { mood: 'sad', nod: sway(-8, 8), leftEar: sway(40, 46), rightEar: sway(40, 46) },
      colours.coral,
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  itineraryGameKangarooAnimation: hiddenKangaroo,
  itineraryGameKangarooFoundAnimation: foundKangaroo,
  itineraryGameKangarooEmptyAnimation: emptyOutback,
  itineraryGameCountIdleAnimation: scoreIdle,
  itineraryGameCountIncreaseAnimation: scoreIncrease,
  itineraryGameCountDecreaseAnimation: scoreDecrease,
};
