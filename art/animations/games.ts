/*
 * Builds the moving pictures for a quiz, a win and a prize wheel. The two quiz answers share one
 * entrance and exit and differ in the mascot's acts and the sign beside it. The two confetti films
 * each prepare one shot and place it several times with its own position, turn and start. Frame
 * numbers within a film count on one clock even where they sit in different motions, so a gesture,
 * a sign and a burst have to be retimed together.
 */
import { colours, faded } from '#art/kit/colours';
import type { Point } from '#art/lottie/format';
import { drawn, film, scene } from '#art/lottie/layers';
import { lettering } from '#art/lottie/lettering';
import { eases, move } from '#art/lottie/motion';
import { confettiShot } from '#art/lottie/objects/confetti';
import { crossSign, popUp, rays, tickSign } from '#art/lottie/objects/signs';
import { zuppo, type ZuppoActs } from '#art/lottie/objects/zuppo';
import { ellipse, line, path, place, type Drawing } from '#art/lottie/shapes';

const { soft, settle, spring, launch, windUp } = eases;

/** The mascot leans in from the right edge, gives its verdict and goes again. */
const verdict = (acts: ZuppoActs, sign: Drawing, sad = false) => {
  // Timetable for both verdicts: in by 14, steady until 82, gone at 96. The acts passed in must
  // fit these frames.
  const frames = 96;
  // More than the width of 250, so mascot and sign both wait outside the right edge.
  const away = 260;
  // One outer group carries mascot and sign, so they slide as one. The first ease has a control
  // value above 1 and runs slightly past the resting place before it settles. The lean starts at
  // 16 and ends at 10; that mismatch isn't seen when the loop restarts because the group is off
  // the canvas at both moments.
  return scene(
    { width: 250, height: 350, frames },
    place(
      {
        x: move([0, away], [14, 0, [0.2, 1.2, 0.4, 1]], [82, 0], [frames, away, windUp]),
        y: 0,
      },
      place(
        {
          at: [152, 316],
          turn: move([0, 16], [16, sad ? -4 : -8, spring], [82, sad ? -4 : -8], [frames, 10, soft]),
          scale: 1.25,
        },
        zuppo(acts),
      ),
      place({ at: [50, 74] }, sign),
    ),
  );
};

/**
 * The right arm runs two frames behind the left, with peaks at 20, 40 and 60 against 18, 38 and
 * 58, so the wave looks loose. Both arms are down by 82, when the slide out begins. The sign is
 * timed at 16, just after the arrival at 14.
 */
const rightAnswer = () =>
  verdict(
    {
      mood: 'excited',
      leftArm: move(
        [0, 40],
        [18, 108, spring],
        [28, 86, soft],
        [38, 108, soft],
        [48, 86, soft],
        [58, 108, soft],
        [82, 60, soft],
      ),
      rightArm: move(
        [0, 20],
        [20, 106, spring],
        [30, 84, soft],
        [40, 106, soft],
        [50, 84, soft],
        [60, 106, soft],
        [82, 40, soft],
      ),
      nod: move([14, 0], [24, -7, soft], [34, 5, soft], [44, -7, soft], [54, 5, soft], [66, 0, soft]),
    },
    [popUp(16, tickSign(34, 22)), rays(42, 62, 22, colours.yellow, 10)],
  );

/**
 * The cross shakes by -9, 8 and -5 degrees before it comes to rest at 42. That turn sits inside
 * the pop, so the two motions combine. An act may be a plain number, as the right arm's 6 is, and
 * the final true halves the lean from -8 to -4.
 */
const wrongAnswer = () =>
  verdict(
    {
      mood: 'sad',
      leftArm: move([14, 10], [26, 26, soft], [60, 10, soft]),
      rightArm: 6,
      nod: move([14, 0], [24, -9, soft], [34, 9, soft], [44, -8, soft], [54, 7, soft], [66, 3, soft]),
    },
    popUp(
      16,
      place(
        { turn: move([22, 0], [27, -9, soft], [32, 8, soft], [37, -5, soft], [42, 0, soft]) },
        crossSign(33, 22),
      ),
    ),
    true,
  );

/** Fills the whole screen behind a win. */
const confetti = () => {
  const frames = 120;
  // The shot is prepared once and shoot places it. It lasts 104 frames and the last start is 16,
  // so it ends exactly at 120; a longer shot or a later start would be cut off by the loop.
  const shoot = confettiShot({
    id: 'shot',
    count: 14,
    frames: 104,
    reach: 600,
    drop: 90,
    spread: 25,
    size: 10,
    seed: 4,
  });
  // The side shots lean inwards from the edges. The right one is mirrored and starts 4 frames
  // later, so it doesn't read as a plain copy of the left.
  return film(
    { width: 360, height: 640, frames },
    shoot({ at: [0, 590], turn: 18 }),
    shoot({ at: [360, 590], turn: -18, start: 4, mirrored: true }),
    shoot({ at: [180, 640], turn: 0, start: 16 }),
  );
};

/**
 * The cone's tip is close to (0, 0) and its mouth is at y -58, so turning and squashing act from
 * the tip. The ellipse is last because it covers the cone's upper edge.
 */
const popper = (colour: string, stripe: string) => [
  path('M-17,-58 L17,-58 L5,6 Q0,12 -5,6 Z', colour),
  path('M-14.6,-46 L15,-40 L12.6,-27 L-12,-33 Z M-9.6,-21 L10.4,-16 L8,-4 L-7.2,-9 Z', stripe),
  ellipse(0, -58, 17, 5, colours.pine),
];

