import type { Curve, Dash, Point, Shape, Transform } from './format';
import { isMotion, mapMotion, property, type Animated } from './motion';
import { curvesOf } from './outline';

/** A piece of drawing. Later pieces lie above earlier ones. */
export type Drawing = Shape | readonly Drawing[] | false | undefined;

/** Colour as "#rrggbb", or "#rrggbbaa" when it is see-through. */
type Colour = string;

const channel = (colour: Colour, index: number) =>
  parseInt(colour.slice(1 + index * 2, 3 + index * 2) || 'ff', 16) / 255;

const channels = (colour: Colour) => [0, 1, 2].map((index) => Number(channel(colour, index).toFixed(3)));

const fill = (colour: Colour, evenOdd = false): Shape => ({
  ty: 'fl',
  c: { k: [...channels(colour), 1] },
  o: property(channel(colour, 3) * 100),
  ...(evenOdd && { r: 2 }),
});

const pieces = (drawing: Drawing): Shape[] => {
  if (!drawing) return [];
  return 'ty' in drawing ? [drawing] : drawing.flatMap(pieces);
};

/** The format lists what is on top first. */
export const stack = (...drawings: Drawing[]): Shape[] => drawings.flatMap(pieces).reverse();

const paint = (outlines: Shape[], ...paints: Shape[]): Shape => ({
  ty: 'gr',
  it: [...outlines, ...paints],
});

type Outline = string | Animated<Curve>;

const outlinesOf = (outline: Outline): Shape[] =>
  typeof outline === 'string'
    ? curvesOf(outline).map((curve) => ({ ty: 'sh', ks: { k: curve } }))
    : [{ ty: 'sh', ks: property(outline) }];

/** With `evenOdd`, what an outline encloses twice is a hole. */
export const path = (outline: Outline, colour: Colour, evenOdd = false) =>
  paint(outlinesOf(outline), fill(colour, evenOdd));

const ellipseOutline = (x: number, y: number, rx: Animated<number>, ry: Animated<number> = rx): Shape => {
  const size = isMotion(rx)
    ? mapMotion(rx, (radius): Point => [radius * 2, radius * 2])
    : ([rx * 2, (ry as number) * 2] as const);
  return { ty: 'el', p: property([x, y]), s: property(size) };
};

export const circle = (x: number, y: number, r: number, colour: Colour) =>
  paint([ellipseOutline(x, y, r)], fill(colour));

export const ellipse = (x: number, y: number, rx: number, ry: number, colour: Colour) =>
  paint([ellipseOutline(x, y, rx, ry)], fill(colour));

const boxOutline = (x: number, y: number, width: number, height: number, r: number): Shape => ({
  ty: 'rc',
  p: property([x + width / 2, y + height / 2]),
  s: property([width, height]),
  r: property(r),
});

export const box = (x: number, y: number, width: number, height: number, colour: Colour, r = 0) =>
  paint([boxOutline(x, y, width, height, r)], fill(colour));

export interface Stroke {
  colour: Colour;
  width: Animated<number>;
  cap?: 'butt' | 'round';
  /** Length of dashes and gaps, and how far the pattern has moved along the line. */
  dash?: readonly [dash: number, gap: number, offset?: Animated<number>];
  opacity?: Animated<number>;
  /** The part of the line that is drawn, from 0 to 1; `turn` moves it along, in degrees of a whole round. */
  from?: Animated<number>;
  to?: Animated<number>;
  turn?: Animated<number>;
}

const dashes = ([dash, gap, offset = 0]: NonNullable<Stroke['dash']>): Dash[] => [
  { n: 'd', v: property(dash) },
  { n: 'g', v: property(gap) },
  { n: 'o', v: property(offset) },
];

const percent = (value: Animated<number>) => property(mapMotion(value, (share) => share * 100));

const stroke = ({ colour, width, cap, dash, opacity, from, to, turn }: Stroke): Shape[] => {
  const pen: Shape = {
    ty: 'st',
    c: { k: [...channels(colour), 1] },
    o: percent(opacity ?? channel(colour, 3)),
    w: property(width),
    lc: cap === 'butt' ? 1 : 2,
    lj: 2,
    ...(dash && { d: dashes(dash) }),
  };
  const trimmed = from !== undefined || to !== undefined || turn !== undefined;
  if (!trimmed) return [pen];
  return [{ ty: 'tm', s: percent(from ?? 0), e: percent(to ?? 1), o: property(turn ?? 0), m: 1 }, pen];
};

