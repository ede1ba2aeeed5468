import { colours, darker, faded, lighter, mix } from './colours';
import { randomFrom, wave } from './shapes';
import {
  box,
  circle,
  clip,
  draw,
  each,
  ellipse,
  glow,
  gradient,
  line,
  number,
  path,
  place,
  range,
  type Point,
} from './svg';

const skies = {
  day: [colours.sky, '#F3FCFF'],
  dawn: ['#C6EDF8', '#FFF1DC'],
  sunset: ['#F98C7B', '#FFD98A'],
  dusk: [colours.plum, '#EE8AA0'],
  night: ['#17104A', colours.indigo],
} as const;

export type TimeOfDay = keyof typeof skies;

export const sky = (width: number, height: number, time: TimeOfDay = 'day') =>
  box(0, 0, width, height, gradient(skies[time][0], skies[time][1]));

export const sun = (x: number, y: number, r: number, colour: string = colours.yellow) =>
  draw(circle(x, y, r * 2.4, glow('#FFF3C4CC', '#FFF3C400')), circle(x, y, r, colour));

export const moon = (x: number, y: number, r: number) =>
  draw(
    circle(x, y, r * 2.2, glow(faded(colours.cream, 0.4), faded(colours.cream, 0))),
    circle(x, y, r, colours.cream),
    circle(x + r * 0.3, y - r * 0.2, r * 0.2, '#F2E3BC'),
    circle(x - r * 0.3, y + r * 0.3, r * 0.14, '#F2E3BC'),
  );

export const stars = (width: number, height: number, count: number, seed = 5) => {
  const random = randomFrom(seed);
  return each(range(count), () =>
    circle(random(0, width), random(0, height), random(0.8, 2.2), faded(colours.white, random(0.4, 1))),
  );
};

/** A cloud with a flat base, 100 wide, centred on it. */
export const cloud = (colour: string = colours.white) =>
  draw(
    path(
      'M-38,0 C-54,0 -54,-20 -37,-21 C-36,-36 -17,-41 -8,-31 C-2,-48 27,-45 27,-24 C50,-29 56,0 38,0 Z',
      colour,
    ),
    path('M-38,0 C-46,0 -49,-5 -48.6,-10 C-30,-4 20,-3 48,-12 C49,-6 46,0 38,0 Z', darker(colour, 0.05)),
  );

export const birds = (x: number, y: number, colour: string = colours.dusk) =>
  line(`M${x},${y} q5,-6 9,0 q4,-6 9,0 M${x + 24},${y - 12} q4,-5 7,0 q3,-5 7,0`, colour, 1.8);

export const sea = (width: number, top: number, bottom: number, colour: string = colours.sea) => {
  const random = randomFrom(Math.round(top));
  return draw(
    box(0, top, width, bottom - top, gradient(lighter(colour, 0.35), colour)),
    each(range(Math.round(((bottom - top) * width) / 5200) + 3), () => {
      const y = random(top + 6, bottom - 4);
      const length = 8 + ((y - top) / (bottom - top)) * 34;
      return line(
        `M${number(random(0, width))},${number(y)} h${number(length)}`,
        faded(colours.white, 0.4),
        2,
      );
    }),
  );
};

/** Sand that rises out of the sea with a line of foam. */
export const beach = (width: number, top: number, bottom: number, colour = '#FBE3B5') => {
  const shore = (y: number) =>
    `M0,${y}C${width * 0.25},${y - 16} ${width * 0.5},${y + 14} ${width},${y - 10}V${bottom}H0Z`;
  return draw(
    path(shore(top - 6), faded(colours.white, 0.85)),
    path(shore(top), colour),
    path(shore(top + (bottom - top) * 0.55), darker(colour, 0.06)),
  );
};

/** Rolling ground from a height down to the bottom, its crest different for each seed. */
export const hills = (width: number, top: number, bottom: number, colour: string, seed = 1) => {
  const random = randomFrom(seed);
  const step = width / 3;
  const crest = range(4)
    .map(
      (i) =>
        `S${number(step * (i + 0.5))},${number(top + random(-0.35, 0.35) * (bottom - top))} ${number(step * (i + 1))},${number(top + random(-0.12, 0.2) * (bottom - top))}`,
    )
    .join('');
  return path(`M0,${number(top + random(0, 0.2) * (bottom - top))}${crest}V${bottom}H0Z`, colour);
};