/** Two party poppers in the lower corners go off. */
const partyPoppers = () => {
  const frames = 84;
  // The side, 1 or -1, mirrors tilt and recoil: the left cone leans right by 34 degrees and kicks
  // left from 38 to 18. Recoil keys count from start, but the exit at 62 to 74 is fixed, so both
  // cones sink together. Start must stay below 44, or its last recoil key would pass 62.
  const cone = (x: number, side: 1 | -1, colour: string, stripe: string, start: number) =>
    place(
      {
        x: move(
          [start, x],
          [start + 6, x - side * 8, soft],
          [start + 9, x - side * 20, settle],
          [start + 18, x, soft],
        ),
        y: move([start, 330], [start + 10, 286, spring], [62, 286], [74, 420, windUp]),
      },
      place(
        {
          turn: 34 * side,
          scale: move<Point>(
            [start + 6, [1, 1]],
            [start + 9, [1.2, 0.84], settle],
            [start + 18, [1, 1], spring],
          ),
        },
        popper(colour, stripe),
      ),
    );
  const shoot = confettiShot({
    id: 'shot',
    count: 13,
    frames: 70,
    reach: 270,
    drop: 80,
    spread: 27,
    size: 8,
    seed: 3,
  });
  // Each burst starts 8 frames after its cone, in the middle of the kick. The points match the
  // mouths: for the left cone, 38 + 58 * sin 34° is about 70 and 286 - 58 * cos 34° about 238,
  // close to [74, 240]. Move a cone and its burst must move too. The cones come last, so the
  // confetti leaves from behind them.
  return film(
    { width: 360, height: 300, frames },
    shoot({ at: [74, 240], turn: 24, start: 8 }),
    shoot({ at: [286, 240], turn: -24, start: 12, mirrored: true }),
    drawn(
      {},
      cone(38, 1, colours.violet, colours.yellow, 0),
      cone(322, -1, colours.coral, colours.yellow, 4),
    ),
  );
};

/** Winds up, swings the arm to set the wheel going, and cheers. */
const wheelSpinMascot = () => {
  const frames = 75;
  // The body leans back until 16, then body and left arm whip round together by 24 while the right
  // arm swings the other way. Both arms cheer from 46. Each motion ends on the value it began
  // with, so the loop closes without a jerk.
  return scene(
    { width: 200, height: 200, frames },
    ellipse(104, 190, 46, 6, faded(colours.navy, 0.16)),
    place(
      {
        at: [104, 189],
        scale: move<Point>(
          [0, [1, 1]],
          [16, [1.05, 0.93], soft],
          [24, [0.97, 1.04], settle],
          [34, [1, 1], soft],
        ),
      },
      zuppo({
        mood: 'excited',
        sway: move([0, 0], [16, 9, soft], [24, -14, launch], [36, -6, settle], [54, 0, soft]),
        nod: move([0, 0], [16, 5, soft], [26, -9, settle], [54, 0, soft]),
        leftArm: move(
          [0, 0],
          [16, 112, soft],
          [24, 30, launch],
          [34, 44, settle],
          [46, 108, spring],
          [56, 88, soft],
          [64, 106, soft],
          [frames, 0, soft],
        ),
        rightArm: move(
          [0, 0],
          [16, -14, soft],
          [26, 56, settle],
          [46, 108, spring],
          [56, 88, soft],
          [64, 106, soft],
          [frames, 0, soft],
        ),
      }),
    ),
  );
};

/** A push button under the wheel. */
const wheelSpinButton = () => {
  const frames = 36;
  const word = lettering('SPIN', 32, 900);
  // The ring jumps to 0.7 opacity within one frame and fades as it grows. At full size it reaches
  // 76 * 1.9, about 144, to each side of 180 and so stays inside the width of 360.
  const wave = (frame: number) =>
    place(
      {
        at: [180, 330],
        scale: move<Point>([frame, [0.9, 0.9]], [frame + 20, [1.9, 1.9], settle]),
        opacity: move([frame, 0], [frame + 1, 0.7], [frame + 20, 0]),
      },
      line('M-76,0 C-76,-34 76,-34 76,0 C76,34 -76,34 -76,0 Z', { colour: colours.yellow, width: 5 }),
    );
  // The first wave starts at 9, when the button hits bottom, and the second at 14, when it is let
  // go; the later ends at 34, inside the 36 frames. The housing is painted in two parts, its front
  // wall after the button, so the button sinks behind the wall. The word is moved left by half its
  // width to centre it, which works because its horizontal scale is 1.
  return scene(
    { width: 360, height: 447, frames },
    wave(9),
    wave(14),
    path('M92,334 C92,302 268,302 268,334 V352 C268,392 92,392 92,352 Z', colours.plum),
    ellipse(180, 336, 88, 27, colours.purple),
    place(
      { x: 180, y: move([0, 0], [3, -3, soft], [9, 19, launch], [14, 19], [23, 0, spring]) },
      path('M-70,326 V304 C-70,276 70,276 70,304 V326 C70,354 -70,354 -70,326 Z', colours.crimson),
      ellipse(0, 304, 70, 24, colours.coral),
      place({ at: [-word.width / 2, 314], scale: [1, 0.86] }, path(word.data, colours.white)),
    ),
    path('M92,334 C92,374 268,374 268,334 V352 C268,392 92,392 92,352 Z', colours.plum),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  game_right_answer: rightAnswer,
  game_wrong_answer: wrongAnswer,
  confetti_animation: confetti,
  POPERS_ANIMATION: partyPoppers,
  WheelSpinZupoAnimation: wheelSpinMascot,
  WheelSpinButtonAnimation: wheelSpinButton,
};
