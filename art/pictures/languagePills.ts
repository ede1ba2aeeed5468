import { atAllDensities } from '#art/atAllDensities';
import { palace, temple } from '#art/kit/buildings';
import { colours, darker, lighter } from '#art/kit/colours';
import {
  clockTower,
  fourMinarets,
  goldenShrine,
  harbourArch,
  houseboat,
  riverBridge,
  royalPalace,
  stoneWheel,
} from '#art/kit/landmarks';
import { box, circle, draw, path, place, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import type { PictureTable } from '#art/picture';

/**
 * A letter on the left and a sight on the right; the language's name is written over the middle. Corners may be
 * rounded off up to half the height.
 */
const pill = (tint: string, letter: string, font: string | undefined, sight: Drawing, size: number) =>
  atAllDensities(150, 50, () =>
    draw(
      box(-75, -25, 150, 50, lighter(tint, 0.86)),
      circle(49, 2, 26, lighter(tint, 0.94)),
      path('M-75,20 Q0,11 75,19 V25 H-75 Z', lighter(tint, 0.58)),
      place(sight, { x: 49, y: 20, scale: size }),
      text(letter, -56, 8, 24, darker(tint, 0.2), { weight: 700, family: font }),
    ),
  );

// To render these again, install the Noto fonts (Debian: fonts-noto-core).
export const pictures: PictureTable = {
  'bengali.png': pill(colours.sea, 'অ', 'Noto Sans Bengali', riverBridge(), 0.19),
  'english.png': pill(colours.indigo, 'A', undefined, clockTower(), 0.32),
  'hindi.png': pill(colours.amber, 'अ', 'Noto Sans Devanagari', palace(colours.mist), 0.22),
  'kannada.png': pill(colours.crimson, 'ಅ', 'Noto Sans Kannada', royalPalace(), 0.28),
  'marathi.png': pill('#D27A2C', 'म', 'Noto Sans Devanagari', harbourArch(), 0.28),
  'odia.png': pill(colours.brown, 'ଓ', 'Noto Sans Oriya', stoneWheel(), 0.36),
  'punjabi.png': pill(colours.amber, 'ਪ', 'Noto Sans Gurmukhi', goldenShrine(), 0.3),
  'tamil.png': pill(colours.coral, 'த', 'Noto Sans Tamil', temple(), 0.27),
  'telungu.png': pill(colours.violet, 'తె', 'Noto Sans Telugu', fourMinarets(), 0.35),
  'malayalam.png': pill(colours.greenDark, 'മ', 'Noto Sans Malayalam', houseboat(), 0.23),
};
