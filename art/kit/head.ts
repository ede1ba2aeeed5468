import { colours, darker, faded, lighter, mix } from './colours';
import { box, circle, clip, draw, ellipse, line, path, place, type Drawing } from './svg';

export type Hair =
  | 'short'
  | 'quiff'
  | 'curls'
  | 'thinning'
  | 'long'
  | 'wavy'
  | 'bob'
  | 'bun'
  | 'ponytail'
  | 'braid'
  | 'turban'
  | 'none';

export type Mood = 'smile' | 'laugh' | 'calm' | 'worried' | 'surprised' | 'asleep';

export interface HeadLook {
  skin: string;
  hair?: Hair;
  hairColour?: string;
  beard?: 'full' | 'stubble' | 'moustache';
  mood?: Mood;
  glasses?: 'clear' | 'sun';
  hat?: 'sunhat' | 'cap' | 'headset' | 'party';
  /** Cloth of a hat or turban. */
  hatColour?: string;
  bindi?: boolean;
  earrings?: boolean;
  /** -1 looks to the left of the picture, 0 at the viewer, 1 to the right. */
  turn?: number;
}

const FACE =
  'M-12.6,-5 C-13,-17 13,-17 12.6,-5 L12.2,3 C11.6,10.5 5.6,16.4 0,16.4 C-5.6,16.4 -11.6,10.5 -12.2,3 Z';

/** The hair behind the face and the shoulders. */
const backHair: Partial<Record<Hair, string>> = {
  long: 'M-15,-4 C-17,-24 17,-24 15.4,-4 C15,8 18,20 17,32 C10,36 -10,36 -17,32 C-18,20 -15,8 -15,-4 Z',
  wavy:
    'M-15,-4 C-18,-24 18,-24 15.6,-4 C20,4 15,9 19,16 C22,22 16,26 15,30 C8,33 -8,33 -15,30 ' +
    'C-16,26 -22,22 -19,16 C-15,9 -20,4 -15,-4 Z',
  bob: 'M-15,-4 C-18,-24 18,-24 15.4,-4 C16,4 18,10 17,16 C11,20 -11,20 -17,16 C-18,10 -16,4 -15,-4 Z',
  braid: 'M-14.6,-4 C-17,-23 17,-23 14.8,-4 L14,9 L-9,9 Z',
  bun: 'M-14.6,-4 C-17,-23 17,-23 14.8,-4 L13,7 L-13,7 Z',
  ponytail: 'M-14.6,-4 C-17,-23 17,-23 14.8,-4 L13,7 L-13,7 Z',
};

const SIDE_PART =
  'M-14.4,2 C-17.5,-14 -10,-22.5 2,-21.6 C13,-21.6 17.4,-13 14.6,2 L12.4,0 C13,-5 11.4,-8.4 8.6,-10.6 ' +
  'C2,-6.6 -5,-7.4 -9,-9.6 C-11.8,-7 -12.8,-4 -12.4,0 Z';
const CENTRE_PART =
  'M-14.6,6 C-17.6,-12 -11,-22 0,-21.6 C11,-22 17.8,-12 14.8,6 C13.6,2 13.4,-2 12,-5 ' +
  'C7,-7 2.6,-11 0.6,-15.4 C-1.6,-10.6 -6.4,-7 -11.8,-5 C-13.2,-2 -13.6,2 -14.6,6 Z';

const frontHair: Partial<Record<Hair, string>> = {
  short: SIDE_PART,
  quiff:
    'M-14,1 C-16.4,-10 -14,-18 -8,-20 C-4,-25 10,-26 13.4,-19 C16.4,-13 15.4,-5 14.2,1 L12.4,-1 ' +
    'C12.8,-6 11.4,-9.4 9.4,-11.6 C3,-9 -5,-9.6 -10.2,-11.4 C-12,-8 -12.6,-5 -12.3,-1 Z',
  thinning:
    'M-14,5 C-16,-3 -14.6,-10 -11.4,-12 C-11.6,-7 -12.6,-4 -12.2,3 Z M14,5 C16,-3 14.6,-10 11.4,-12 ' +
    'C11.6,-7 12.6,-4 12.2,3 Z',
  long: CENTRE_PART,
  braid: CENTRE_PART,
  wavy: SIDE_PART,
  bob:
    'M-14.8,8 C-18,-12 -11,-22.4 0,-22 C11,-22.4 18,-12 15,8 C13.4,4 12.8,-1 12.4,-5.6 ' +
    'C6,-4.4 -6,-4.4 -12.4,-5.6 C-12.8,-1 -13.4,4 -14.8,8 Z',
  bun: SIDE_PART,
  ponytail: SIDE_PART,
};

