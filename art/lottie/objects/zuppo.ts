/*
 * Builds the bot as a list of shapes in which later entries lie above earlier ones, so the arms
 * sit behind the body. Fixed artwork goes through still, while moving parts are wrapped in place
 * with their animated values. The legs stay outside the swaying group and keep their footing; the
 * head turns within that group and so follows the sway.
 */
import { colours } from '#art/kit/colours';
import { mascotHead, type MascotMood } from '#art/kit/mascot';
import { solid } from '#art/kit/shading';
import { box, circle as disc, draw, path, roundedBox } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { mapMotion, type Animated } from '#art/lottie/motion';
import { box as lid, circle, line, place } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

export interface ZuppoActs {
  mood?: MascotMood;
  /** Height of the closed lids, from 0 (open) to 1. */
  blink?: Animated<number>;
  nod?: Animated<number>;
  sway?: Animated<number>;
  /** Degrees from hanging down; a positive arm moves outwards and up. */
  leftArm?: Animated<number>;
  rightArm?: Animated<number>;
}

/** A grey rim for the white parts, which would be lost on a white screen. */
const rim = (outline: string) => line(outline, { colour: colours.mist, width: 3.6 });

const HEAD = roundedBox(-43, -32, 86, 68, 30);
/**
 * Serves both the rim and the filled body, which keeps their edges together.
 */
const BODY = roundedBox(-32, -72, 64, 62, 24);

const legs = () =>
  still(draw(box(-21, -16, 15, 16, colours.steel, 6), box(6, -16, 15, 16, colours.slate, 6)));

const body = () =>
  still(
    draw(
      solid(BODY, colours.white, { depth: 7, shade: colours.mist }),
      path('M-12,-72 L0,-58 L12,-72 Z', colours.coral),
      disc(0, -38, 11, colours.mint),
      path('M-6,-37 L7,-44 L2,-31 L-0.6,-35 Z', colours.forest),
    ),
  );

/**
 * Each box starts at y 0 of its own group, so scaling leaves its top edge fixed and the lid closes
 * downwards: a share of 0.5 covers 9 of 18 units.
 */
const lids = (height: Animated<number>) =>
  [-12.5, 12.5].map((x) =>
    place(
      { at: [x, -10], scale: mapMotion(height, (share): Point => [1, share]) },
      lid(-6, 0, 12, 18, colours.pine),
    ),
  );

/**
 * The mirroring has to stay outside the turn, so that the same positive angle raises either arm
 * outwards.
 */
const arm = (side: 1 | -1, raise: Animated<number>) =>
  place(
    { at: [28 * side, -56], scale: [side, 1] },
    place(
      { turn: mapMotion(raise, (degrees) => -degrees) },
      line('M0,0 C10,3 15,14 15,29', { colour: colours.mist, width: 10 }),
      circle(15, 33, 8, colours.yellow),
    ),
  );

/** The travel bot, 110 wide and 170 high, standing on (0, 0). */
export const zuppo = ({ mood = 'happy', blink, nod, sway, leftArm = 0, rightArm = 0 }: ZuppoActs = {}) => [
  legs(),
  place(
    { at: [0, -12], pivot: [0, -12], turn: sway },
    arm(-1, leftArm),
    arm(1, rightArm),
    rim(BODY),
    body(),
    place(
      { at: [0, -68], pivot: [0, 34], turn: nod },
      rim(HEAD),
      still(mascotHead(mood)),
      blink !== undefined && lids(blink),
    ),
  ),
];
