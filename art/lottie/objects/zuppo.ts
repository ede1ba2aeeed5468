import { colours } from '../../kit/colours';
import { mascotHead, type MascotMood } from '../../kit/mascot';
import { solid } from '../../kit/shading';
import { box, circle as disc, draw, path, roundedBox } from '../../kit/svg';
import type { Point } from '../format';
import { mapMotion, type Animated } from '../motion';
import { box as lid, circle, line, place, type Drawing } from '../shapes';
import { still } from '../still';

export interface ZuppoActs {
  mood?: MascotMood;
  /** Height of the closed lids, from 0 (open) to 1. */
  blink?: Animated<number>;
  nod?: Animated<number>;
  sway?: Animated<number>;
  /** Degrees from hanging down; a positive arm moves outwards and up. */
  leftArm?: Animated<number>;
  rightArm?: Animated<number>;
  /** Drawn in the hand on the right of the picture. */
  holds?: Drawing;
}

const legs = () =>
  still(draw(box(-21, -16, 15, 16, colours.steel, 6), box(6, -16, 15, 16, colours.slate, 6)));

const body = () =>
  still(
    draw(
      solid(roundedBox(-32, -72, 64, 62, 24), colours.white, { depth: 7, shade: colours.mist }),
      path('M-12,-72 L0,-58 L12,-72 Z', colours.coral),
      disc(0, -38, 11, colours.mint),
      path('M-6,-37 L7,-44 L2,-31 L-0.6,-35 Z', colours.forest),
    ),
  );

const lids = (height: Animated<number>) =>
  [-12.5, 12.5].map((x) =>
    place(
      { at: [x, -10], scale: mapMotion(height, (share): Point => [1, share]) },
      lid(-6, 0, 12, 18, colours.pine),
    ),
  );

const arm = (side: 1 | -1, raise: Animated<number>, holds?: Drawing) =>
  place(
    { at: [28 * side, -56], scale: [side, 1] },
    place(
      { turn: mapMotion(raise, (degrees) => -degrees) },
      holds && place({ at: [15, 34] }, holds),
      line('M0,0 C10,3 15,14 15,29', { colour: colours.mist, width: 10 }),
      circle(15, 33, 8, colours.yellow),
    ),
  );

/** The travel bot, 110 wide and 170 high, standing on (0, 0). */
export const zuppo = ({
  mood = 'happy',
  blink,
  nod,
  sway,
  leftArm = 0,
  rightArm = 0,
  holds,
}: ZuppoActs = {}) => [
  legs(),
  place(
    { at: [0, -12], pivot: [0, -12], turn: sway },
    arm(-1, leftArm),
    arm(1, rightArm, holds),
    body(),
    place(
      { at: [0, -68], pivot: [0, 34], turn: nod },
      still(mascotHead(mood)),
      blink !== undefined && lids(blink),
    ),
  ),
];
