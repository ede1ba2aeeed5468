/*
 * Draws sample travel documents with fixed, invented contents in a coordinate space 480 wide. The
 * tax card is built on its own, while both passport pages hand their content to one shared page
 * that supplies cover, paper and emblem. Small helpers set a label with its value and the rows of
 * machine-readable text. The code patterns come from arithmetic on the cell index rather than
 * chance, so they repeat on each call: on the tax card, cell 0 gives 0 and is dark, cell 1 gives
 * 10 % 4 = 2 and stays blank.
 */
import { brandMark } from './brand';
import { cast } from './cast';
import { colours, faded } from './colours';
import { globeEmblem } from './objects';
import { headAndShoulders } from './person';
import {
  box,
  clip,
  draw,
  each,
  ellipse,
  gradient,
  line,
  path,
  place,
  range,
  roundedBox,
  type Drawing,
} from './svg';
import { text } from './text';

/** 480 x 300: a tax card as travellers have to photograph it, with invented particulars. */
export const taxCard = () =>
  draw(
    clip(
      roundedBox(6, 6, 468, 288, 20),
      box(0, 0, 480, 300, gradient('#CDE9F7', '#EAF4E6', 20)),
      each(range(9), (i) =>
        line(
          `M-20,${50 + i * 34} C140,${10 + i * 34} 300,${96 + i * 34} 500,${36 + i * 34}`,
          faded(colours.white, 0.6),
          3,
        ),
      ),
      box(0, 0, 480, 62, colours.sea),
    ),
    place(brandMark(colours.white, colours.white), { x: 42, y: 36, scale: 0.34 }),
    text('SAMPLE TAX CARD', 240, 42, 24, colours.white, { weight: 700, spacing: 2 }),
    box(28, 86, 104, 122, colours.white, 8),
    clip(
      roundedBox(34, 92, 92, 110, 5),
      box(34, 92, 92, 110, colours.mist),
      ellipse(80, 206, 42, 42, colours.indigo),
      box(70, 150, 20, 26, '#B87B4E', 6),
      ellipse(80, 136, 20, 24, '#CB8B5B'),
      path('M59,134 C54,100 106,100 101,134 C98,122 92,118 80,120 C68,118 62,122 59,134 Z', colours.ink),
    ),
    text('Name', 156, 102, 14, colours.slate, { anchor: 'start' }),
    text('ASHA RAO', 156, 124, 21, colours.ink, { anchor: 'start', weight: 700 }),
    text('Date of birth', 156, 150, 14, colours.slate, { anchor: 'start' }),
    text('01/01/1990', 156, 172, 21, colours.ink, { anchor: 'start', weight: 700 }),
    text('Card number', 156, 200, 14, colours.slate, { anchor: 'start' }),
    box(148, 208, 196, 40, colours.yellow, 8),
    text('ABCDE1234F', 246, 236, 27, colours.ink, { weight: 900, spacing: 2 }),
    line('M34,246 c10,-20 16,12 24,-4 s10,-12 16,2 s14,-10 30,-6', colours.navy, 3),
    box(372, 172, 76, 76, colours.white, 6),
    each(range(49), (i) =>
      (i * 7 + (i % 5) * 3) % 4 < 2
        ? box(379 + (i % 7) * 9, 179 + Math.floor(i / 7) * 9, 8, 8, colours.ink)
        : '',
    ),
  );

/** Waves of fine lines, as security paper has them. */
const securityPaper = (width: number, height: number, colour: string) =>
  each(range(Math.ceil(height / 16) + 4), (i) => {
    // Lines start above the page and end below it, because each wave swings up and down and would
    // otherwise leave bare corners. A height of 324 gives 21 + 4 = 25 lines, from y = -30 to 354.
    // They also overshoot 10 units to the left and right, so the caller has to clip them.
    const y = i * 16 - 30;
    return line(
      `M-10,${y} C${width * 0.3},${y - 26} ${width * 0.6},${y + 40} ${width + 10},${y}`,
      faded(colour, 0.4),
      1.4,
    );
  });

/**
 * The size is that of the value; the label gets 0.62 of it and the value sits 1.08 sizes lower.
 * With y = 74 and size 20 the label is 12.4 high and the value lands at 95.6. No width is passed
 * on, so the caller must leave enough room before the next field in the row.
 */
const field = (label: string, value: string, x: number, y: number, size = 17) =>
  draw(
    text(label, x, y, size * 0.62, colours.slate, { anchor: 'start', weight: 400 }),
    text(value, x, y + size * 1.08, size, colours.ink, { anchor: 'start', weight: 700 }),
  );

