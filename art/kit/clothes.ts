/*
 * Draws the clothing on the trunk of a figure, measured from the base of the neck. `bodice` puts a
 * hanging skirt down first if there is one, then fills and shades the outline of the body, and
 * finally lets the entry in `details` add neckline, buttons or drape. Pieces that may run past the
 * body are clipped to its outline, so they can be drawn roughly.
 */
import { colours, darker, faded, lighter } from './colours';
import { circle, clip, draw, line, path, type Drawing } from './svg';

/**
 * A new value needs an entry in `details` and in `sleeveLength`; the Record types refuse to
 * compile without them.
 */
export type Top = 'tee' | 'shirt' | 'hoodie' | 'blazer' | 'kurta' | 'saree' | 'dress' | 'vest';
/**
 * Of these, `skirt` alone leads to a drawing here.
 */
export type Bottom = 'trousers' | 'shorts' | 'skirt';

/** Body outlines around the neck base (0, 0); shoulders at y 7, hips at y 66. */
const torsos = {
  man: 'M-6.4,-1.6 C-9,2 -20,1.6 -21,9 C-21.6,22 -18.4,40 -17.8,68 L17.8,68 C18.4,40 21.6,22 21,9 C20,1.6 9,2 6.4,-1.6 Z',
  woman:
    'M-5.8,-1.6 C-8,2 -16.4,2 -17.6,9 C-18,18 -15.4,26 -13.4,35 C-13,44 -17.4,54 -17.6,68 L17.6,68 C17.4,54 13,44 13.4,35 ' +
    'C15.4,26 18,18 17.6,9 C16.4,2 8,2 5.8,-1.6 Z',
};

/**
 * They begin at the waist, well above the torso's lower edge at y 68, so the body drawn over them
 * hides the join.
 */
const skirts = {
  knee: 'M-13.6,36 C-17,50 -24,78 -27,106 C-14,111 14,111 27,106 C24,78 17,50 13.6,36 Z',
  ankle: 'M-13.6,36 C-17,56 -22,110 -24,153 C-12,157 12,157 24,153 C22,110 17,56 13.6,36 Z',
  kurta: 'M-17,40 C-18,60 -20,84 -21,104 C-10,107 10,107 21,104 C20,84 18,60 17,40 Z',
};

/**
 * Follows the keys of `torsos`, so another outline there is at once a valid build.
 */
export type Build = keyof typeof torsos;

const collar = (colour: string) => path('M-7,-4 L0,8 L-6,11 L-11,0 Z M7,-4 L0,8 L6,11 L11,0 Z', colour);

/**
 * The patch reaches halfway from -4 to `depth`: a vest with 20 bares skin down to y 8, a tee with
 * 8 down to y 2.
 */
const openNeck = (skin: string, depth: number) => path(`M-6.4,-4 Q0,${depth} 6.4,-4 Z`, skin);

/**
 * These are drawn over the filled and shaded torso, so whatever they leave open shows the top's
 * own colour. The outline is passed for entries that have to clip.
 */
