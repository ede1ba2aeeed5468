/*
 * Turns a description of looks, clothes and pose into a standing or seated figure, or a portrait
 * cut from it. Missing clothes and limb angles are filled in first; then each arm and leg is
 * computed from its root outwards, joint by joint, and drawn as tapered limbs. The upper body is
 * assembled around the neck and moved onto the hips, so that leaning turns it without moving the
 * legs. The turn decides which arm goes behind the body and which leg is darkened.
 */
import { bodice, sleeveLength, type Build, type Outfit } from './clothes';
import { colours, darker } from './colours';
import { head, type HeadLook } from './head';
import { limb, reach, type Joint } from './limb';
import { box, clip, draw, ellipse, path, place, type Drawing, type Point } from './svg';

/** Directions of the upper and lower half of a limb: 0 hangs down, 90 points right, 180 up, -90 left. */
type Limb = readonly [upper: number, lower: number];

/** Left and right are those of the picture, not of the person. */
export interface Pose {
  leftArm?: Limb;
  rightArm?: Limb;
  leftLeg?: Limb;
  rightLeg?: Limb;
  /** Degrees by which the upper body leans to the right. */
  lean?: number;
  tilt?: number;
}

/**
 * Limbs left out here get their resting angles in person. The satisfies check verifies each entry
 * yet keeps the exact names, so a misspelt pose is a compile error.
 */
export const poses = {
  stand: {},
  wave: { rightArm: [118, 168] },
  cheer: { leftArm: [-150, -170], rightArm: [150, 170] },
  handsOnHips: { leftArm: [-48, 44], rightArm: [48, -44] },
  walk: { leftLeg: [-20, -34], rightLeg: [22, 8], leftArm: [-26, 6], rightArm: [24, 40] },
  run: { leftLeg: [-34, -96], rightLeg: [58, 6], leftArm: [-52, 20], rightArm: [40, 118], lean: 8 },
  jump: { leftLeg: [-38, 18], rightLeg: [42, -32], leftArm: [-140, -165], rightArm: [140, 165] },
  point: { rightArm: [86, 92] },
  present: { rightArm: [58, 104] },
  holdPhone: { rightArm: [18, 140] },
  holdBoth: { leftArm: [-16, 66], rightArm: [16, -66] },
  think: { leftArm: [-14, 78], rightArm: [6, -158], tilt: 6 },
  sit: { leftLeg: [74, 4], rightLeg: [82, 8], leftArm: [-8, 50], rightArm: [14, 56] },
  sitFront: { leftLeg: [-28, 6], rightLeg: [28, -6], leftArm: [-16, 24], rightArm: [16, -24] },
} satisfies Record<string, Pose>;

/**
 * Skin is taken out of the head's type and declared optional, since person fills in the default
 * before calling head.
 */
export interface Person extends Omit<HeadLook, 'skin'>, Outfit {
  skin?: string;
  build?: Build | 'child';
  pose?: Pose;
  /** Drawn in the hand, its origin at the palm. */
  inLeftHand?: Drawing;
  inRightHand?: Drawing;
  backpack?: string;
}

const outfitOf = (person: Person): Required<Outfit> => ({
  top: person.top ?? 'tee',
  topColour: person.topColour ?? colours.green,
  trim: person.trim ?? colours.yellow,
  bottom: person.bottom ?? 'trousers',
  bottomColour: person.bottomColour ?? colours.navy,
  shoes: person.shoes ?? colours.brown,
});

