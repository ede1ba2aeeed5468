/*
 * Builds a bird as a list of drawings from back to front: what it carries, the legs, the body, the
 * head and the wing. Body, head and wing are fixed art passed through `still`, and movement comes
 * from the `place` around a part. Head, eye and anything worn share one `place`, so they nod
 * together, while the wing stays with the body.
 */
import { colours, darker, faded, lighter } from '#art/kit/colours';
import { surface } from '#art/kit/shading';
import { circle as disc, draw, ellipse as oval, line as stroke, path as ink } from '#art/kit/svg';
import type { Point } from '#art/lottie/format';
import { mapMotion, type Animated } from '#art/lottie/motion';
import { circle, line, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const GREEN = '#00B277';

export interface BirdActs {
  nod?: Animated<number>;
  /** Degrees by which the wing is lifted. */
  wing?: Animated<number>;
  leftLeg?: Animated<number>;
  rightLeg?: Animated<number>;
  /** How far the eye is closed, from 0 to 1. */
  blink?: Animated<number>;
  /** Worn on the head, around the middle of the eye. */
  wears?: Drawing;
  /** Carried on the back, behind the body. */
  carries?: Drawing;
}

const torso =
  'M150,-70 C196,30 150,172 24,176 C-84,180 -136,116 -158,54 C-204,34 -262,-20 -284,-104 ' +
  'C-196,-62 -122,-66 -62,-112 C0,-158 112,-156 150,-70 Z';

const body = () =>
  surface(
    torso,
    GREEN,
    ink('M-300,-110 C-250,0 -120,80 40,120 L60,200 L-320,140 Z', darker(GREEN, 0.12)),
    oval(100, 96, 112, 104, lighter(GREEN, 0.5)),
  );

/**
 * The crest and beak come before the disc so that it hides their roots: it reaches x 84 + 98 =
 * 182, and the beak starts at 166.
 */
const head = () =>
  draw(
    ink('M166,-176 C206,-172 250,-150 262,-124 C236,-108 204,-102 168,-102 Z', colours.yellow),
    ink('M262,-124 C236,-108 204,-102 168,-102 L170,-128 C204,-122 236,-120 262,-124 Z', colours.amber),
    ink(
      'M66,-220 C60,-262 30,-276 6,-268 C22,-258 30,-246 34,-218 Z ' +
        'M88,-222 C92,-262 74,-288 50,-290 C62,-272 62,-252 60,-222 Z',
      darker(GREEN, 0.12),
    ),
    disc(84, -136, 98, GREEN),
    disc(86, -98, 17, lighter(GREEN, 0.28)),
  );

/**
 * The lid hangs from y -180 and is scaled in height only: its sides, 36 long, are 18 at a blink of
 * 0.5 and vanish at 0. It comes last to cover the eye.
 */
const eye = (blink: Animated<number>) => [
  circle(124, -150, 27, colours.white),
  circle(131, -148, 16, colours.ink),
  circle(136, -154, 5, colours.white),
  place(
    { at: [124, -180], scale: mapMotion(blink, (share): Point => [1, share]) },
    path('M-29,0 C-29,-6 29,-6 29,0 V36 C20,58 -20,58 -29,36 Z', GREEN),
  ),
];

/**
 * Drawn downwards from the hip at (0, 0), about which it swings. The foot lies at 150 + 84 = 234,
 * and half the stroke's width brings it to about 240.
 */
const leg = (x: number, swing: Animated<number> | undefined, colour: string) =>
  place({ at: [x, 150], turn: swing }, line('M0,0 V84 M0,84 H34 M0,84 L-18,92', { colour, width: 13 }));

const wing = (lift: Animated<number>) =>
  place(
    { at: [40, -40], turn: lift },
    still(
      surface(
        'M22,-16 C44,40 -10,118 -150,112 C-130,100 -124,92 -120,84 C-138,84 -152,80 -164,72 C-140,64 -128,54 -120,44 C-134,42 -144,36 -154,26 C-104,20 -70,-60 22,-16 Z',
        colours.violet,
        stroke('M8,14 C-10,50 -50,74 -104,78', faded(colours.plum, 0.35), 7),
      ),
    ),
  );

/** A plump bird that looks to the right, 550 wide, its feet 240 below its middle. */
export const bird = ({
  nod,
  wing: lift = 0,
  leftLeg,
  rightLeg,
  blink = 0,
  wears,
  carries,
}: BirdActs = {}) => [
  carries,
  leg(-30, leftLeg, colours.amber),
  leg(50, rightLeg, colours.yellow),
  still(body()),
  place({ at: [70, -60], pivot: [70, -60], turn: nod }, still(head()), eye(blink), wears),
  wing(lift),
];