export const line = (outline: Outline, pen: Stroke) => paint(outlinesOf(outline), ...stroke(pen));

export const ring = (x: number, y: number, r: Animated<number>, pen: Stroke) =>
  paint([ellipseOutline(x, y, r)], ...stroke(pen));

export interface Stop {
  at: number;
  colour: Colour;
}

const stopValues = (stops: readonly Stop[]) => {
  const colours = stops.flatMap(({ at, colour }) => [at, ...channels(colour)]);
  const solid = stops.every(({ colour }) => colour.length === 7);
  return solid
    ? colours
    : [...colours, ...stops.flatMap(({ at, colour }) => [at, Number(channel(colour, 3).toFixed(3))])];
};

/** A fill that changes from one point to another, or outwards from the first (`radial`). */
export const shaded = (
  outline: Outline,
  { from, to, stops, radial }: { from: Point; to: Point; stops: readonly Stop[]; radial?: boolean },
) =>
  paint(outlinesOf(outline), {
    ty: 'gf',
    t: radial ? 2 : 1,
    s: property(from),
    e: property(to),
    g: { p: stops.length, k: { k: stopValues(stops) } },
    o: { k: 100 },
  });

export interface Placement {
  at?: Animated<Point>;
  /** Instead of `at`, for motions that go their own way in each direction. */
  x?: Animated<number>;
  y?: Animated<number>;
  /** The drawing's own point that comes to lie there, and about which it turns and grows. */
  pivot?: Point;
  /** Degrees, clockwise. */
  turn?: Animated<number>;
  /** 1 leaves the size as it is. */
  scale?: Animated<number> | Animated<Point>;
  /** From 0 to 1. */
  opacity?: Animated<number>;
}

const toScale = (scale: number | Point): Point =>
  typeof scale === 'number' ? [scale * 100, scale * 100] : [scale[0] * 100, scale[1] * 100];

const positionOf = ({ at, x = 0, y = 0, pivot }: Placement): Animated<Point> | undefined => {
  if (at) return at;
  if (isMotion(x)) return mapMotion(x, (value): Point => [value, y as number]);
  if (isMotion(y)) return mapMotion(y, (value): Point => [x, value]);
  return x || y || pivot ? [x, y] : undefined;
};

export const transform = (placement: Placement): Transform => {
  const { pivot, turn, scale, opacity } = placement;
  const position = positionOf(placement);
  return {
    ...(pivot && { a: property(pivot) }),
    ...(position && { p: property(position) }),
    ...(scale !== undefined && { s: property(mapMotion(scale as Animated<number | Point>, toScale)) }),
    ...(turn && { r: property(turn) }),
    ...(opacity !== undefined && { o: percent(opacity) }),
  };
};

/** Moves, turns and sizes a drawing. */
export const place = (placement: Placement, ...drawings: Drawing[]): Shape => {
  const { x, y, ...rest } = placement;
  // A position has one easing for both directions. For two, one group moves sideways and another within it up
  // and down.
  if (x !== undefined && y !== undefined && isMotion(x) && isMotion(y))
    return place({ x }, place({ ...rest, y }, ...drawings));
  return { ty: 'gr', it: [...stack(...drawings), { ty: 'tr', o: { k: 100 }, ...transform(placement) }] };
};

/** A drawing several times around (0, 0). */
export const around = (count: number, ...drawings: Drawing[]): Shape => {
  const repeater: Shape = {
    ty: 'rp',
    c: property(count),
    o: property(0),
    m: 1,
    tr: {
      a: { k: [0, 0] },
      p: { k: [0, 0] },
      s: { k: [100, 100] },
      r: property(360 / count),
      so: { k: 100 },
      eo: { k: 100 },
    },
  };
  return { ty: 'gr', it: [...stack(...drawings), repeater, { ty: 'tr', o: { k: 100 } }] };
};