const details: Record<Top, (colour: string, trim: string, skin: string, torso: string) => Drawing> = {
  tee: (colour, _trim, skin) =>
    draw(openNeck(skin, 8), line('M-6.4,-3 Q0,5 6.4,-3', darker(colour, 0.2), 1.6)),
  vest: (_colour, _trim, skin) => openNeck(skin, 20),
  dress: (_colour, trim, skin, torso) =>
    draw(openNeck(skin, 16), clip(torso, path('M-20,33 h40 v5 h-40 Z', trim))),
  shirt: (colour, _trim, skin) =>
    draw(
      openNeck(skin, 16),
      collar(lighter(colour, 0.35)),
      line('M0,10 V66', darker(colour, 0.16), 1.1),
      ...[18, 30, 42, 54].map((y) => circle(2.6, y, 0.9, darker(colour, 0.3))),
    ),
  hoodie: (colour, _trim, skin) =>
    draw(
      openNeck(skin, 8),
      path('M-11,-4 C-13,5 -6,10 0,10 C6,10 13,5 11,-4 C7,6 -7,6 -11,-4 Z', darker(colour, 0.14)),
      line('M-4,9 V18 M4,9 V18', colours.white, 1.3),
      path('M-10,46 h20 l3,12 h-26 Z', darker(colour, 0.12)),
    ),
  // The trim is the shirt, a wedge down to y 36. The skin has to lie over it and the lapels over
  // both, as they frame the opening.
  blazer: (colour, trim, skin) =>
    draw(
      path('M-7,-4 L0,36 L7,-4 Z', trim),
      openNeck(skin, 8),
      path('M-8,-4 L0,36 L-7,22 L-13,14 L-9,12 Z M8,-4 L0,36 L7,22 L13,14 L9,12 Z', darker(colour, 0.2)),
      line('M0,36 V66', darker(colour, 0.24), 1.2),
      circle(-2.8, 44, 1.1, darker(colour, 0.4)),
    ),
  kurta: (colour, trim, skin) =>
    draw(
      openNeck(skin, 12),
      line('M-6.6,-3 Q0,9 6.6,-3 M0,4 V30', trim, 2),
      ...[10, 17, 24].map((y) => circle(0, y, 1, darker(colour, 0.4))),
    ),
  // Blouse to y 31, bare skin from 30, draped cloth from about 42. The overlap of 1 keeps the base
  // colour from showing between blouse and skin. The sash across the chest comes last and is not
  // clipped.
  saree: (colour, trim, skin, torso) =>
    draw(
      clip(torso, path('M-22,-4 H22 V31 H-22 Z', trim)),
      openNeck(skin, 14),
      clip(torso, path('M-20,30 H20 V70 H-20 Z', skin), path('M-20,42 C-8,45 8,45 20,42 V70 H-20 Z', colour)),
      path('M17.6,8 C18,5 14,2 9,2 C4,18 -8,32 -16,42 L-16.6,62 C0,52 16,32 17.6,8 Z', lighter(colour, 0.12)),
      line('M9,2 C4,18 -8,32 -16,42', trim, 2.2),
    ),
};

/**
 * Callers may leave out any field, but the drawing functions take the complete form, so defaults
 * must be filled in beforehand.
 */
export interface Outfit {
  top?: Top;
  topColour?: string;
  /** Second colour: border, belt, shirt below a jacket, blouse. */
  trim?: string;
  bottom?: Bottom;
  bottomColour?: string;
  shoes?: string;
}

/**
 * The side away from the light. It extends to x 60 and y 160, beyond the longest skirt, so its
 * outer edge is set by the clip alone.
 */
const SHADE = 'M6,-4 C14,20 9,46 13,70 L17,160 H60 V-4 Z';

const shaded = (outline: string, colour: string) =>
  clip(outline, path(SHADE, faded(darker(colour, 0.5), 0.14)));

const hangingSkirt = ({ top, bottom, topColour, bottomColour, trim }: Required<Outfit>) => {
  // Details are clipped to the skirt, which is why the hem lines may start and end outside it.
  const hang = (outline: string, colour: string, ...more: Drawing[]) =>
    draw(path(outline, colour), shaded(outline, colour), clip(outline, ...more));
  const folds = (d: string, colour: string) => line(d, darker(colour, 0.13), 1.3);

  // The top is tested before the bottom: a saree, dress or kurta brings its own skirt, and a
  // `skirt` chosen as bottom is then ignored.
  if (top === 'saree')
    return hang(
      skirts.ankle,
      topColour,
      folds('M4,46 L8,152 M-4,46 L-5,154', topColour),
      line('M-26,150 C-12,155 12,155 26,150', trim, 6),
    );
  if (top === 'dress') return hang(skirts.knee, topColour, folds('M-7,58 L-13,104 M5,58 L9,104', topColour));
  if (top === 'kurta') return hang(skirts.kurta, topColour, line('M-22,103 C-10,106 10,106 22,103', trim, 4));
  if (bottom === 'skirt')
    return hang(skirts.knee, bottomColour, folds('M-6,58 L-11,104 M5,58 L9,104', bottomColour));
  return '';
};

/** Everything worn on the body but sleeves and trouser legs, which belong to the limbs. */
export const bodice = (outfit: Required<Outfit>, build: Build, skin: string, seated: boolean) => {
  const torso = torsos[build];
  const colour = outfit.topColour;
  // The skirt has to come first to end up behind the body. A seated figure gets none, as these
  // shapes hang straight down.
  return draw(
    !seated && hangingSkirt(outfit),
    path(torso, colour),
    shaded(torso, colour),
    details[outfit.top](outfit.topColour, outfit.trim, skin, torso),
  );
};

/**
 * `bodice` draws no sleeves, so the length that suits each top is recorded here.
 */
export const sleeveLength: Record<Top, 'none' | 'short' | 'long'> = {
  tee: 'short',
  shirt: 'long',
  hoodie: 'long',
  blazer: 'long',
  kurta: 'long',
  saree: 'short',
  dress: 'none',
  vest: 'none',
};