const arm = (
  shoulder: Point,
  [upper, lower]: Limb,
  outfit: Required<Outfit>,
  skinColour: string,
  held?: Drawing,
) => {
  // Both angles count from straight down, so the lower one is not relative to the upper: [90, 180]
  // puts the wrist 31 right of the shoulder and 28 above it.
  const elbow = reach(shoulder, upper, 31);
  const wrist = reach(elbow, lower, 28);
  const palm = reach(wrist, lower, 5);
  const sleeve = sleeveLength[outfit.top];
  // A saree's sleeves take the trim colour. The slight darkening sets the arm off against a body
  // of the same colour.
  const cloth = darker(outfit.top === 'saree' ? outfit.trim : outfit.topColour, 0.07);
  const joints: [Joint, Joint, Joint] = [
    { at: shoulder, r: 6.6 },
    { at: elbow, r: 5.1 },
    { at: wrist, r: 3.9 },
  ];
  // The thumb turns 40 degrees further to the side the forearm already points to; an angle of 0
  // counts as left.
  const thumb = reach(wrist, lower + (lower > 0 ? 40 : -40), 5.4);
  // The held object comes first so that palm and thumb close over it.
  const foreArm = draw(
    held && place(held, { x: palm[0], y: palm[1] }),
    limb(skinColour, { at: wrist, r: 3.2 }, { at: palm, r: 4.3 }),
    limb(skinColour, { at: wrist, r: 2 }, { at: thumb, r: 1.7 }),
    limb(skinColour, joints[1], joints[2]),
  );
  if (sleeve === 'long') {
    // The cuff stops at 25 of the forearm's 28 units, leaving a bit of wrist. Here the sleeve is
    // drawn after the forearm to cover it.
    const cuff = { at: reach(elbow, lower, 25), r: 4.9, hem: true };
    return draw(foreArm, limb(cloth, joints[0], { ...joints[1], r: 5.8 }, cuff));
  }
  return draw(
    limb(skinColour, { at: shoulder, r: sleeve === 'none' ? 5.4 : 6 }, joints[1]),
    sleeve === 'short' &&
      limb(cloth, { at: shoulder, r: 7.2 }, { at: reach(shoulder, upper, 20), r: 7.4, hem: true }),
    foreArm,
  );
};

/**
 * The foot follows only 0.6 of the shin's angle: 40 degrees turns it by 24. The minus sign is
 * needed because limb angles grow anticlockwise and rotations clockwise.
 */
const shoe = (ankle: Point, lower: number, toes: number, colour: string) =>
  place(
    draw(
      path(
        'M-5,-3 C-5,-6 5,-6 5,-3 C8,0 15,0.6 16,5.4 C16,7 15,7.4 14,7.4 H-4 C-6.4,7.4 -6.4,2 -5,-3 Z',
        colour,
      ),
      box(-5.6, 5.2, 21.8, 2.4, darker(colour, 0.3), 1.2),
    ),
    { x: ankle[0], y: ankle[1], rotate: -lower * 0.6, flip: toes < 0 },
  );

const leg = (
  hip: Point,
  [upper, lower]: Limb,
  toes: number,
  outfit: Required<Outfit>,
  skinColour: string,
) => {
  const knee = reach(hip, upper, 45);
  const ankle = reach(knee, lower, 44);
  // A dress bares the legs even while bottom still has its default of trousers. Shorts count as
  // bare too and are drawn over the skin.
  const bare = outfit.bottom !== 'trousers' || outfit.top === 'dress';
  const cloth = outfit.bottomColour;
  return draw(
    limb(skinColour, { at: knee, r: 4 }, { at: ankle, r: 3.6 }),
    shoe(ankle, lower, toes, outfit.shoes),
    bare && limb(skinColour, { at: hip, r: 8 }, { at: knee, r: 6 }, { at: ankle, r: 4 }),
    !bare &&
      limb(
        cloth,
        { at: hip, r: 9.6 },
        { at: knee, r: 7.6 },
        { at: reach(knee, lower, 41), r: 6.4, hem: true },
      ),
    outfit.bottom === 'shorts' &&
      limb(cloth, { at: hip, r: 9.6 }, { at: reach(hip, upper, 36), r: 9.4, hem: true }),
  );
};

const rucksack = (colour: string) =>
  draw(box(-24, 2, 48, 52, colour, 14), box(-26, 26, 52, 22, darker(colour, 0.2), 9));

const straps = (colour: string) =>
  draw(
    path('M-15,0.6 L-10,-0.6 L-9,30 L-14.6,32 Z', darker(colour, 0.2)),
    path('M15,0.6 L10,-0.6 L9,30 L14.6,32 Z', darker(colour, 0.2)),
  );

