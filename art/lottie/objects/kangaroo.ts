/*
 * Draws a kangaroo, either whole or as a head alone, from one set of acts. Fixed art goes through
 * `still`, while ears, lids and arms are separate parts whose placement can be animated. The whole
 * figure hands its acts on to the head and sets the chin at (0, -98), so a change to the head
 * shows in both.
 */
import { colours, darker, lighter } from '#art/kit/colours';
import { solid, surface } from '#art/kit/shading';
import { circle as disc, draw, ellipse as oval, line as stroke, path as ink } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { mapMotion, type Animated } from '#art/lottie/motion';
import { line, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const FUR = '#c98a52';
const BELLY = '#f6dcb8';

export interface KangarooActs {
  /**
   * A plain value, so one drawing keeps the same mood throughout.
   */
  mood?: 'happy' | 'sad';
  nod?: Animated<number>;
  leftEar?: Animated<number>;
  rightEar?: Animated<number>;
  /**
   * From 0 for open to 1 for closed; when left out, no lids are drawn at all.
   */
  blink?: Animated<number>;
  /**
   * The arms have no effect on the head alone.
   */
  leftArm?: Animated<number>;
  rightArm?: Animated<number>;
}

/**
 * The turn sits inside the mirrored placement, so the same angle moves both ears as mirror images.
 */
const ear = (side: 1 | -1, turn: Animated<number> = 0) =>
  place(
    { at: [15 * side, -64], scale: [side, 1] },
    place(
      { turn },
      still(
        draw(
          ink('M-10,4 C-16,-26 0,-58 14,-62 C26,-48 24,-14 10,6 Z', side > 0 ? darker(FUR, 0.1) : FUR),
          ink('M-3,-2 C-6,-24 4,-44 12,-50 C18,-38 16,-14 8,-1 Z', '#eeb39a'),
        ),
      ),
    ),
  );

/**
 * With y pointing down, the happy mouth bends to -5, below its ends at -13, and the sad one to
 * -14, above its ends at -7. Only the sad face has brows.
 */
const face = (mood: 'happy' | 'sad') =>
  draw(
    solid(
      'M0,-78 C24,-78 36,-62 33,-42 C31,-20 18,0 0,0 C-18,0 -31,-20 -33,-42 C-36,-62 -24,-78 0,-78 Z',
      FUR,
      {
        depth: 5,
        shade: darker(FUR, 0.1),
      },
    ),
    oval(0, -17, 20, 17, BELLY),
    ink('M-9,-28 C-5,-34 5,-34 9,-28 C9,-21 3,-18 0,-18 C-3,-18 -9,-21 -9,-28 Z', colours.ink),
    stroke(
      mood === 'happy' ? 'M-9,-13 Q0,-5 9,-13 M0,-18 V-10' : 'M-8,-7 Q0,-14 8,-7 M0,-18 V-11',
      colours.ink,
      2.4,
    ),
    disc(-17, -48, 6.4, colours.ink),
    disc(17, -48, 6.4, colours.ink),
    disc(-15, -50.4, 2, colours.white),
    disc(19, -50.4, 2, colours.white),
    mood === 'sad' && stroke('M-26,-58 l11,-5 M26,-58 l-11,-5', darker(FUR, 0.4), 3),
  );

/**
 * Each lid hangs from y -56, just above the eye, whose top is at -48 - 6.4 = -54.4. At full height
 * its sides reach -42 and its middle -40, past the eye's lower edge at -41.6; a smaller top or
 * height would leave a rim showing.
 */
const lids = (height: Animated<number>) =>
  [-17, 17].map((x) =>
    place(
      { at: [x, -56], scale: mapMotion(height, (share): Point => [1, share]) },
      path('M-9,0 H9 V14 Q0,18 -9,14 Z', FUR),
      line('M-7,15 Q0,18 7,15', { colour: darker(FUR, 0.4), width: 2.4 }),
    ),
  );

/** The kangaroo's head alone, 76 wide and 130 high with its ears; its chin rests on (0, 0). */
export const kangarooHead = ({ mood = 'happy', nod, leftEar, rightEar, blink }: KangarooActs = {}): Drawing =>
  place(
    { turn: nod },
    ear(-1, leftEar),
    ear(1, rightEar),
    still(face(mood)),
    blink !== undefined && lids(blink),
  );

/**
 * The sign is flipped so that a positive raise swings the hand outwards and up: 30 becomes a turn
 * of -30. Mirroring makes that hold for the left arm too.
 */
const arm = (side: 1 | -1, raise: Animated<number> = 0) =>
  place(
    { at: [22 * side, -84], scale: [side, 1] },
    place(
      { turn: mapMotion(raise, (degrees) => -degrees) },
      line('M0,0 C8,8 9,18 4,28', { colour: darker(FUR, 0.12), width: 11 }),
    ),
  );

/** The whole kangaroo, 110 wide and 230 high, standing on (0, 0). */
export const kangaroo = (acts: KangarooActs = {}): Drawing => [
  line('M20,-22 C56,-4 78,-16 92,-34', { colour: darker(FUR, 0.14), width: 15 }),
  still(
    draw(
      oval(-24, -7, 22, 8, darker(FUR, 0.2)),
      oval(24, -7, 22, 8, darker(FUR, 0.2)),
      surface(
        'M0,-112 C24,-112 28,-92 33,-72 C44,-50 48,-14 28,-8 H-28 C-48,-14 -44,-50 -33,-72 C-28,-92 -24,-112 0,-112 Z',
        FUR,
        ink('M20,-112 C20,-70 44,-40 20,-6 H60 V-112 Z', darker(FUR, 0.1)),
        oval(0, -46, 24, 44, BELLY),
      ),
      ink('M-22,-46 Q0,-30 22,-46 C22,-20 12,-12 0,-12 C-12,-12 -22,-20 -22,-46 Z', lighter(FUR, 0.28)),
      stroke('M-22,-46 Q0,-30 22,-46', darker(FUR, 0.2), 2.6),
    ),
  ),
  arm(-1, acts.leftArm),
  arm(1, acts.rightArm),
  place({ at: [0, -98] }, kangarooHead(acts)),
];
