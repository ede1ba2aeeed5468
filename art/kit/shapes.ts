import { colours, faded } from './colours';
import { box, circle, draw, each, line, number, path, place, range, type Drawing, type Point } from './svg';

/** The same numbers for the same seed, so that a picture is always drawn alike. */
export const randomFrom = (seed: number) => {
  let state = (seed * 2654435761) >>> 0 || 1;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
};

/** Outline of a smooth closed curve through the points. */
export const smoothLoop = (points: readonly Point[]) => {
  const at = (index: number) => points[(index + points.length) % points.length] as Point;
  const middle = (a: Point, b: Point) => `${number((a[0] + b[0]) / 2)},${number((a[1] + b[1]) / 2)}`;
  const curves = points.map(
    (point, i) => `Q${number(point[0])},${number(point[1])} ${middle(point, at(i + 1))}`,
  );
  return `M${middle(at(-1), at(0))}${curves.join('')}Z`;
};

/** Outline of a soft pebble around (0, 0): the backdrop of most spot illustrations. */
export const blob = (width: number, height: number, seed = 1) => {
  const random = randomFrom(seed);
  return smoothLoop(
    range(9).map((i): Point => {
      const angle = (i / 9) * Math.PI * 2;
      const reach = random(0.94, 1.14);
      return [(Math.cos(angle) * width * reach) / 2, (Math.sin(angle) * height * reach) / 2];
    }),
  );
};

/** Outline of a star around (0, 0). `inner` is the share of the radius between the tips. */
export const star = (r: number, tips = 5, inner = 0.5) =>
  `M${range(tips * 2)
    .map((i) => {
      const angle = (i / tips) * Math.PI - Math.PI / 2;
      const reach = i % 2 ? r * inner : r;
      return `${number(Math.cos(angle) * reach)},${number(Math.sin(angle) * reach)}`;
    })
    .join('L')}Z`;

export const heart = (size: number) => {
  const s = size / 2;
  return (
    `M0,${s * 0.9}C${-s * 1.5},${-s * 0.1} ${-s},${-s} ${-s * 0.45},${-s * 0.9}` +
    `C${-s * 0.15},${-s * 0.85} 0,${-s * 0.6} 0,${-s * 0.45}C0,${-s * 0.6} ${s * 0.15},${-s * 0.85} ${s * 0.45},${-s * 0.9}` +
    `C${s},${-s} ${s * 1.5},${-s * 0.1} 0,${s * 0.9}Z`
  );
};

/** Four-pointed glint. */
export const sparkle = (x: number, y: number, r: number, colour: string = colours.yellow) =>
  place(path(`M0,${-r}Q0,0 ${r},0Q0,0 0,${r}Q0,0 ${-r},0Q0,0 0,${-r}Z`, colour), { x, y });

/** Outline of a band between two heights whose upper edge rolls like a wave. */
export const wave = (width: number, top: number, bottom: number, swing: number, waves = 2, shift = 0) => {
  const step = width / (waves * 2);
  const edge = range(waves * 2 + 2)
    .map(
      (i) =>
        `Q${number(step * (i - 0.5) - shift)},${number(top + (i % 2 ? -swing : swing))} ${number(step * i - shift)},${top}`,
    )
    .join('');
  return `M${number(-step - shift)},${top}${edge}V${bottom}H${number(-step - shift)}Z`;
};

export const dashed = (d: string, colour: string, width = 3, dash = '1 9') =>
  line(d, colour, width, { 'stroke-dasharray': dash });

const PARTY = [colours.yellow, colours.coral, colours.green, colours.violet, colours.blue];

export const confetti = (
  width: number,
  height: number,
  count: number,
  seed = 3,
  paints: readonly string[] = PARTY,
) => {
  const random = randomFrom(seed);
  return each(range(count), (i) => {
    const colour = paints[i % paints.length] ?? colours.yellow;
    const spot = { x: random(0, width), y: random(0, height), rotate: random(0, 180) };
    const size = random(3.5, 7);
    const pieces = [
      circle(0, 0, size * 0.55, colour),
      box(-size, -size * 0.4, size * 2, size * 0.8, colour, size * 0.2),
      line(`M${-size},0 q${size / 2},${-size} ${size},0 t${size},0`, colour, size * 0.42),
    ];
    return place(pieces[i % 3] as Drawing, spot);
  });
};

/** Dots in rows: a quiet texture for empty corners. */
export const dotGrid = (columns: number, rows: number, gap: number, colour: string, r = 2) =>
  each(range(columns * rows), (i) => circle((i % columns) * gap, Math.floor(i / columns) * gap, r, colour));

/** Sign strokes, centred, about as tall as their size. */
export const check = (size: number, colour: string = colours.white, width = size * 0.2) =>
  line(
    `M${-size * 0.42},${size * 0.04}L${-size * 0.1},${size * 0.34}L${size * 0.44},${-size * 0.3}`,
    colour,
    width,
  );

export const cross = (size: number, colour: string = colours.white, width = size * 0.2) =>
  line(
    `M${-size * 0.34},${-size * 0.34}L${size * 0.34},${size * 0.34}M${size * 0.34},${-size * 0.34}L${-size * 0.34},${size * 0.34}`,
    colour,
    width,
  );

export const exclamation = (size: number, colour: string = colours.white) =>
  draw(
    path(
      `M${-size * 0.12},${-size * 0.46}Q0,${-size * 0.56} ${size * 0.12},${-size * 0.46}L${size * 0.07},${size * 0.16}Q0,${size * 0.22} ${-size * 0.07},${size * 0.16}Z`,
      colour,
    ),
    circle(0, size * 0.4, size * 0.11, colour),
  );

export const plus = (size: number, colour: string = colours.white, width = size * 0.2) =>
  line(`M0,${-size / 2}V${size / 2}M${-size / 2},0H${size / 2}`, colour, width);

/** A disc with a sign on it and a soft halo, for states and badges. */
export const signBadge = (r: number, colour: string, sign: Drawing) =>
  draw(circle(0, 0, r * 1.28, faded(colour, 0.18)), circle(0, 0, r, colour), sign);

/** A speech bubble around (0, 0) whose tail points down to the left or right. */
export const speechBubble = (
  width: number,
  height: number,
  colour: string,
  tail: 'left' | 'right' = 'left',
) => {
  const r = Math.min(height / 2, 18);
  const side = tail === 'left' ? -1 : 1;
  const x = (side * width) / 4;
  return draw(
    box(-width / 2, -height / 2, width, height, colour, r),
    path(`M${x - 8},${height / 2 - 2}H${x + 10}L${x + side * 12},${height / 2 + 14}Z`, colour),
  );
};