const NECK: Point = [0, -163];
/**
 * Fits the leg: 45 to the knee, 44 to the ankle and about 7.6 down to the sole make 96.6, so
 * straight legs reach the ground. Change these lengths together.
 */
const HIP_HEIGHT = 97;

/**
 * A figure about 200 high that stands on (0, 0). A seated one keeps its hips at a height of 97, so the seat
 * belongs there. `headAndShoulders` gives the same person as a portrait.
 */
export const person = (look: Person): Drawing => {
  const { skin: skinColour = '#CB8B5B', build = 'man', turn = 0, pose = {}, backpack } = look;
  const outfit = outfitOf(look);
  const frame: Build = build === 'child' ? 'woman' : build;
  const {
    leftLeg = [-3, -1],
    rightLeg = [3, 1],
    leftArm = [-10, -3],
    rightArm = [10, 3],
    lean = 0,
    tilt = 0,
  } = pose;
  const shoulder = frame === 'man' ? 16 : 12.6;
  // Only the thighs count. The run pose, with 58, stays just below the limit, while sit, with 74
  // and 82, passes it.
  const seated = Math.abs(leftLeg[0]) > 60 || Math.abs(rightLeg[0]) > 60;
  // A turn decides for both feet. Without one, both point right if both thighs swing right by more
  // than 30 degrees, and otherwise each points outwards.
  const toes = (side: number) => (turn || (leftLeg[0] > 30 && rightLeg[0] > 30 ? 1 : side)) as number;

  const leftArmDrawing = arm([-shoulder, 9], leftArm, outfit, skinColour, look.inLeftHand);
  const rightArmDrawing = arm([shoulder, 9], rightArm, outfit, skinColour, look.inRightHand);
  const face = head({ ...look, skin: skinColour });
  const headPlace = {
    y: build === 'child' ? -25 : -20,
    rotate: tilt,
    scale: build === 'child' ? 1.42 : 1.14,
  };

  // Each arm is painted exactly once: the far one before the bodice, the near one after the face,
  // and both in front when turn is 0.
  const upper = draw(
    place(face.back, headPlace),
    backpack && rucksack(backpack),
    turn > 0 && rightArmDrawing,
    turn < 0 && leftArmDrawing,
    bodice(outfit, frame, skinColour, seated),
    path('M-5.6,-12 H5.6 V-2 C5.6,4 -5.6,4 -5.6,-2 Z', darker(skinColour, 0.12)),
    backpack && straps(backpack),
    place(face.front, headPlace),
    turn <= 0 && rightArmDrawing,
    turn >= 0 && leftArmDrawing,
  );
  const farLeg = { ...outfit, bottomColour: darker(outfit.bottomColour, turn || seated ? 0.14 : 0) };
  const legs = draw(
    leg([7.4, -HIP_HEIGHT], rightLeg, toes(1), turn >= 0 ? farLeg : outfit, skinColour),
    leg([-7.4, -HIP_HEIGHT], leftLeg, toes(-1), turn < 0 ? farLeg : outfit, skinColour),
    ellipse(0, -HIP_HEIGHT, 14, 8, outfit.bottomColour),
  );
  // The inner shift of -163 + 97 = -66 puts the hips at the origin, so the lean turns around them;
  // the outer one lifts everything back up by 97.
  const figure = draw(
    legs,
    place(place(upper, { y: NECK[1] + HIP_HEIGHT, x: 0 }), { y: -HIP_HEIGHT, rotate: lean }),
  );
  // Shrinking the whole figure also lowers a child's hips to about 64. The head was enlarged to
  // 1.42 beforehand and ends up at about 0.94, large for the body.
  return build === 'child' ? place(figure, { scale: 0.66 }) : figure;
};

/** The upper body with the head at (0, 0), cut off straight at a depth below it: 40 shows the shoulders, 110 the waist. */
export const headAndShoulders = (look: Person, depth = 90): Drawing =>
  clip(
    `M-150,-150H150V${depth}H-150Z`,
    place(person({ ...look, build: look.build === 'child' ? 'woman' : look.build }), { y: -NECK[1] + 20 }),
  );
