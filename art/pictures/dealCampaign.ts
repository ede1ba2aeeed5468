import { waterVilla } from '#art/kit/buildings';
import { colours, faded } from '#art/kit/colours';
import { moon, palm, stars } from '#art/kit/landscape';
import { lagoonScene } from '#art/kit/scenes';
import { randomFrom } from '#art/kit/shapes';
import { box, clip, draw, each, gradient, line, path, place, range, type Drawing } from '#art/kit/svg';
import { text } from '#art/kit/text';
import { shownAt, type PictureTable } from '#art/picture';

const NIGHT = '#00273D';
const FRESH = gradient('#C6F497', colours.green, 20);

/** The fill of a word that fades towards its end. */
const VANISHING = gradient(colours.white, faded(colours.white, 0.42), 0);

/** A postcard that falls to pieces on its right. */
const dissolvingCard = () => {
  const random = randomFrom(21);
  return draw(
    clip(
      'M-46,-34 H20 V-22 H28 V-30 H36 V-14 H26 V-4 H38 V8 H24 V16 H34 V24 H18 V34 H-46 Q-54,34 -54,26 V-26 Q-54,-34 -46,-34 Z',
      place(lagoonScene(220, 140, 'sunset'), { x: -64, y: -36, scale: 0.52 }),
      place(palm(60, '#0B6B4C'), { x: -40, y: 36 }),
    ),
    each(range(26), (i) => {
      const distance = random(0, 1);
      const size = 7 - distance * 5;
      const colour = ['#F98C7B', colours.yellow, '#2CB7C2', '#FFD98A'][i % 4] ?? '';
      return box(
        34 + distance * 38,
        random(-34, 30) * (1 - distance * 0.3),
        size,
        size,
        faded(colour, 1 - distance * 0.6),
        1,
      );
    }),
  );
};

/** 178 x 174 around (0, 0). */
const campaignLogo = () =>
  draw(
    place(dissolvingCard(), { x: -6, y: -38, scale: 1.26, rotate: -5 }),
    text('DISAPPEARING', 1, 34, 21.5, VANISHING, { weight: 900, spacing: 2.6 }),
    text('DEALS', 0, 80, 54, FRESH, { weight: 900, spacing: 4 }),
  );

const lettering = (width: number, height: number, content: () => Drawing) =>
  shownAt(width, height, 3, () => place(content(), { x: width / 2, y: height / 2 }));

const ripple = (x: number, flip: boolean) =>
  place(
    draw(
      line('M0,-7 q7,-8 14,0 t14,0 t14,0', colours.mintDeep, 3),
      line('M0,6 q7,-8 14,0 t14,0', faded(colours.mintDeep, 0.55), 3),
    ),
    { x, flip },
  );

/** A moonlit lagoon that stays quiet behind the text that fills it. */
const lagoonNight = () =>
  draw(
    box(0, 0, 360, 300, gradient('#02344F', '#0B6F7F')),
    stars(360, 200, 70, 9),
    moon(268, 84, 17),
    box(0, 300, 360, 180, gradient('#0A6173', NIGHT)),
    each(range(14), (i) => {
      const width = 16 + ((i * 37) % 46);
      return line(
        `M${268 - width / 2 + ((i * 13) % 14) - 7},${308 + i * 7} h${width}`,
        faded(colours.cream, 0.22 - i * 0.012),
        2,
      );
    }),
    each(
      [
        [126, 304, 0.3],
        [164, 308, 0.38],
        [212, 314, 0.48],
      ] as const,
      ([x, y, scale]) => place(waterVilla('#3D5A66'), { x, y, scale, opacity: 0.7 }),
    ),
    place(palm(270, '#02344F'), { x: -26, y: 490 }),
    place(palm(180, '#02344F'), { x: 376, y: 490, flip: true }),
    box(0, 180, 360, 300, gradient(faded(NIGHT, 0.2), faded(NIGHT, 0.85))),
    box(0, 0, 360, 180, faded(NIGHT, 0.2)),
  );

/** Swells along the upper edge, under the back button. */
const strokes = () =>
  draw(
    each(
      [
        [150, 0.16],
        [112, 0.2],
        [72, 0.26],
      ] as const,
      ([depth, strength]) =>
        path(
          `M0,0 V${depth} C${depth * 0.5},${depth * 1.05} ${depth * 0.7},${depth * 0.4} ${depth * 1.4},${depth * 0.36} ` +
            `S${depth * 2},${depth * 0.1} 360,${depth * 0.22} V0 Z`,
          faded(colours.green, strength),
        ),
    ),
    line('M-4,166 C90,168 100,76 214,66 S300,26 364,44', faded(colours.mintDeep, 0.6), 2),
    line('M-4,174 C100,174 112,88 222,76 S306,36 364,54', faded(colours.mintDeep, 0.3), 1.4),
  );

export const pictures: PictureTable = {
  'disappearing-deals-logo.png': lettering(178, 174, campaignLogo),
  'deal-campaign-bg.png': shownAt(360, 480, 2, lagoonNight),
  'bg-stroke.png': shownAt(360, 176, 2, strokes),
  'deal-stay-tuned.png': lettering(182, 33, () =>
    text('Stay tuned!', 0, 9, 33, FRESH, { weight: 900, italic: true }),
  ),
  'text-done.png': lettering(82, 33, () => text('Done!', 0, 10, 32, FRESH, { weight: 900, italic: true })),
  'text-oh-no.png': lettering(275, 52, () =>
    draw(
      text('Oh no!', 0, 16, 50, FRESH, { weight: 900, italic: true }),
      ripple(84, false),
      ripple(-84, true),
    ),
  ),
  'disappeared.png': lettering(220, 24, () =>
    text('DISAPPEARED!', 2, 8.5, 25, VANISHING, { weight: 900, spacing: 4 }),
  ),
  'OG-image.png': {
    width: 1200,
    height: 630,
    quality: 75,
    draw: () =>
      draw(
        place(lagoonScene(1200, 630, 'sunset'), { x: 14 }),
        path('M0,0 H640 C560,170 720,330 600,630 H0 Z', faded(colours.green, 0.5)),
        path('M0,0 H610 C530,170 690,330 566,630 H0 Z', NIGHT),
        place(campaignLogo(), { x: 290, y: 316, scale: 2.8 }),
      ),
  },
};