/** A peak with a snow cap, its foot centred on (0, 0). */
export const mountain = (
  width: number,
  height: number,
  colour: string = colours.slate,
  snow: string | false = colours.white,
) => {
  const w = width / 2;
  const outline = `M${-w},0L${-w * 0.12},${-height * 0.94}Q0,${-height * 1.04} ${w * 0.12},${-height * 0.94}L${w},0Z`;
  const cap = `M${-w},${-height * 1.1}H${w}V${-height * 0.62}L${w * 0.3},${-height * 0.6}L${w * 0.14},${-height * 0.72}L0,${-height * 0.56}L${-w * 0.16},${-height * 0.7}L${-w * 0.3},${-height * 0.58}L${-w},${-height * 0.6}Z`;
  return draw(
    path(outline, colour),
    clip(
      outline,
      (snow && path(cap, snow)) || '',
      path(
        `M0,${-height * 1.1}L${w * 0.1},${-height * 0.66}L${-w * 0.08},${-height * 0.4}L${w * 0.22},${-height * 0.18}L${w * 0.1},0H${w}V${-height * 1.1}Z`,
        faded(darker(colour, 0.6), 0.2),
      ),
    ),
  );
};

const frond = (length: number, drop: number, colour: string) => {
  const along = (t: number): Point => [
    2 * (1 - t) * t * length * 0.5 + t * t * length,
    2 * (1 - t) * t * (-length * 0.46) + t * t * drop,
  ];
  const teeth = range(13).map((i) => {
    const t = 1 - i / 13;
    const [x, y] = along(t);
    const depth = (i % 2 ? 0.27 : 0.11) * length * Math.sin(Math.PI * Math.min(1, t * 0.85 + 0.12));
    return `L${number(x - depth * 0.25)},${number(y + depth)}`;
  });
  return path(
    `M0,0Q${number(length * 0.5)},${number(-length * 0.46)} ${number(length)},${number(drop)}${teeth.join('')}Z`,
    colour,
  );
};

/** A palm that grows out of (0, 0) and leans to the right. */
export const palm = (height = 140, leaf: string = colours.greenDark) => {
  const top: Point = [height * 0.2, -height * 0.8];
  const size = height * 0.46;
  const trunk = `M${-height * 0.036},0C${-height * 0.02},${-height * 0.4} ${top[0] * 0.4},${top[1] * 0.8} ${top[0] - height * 0.014},${top[1]}h${height * 0.034}C${top[0] * 0.75},${top[1] * 0.7} ${height * 0.03},${-height * 0.35} ${height * 0.05},0Z`;
  const crown = (angle: number, drop: number, colour: string, flip = false) =>
    place(frond(size, size * drop, colour), { rotate: angle, flip });
  return draw(
    path(trunk, '#B98248'),
    clip(
      trunk,
      each(range(9), (i) =>
        line(
          `M${-height * 0.1},${-height * (0.06 + i * 0.09)} q${height * 0.2},${height * 0.03} ${height * 0.4},0`,
          '#945819',
          height * 0.011,
        ),
      ),
    ),
    place(
      draw(
        crown(0, 0.62, darker(leaf, 0.2)),
        crown(0, 0.62, darker(leaf, 0.2), true),
        crown(-48, 0.3, darker(leaf, 0.1)),
        crown(46, 0.3, darker(leaf, 0.1), true),
        crown(-14, 0.34, leaf),
        crown(12, 0.34, lighter(leaf, 0.12), true),
        circle(-size * 0.07, size * 0.08, size * 0.07, '#85541E'),
        circle(size * 0.08, size * 0.1, size * 0.07, '#945819'),
      ),
      { x: top[0], y: top[1] },
    ),
  );
};

export const tree = (height = 90, colour: string = colours.greenDark) =>
  draw(
    box(-height * 0.03, -height * 0.4, height * 0.06, height * 0.4, '#945819', 2),
    circle(0, -height * 0.66, height * 0.3, colour),
    circle(-height * 0.18, -height * 0.5, height * 0.2, colour),
    circle(height * 0.19, -height * 0.52, height * 0.2, darker(colour, 0.12)),
    circle(-height * 0.1, -height * 0.74, height * 0.13, lighter(colour, 0.14)),
  );

