import { atAllDensities } from '#art/atAllDensities';
import { palace, temple } from '#art/kit/buildings';
import { colours, darker, faded, lighter } from '#art/kit/colours';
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
import { box, circle, clip, draw, gradient, path, place, roundedBox, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import type { PictureTable } from '#art/picture';

/** A letter on the left and a sight on the right; the language's name is written between them. */
const pill = (tint: string, letter: string, font: string | undefined, sight: Drawing, size: number) =>
  atAllDensities(150, 50, () =>
    draw(
      box(-75, -25, 150, 50, gradient(lighter(tint, 0.86), lighter(tint, 0.66), 0)),
      clip(
        roundedBox(-75, -25, 150, 50, 0),
        circle(55, 8, 32, faded(colours.white, 0.6)),
        path('M-75,20 Q0,12 75,20 V25 H-75 Z', lighter(tint, 0.45)),
        place(sight, { x: 52, y: 21, scale: size }),
      ),
      text(letter, -55, 9, 27, darker(tint, 0.25), { weight: 700, family: font }),
    ),
  );

export const pictures: PictureTable = {
  'bengali.png': pill(colours.sea, 'অ', 'Noto Sans Bengali', riverBridge(), 0.23),
  'english.png': pill(colours.indigo, 'A', undefined, clockTower(), 0.33),
  'hindi.png': pill(colours.amber, 'अ', 'Noto Sans Devanagari', palace(), 0.25),
  'kannada.png': pill(colours.crimson, 'ಅ', 'Noto Sans Kannada', royalPalace(), 0.35),
  'marathi.png': pill('#D27A2C', 'म', 'Noto Sans Devanagari', harbourArch(), 0.37),
  'odia.png': pill(colours.brown, 'ଓ', 'Noto Sans Oriya', stoneWheel(), 0.38),
  'punjabi.png': pill(colours.amber, 'ਪ', 'Noto Sans Gurmukhi', goldenShrine(), 0.36),
  'tamil.png': pill(colours.coral, 'த', 'Noto Sans Tamil', temple(), 0.26),
  'telungu.png': pill(colours.violet, 'తె', 'Noto Sans Telugu', fourMinarets(), 0.35),
  'malayalam.png': pill(colours.greenDark, 'മ', 'Noto Sans Malayalam', houseboat(), 0.33),
};
