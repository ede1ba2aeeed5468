import { colours, darker, faded, lighter, mix } from '#art/kit/colours';
import type { TimeOfDay } from '#art/kit/landscape';
import { cloud, hills, moon, mountain, palm, pine, sea, sky, stars, sun, tree } from '#art/kit/landscape';
import { randomFrom } from '#art/kit/shapes';
import type { Drawing } from '#art/kit/svg';
import { box, circle, draw, each, ellipse, gradient, line, path, place, polygon, range } from '#art/kit/svg';

/** A place without its subject. It fills a canvas of any shape; the foreground is left free. */
export type Setting = (width: number, height: number, time?: TimeOfDay) => Drawing;

/** Sky with sun and clouds, or with moon and stars. */
export const heavens: Setting = (width, height, time = 'day') => {
  const size = height / 400;
  const isNight = time === 'night';
  return draw(
    sky(width, height, time),
    isNight && stars(width, height * 0.5, Math.round(width / 9)),
    isNight ? moon(width * 0.8, height * 0.2, 24 * size) : sun(width * 0.8, height * 0.22, 28 * size),
    each([0.16, 0.55], (x, i) =>
      place(cloud(), {
        x: width * x,
        y: height * (0.24 - i * 0.1),
        scale: size * (1.2 - i * 0.4),
        opacity: isNight ? 0.16 : 0.85,
      }),
    ),
  );
};

/** Gables and chimneys, one behind the other, before a square. */
export const oldQuarter: Setting = (width, height, time = 'day') => {
  const base = height * 0.78;
  const unit = height / 400;
  const isNight = time === 'night';
  const row = (colour: string, tall: number, seed: number) => {
    const random = randomFrom(seed);
    const count = Math.ceil(width / (46 * unit)) + 1;
    return each(range(count), (i) => {
      const x = (i - 0.4) * 46 * unit;
      const top = base - random(tall * 0.7, tall) * unit;
      const tone = mix(colour, colours.white, random(0, 0.22));
      return draw(
        path(
          `M${x},${base}V${top}L${x + 24 * unit},${top - 26 * unit}L${x + 48 * unit},${top}V${base}Z`,
          tone,
        ),
        box(x + 33 * unit, top - 26 * unit, 6 * unit, 20 * unit, tone),
        each(range(6), (w) =>
          box(
            x + (11 + (w % 2) * 18) * unit,
            top + (10 + (w >> 1) * 26) * unit,
            8 * unit,
            13 * unit,
            isNight && random() > 0.4 ? colours.straw : faded(colours.white, isNight ? 0.12 : 0.5),
            unit,
          ),
        ),
      );
    });
  };
  return draw(
    heavens(width, height, time),
    row(isNight ? '#3B3A7C' : '#D5CDE0', 150, 4),
    row(isNight ? '#2B2A63' : '#C3B4C9', 104, 9),
    box(0, base, width, height - base, isNight ? '#4A4B86' : '#EADFCF'),
    each(range(5), (i) => {
      const y = base + (i + 0.6) * (height - base) * 0.2;
      return line(`M0,${y}H${width}`, faded(colours.white, isNight ? 0.08 : 0.45), 2, {
        'stroke-dasharray': `${14 + i * 7} ${8 + i * 3}`,
      });
    }),
  );
};

/** Lawns under trees. */
export const parkland: Setting = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    heavens(width, height, time),
    hills(width, height * 0.5, height, '#A9DCC0', 5),
    each([0.04, 0.17, 0.3, 0.7, 0.84, 0.97], (x, i) =>
      place(tree(130 + (i % 3) * 26, i % 2 ? colours.greenDark : '#1FA877'), {
        x: width * x,
        y: height * 0.72,
        scale: size,
      }),
    ),
    box(0, height * 0.7, width, height * 0.3, '#7ED3A4'),
    path(
      `M0,${height * 0.84}Q${width / 2},${height * 0.78} ${width},${height * 0.84}V${height}H0Z`,
      '#6CC79B',
    ),
    time === 'night' &&
      box(
        0,
        height * 0.26,
        width,
        height * 0.74,
        gradient(faded('#17104A', 0), `${faded('#17104A', 0.56)} ${faded('#17104A', 0.62)}`),
      ),
  );
};

/** Warm ground between palms. */
export const palmGrove: Setting = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    heavens(width, height, time),
    hills(width, height * 0.56, height, time === 'night' ? '#28507A' : '#9BD8B4', 4),
    each(width < height * 0.6 ? [0.02, 0.98] : [0.03, 0.14, 0.87, 0.98], (x, i) =>
      place(palm(200 - (i % 2) * 34, i % 2 ? colours.green : colours.greenDark), {
        x: width * x,
        y: height * 0.8,
        scale: size,
        flip: x > 0.5,
      }),
    ),
    box(0, height * 0.78, width, height * 0.22, time === 'night' ? '#3A6D74' : '#F3D9A8'),
  );
};

/** 130 wide, 170 high: a rock that rises out of the sea, and green on top. */
const karst = (stone = '#B9B2A4') =>
  draw(
    path('M-58,0C-66,-50 -52,-110 -34,-140C-20,-164 12,-168 28,-146C50,-116 62,-60 56,0Z', stone),
    path('M10,-160C30,-150 62,-70 56,0H22C34,-50 30,-110 10,-160Z', darker(stone, 0.14)),
    path(
      'M-46,-112C-44,-150 -12,-174 12,-164C34,-160 44,-128 46,-108C36,-120 28,-100 18,-116C8,-132 -4,-100 -16,-118C-24,-128 -34,-100 -46,-112Z',
      colours.greenDark,
    ),
    path('M-60,-20C-52,-34 -40,-24 -32,-30C-24,-20 -30,0 -34,0H-59Z', colours.green),
  );