const curls = (colour: string) =>
  draw(
    ...(
      [
        [-13, -3, 4.4],
        [-14, -10, 5],
        [-9.6, -16.4, 5.8],
        [-2, -19, 6],
        [6, -18.4, 6],
        [12, -13.4, 5.6],
        [14, -6.4, 4.8],
        [13.2, -0.6, 3.6],
        [-5, -13, 5],
        [4, -13.4, 5],
      ] as const
    ).map(([x, y, r]) => circle(x, y, r, colour)),
  );

const turban = (colour: string) =>
  draw(
    path('M-15.4,-6 C-20,-22 -8,-30 1,-29 C12,-30 20,-20 15.6,-6 C8,-12.4 -8,-12.4 -15.4,-6 Z', colour),
    line('M-15,-9 C-8,-20 4,-24 14,-22', darker(colour, 0.2), 1.3),
    line('M-16,-15 C-8,-23 0,-27 8,-27.6', darker(colour, 0.2), 1.1),
    path('M-5,-13 L0.4,-21 L5.6,-13 C2,-13.8 -1.6,-13.8 -5,-13 Z', lighter(colour, 0.3)),
  );

const hats = {
  sunhat: (colour: string) =>
    draw(
      ellipse(0, -10.6, 26, 6.2, darker(colour, 0.12)),
      path('M-14,-11.5 C-14.6,-28 14.6,-28 14,-11.5 C8,-8.4 -8,-8.4 -14,-11.5 Z', colour),
      path(
        'M-14,-11.5 C-14.1,-13.6 -14,-15.4 -13.6,-17 C-7,-14 7,-14 13.6,-17 C14,-15.4 14.1,-13.6 14,-11.5 C8,-8.4 -8,-8.4 -14,-11.5 Z',
        colours.coral,
      ),
    ),
  cap: (colour: string) =>
    draw(
      path('M-14.6,-8 C-16,-25 15,-27 14.8,-8 Z', colour),
      path('M0,-8.6 C9,-13 22,-11.6 25,-6.6 C18,-6 8,-6 0,-7.4 Z', darker(colour, 0.2)),
    ),
  headset: (colour: string) =>
    draw(
      line('M-14.6,-1 C-17,-27 17,-27 14.6,-1', colour, 2.4),
      box(-17.4, -4.6, 5.4, 10.4, colour, 2.6),
      box(12, -4.6, 5.4, 10.4, colour, 2.6),
      line('M-14.8,5 C-14,12 -9,13.6 -4.6,12.6', colour, 1.3),
      ellipse(-4, 12.4, 2.3, 1.6, colour),
    ),
  party: (colour: string) =>
    draw(
      path('M-9,-17 L2,-40 L10,-17.6 C4,-15 -4,-15 -9,-17 Z', colour),
      line('M-5,-25.6 C-1,-23.4 4,-23.8 7.6,-25.6', colours.white, 2.2),
      circle(2, -40, 3, colours.yellow),
    ),
};

const eyesClosed = 'M-7.6,-0.4 Q-5.2,1.8 -2.8,-0.4 M2.8,-0.4 Q5.2,1.8 7.6,-0.4';

const mouths: Record<Mood, (ink: string) => Drawing> = {
  smile: (ink) => line('M-4,7.4 Q0,11 4,7.4', ink, 1.4),
  laugh: () =>
    draw(
      path('M-5,6.6 C-4,13.4 4,13.4 5,6.6 C2,7.4 -2,7.4 -5,6.6 Z', colours.wine),
      path('M-4.6,7 C-2,7.7 2,7.7 4.6,7 L4.2,8.8 C2,9.4 -2,9.4 -4.2,8.8 Z', colours.white),
    ),
  calm: (ink) => line('M-3,8.4 Q0,9.8 3,8.4', ink, 1.4),
  worried: (ink) => line('M-3.6,9.8 Q0,6.8 3.6,9.8', ink, 1.4),
  surprised: () => ellipse(0, 9, 2.2, 2.8, colours.wine),
  asleep: (ink) => line('M-2.4,8.4 Q0,9.4 2.4,8.4', ink, 1.3),
};

