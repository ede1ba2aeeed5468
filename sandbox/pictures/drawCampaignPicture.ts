import { kangarooShape, redRock } from '#art/kit/australia';
import { brandMark } from '#art/kit/brand';
import { cast } from '#art/kit/cast';
import { colours, faded } from '#art/kit/colours';
import { doodles } from '#art/kit/doodles';
import { boardingPass, passport, phone, suitcase } from '#art/kit/objects';
import { headAndShoulders } from '#art/kit/person';
import { lagoonScene } from '#art/kit/scenes';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, gradient, place, range } from '#art/kit/svg';
import { text } from '#art/kit/text';

const NIGHT = '#00273D';

function doodlePattern(width: number, colour: string): Drawing {
  const motifs = Object.values(doodles);
  return each(range(Math.ceil(width / 72) * 5), (index) =>
    place(motifs[index % motifs.length]?.(colour) ?? '', {
      x: 36 + Math.floor(index / 5) * 72,
      y: 36 + (index % 5) * 72,
      rotate: ((index * 47) % 50) - 25,
    }),
  );
}

/** Pale, since dark text stands on it. */
function bookingCompleteBackdrop(width: number, height: number): Drawing {
  return draw(
    box(0, 0, width, height, colours.mintPale),
    doodlePattern(width, colours.mint),
    box(0, 0, width, height, gradient(colours.white, faded(colours.white, 0))),
  );
}

function scratchCover(width: number, height: number): Drawing {
  return draw(
    box(0, 0, width, height, gradient(colours.green, colours.greenDark, 45)),
    doodlePattern(width, colours.mintDeep),
    circle(width / 2, height / 2, 66, colours.white),
    place(brandMark(), { x: width / 2 - 3, y: height / 2 - 2, scale: 0.85 }),
  );
}

function saleLanding(width: number, height: number): Drawing {
  const middle = width / 2;
  const promises = [
    'Island resorts at prices',
    'that only the waitlist sees.',
    'Two days, then they are gone.',
  ];
  return draw(
    place(lagoonScene(width * 2, height * 1.2, 'sunset'), { scale: 0.5 }),
    box(0, height * 0.4, width, height * 0.2, gradient(faded(NIGHT, 0), NIGHT)),
    box(0, height * 0.595, width, height * 0.41, NIGHT),
    text('DISAPPEARING', middle, 226, 15, colours.white, { weight: 700, spacing: 2 }),
    text('DEALS', middle, 260, 40, colours.green, { weight: 900 }),
    each(promises, (line, index) =>
      text(line, middle, 280 + index * 11, 8.5, colours.white, { weight: 400 }),
    ),
  );
}

function kangarooRide(width: number, height: number): Drawing {
  const ground = height * 0.66;
  const scale = height / 260;
  return draw(
    box(0, 0, width, height, gradient('#8FD3F4', '#FFE3B3')),
    place(redRock('#D9693F', '#BD5533'), { x: width * 0.66, y: ground, scale }),
    box(0, ground, width, height - ground, '#E8A15C'),
    place(kangarooShape('#8C4A22'), { x: width * 0.36, y: height * 0.74, scale }),
  );
}

/** The pages that introduce a booked trip speak of its start, of help, of visas and of papers. */
const introductions = [
  [colours.cream, suitcase()],
  [
    colours.mintPale,
    phone(place(headAndShoulders(cast.agentNisha, 60), { y: -3, scale: 0.8 }), colours.mint),
  ],
  [colours.blush, passport()],
  [colours.lilacPale, boardingPass()],
] as const;

function introduction(number: number, width: number, height: number): Drawing {
  const [ground, subject] = introductions[number - 1] ?? introductions[0];
  return draw(
    box(0, 0, width, height, ground),
    circle(width / 2, height / 2, width * 0.42, faded(colours.white, 0.7)),
    place(subject, { x: width / 2, y: height / 2, scale: 1.7 }),
  );
}

/** The pictures that marketing would make for a campaign. Undefined for all others. */
export function drawCampaignPicture(file: string, width: number, height: number): Drawing | undefined {
  if (file.endsWith('scratch-card-doodle.png')) return scratchCover(width, height);
  if (file.endsWith('animation-bg.png')) return bookingCompleteBackdrop(width, height);
  if (file.endsWith('kangroo-activity.png')) return kangarooRide(width, height);
  if (file.includes('sale-landing/')) return saleLanding(width, height);
  const [, page] = /intro-cover-images\/(\d)/.exec(file) ?? [];
  if (page) return introduction(Number(page), width, height);
  const date = /sale-date\/([^/]+)\//.exec(file)?.[1]?.replaceAll('-', ' ');
  return (
    date && text(date, width / 2, height * 0.8, height * 0.9, colours.mintDeep, { weight: 700, italic: true })
  );
}