/** Open water as far as one sees. */
export const openSea: Setting = (width, height, time = 'day') =>
  draw(
    heavens(width, height, time),
    sea(width, height * 0.52, height, time === 'night' ? '#1B4C86' : colours.sea),
  );

/** Steep rocks in a green sea. */
export const rockyBay: Setting = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    heavens(width, height, time),
    each(
      [
        [0.1, 1.05],
        [0.3, 0.62],
        [0.74, 0.7],
        [0.93, 1.15],
      ] as const,
      ([x, scale], i) =>
        place(karst(i % 2 ? lighter('#B9B2A4', 0.25) : undefined), {
          x: width * x,
          y: height * 0.56,
          scale: size * scale,
        }),
    ),
    sea(width, height * 0.54, height, '#22B4AE'),
  );
};

/** A lake below snowy peaks. */
export const mountainLake: Setting = (width, height, time = 'day') => {
  const size = height / 400;
  return draw(
    heavens(width, height, time),
    place(mountain(380, 210, '#9DB7DA'), { x: width * 0.22, y: height * 0.6, scale: size }),
    place(mountain(420, 260, colours.slate), { x: width * 0.68, y: height * 0.6, scale: size }),
    hills(width, height * 0.5, height * 0.66, '#5CC99A', 3),
    each([0.03, 0.1, 0.9, 0.97], (x, i) =>
      place(pine(70 + (i % 2) * 20), { x: width * x, y: height * 0.6, scale: size }),
    ),
    sea(width, height * 0.58, height, '#3E9CC7'),
  );
};

/** Dunes without end. */
export const dunes: Setting = (width, height, time = 'sunset') =>
  draw(
    heavens(width, height, time),
    hills(width, height * 0.5, height, '#F2B76B', 6),
    path(
      `M0,${height * 0.74}C${width * 0.2},${height * 0.56} ${width * 0.4},${height * 0.62} ${width * 0.52},${height * 0.72}S${width * 0.84},${height * 0.78} ${width},${height * 0.62}V${height}H0Z`,
      '#E9A255',
    ),
    path(
      `M0,${height * 0.86}C${width * 0.3},${height * 0.72} ${width * 0.7},${height * 0.92} ${width},${height * 0.8}V${height}H0Z`,
      '#F0B871',
    ),
  );

const coral = (colour: string) =>
  line(
    'M0,0V-34M0,-12C-14,-16 -18,-26 -18,-40M0,-18C14,-20 16,-30 17,-46M-18,-28C-26,-30 -28,-36 -28,-42M17,-32C25,-34 26,-40 27,-46M0,-34C-4,-42 -5,-48 -5,-54M0,-34C4,-40 6,-46 7,-52',
    colour,
    6.4,
  );

const fish = (colour: string) =>
  draw(
    path('M-14,0L-27,-9V9Z', darker(colour, 0.16)),
    ellipse(0, 0, 17, 10, colour),
    path('M-3,-9.6C4,-4 4,4 -3,9.6C-7,9 -7,-9 -3,-9.6Z', faded(colours.white, 0.75)),
    circle(9, -2, 2, colours.ink),
  );

/** Below the surface: light from above, corals and fish. */
export const reef: Setting = (width, height) => {
  const size = height / 400;
  return draw(
    box(0, 0, width, height, gradient('#8DE7E6', '#12639B')),
    each([0.1, 0.36, 0.62, 0.86], (x, i) =>
      polygon(
        [
          [width * x, 0],
          [width * x + (44 + i * 8) * size, 0],
          [width * x - 30 * size, height * 0.82],
          [width * x - (130 - i * 12) * size, height * 0.82],
        ],
        gradient(faded(colours.white, 0.3), faded(colours.white, 0)),
      ),
    ),
    path(
      `M0,${height * 0.86}C${width * 0.2},${height * 0.76} ${width * 0.36},${height * 0.92} ${width * 0.56},${height * 0.88}S${width * 0.9},${height * 0.78} ${width},${height * 0.84}V${height}H0Z`,
      '#E9D29A',
    ),
    each(
      [
        [0.06, colours.coral, 1.7],
        [0.16, colours.yellow, 1.1],
        [0.8, '#C77BE8', 1.2],
        [0.9, '#FF8A5C', 1.8],
        [0.99, colours.mintDeep, 1.2],
      ] as const,
      ([x, colour, scale]) => place(coral(colour), { x: width * x, y: height * 0.93, scale: size * scale }),
    ),
    each(
      [
        [0.12, 0.26, colours.yellow, 1],
        [0.24, 0.18, colours.yellow, 0.7],
        [0.88, 0.36, colours.coral, 1.1],
        [0.72, 0.74, '#FFA04D', 0.9],
        [0.3, 0.78, '#8A7BF0', 0.9],
      ] as const,
      ([x, y, colour, scale], i) =>
        place(fish(colour), { x: width * x, y: height * y, scale: size * scale * 1.3, flip: i % 2 === 0 }),
    ),
  );
};

/** Clear shallow water. */
export const shallows: Setting = (width, height, time = 'day') =>
  draw(heavens(width, height, time), sea(width, height * 0.5, height, '#2CC3C6'));