const features = ({ skin, mood = 'smile', bindi, turn = 0, glasses }: HeadLook, hairColour: string) => {
  const ink = '#3A2430';
  const brow =
    mood === 'worried'
      ? 'M-8,-4.4 L-3.2,-6.2 M3.2,-6.2 L8,-4.4'
      : 'M-8,-4.9 Q-5.4,-6.8 -3,-5.4 M3,-5.4 Q5.4,-6.8 8,-4.9';
  const eyes =
    mood === 'asleep' || mood === 'laugh'
      ? line(mood === 'laugh' ? 'M-7.4,0.8 Q-5.2,-1.8 -3,0.8 M3,0.8 Q5.2,-1.8 7.4,0.8' : eyesClosed, ink, 1.3)
      : draw(ellipse(-5.2, 0, 1.35, 1.75, ink), ellipse(5.2, 0, 1.35, 1.75, ink));
  const shift = { x: turn * 3.4 };
  const cheek = (x: number) => ellipse(x + shift.x, 5.4, 2.8, 1.9, faded(colours.coral, 0.2));
  return draw(
    clip(FACE, cheek(-7.6), cheek(7.6)),
    place(
      draw(
        line(brow, mix(hairColour, ink, 0.4), 1.3),
        eyes,
        line(
          `M${turn * 1.2},1.4 q${turn < 0 ? -1.5 : 1.5},2.3 ${turn < 0 ? 0.2 : -0.2},2.9`,
          darker(skin, 0.26),
          1.2,
        ),
        mouths[mood](ink),
        bindi && circle(0, -5.6, 1, colours.crimson),
      ),
      shift,
    ),
    glasses && place(spectacles(glasses), shift),
  );
};

const spectacles = (kind: 'clear' | 'sun') => {
  const frame = colours.ink;
  const fill = kind === 'sun' ? frame : faded(colours.white, 0.35);
  return draw(
    line('M-1.4,-0.4 Q0,-1.4 1.4,-0.4 M-9.4,-1 L-10.6,-1.6 M9.4,-1 L10.6,-1.6', frame, 1.1),
    box(-9.6, -3.4, 8.2, 6.8, fill, 3.2, { stroke: frame, 'stroke-width': 1.1 }),
    box(1.4, -3.4, 8.2, 6.8, fill, 3.2, { stroke: frame, 'stroke-width': 1.1 }),
    kind === 'sun' && line('M-7.4,0.6 l2,-2.2 M3.6,0.6 l2,-2.2', faded(colours.white, 0.5), 1),
  );
};

const beards = (kind: NonNullable<HeadLook['beard']>, colour: string, turn: number) => {
  const moustache = place(path('M-5.4,6.8 C-4,3.8 4,3.8 5.4,6.8 C2,5.9 -2,5.9 -5.4,6.8 Z', colour), {
    x: turn * 3.4,
  });
  if (kind === 'moustache') return moustache;
  const jaw =
    'M-12.9,-3 C-13.4,12 -7,18.8 0,18.8 C7,18.8 13.4,12 12.9,-3 C11,3 9,4.6 5.6,4.8 C2,3.6 -2,3.6 -5.6,4.8 C-9,4.6 -11,3 -12.9,-3 Z';
  return kind === 'stubble' ? clip(FACE, path(jaw, colour, { opacity: 0.24 })) : path(jaw, colour);
};

const behind = (hair: Hair, colour: string, turn: number) => {
  const side = turn > 0 ? -1 : 1;
  return draw(
    hair === 'bun' && circle(side * (turn ? 11 : 0), turn ? -17 : -23, 7.4, darker(colour, 0.1)),
    hair === 'ponytail' &&
      path(
        `M${side * 9},-17 C${side * 26},-22 ${side * 27},4 ${side * 19},20 C${side * 19},4 ${side * 16},-4 ${side * 8},-8 Z`,
        darker(colour, 0.1),
      ),
    backHair[hair] && path(backHair[hair], darker(colour, 0.14)),
  );
};

const braid = (colour: string) =>
  draw(
    ...[12, 19, 26, 33, 40].map((y, i) =>
      ellipse(13.6 + i * 0.5, y, 4.6 - i * 0.4, 4.6, i % 2 ? darker(colour, 0.16) : colour),
    ),
    box(13, 43.6, 5, 2.8, colours.coral, 1.2),
  );

/** A head around (0, 0), about 27 wide and 38 high; what lies behind the shoulders comes apart from the rest. */
export const head = (look: HeadLook): { back: Drawing; front: Drawing } => {
  const { skin, hair = 'short', turn = 0, beard, hat, earrings } = look;
  const hairColour = look.hairColour ?? '#2B2230';
  const hatColour = look.hatColour ?? colours.yellow;
  const ears = draw(
    circle(-12.6 - turn, 1.4, 3, darker(skin, 0.1)),
    circle(12.6 - turn, 1.4, 3, darker(skin, 0.1)),
  );
  return {
    back: behind(hair, hairColour, turn),
    front: draw(
      ears,
      earrings &&
        draw(circle(-13 - turn, 5.6, 1.3, colours.yellow), circle(13 - turn, 5.6, 1.3, colours.yellow)),
      path(FACE, skin),
      beard && beards(beard, hairColour, turn),
      features(look, hairColour),
      hair === 'curls' && curls(hairColour),
      hair === 'turban' && turban(hatColour),
      frontHair[hair] && place(path(frontHair[hair], hairColour), { flip: turn < 0 }),
      hair === 'braid' && braid(hairColour),
      hat && place(hats[hat](hatColour), { flip: turn < 0 }),
    ),
  };
};