/**
 * Rows are 24 apart, so a start at y = 276 puts the second at 300. The strings are printed as
 * given and nothing derives them from the fields above, so a changed name, number or date has to
 * be edited in both places.
 */
const machineLines = (lines: readonly string[], x: number, y: number) =>
  each(lines, (content, i) =>
    text(content, x, y + i * 24, 17.4, colours.ink, { anchor: 'start', spacing: 3.4, weight: 600 }),
  );

/**
 * The clip is inset by 7 on each side and leaves a navy border of the cover. Content keeps the
 * coordinates of the full 480 x 324 page and is cut at the inset: the white panel behind the
 * machine-readable rows reaches y = 330 but ends at 317. Content comes last, so the waves and the
 * emblem stay behind the text.
 */
const passportPage = (content: Drawing) =>
  draw(
    box(0, 0, 480, 324, colours.navy, 16),
    clip(
      roundedBox(7, 7, 466, 310, 11),
      box(0, 0, 480, 324, gradient('#FDF6E3', '#E3F3EE', 30)),
      securityPaper(480, 324, '#F2C9A8'),
      place(globeEmblem(92, faded(colours.mintDeep, 0.28)), { x: 300, y: 150 }),
      content,
    ),
  );

/** 480 x 324: the page of a passport with photo and name. */
export const passportDataPage = (nameMark: Drawing = '') =>
  passportPage(
    draw(
      text('PASSPORT', 28, 42, 21, colours.navy, { anchor: 'start', weight: 900, spacing: 2 }),
      text('SPECIMEN', 452, 41, 14, colours.coral, { anchor: 'end', weight: 700, spacing: 2 }),
      box(26, 58, 124, 152, colours.white, 6),
      clip(
        roundedBox(31, 63, 114, 142, 4),
        box(31, 63, 114, 142, colours.mist),
        place(
          headAndShoulders({ ...cast.meera, mood: 'calm', top: 'shirt', topColour: colours.violet }, 120),
          {
            x: 88,
            y: 128,
            scale: 2.1,
          },
        ),
      ),
      nameMark,
      field('Surname', 'KAPOOR', 172, 74, 20),
      field('Given name(s)', 'MEERA ANITA', 172, 119, 20),
      field('Date of birth', '14/08/1991', 172, 162, 15),
      field('Sex', 'F', 280, 162, 15),
      field('Passport no.', 'Z0000000', 340, 162, 15),
      field('Date of expiry', '02/11/2033', 172, 198, 15),
      field('Place of issue', 'CHENNAI', 340, 198, 15),
      line('M40,236 c8,-16 14,10 20,-4 s10,-10 14,2 s14,-12 34,-5', colours.navy, 2.4),
      box(0, 250, 480, 80, faded(colours.white, 0.75)),
      machineLines(['P<XXXKAPOOR<<MEERA<ANITA<<<<<<<', 'Z0000000<0XXX9108147F3311023<<'], 27, 276),
    ),
  );

/** 480 x 324: the last page of a passport, with parents and address. */
export const passportAddressPage = () =>
  passportPage(
    draw(
      text('SPECIMEN', 452, 41, 14, colours.coral, { anchor: 'end', weight: 700, spacing: 2 }),
      field('Name of father', 'RAKESH KAPOOR', 28, 42),
      field('Name of mother', 'ANITA KAPOOR', 28, 84),
      field('Name of spouse', 'ARJUN MEHTA', 28, 126),
      field('Address', '12, LAKE VIEW STREET, ADYAR', 28, 168),
      text('CHENNAI, PIN 600020', 28, 206, 17, colours.ink, { anchor: 'start', weight: 700 }),
      field('File no.', 'XX0000000000000', 28, 230, 15),
      box(392, 70, 56, 226, colours.white, 6),
      each(range(34), (i) =>
        box(399, 78 + i * 6.2, 42, (i * 7 + (i % 3) * 5) % 4 < 2 ? 3.8 : 1.6, colours.ink),
      ),
      place(
        draw(
          ellipse(0, 0, 44, 44, 'none', { stroke: faded(colours.violet, 0.7), 'stroke-width': 3 }),
          ellipse(0, 0, 34, 34, 'none', { stroke: faded(colours.violet, 0.5), 'stroke-width': 1.6 }),
          text('ISSUED', 0, 5, 16, faded(colours.violet, 0.8), { weight: 900, spacing: 1 }),
        ),
        { x: 318, y: 250, rotate: -14 },
      ),
    ),
  );
