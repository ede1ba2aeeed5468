/** A piece of drawing: SVG markup. Pieces are joined with `draw` and moved with `place`. */
export type Drawing = string;
export type Point = readonly [x: number, y: number];
export type Attributes = Record<string, string | number | undefined>;

export interface Placement {
  x?: number;
  y?: number;
  scale?: number;
  /** Degrees, clockwise, about the drawing's own origin. */
  rotate?: number;
  /** Mirrors left and right about the drawing's own origin. */
  flip?: boolean;
  opacity?: number;
}

export const number = (value: number) => String(Math.round(value * 100) / 100);

const attributesText = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${typeof value === 'number' ? number(value) : value}"`)
    .join('');

const element = (name: string, attributes: Attributes, content?: Drawing) =>
  content === undefined
    ? `<${name}${attributesText(attributes)}/>`
    : `<${name}${attributesText(attributes)}>${content}</${name}>`;

export const draw = (...parts: (Drawing | false | undefined)[]): Drawing => parts.filter(Boolean).join('');

/** Draws the same thing for each item of a list. */
export const each = <T>(items: readonly T[], drawItem: (item: T, index: number) => Drawing): Drawing =>
  items.map(drawItem).join('');

export const range = (count: number) => Array.from({ length: count }, (_, index) => index);

export const path = (d: string, fill: string, more: Attributes = {}) => element('path', { d, fill, ...more });

export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  element('circle', { cx, cy, r, fill, ...more });

export const ellipse = (
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  more: Attributes = {},
) => element('ellipse', { cx, cy, rx, ry, fill, ...more });

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  rx = 0,
  more: Attributes = {},
) => element('rect', { x, y, width, height, fill, rx, ...more });

export const line = (d: string, colour: string, width: number, more: Attributes = {}) =>
  element('path', {
    d,
    fill: 'none',
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
    ...more,
  });

export const polygon = (points: readonly Point[], fill: string, more: Attributes = {}) =>
  path(`M${points.map(([x, y]) => `${number(x)},${number(y)}`).join('L')}Z`, fill, more);

export const place = (
  drawing: Drawing,
  { x = 0, y = 0, scale = 1, rotate = 0, flip, opacity }: Placement,
) => {
  const steps = [
    (x || y) && `translate(${number(x)} ${number(y)})`,
    rotate && `rotate(${number(rotate)})`,
    (scale !== 1 || flip) && `scale(${flip ? -scale : scale} ${scale})`,
  ];
  return element('g', { transform: steps.filter(Boolean).join(' ') || undefined, opacity }, drawing);
};

/** Outline of a rounded box, for `clip`, `solid` and other things that take a path. */
export const roundedBox = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r},${y}h${width - 2 * r}a${r},${r} 0 0 1 ${r},${r}v${height - 2 * r}a${r},${r} 0 0 1 ${-r},${r}` +
  `h${2 * r - width}a${r},${r} 0 0 1 ${-r},${-r}v${2 * r - height}a${r},${r} 0 0 1 ${r},${-r}Z`;

export const disc = (x: number, y: number, r: number) =>
  `M${x - r},${y}a${r},${r} 0 1 1 ${2 * r},0a${r},${r} 0 1 1 ${-2 * r},0Z`;

const hash = (text: string) => {
  let value = 5381;
  for (const character of text) value = ((value * 33) ^ character.charCodeAt(0)) >>> 0;
  return value.toString(36);
};

/** Shows only what lies inside the outline. */
export const clip = (outline: string, ...content: Drawing[]): Drawing => {
  const id = `c${hash(outline)}`;
  return (
    element('clipPath', { id }, path(outline, '#000')) +
    element('g', { 'clip-path': `url(#${id})` }, draw(...content))
  );
};

/**
 * Gradient paints are plain texts that can stand wherever a colour can; `svgDocument` turns them into
 * definitions. 90 degrees runs from top to bottom, 0 from left to right.
 */
export const gradient = (from: string, to: string, angle = 90) => `gradient(${angle} ${from} ${to})`;

/** From the colour in the middle to the other at the rim. */
export const glow = (from: string, to: string) => `glow(0 ${from} ${to})`;

const gradientDefinition = (id: string, kind: string, angle: number, stops: string[]) => {
  const content = stops
    .map((colour, index) => element('stop', { offset: index / (stops.length - 1), 'stop-color': colour }))
    .join('');
  if (kind === 'glow') return element('radialGradient', { id }, content);
  const x = Math.cos((angle * Math.PI) / 180) / 2;
  const y = Math.sin((angle * Math.PI) / 180) / 2;
  return element('linearGradient', { id, x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y }, content);
};

export const svgDocument = (width: number, height: number, content: Drawing) => {
  const definitions = new Map<string, string>();
  const body = content.replace(/(gradient|glow)\((-?[\d.]+) ([^)]+)\)/g, (paint, kind, angle, stops) => {
    const id = `g${hash(paint)}`;
    definitions.set(id, gradientDefinition(id, kind, Number(angle), stops.split(' ')));
    return `url(#${id})`;
  });
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    element('defs', {}, [...definitions.values()].join('')) +
    `${body}</svg>`
  );
};