export const pine = (height = 100, colour: string = colours.forest) =>
  draw(
    box(-height * 0.03, -height * 0.16, height * 0.06, height * 0.16, '#945819'),
    each([0.12, 0.36, 0.58], (lift, i) => {
      const w = height * (0.26 - i * 0.06);
      const y = -height * lift;
      return draw(
        path(`M${-w},${y}L0,${y - height * 0.42}L${w},${y}Z`, colour, {
          'stroke-linejoin': 'round',
          stroke: colour,
          'stroke-width': height * 0.02,
        }),
        path(`M0,${y}V${y - height * 0.42}L${w},${y}Z`, darker(colour, 0.16)),
      );
    }),
  );

export const bush = (width = 60, colour: string = colours.green) =>
  draw(
    path(
      `M${-width / 2},0C${-width * 0.56},${-width * 0.3} ${-width * 0.26},${-width * 0.36} ${-width * 0.2},${-width * 0.24}C${-width * 0.14},${-width * 0.52} ${width * 0.16},${-width * 0.5} ${width * 0.18},${-width * 0.24}C${width * 0.34},${-width * 0.36} ${width * 0.54},${-width * 0.2} ${width / 2},0Z`,
      colour,
    ),
    circle(-width * 0.04, -width * 0.3, width * 0.04, lighter(colour, 0.35)),
    circle(width * 0.2, -width * 0.14, width * 0.035, lighter(colour, 0.35)),
  );

/** A row of towers with lit windows along a base line. */
export const skyline = (width: number, base: number, height: number, colour: string, seed = 1) => {
  const random = randomFrom(seed);
  const towers: string[] = [];
  for (let x = 0; x < width;) {
    const w = random(height * 0.16, height * 0.3);
    const h = random(height * 0.4, height);
    const tone = mix(colour, colours.white, random(0, 0.16));
    const rows = range(Math.floor(h / 13) - 1);
    towers.push(
      box(x, base - h, w + 0.5, h, tone, 2),
      each(rows, (row) =>
        each(range(Math.floor((w - 6) / 8)), (column) =>
          random() > 0.35
            ? box(x + 5 + column * 8, base - h + 8 + row * 13, 3.6, 6, faded(colours.white, 0.5), 0.6)
            : '',
        ),
      ),
      h > height * 0.8
        ? line(`M${number(x + w / 2)},${number(base - h)} v${number(-height * 0.1)}`, tone, 2)
        : '',
    );
    x += w;
  }
  return draw(...towers);
};

/** A band of water with rolling crests, for the foot of a picture. */
export const swell = (width: number, top: number, bottom: number, colour: string = colours.sea, shift = 0) =>
  draw(path(wave(width * 1.4, top, bottom, 7, 4, shift), colour));

export const parasol = (height = 100, colour: string = colours.coral) => {
  const r = height * 0.55;
  const canopy = `M${-r},${-height * 0.62}C${-r * 0.9},${-height * 1.12} ${r * 0.9},${-height * 1.12} ${r},${-height * 0.62}Q${r * 0.66},${-height * 0.7} ${r * 0.34},${-height * 0.62}Q0,${-height * 0.7} ${-r * 0.34},${-height * 0.62}Q${-r * 0.66},${-height * 0.7} ${-r},${-height * 0.62}Z`;
  return draw(
    line(`M0,0V${-height * 0.98}`, colours.brown, height * 0.028),
    path(canopy, colours.white),
    clip(
      canopy,
      path(`M${-r},${-height * 0.5}L0,${-height * 1.05}L${-r * 0.34},${-height * 0.5}Z`, colour),
      path(`M${r * 0.34},${-height * 0.5}L0,${-height * 1.05}L${r},${-height * 0.5}Z`, darker(colour, 0.1)),
    ),
  );
};

export const island = (width: number, colour = '#FBE3B5') =>
  draw(
    ellipse(0, 2, width * 0.56, width * 0.06, faded(colours.white, 0.7)),
    path(
      `M${-width / 2},0C${-width * 0.3},${-width * 0.12} ${width * 0.28},${-width * 0.12} ${width / 2},0C${width * 0.3},${width * 0.05} ${-width * 0.3},${width * 0.05} ${-width / 2},0Z`,
      colour,
    ),
  );
